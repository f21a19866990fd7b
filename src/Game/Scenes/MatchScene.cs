namespace ZentrikFootball;

/// <summary>Builds and wires the scene "Game".</summary>
public static class MatchScene
{
    /// <param name="withScenery">Without stadium, benches and sky a match plays exactly the same, and starts sooner.</param>
    public static void Build(bool withScenery = true)
    {
        Add<DirectStart>();
        AudioManager.Build();
        Add<PlayManager>();
        Add<TimeManager>();
        Add<TimeoutManager>();
        Add<MatchStatsManager>();
        var penalties = Add<PenaltyManager>();
        var ball = BallScript.Build();
        var camera = CameraMovement.Build();
        camera.Add<DebugCameraMovement>();
        var field = Add<FieldObjectsManager>();
        field.markers = new(field.Transform);
        field.sidelinePlayers = new("Sideline Players");
        field.cheerleaders = new("Cheerleaders");
        BuildPlayers();

        // The director uses the windows and the camera as soon as it is created, so it comes after them.
        var screen = MatchScreenLayout.Build();
        var match = Add<MatchManager>();
        (match.playsSelection, match.playsSelectionP2, match.optionsScript) = screen;
        match.penaltyManager = penalties;
        match.ballScript = ball;
        match.cameraScript = camera;
        match.mainCamera = camera.Camera;
        match.kickScript = KickMeterLayout.Build();
        match.Add<MatchInput>();
        if (withScenery)
            Add<MatchSetUpManager>().Add<ClipPreloader>();
    }

    static void BuildPlayers()
    {
        var players = Add<PlayersManager>();
        for (var slot = 0; slot < Slot.Count; slot++)
        {
            players.curUserScriptRef.Add(PlayerAI.Build($"User Player {slot}"));
            players.curCompScriptRef.Add(PlayerAI.Build($"Comp Player {slot}"));
        }
        players.passCircle = PassCircle.Build();
        players.landingSpot = LandingSpotScript.Build();
        players.blockZoneParent = new SceneObject("Block Zone Parent").Transform;
        players.blockZone = new SceneObject("Block Zone", players.blockZoneParent).Transform;
        players.blockScript = BlockZoneScript.Build(players.blockZoneParent);
        players.blockFormation = players.blockScript.Transform;
    }

    static T Add<T>() where T : Component, new() => new SceneObject(typeof(T).Name).Add<T>();
}
