namespace ZentrikFootball.Workbench;

/// <summary>What the helmet's shader tells apart.</summary>
static class HelmetPatch
{
    public const int Shell = 0, FaceMask = 1, Padding = 2, ChinStrap = 3;
}
