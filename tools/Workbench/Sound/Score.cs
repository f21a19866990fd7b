namespace ZentrikFootball.Workbench;

/// <summary>
/// A piece of music read from text; the format is described in <c>content/scores/band.txt</c>. Times are sixteenth notes.
/// </summary>
sealed class Score
{
    public const int StepsPerBar = 16;

    /// <param name="Key">The lowest key on which it plays chords; for a drum, the key of the drum.</param>
    public sealed record Instrument(int Channel, int Program, int Key, int Volume, int Pan);

    public sealed record Note(Instrument Instrument, int Start, int Length, int Key, int Velocity);

    const int Accented = 118, Normal = 92, Soft = 55;
    const string Letters = "C D EF G A B";

    readonly Dictionary<string, Instrument> band = [];
    readonly Dictionary<string, List<string[]>> sections = [];

    public Score(IEnumerable<string> lines)
    {
        List<string[]> section = [];
        foreach (var words in lines.Where(line => line.Trim() is [not '#', ..]).Select(Words))
        {
            switch (words[0])
            {
                case "tempo":
                    Tempo = int.Parse(words[1]);
                    break;
                case "instrument":
                    var numbers = Array.ConvertAll(words[2..], int.Parse);
                    band[words[1]] = new(numbers[0], numbers[1], numbers[2], numbers[3], numbers[4]);
                    break;
                case "section":
                    section = sections[words[1]] = words is [_, _, "like", var other] ? [.. sections[other]] : [];
                    break;
                case "play":
                    Array.ForEach(words[1..], name => AddSection(sections[name]));
                    break;
                default:
                    section.RemoveAll(line => line[0] == words[0]);
                    section.Add(words);
                    break;
            }
        }
    }

    /// <summary>Quarter notes a minute.</summary>
    public int Tempo { get; private set; }

    public int Length { get; private set; }

    public List<Note> Notes { get; } = [];

    static string[] Words(string line) => line.Split([' ', '|'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Semitones above C of a name such as "Bb", and what follows it.</summary>
    static (int Pitch, string Suffix) ReadPitch(string word)
    {
        var accidental = word.Length < 2 ? 0 : word[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        return (Letters.IndexOf(word[0]) + accidental, word[(accidental == 0 ? 1 : 2)..]);
    }

    static int[] ReadChord(string name)
    {
        var (root, kind) = ReadPitch(name);
        return [root, root + kind switch { "m" => 3, "sus" => 5, _ => 4 }, root + 7];
    }

    /// <summary>The lowest key of that pitch at or above a key.</summary>
    static int Above(int key, int pitch) => key + ((pitch - key) % 12 + 12) % 12;

    void AddSection(List<string[]> lines)
    {
        var chords = Array.ConvertAll(lines.Find(line => line[0] == "chords")![1..], ReadChord);
        foreach (var line in lines.Where(line => line[0] != "chords"))
        {
            var instrument = band[line[0]];
            if (line[1] == "with")
                AddMelody(instrument, lines.Find(other => other[0] == line[2])![1..], chords.Length, transpose: int.Parse(line[3]));
            else if (line[1].Contains(':'))
                AddMelody(instrument, line[1..], chords.Length, transpose: 0);
            else
                AddPattern(instrument, string.Concat(line[1..]), chords);
        }
        Length += chords.Length * StepsPerBar;
    }

    void AddMelody(Instrument instrument, string[] notes, int bars, int transpose)
    {
        var step = 0;
        foreach (var parts in notes.Select(note => note.Split(':')))
        {
            var length = int.Parse(parts[1]);
            if (parts[0] != "r")
            {
                var (pitch, octave) = ReadPitch(parts[0]);
                var key = (int.Parse(octave) + 1) * 12 + pitch + transpose;
                Notes.Add(new(instrument, Length + step, length, key, step % 4 == 0 ? Accented : Normal + 10));
            }
            step += length;
        }
        if (step != bars * StepsPerBar)
            throw new FormatException($"The melody \"{notes[0]} {notes[1]} ...\" lasts {step} sixteenths instead of {bars * StepsPerBar}.");
    }

    void AddPattern(Instrument instrument, string pattern, int[][] chords)
    {
        if (pattern.Length % StepsPerBar != 0)
            throw new FormatException($"The pattern \"{pattern}\" doesn't fill whole bars.");
        for (var step = 0; step < chords.Length * StepsPerBar; step++)
        {
            var at = step % pattern.Length;
            var length = 1 + pattern.Skip(at + 1).TakeWhile(next => next == '-').Count();
            var velocity = pattern[at] switch { 'X' or 'C' => Accented, 'o' => Soft, _ => step % 8 == 0 ? Normal + 12 : Normal };
            foreach (var key in KeysOf(pattern[at], instrument.Key, chords[step / StepsPerBar]))
                Notes.Add(new(instrument, Length + step, length, key, velocity));
        }
    }

    static int[] KeysOf(char sign, int lowest, int[] chord) => sign switch
    {
        'X' or 'x' or 'o' => [lowest],
        'C' or 'c' => Array.ConvertAll(chord, pitch => Above(lowest, pitch)),
        '1' or '3' or '5' => [Above(lowest, chord[0]) + chord[(sign - '1') / 2] - chord[0]],
        '8' => [Above(lowest, chord[0]) + 12],
        _ => [],
    };
}
