namespace ZentrikFootball.Tests;

public sealed class SaveFileTests : IDisposable
{
    readonly World world = new();
    readonly Random random = new(1);

    public void Dispose() => world.Dispose();

    [Fact]
    public void Every_record_comes_back_equal_field_by_field()
    {
        SavedGameData[] records =
        [
            Sample<SGD_FranchiseData>(), Sample<SGD_TeamRosters>(), Sample<SGD_DepthChart>(), Sample<SGD_PlayerStats>(),
            Sample<SGD_TeamSeasonStats>(), Sample<SGD_GameSettings>(), Sample<SGD_ExhibitionSettings>(), Sample<SGD_Uniforms>(),
            Sample<SGD_TeamCharacteristics>(), Sample<SGD_Achievements>(), Sample<SGD_ModCache>(),
        ];
        foreach (var record in records)
        {
            using var stream = new MemoryStream();
            SaveFile.Serialize(record, new(stream));
            stream.Position = 0;
            Assert.Null(SampleRecord.Difference(record, new RecordReader(new(stream)).ReadRecord(record.GetType())));
        }
    }

    [Fact]
    public void Wrong_content_under_a_right_checksum_is_damage_and_nothing_worse()
    {
        Corrupt(new SGD_Uniforms { uniforms = [new() { UniformSetName = "STORM" }] });
        Corrupt(new SGD_TeamCharacteristics { players = [new()] });
        Corrupt(FreshFranchise.Create("1").franchiseData);
    }

    T Sample<T>() where T : class => SampleRecord.Make<T>(random);

    void Corrupt<T>(T record) where T : SavedGameData
    {
        var good = SaveFile.Pack(record, new());
        var refused = 0;
        for (var i = 0; i < 1500; i++)
        {
            var data = good[..(i % 10 == 0 ? random.Next(41, good.Length) : good.Length)];
            for (var changes = random.Next(1, 5); changes > 0; changes--)
                data[random.Next(40, data.Length)] = (byte)(i % 2 == 0 ? 255 : random.Next(256));
            SaveFile.WriteHeader(data);
            if (Record.Exception(() => SaveFile.Unpack<T>(data)) is not { } fault)
                continue;
            Assert.IsType<InvalidDataException>(fault);
            refused++;
        }
        Assert.InRange(refused, 500, 1500);
    }
}
