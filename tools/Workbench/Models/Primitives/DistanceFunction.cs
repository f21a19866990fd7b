namespace ZentrikFootball.Workbench;

/// <summary>
/// Describes a body by its surface: the distance from a point to it, in metres, negative inside. Such bodies melt together, cut
/// each other and tell their own normals, which triangles can't.
/// </summary>
delegate float DistanceFunction(Vector3 point);
