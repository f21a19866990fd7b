using System.Collections.Concurrent;
using ZentrikFootball.Playtest;
using ZentrikFootball.Workbench;

namespace ZentrikFootball.Tests;

public sealed class SpeechRecordingTests : IDisposable
{
    static readonly Phonemizer phonemizer = new(
        new Dictionary<string, string>
        {
            ["a close"] = "ɐ klˈOs",
            ["bad"] = "bɫ",
            ["ball"] = "bˈɔl",
            ["close"] = "klˈOz",
            ["end"] = "ˈɛnd",
            ["fifteen"] = "fˌɪftˈin",
            ["nine"] = "nˈIn",
            ["ninety"] = "nˈIndi",
            ["number"] = "nˈʌmbəɹ",
            ["to"] = "tˈu",
        },
        guess: word => word == "featherstone" ? Lexicon.FromIpa("fˈɛðɚstˌo^ʊn\n") : throw new InvalidDataException(word));

    readonly TemporaryFolder folder = new();

    string Ledger => Path.Combine(folder.Path, "recorded.txt");

    public void Dispose() => folder.Dispose();

    [Theory]
    [InlineData("Number 99, number 15, number 90.", "nˈʌmbəɹ nˈIndi nˈIn, nˈʌmbəɹ fˌɪftˈin, nˈʌmbəɹ nˈIndi.")]
    [InlineData("The ball. The end!", "ðə bˈɔl. ði ˈɛnd!")]
    [InlineData("To ball, to end, end to.", "tə bˈɔl, tʊ ˈɛnd, ˈɛnd tˈu.")]
    [InlineData("A close ball, close.", "ɐ klˈOs bˈɔl, klˈOz.")]
    [InlineData("Featherstone", "fˈɛðəɹstˌOn")]
    public void Text_becomes_phonemes(string text, string phonemes) => Assert.Equal(phonemes, phonemizer.Phonemize(text));

    [Theory]
    [InlineData("Number 100.", "100")]
    [InlineData("The 9-15 ball.", "-")]
    [InlineData("A bad ball.", "bad")]
    public void What_cannot_be_spoken_is_named(string text, string culprit) =>
        Assert.Contains($"\"{culprit}\"", Assert.Throws<InvalidDataException>(() => phonemizer.Phonemize(text)).Message);

    [Fact]
    public void An_interrupted_recording_goes_on_where_it_stopped()
    {
        Assert.Equal(["b"], Record(("b", "old line")));

        Assert.Throws<AggregateException>(() => Record(("a", "line"), ("b", "interrupted")));
        Assert.Equal("old line", File.ReadAllText(Path.Combine(folder.Path, "b")));
        Assert.Equal(["b", "c"], Record(("a", "line"), ("b", "new line"), ("c", "line")));

        File.WriteAllText(Path.Combine(folder.Path, "c"), "li");
        Assert.Equal(["c"], Record(("a", "line"), ("b", "new line"), ("c", "line")));
    }

    /// <returns>The clips that were recorded.</returns>
    IEnumerable<string> Record(params (string Name, string Line)[] clips)
    {
        var recorded = new ConcurrentBag<string>();
        var listedBefore = File.Exists(Ledger) ? new FileInfo(Ledger).Length : 0;
        new ClipLedger(Ledger).Update(Array.ConvertAll(clips, clip => new PlannedClip(Path.Combine(folder.Path, clip.Name), clip.Line, file =>
        {
            File.WriteAllText(file, clip.Line);
            if (clip.Line == "interrupted")
            {
                SpinWait.SpinUntil(() => new FileInfo(Ledger).Length > listedBefore, TimeSpan.FromSeconds(10));
                throw new IOException("interrupted");
            }
            recorded.Add(clip.Name);
        })));
        return recorded.Order();
    }
}
