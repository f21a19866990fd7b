namespace ZentrikFootball;

/// <summary>The hub's own pictures, from the drawings in the folder "franchise".</summary>
static class HubArt
{
    public static Sprite? LeagueLogo => Load("league");

    public static Sprite? NewFranchise => Load("new");

    public static Sprite? DamagedFranchise => Load("damaged");

    public static Sprite? TierLogo(int tier) => Load($"tier{tier}");

    public static Sprite? Trophy(int tier) => Load($"trophy{tier}");

    public static Sprite? Map(ScoutingRegion region) => Load($"region_{region}");

    public static Sprite? PracticeIntensity(int level) => Load($"intensity{level}");

    public static Sprite? Facility(FacilityItem item) => Load($"{item}");

    static Sprite? Load(string name) => World.Current.Assets.Get<Sprite>($"franchise/{name}");
}
