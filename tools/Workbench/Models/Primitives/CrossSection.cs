namespace ZentrikFootball.Workbench;

/// <summary>One level of a trunk.</summary>
/// <param name="Forward">How far its middle lies before the spine.</param>
readonly record struct CrossSection(float Height, float HalfWidth, float HalfDepth, float Forward);
