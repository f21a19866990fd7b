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
            Assert.Null(SampleRecord.Difference(record, Read(record.GetType(), stream.ToArray())));
        }
    }

    [Theory]
    [InlineData(typeof(Injury))]
    [InlineData(typeof(Award))]
    [InlineData(typeof(RetiringPlayer))]
    [InlineData(typeof(GameSummary))]
    public void A_record_from_before_its_fields_is_like_a_new_one(Type type) => Assert.IsType(type, Read(type, [1, 0]));

    [Fact]
    public void New_arrays_of_players_are_as_long_as_those_in_the_file()
    {
        byte[] twoZeros = [1, 2, 0, 0, 0, 2, 0];
        Assert.True(SavedArrays.HaveLength(Read(typeof(PlayerStats), [1, 1, .. twoZeros]), 2));
        var roster = (TeamAttributes)Read(typeof(TeamAttributes), [1, 2, 1, .. twoZeros]);
        Assert.Equal((true, 2, 2), (roster.onUserTeam, roster.playersOnRoster, roster.injury.Length));
    }

    [Fact]
    public void Wrong_content_under_a_right_checksum_is_damage_and_nothing_worse()
    {
        Corrupt(new SGD_Uniforms { uniforms = [new() { UniformSetName = "STORM" }] });
        Corrupt(new SGD_TeamCharacteristics { players = [new()] });
        Corrupt(FreshFranchise.Create("1").franchiseData);
    }

    [Fact]
    public void A_file_that_would_take_all_memory_or_freeze_a_screen_is_damage()
    {
        const int Entries = 1_000_000;
        byte[] start = [1, 1, 1, .. BitConverter.GetBytes(Entries)];
        var emptyUniforms = new byte[start.Length + Entries * 2];
        start.CopyTo(emptyUniforms, 0);
        for (var i = start.Length; i < emptyUniforms.Length; i += 2)
            emptyUniforms[i] = 1;
        Assert.Throws<InvalidDataException>(() => Read(typeof(SGD_Uniforms), emptyUniforms));

        var longName = SaveFile.Pack(new SGD_TeamCharacteristics { teamName = new('W', 100_000) }, new());
        Assert.Throws<InvalidDataException>(() => SaveFile.Unpack<SGD_TeamCharacteristics>(longName));

        var thousand = new SGD_Uniforms { uniforms = [.. Enumerable.Range(0, 1000).Select(_ => Sample<UniformConfig>())] };
        using var stream = new MemoryStream();
        SaveFile.Serialize(thousand, new(stream));
        Assert.Equal(1000, ((SGD_Uniforms)Read(typeof(SGD_Uniforms), stream.ToArray())).uniforms.Count);
    }

    static object Read(Type type, byte[] data) => new RecordReader(new(new MemoryStream(data))).ReadRecord(type);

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
            Assert.True(fault is InvalidDataException or NewerVersionException, fault.ToString());
            refused++;
        }
        Assert.InRange(refused, 500, 1500);
    }
}
