using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

static class SessionExtensions
{
    /// <summary>Plays script steps and fails when the game has logged an error.</summary>
    public static void Play(this GameSession session, string script)
    {
        new ScriptRunner(session).Run(script);
        Assert.True(session.Errors.Count == 0, string.Join('\n', session.Errors));
    }
}
