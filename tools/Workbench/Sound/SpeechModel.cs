using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.ML.OnnxRuntime;

namespace ZentrikFootball.Workbench;

/// <summary>The neural network that speaks. Several threads may use it at once.</summary>
sealed class SpeechModel : IDisposable
{
    const string ModelFile = "kokoro-v1.0.int8.onnx";
    const int Rate = 24_000;

    /// <summary>The model counts time in frames, and its sound comes three frames before its own durations say.</summary>
    const float FrameSeconds = 600f / Rate, LeadSeconds = 3 * FrameSeconds;

    /// <summary>The first half of a voice's numbers is how the person sounds, the second half the melody.</summary>
    const int StyleLength = 256;

    /// <summary>The phonemes and marks that the model knows, with their numbers.</summary>
    public static readonly IReadOnlyDictionary<char, long> Vocabulary = ReadVocabulary();

    readonly string folder;
    readonly InferenceSession session;

    /// <param name="folder">Where the model and its voices lie.</param>
    public SpeechModel(string folder)
    {
        this.folder = folder;
        var model = File.ReadAllBytes(Path.Combine(folder, ModelFile));
        Checksum = Convert.ToHexStringLower(SHA256.HashData(model));
        try
        {
            // Many clips side by side are faster than many threads for one.
            using var options = new SessionOptions { IntraOpNumThreads = 1, LogSeverityLevel = OrtLoggingLevel.ORT_LOGGING_LEVEL_ERROR };
            session = new([.. model, .. DurationsOutput()], options);
        }
        catch (TypeInitializationException fault) when (fault.InnerException is DllNotFoundException)
        {
            throw new IOException("The native library of ONNX Runtime is missing. Build the workbench with -p:Speech=true.");
        }
        catch (OnnxRuntimeException fault)
        {
            throw new IOException($"{ModelFile} is not the speech model: {fault.Message}");
        }
    }

    public string Checksum { get; }

    public IEnumerable<string> Voices => Directory.GetFiles(Path.Combine(folder, "voices"), "*.bin")
        .Select(file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal);

    /// <returns>The sound, and the second at which each phoneme begins. One more tells when the last one ends.</returns>
    public (Samples Sound, float[] Starts) Speak(string phonemes, Voice voice, float speed)
    {
        // A pause stands at either end.
        long[] tokens = [0, .. phonemes.Select(phoneme => Vocabulary[phoneme]), 0];
        var style = StyleOf(voice, phonemes.Length);
        using var tokensInput = OrtValue.CreateTensorValueFromMemory(tokens, [1, tokens.Length]);
        using var styleInput = OrtValue.CreateTensorValueFromMemory(style, [1, StyleLength]);
        using var speedInput = OrtValue.CreateTensorValueFromMemory([speed], [1]);
        using var options = new RunOptions();
        using var outputs = session.Run(
            options, ["tokens", "style", "speed"], [tokensInput, styleInput, speedInput], session.OutputNames);

        var durations = outputs[1].GetTensorDataAsSpan<float>();
        var starts = new float[phonemes.Length + 1];
        starts[0] = durations[0] * FrameSeconds - LeadSeconds;
        for (var i = 0; i < phonemes.Length; i++)
            starts[i + 1] = starts[i] + durations[i + 1] * FrameSeconds;

        return (new(outputs[0].GetTensorDataAsSpan<float>().ToArray(), Rate: Rate), starts);
    }

    /// <summary>How a voice speaks a text of this length, in the model's own numbers.</summary>
    public float[] StyleOf(Voice voice, int length) =>
        [.. ReadStyle(voice.Person, length).Take(StyleLength / 2), .. ReadStyle(voice.Melody, length).Skip(StyleLength / 2)];

    public void Dispose() => session.Dispose();

    /// <summary>
    /// The published model gives only the sound. Its file is a protobuf message, to which more can be appended: here a second output,
    /// which tells how many frames each phoneme takes.
    /// </summary>
    static byte[] DurationsOutput()
    {
        const byte Graph = 0x3A, Output = 0x62, Name = 0x0A;
        var name = "/encoder/Clip_output_0"u8;
        return [Graph, (byte)(name.Length + 4), Output, (byte)(name.Length + 2), Name, (byte)name.Length, .. name];
    }

    static Dictionary<char, long> ReadVocabulary()
    {
        using var json = typeof(SpeechModel).Assembly.GetManifestResourceStream("vocabulary.json")!;
        return JsonSerializer.Deserialize<Dictionary<string, long>>(json)!.ToDictionary(entry => entry.Key[0], entry => entry.Value);
    }

    /// <summary>The mean of some voices, which have a row of numbers for each length of text.</summary>
    IEnumerable<float> ReadStyle(string[] names, int length)
    {
        var rows = Array.ConvertAll(names, name =>
        {
            var table = MemoryMarshal.Cast<byte, float>(File.ReadAllBytes(Path.Combine(folder, "voices", name + ".bin")));
            return table.Length >= length * StyleLength
                ? table.Slice((length - 1) * StyleLength, StyleLength).ToArray()
                : throw new InvalidDataException($"The voice {name} can't say {length} phonemes at once.");
        });
        return Enumerable.Range(0, StyleLength).Select(i => rows.Average(row => row[i]));
    }
}
