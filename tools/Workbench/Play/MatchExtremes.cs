/*
 * Ranks the plays of all given matches by several measures and returns the top of each ranking as
 * text. Describe first flattens the matches into one list, naming each play's picture while its
 * match and position are still at hand, then sorts that list afresh for every entry of the table
 * of measures. FindFilm adds the stretch of film, in seconds, that surrounds the end of the play.
 */
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Workbench;

/// <summary>The most extreme plays of any number of matches, each with the picture that films it: good averages hide bad plays.</summary>
static class MatchExtremes
{
    const int Listed = 10;

    /// <summary>Seconds of film before and after the whistle.</summary>
    const float FilmBefore = 7, FilmAfter = 2;

    static readonly (string Title, Func<PlayRecord, float> Measure)[] lists =
    [
        ("Largest losses, yards", static play => play is { Type: PlayKind.Run or PlayKind.Pass } ? -play.Yards : 0),
        ("Longest plays, seconds", static play => InSeconds(play.Frames)),
        ("Longest flights of a pass, seconds", static play => InSeconds(play.FlightFrames)),
        ("Tackled carriers who moved on, yards", static play => play.Slide),
        ("Longest stands of a man beside the ball, seconds", static play => InSeconds(play.StandFrames)),
    ];

    public static string Describe(IEnumerable<(MatchOptions Options, IReadOnlyList<PlayRecord> Plays)> matches)
    {
        var plays = matches.SelectMany(static match =>
            match.Plays.Select((play, index) => (Play: play, Picture: MatchPicture.NamePlay(match.Options, index + 1)))).ToList();
        return string.Join('\n', lists.Select(list =>
        {
            // The sort is stable, so equal plays keep the order of the matches. Plays that measure
            // 0 fill up a short list.
            var largest = plays.OrderByDescending(play => list.Measure(play.Play)).Take(Listed);
            return $"{list.Title}\n{string.Join('\n', largest.Select(play =>
                $"  {list.Measure(play.Play),5:0.0}  {play.Picture}:ball:{FindFilm(play.Play)}  {play.Play.Type} {play.Play.Call}"))}";
        }));
    }

    static float InSeconds(int frames) => frames / (float)Clock.FramesPerSecond;

    static string FindFilm(PlayRecord play)
    {
        // A play of 12 seconds gives "5..14"; one of 5 seconds is cut at the start and gives
        // "0..7".
        var whistle = InSeconds(play.Frames);
        return $"{MathF.Max(whistle - FilmBefore, 0):0.#}..{whistle + FilmAfter:0.#}";
    }
}
