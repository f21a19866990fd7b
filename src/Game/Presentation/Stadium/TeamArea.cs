using System.Threading.Tasks;

namespace ZentrikFootball;

/// <summary>The part of the sideline where one team waits: players on its benches and in front of them, and its staff.</summary>
public static class TeamArea
{
    /// <summary>Those who stand leave room for the chain crew, which may come by anywhere.</summary>
    const float FrontX = 14.75f, FrontDepth = .4f;

    /// <summary>Offsets along the field: of the seats from their bench, and of standing players and staff from midfield.</summary>
    static readonly float[] seats = [-.95f, -.3f, .9f];
    static readonly float[] standing = [-10.5f, -9.8f, -8.7f, -8.2f, -7.0f, -3.4f, -2.7f, -1.9f, 1.7f, 3.2f, 7.1f, 8.4f, 8.9f, 10.3f];
    static readonly float[] staff = [-9.2f, -7.6f, 2.4f, 7.7f];

    /// <param name="side">1 on the right sideline, -1 on the left.</param>
    /// <param name="shirt">What trainers and coaches wear.</param>
    public static SidelineManager Build(Transform? parent, int side, Color shirt, Color cap)
    {
        // All of them at once work out their movements faster than one after the other.
        var movements = World.Current.System<AnimationSystem>().Library;
        Parallel.ForEach([.. SidelinePlayer.Standing, .. SidelinePlayer.Seated], name => _ = movements[name]);

        var area = new SceneObject("team area", parent).Add<SidelineManager>();
        var inward = side > 0 ? 0 : -FrontDepth; // players move up to so far to the right before they stand still
        area.players =
        [
            .. from bench in GroundEquipment.Benches
               from seat in seats
               select AddPlayer(area.Transform, side, side * GroundEquipment.BenchX, bench + seat, sitting: true),
            .. from z in standing select AddPlayer(area.Transform, side, side * FrontX + inward, z, sitting: false),
        ];
        for (var i = 0; i < area.players.Length; i += 2)
            area.players[i].Get<BodyRig>()!.IsExtra = true;
        foreach (var z in staff)
            AddStaff(area.Transform, new(side * FrontX, 0, FieldObjectsManager.MIDFIELD + z), side, shirt, cap);
        return area;
    }

    static SidelinePlayer AddPlayer(Transform area, int side, float x, float z, bool sitting)
    {
        var player = new SceneObject("sideline player", area).Add<SidelinePlayer>();
        player.Transform.Place(new(x, 0, FieldObjectsManager.MIDFIELD + z), Angles.ToRotation(0, -90 * side, 0));
        player.Transform.LocalScale = new(PlayerModel.Scale);
        player.sitting = sitting;
        player.trans = player.Transform;
        player.anim = player.Add<LoopedPose>();
        player.uniManager = PlayerModel.AddTo(player.SceneObject);
        return player;
    }

    static void AddStaff(Transform area, Vector3 place, int side, Color shirt, Color cap)
    {
        var person = PersonModel.Build("staff", area, shirt, cap);
        var random = World.Current.EffectsRandom;
        person.SetClip(random.Pick(SidelinePlayer.Standing), random.Float(0, 5));
        person.Transform.Place(place, Angles.ToRotation(0, -90 * side + random.Float(-25, 25), 0));
    }
}
