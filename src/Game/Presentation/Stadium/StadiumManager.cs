using Vanta;

namespace ZentrikFootball;

/// <summary>What the match switches on and off in its stadium.</summary>
public sealed class StadiumManager : SingletonBehaviour<StadiumManager>
{
    /// <summary>The goals, and the nets that are pulled up behind them.</summary>
    public SceneObject fgUprights = null!, fgNets = null!;
}
