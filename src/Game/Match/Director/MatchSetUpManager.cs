using System.Collections;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Loads the stadium into the match scene, with its crowd, benches, sky and weather.</summary>
public sealed class MatchSetUpManager : SingletonBehaviour<MatchSetUpManager>
{
    public string stadiumSceneName = "";

    protected override void OnFirstFrame()
    {
        var stadium = PersistentData.stadiumSet;
        stadiumSceneName = stadium.sceneName;
        LoadCrowd(stadium);
        Gridiron.Dress();
        Players.homeSideline = BuildBench(1, PersistentData.homeTeam);
        Players.awaySideline = BuildBench(-1, PersistentData.awayTeam);
        Players.DressSidelines();
        Gridiron.ToggleSidelinePlayers(Settings.ShowSidelinePlayers);
        BuildCheerleaders(1);
        BuildCheerleaders(-1);
        Gridiron.ToggleCheerleaders(Settings.ShowCheerleaders);
        SceneObject.World.System<AnimationSystem>().Library.Prepare();
        StartRoutine(LoadStadium());
    }

    static SidelineManager BuildBench(int side, TeamCharacteristics club) =>
        TeamArea.Build(Gridiron.sidelinePlayers.Transform, side, club.GetLogoBackground(), club.GetLogoAlternate());

    /// <param name="end">1 behind the far end zone, -1 behind the near one.</param>
    static void BuildCheerleaders(int end)
    {
        var squad = CheerleaderManager.Build(
            Gridiron.cheerleaders.Transform, PersistentData.cheerleaderGraphic, PersistentData.homeBackgroundColor,
                PersistentData.homeAltColor);
        squad.Transform.Place(new(end * 7, 0, Field.Midfield + end * 30.5f), Angles.ToRotation(0, end > 0 ? 180 : 0, 0));
    }

    static void LoadCrowd(StadiumSet stadium)
    {
        var home = PersistentData.GetHomeTeamIndex();
        if (stadium.uses2DFans)
            PersistentData.crowdGraphic = AssetManager.instance.teamAssetManager.LoadCrowdGraphic(home);
        if (!stadium.uses3DFans)
            return;
        // The home team's textures are listed twice, which makes them twice as likely.
        var homeFans = AssetManager.instance.teamAssetManager.LoadFanTextures(home);
        PersistentData.fanTextures = [.. World.Current.Assets.All<Picture>("Shared Fan Textures"), .. homeFans, .. homeFans];
    }

    IEnumerator LoadStadium()
    {
        yield return null;
        var scenes = SceneObject.World.Scenes;
        var screen = LoadingScreenManager.self;
        screen.ShowLogo();
        screen.ResetLoadingBar();
        screen.SetLoadingText("(2/2) Loading Stadium Data");
        var load = scenes.LoadInSteps(stadiumSceneName, SceneMode.Additive);
        while (load is { IsDone: false })
        {
            screen.SetLoadingBarFill(load.Progress);
            yield return null;
        }
        yield return null;
        scenes.SetActive(stadiumSceneName);
        if (PersistentData.timeOfDay is Skies.Day or Skies.Night && PersistentData.weather is >= Skies.Clear and <= Skies.Overcast)
            Skies.Set(Transform, PersistentData.timeOfDay, PersistentData.weather);
        screen.HideScreenAfterLoad();
    }
}
