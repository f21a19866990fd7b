using System;

namespace ZentrikFootball;

/// <summary>Draws the called play on the field before the snap: one set of renderers for each formation slot.</summary>
public sealed class PlayArtManager : Component
{
    const float LineWidth = .13f;
    const float RingWidth = .08f;

    static readonly WorldSlot<PlayArtManager> current = new();

    static readonly (Color OnGrass, Color OnSnow) white = (Color.White, Palette.DarkBlue);

    /// <summary>By <see cref="PlayArtRole"/>.</summary>
    static readonly (Color OnGrass, Color OnSnow)[] colors =
    [
        white, Both(Palette.Yellow), Red(87, 38), Red(40, 40), white, Red(49, 55),
        Both(Color.Of(35, 125, 203)), Both(Color.Of(214, 214, 40)), Both(Color.Of(80, 214, 182)),
    ];

    readonly Material[] mats = CreateMaterials(.92f);
    readonly Material[] discMats = CreateMaterials(.4f);

    [Length(Slot.Count)] public LineRenderer[] offLines = [], defLines = [], defCircles = [];
    [Length(Slot.Count)] public MeshRenderer[] defZones = [];
    public bool showingOffense, showingDefense;

    /// <summary>True from the set-up of a play to its snap.</summary>
    public bool allowShowPlayArt;

    public static PlayArtManager self => current.Value!;

    bool CanShow => allowShowPlayArt && !Game.IsPlaybookVisible;

    public static void Build()
    {
        var art = new SceneObject("Play Art").Add<PlayArtManager>();
        var disc = CreateDisc();
        art.offLines = art.AddRenderers<LineRenderer>("route", SetUpLine);
        art.defLines = art.AddRenderers<LineRenderer>("assignment", SetUpLine);
        art.defCircles = art.AddRenderers<LineRenderer>("ring", static line => line.Width = RingWidth);
        art.defZones = art.AddRenderers<MeshRenderer>("zone", zone => zone.Mesh = disc);
    }

    public Material GetMaterial(PlayArtRole role) => mats[(int)role];

    public Material GetDiscMaterial(PlayArtRole role) => discMats[(int)role];

    public void EnableOffensiveLines()
    {
        if (!CanShow)
            return;
        foreach (var player in Game.Offense.Eleven)
            player.DrawOffPlayArtLine();
        showingOffense = true;
        UpdateDownMarker();
    }

    public void EnableDefensiveLines()
    {
        if (!CanShow)
            return;
        foreach (var player in Game.Defense.Eleven)
            player.DrawDefPlayArtLine();
        showingDefense = true;
        UpdateDownMarker();
    }

    public void DisableOffensiveLines()
    {
        Hide(offLines);
        showingOffense = false;
        UpdateDownMarker();
    }

    public void DisableDefensiveLines()
    {
        Hide([.. defLines, .. defCircles, .. defZones]);
        showingDefense = false;
        UpdateDownMarker();
    }

    public void ToggleOffensiveLines()
    {
        if (showingOffense)
            DisableOffensiveLines();
        else
            EnableOffensiveLines();
    }

    public void ToggleDefensiveLines()
    {
        if (showingDefense)
            DisableDefensiveLines();
        else
            EnableDefensiveLines();
    }

    /// <summary>For an on-screen button that also moves on to the next defender on the left.</summary>
    public void DisableDefensiveLinesMobile()
    {
        PlayersManager.instance.CycleDefensePlayerLeft();
        DisableDefensiveLines();
    }

    public void DisableAllLines()
    {
        DisableOffensiveLines();
        DisableDefensiveLines();
    }

    protected override void OnCreated() => current.Value = this;

    /// <summary>Art that was switched on by its button follows hot routes and shifts, and goes when the play is abandoned.</summary>
    protected override void OnLateFrame()
    {
        const int FramesBetweenRedraws = 6;
        if (!showingOffense && !showingDefense)
            return;
        if (!CanShow || PlayManager.instance.playOver)
        {
            DisableAllLines();
            return;
        }
        if (SceneObject.World.Clock.Frame % FramesBetweenRedraws != 0)
            return;
        if (showingOffense)
            EnableOffensiveLines();
        if (showingDefense)
            EnableDefensiveLines();
    }

    /// <summary>Lines grow with their distance from the camera, or deep routes would thin to nothing.</summary>
    static void SetUpLine(LineRenderer line)
    {
        const float UnscaledUpTo = 9;
        line.Width = LineWidth;
        line.ScaleAt = static point =>
            Math.Max(1, Vector3.Distance(point, MatchManager.instance.cameraScript.trans.Position) / UnscaledUpTo);
    }

    static void Hide(Renderer[] renderers)
    {
        foreach (var renderer in renderers)
            renderer.Enabled = false;
    }

    static Material[] CreateMaterials(float alpha) => [.. colors.Select(color => new Material("flat")
    {
        Color = (MatchWeather.IsSnow ? color.OnSnow : color.OnGrass).WithAlpha(alpha),
        Blend = BlendMode.Alpha,
        IsTwoSided = true,
    })];

    static (Color OnGrass, Color OnSnow) Both(Color color) => (color, color);

    /// <summary>Red-blind players can't tell a pure red from grass.</summary>
    static (Color OnGrass, Color OnSnow) Red(byte green, byte blue)
    {
        var red = Color.Of(255, green, blue);
        return (Color.Lerp(red, Color.White, .4f), red);
    }

    /// <summary>A flat disc of diameter 1.</summary>
    static Mesh CreateDisc()
    {
        var mesh = new MeshBuilder();
        var rim = PlayArtLines.GetCirclePoints(Vector3.Zero, .5f);
        foreach (var point in rim)
            mesh.Add(new(point, Vector3.UnitY, default, Color.White.ToPixel()));
        for (var i = 2; i < rim.Length; i++)
            mesh.AddTriangle(0, i - 1, i);
        return mesh.Build("zone disc");
    }

    T[] AddRenderers<T>(string name, Action<T> setUp) where T : Renderer, new()
    {
        var renderers = new T[Slot.Count];
        for (var slot = 0; slot < Slot.Count; slot++)
        {
            renderers[slot] = new SceneObject($"{name} {slot}", Transform).Add<T>();
            renderers[slot].Enabled = false;
            setUp(renderers[slot]);
        }
        return renderers;
    }

    /// <summary>The marker would lie in the way of the lines.</summary>
    void UpdateDownMarker()
    {
        var marker = MatchUIManager.instance.downAndDistMarker;
        if (showingOffense || showingDefense || !CanShow || PlayManager.instance.playOver)
            marker.Hide();
        else
            marker.Show();
    }
}
