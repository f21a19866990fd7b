namespace ZentrikFootball.Workbench;

/// <summary>A clip as a strip of poses: from the right in the upper row, from the front in the lower.</summary>
sealed class MotionPicture : IPictureKind
{
    const int Frames = 10, Team = 0, Pounds = 210;

    public string Name => "motion";
    public string Usage => ":CLIP[:SPACING]: its frames in a row, so many field units apart";

    public Picture Draw(string[] parts, (int Width, int Height)? size)
    {
        var library = World.Current.System<AnimationSystem>().Library;
        if (parts.Length == 0 || !library.Names.Contains(parts[0]))
            throw new UsageException($"Clips are {string.Join(", ", library.Names.Order(StringComparer.Ordinal))}.");
        var clip = library[parts[0]];
        var spacing = parts.Number<float>(1) ?? FindSpacing(clip);

        GameStart.Prepare(World.Current);
        StadiumScenery.BuildForHomeGame(StadiumSet.All[0], Team);
        var (width, height) = size ?? (1800, (int)(1800 / (Frames * spacing) * 1.45f) * 2);
        for (var row = 0; row < 2; row++)
        {
            var center = new Vector3(0, 0, 18 + row * 12);
            for (var i = 0; i < Frames; i++)
            {
                var time = clip.Length * i / (clip.Loops ? Frames : Frames - 1);
                AddPose(clip, time, center + Vector3.UnitX * ((i - (Frames - 1) / 2f) * spacing), yaw: 90 + row * 125);
            }
            AddCamera(center, viewHeight: Frames * spacing * height / 2 / width).Viewport = new(0, row == 0 ? .5f : 0, 1, .5f);
        }
        return PictureTools.Capture((width, height));
    }

    /// <summary>Enough for the widest pose.</summary>
    static float FindSpacing(MotionClip clip)
    {
        var spacing = .8f;
        for (var i = 0; i < Frames; i++)
        {
            var joints = new ModelPose(clip.At(clip.Length * i / Frames)).Joint;
            spacing = MathF.Max(spacing, (joints.Max(joint => joint.Z) - joints.Min(joint => joint.Z)) * PlayerModel.Scale + .35f);
        }
        return spacing;
    }

    static void AddPose(MotionClip clip, float time, Vector3 position, float yaw)
    {
        var model = PictureTools.AddModel(position, yaw, clip.Name, time);
        model.Dress(UniformAssetManager.GetUniformSet(Team), uniform: 0, name: "", number: 13, skinTone: 2);
        model.Get<BodyRig>()!.BoneScales = Physique.Of(Pounds);
        if (clip.Ball(time) is not { } grip)
            return;
        var ball = new SceneObject("ball");
        var (ballPosition, ballRotation) = BallSpots.Of(grip).GetTransform(new(clip.At(time)), ModelTransform.Of(model.Transform));
        ball.Transform.Place(ballPosition, ballRotation);
        BallModel.AddTo(ball);
    }

    /// <summary>So far away that perspective hardly differs between the poses.</summary>
    static Camera AddCamera(Vector3 center, float viewHeight)
    {
        const float Distance = 30;
        var fieldOfView = float.RadiansToDegrees(2 * MathF.Atan(viewHeight / 2 / Distance));
        return PictureTools.AddCamera(center + new Vector3(0, 7, -Distance), center + new Vector3(0, viewHeight * .4f, 0), fieldOfView);
    }
}
