using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>A test that works the windows of a match through the real devices.</summary>
public abstract class MatchFixture : IDisposable
{
    protected GameSession Session { get; } = new();

    protected static GUIManager Gui => GUIManager.instance;

    protected static MatchManager Match => MatchManager.instance;

    protected float TimeScale => Session.World.Clock.TimeScale;

    public void Dispose()
    {
        Session.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Play(string script) => Session.Play(script.Replace(';', '\n'));

    /// <summary>Against the computer, at a first down with the play-calling screen open.</summary>
    protected void StartDown(bool onOffense = true)
    {
        Session.StartMatch(QuickMatchType.PlayerVsAI);
        Session.SkipToFirstDown(MatchSide.Of(onOffense));
    }

    /// <summary>The first play of the first formation is called, and the snap is allowed.</summary>
    protected void LineUp()
    {
        StartDown();
        Play("key Enter 1");
        Session.StepUntil(static () => Match.allowSnap);
    }
}
