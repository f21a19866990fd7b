namespace ZentrikFootball.Workbench;

/// <summary>Writes a score as a standard MIDI file with one track.</summary>
static class MidiFile
{
    const int TicksPerStep = 24, TicksPerQuarter = 4 * TicksPerStep;
    const int NoteOff = 0x80, NoteOn = 0x90, Controller = 0xB0, ProgramChange = 0xC0;
    const int Volume = 7, Pan = 10, Reverb = 91;

    public static void Write(Score score, string path)
    {
        var track = new List<byte>();
        var now = 0;
        foreach (var (tick, bytes) in Events(score).OrderBy(message => message.Tick))
        {
            AddVariableLength(track, tick - now);
            track.AddRange(bytes.Select(value => (byte)value));
            now = tick;
        }
        File.WriteAllBytes(path,
        [
            .. "MThd"u8, 0, 0, 0, 6, 0, 0, 0, 1, 0, TicksPerQuarter,
            .. "MTrk"u8, .. BigEndian(track.Count, 4).Select(value => (byte)value), .. track,
        ]);
    }

    static IEnumerable<(int Tick, int[] Bytes)> Events(Score score)
    {
        yield return (0, [0xFF, 0x51, 3, .. BigEndian(60_000_000 / score.Tempo, 3)]);
        foreach (var instrument in score.Notes.Select(note => note.Instrument).DistinctBy(instrument => instrument.Channel))
        {
            yield return (0, [ProgramChange + instrument.Channel, instrument.Program]);
            yield return (0, [Controller + instrument.Channel, Volume, IsDrum(instrument) ? 127 : instrument.Volume]);
            yield return (0, [Controller + instrument.Channel, Pan, instrument.Pan]);
            yield return (0, [Controller + instrument.Channel, Reverb, 70]);
        }

        // No band is perfectly even.
        var random = new Rng(1);
        foreach (var note in score.Notes)
        {
            var channel = note.Instrument.Channel;
            var velocity = (IsDrum(note.Instrument) ? note.Velocity * note.Instrument.Volume / 127 : note.Velocity) + random.Between(-5, 5);
            yield return (note.Start * TicksPerStep + random.Between(0, 1), [NoteOn + channel, note.Key, velocity]);
            yield return ((note.Start + note.Length) * TicksPerStep - 4, [NoteOff + channel, note.Key, 0]);
        }
        yield return ((score.Length + 2 * Score.StepsPerBar) * TicksPerStep, [0xFF, 0x2F, 0]);
    }

    /// <summary>All drums share one channel, so their volumes go into their notes.</summary>
    static bool IsDrum(Score.Instrument instrument) => instrument.Channel == 9;

    static IEnumerable<int> BigEndian(int value, int bytes) => Enumerable.Range(1, bytes).Select(i => value >> 8 * (bytes - i) & 0xFF);

    static void AddVariableLength(List<byte> bytes, int value)
    {
        for (var shift = 21; shift > 0; shift -= 7)
        {
            if (value >> shift > 0)
                bytes.Add((byte)(value >> shift & 0x7F | 0x80));
        }
        bytes.Add((byte)(value & 0x7F));
    }
}
