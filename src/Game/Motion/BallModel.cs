namespace ZentrikFootball;

/// <summary>The visible football, as large against the players as in life when its object has the scale 1.</summary>
public static class BallModel
{
    public static MeshRenderer AddTo(SceneObject ball)
    {
        var visible = new SceneObject("visible ball", ball.Transform).Add<MeshRenderer>();
        visible.Transform.LocalScale = new(PlayerModel.Scale);
        visible.Mesh = ball.World.Assets.Get<Mesh>("models/ball");
        visible.Material = new("ball");
        visible.CastsShadow = true;
        visible.Add<SettlingBall>();
        return visible;
    }
}
