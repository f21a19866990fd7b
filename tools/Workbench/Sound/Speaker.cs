using System.Globalization;
using System.Text;

namespace ZentrikFootball.Workbench;

/// <summary>One of the speech program's voices with its pace, pitch and microphone.</summary>
/// <param name="Stretch">Below 1 it talks faster.</param>
/// <param name="Pitch">Mean in hertz, for the voices that take one.</param>
/// <param name="Effects">For sox.</param>
/// <param name="Loudness">Mean level in decibels.</param>
sealed record Speaker(string Voice, float Stretch, int Pitch, string Effects, float Loudness = -17)
{
    public const int Rate = 22_050;

    /// <summary>A broadcast microphone: no rumble, more presence, little dynamics.</summary>
    const string Booth = "highpass 100 equalizer 1800 1q 4 treble -3 5000 compand .004,.08 6:-60,-60,-34,-24,-6,-12 -2";

    /// <summary>
    /// The program ignores commas, so a clip that opens or continues a sentence is cut out of a longer one. These words end and begin
    /// with a stop consonant, where a cut is not heard.
    /// </summary>
    const string LeadIn = "Now that", LeadOut = "took the ball";
    const int LeadInPhones = 5, LeadOutPhones = 8;

    /// <summary>By the folder of their clips.</summary>
    public static readonly Dictionary<string, Speaker> Cast = new()
    {
        ["announceraudio/"] = new("rms", .89f, 0, Booth),
        ["analystaudio/"] = new("awb", .94f, 112, Booth),
        ["reporteraudio/"] = new("slt", .95f, 178, "highpass 160 " + Booth),
        [QBAudio.rootFolder] = new("awb", .9f, 165, "highpass 260 overdrive 14 lowpass 3600 pad 0 .25 reverb 35 50 80", Loudness: -22),
    };

    /// <param name="lexicon">A file of pronunciations.</param>
    public Samples Record(SpokenLine line, string lexicon)
    {
        var text = $"{(line.ContinuesSentence ? LeadIn : "")} {line.Text} {(line.EndsSentence ? "" : LeadOut)}";
        var (sound, phoneEnds) = Synthesize(text, lexicon);

        // The first and the last phone are pauses.
        var from = line.ContinuesSentence ? phoneEnds[LeadInPhones] : 0;
        var to = line.EndsSentence ? phoneEnds[^1] : phoneEnds[^(LeadOutPhones + 2)];
        var excitement = line.Text.Contains('!') ? "speed 1.07 " : "";
        return sound.Slice(from, to).WithPeak(.4f).Apply(excitement + Effects).Trimmed(.012f).WithLoudness(Loudness);
    }

    public (Samples Sound, float[] PhoneEnds) Synthesize(string text, string? lexicon = null)
    {
        using var wav = new TemporaryFile("wav");
        string[] pitch = Pitch > 0 ? ["--setf", $"int_f0_target_mean={Pitch}", "--setf", $"int_f0_target_stddev={Pitch / 7}"] : [];
        string[] words = lexicon is null ? [] : ["-add_lex", lexicon];
        var stretch = FormattableString.Invariant($"duration_stretch={Stretch}");
        var phones =
            ExternalProgram.Run("flite", ["-voice", Voice, "--setf", stretch, .. pitch, .. words, "-psdur", "-t", text, "-o", wav.Path]);
        var ends = Encoding.ASCII.GetString(phones).Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries)
            .Select(phone => float.Parse(phone[(phone.IndexOf(':') + 1)..], CultureInfo.InvariantCulture));
        return (Samples.Read(wav.Path, 1, Rate), [.. ends]);
    }
}
