using System.IO.Compression;
using ZentrikFootball.Playtest;

namespace ZentrikFootball.Tests;

/// <summary>
/// Updates must open every saved game there is. "earlier-version.zip" was saved by an earlier version and is never made anew; the text
/// beside it says what is in it. Fields and enumeration members that came later stand at the end, and need no line there.
/// </summary>
public sealed class SavedLayoutTests
{
    static readonly string folder = Path.Combine(AppContext.BaseDirectory, "Persistence", "Saves");

    [Fact]
    public void A_save_of_an_earlier_version_opens_with_everything_in_its_place()
    {
        using var data = new TemporaryFolder();
        ZipFile.ExtractToDirectory(Path.Combine(folder, "earlier-version.zip"), data.Path);
        using var world = new World(new() { DataFolder = data.Path });
        var store = SavedGameManager.self;
        store.LoadAchievements();
        store.LoadModCache();
        store.LoadTeamCharacteristics(5);
        Assert.Equal(FileState.Good, store.ReadFranchise(1, out var franchise));

        var listing = new LayoutListing();
        listing.Add(franchise!.All);
        listing.Add(new SavedGameData[] { store.gameSettings, store.exhibitionSettings, store.achievements, store.modCache });
        listing.Add(new SavedGameData[] { store.uniforms[7], store.teamCharacteristics });
        // What numbers and places in saved arrays stand for.
        listing.Add(new Enum[]
        {
            default(PlayerCharacteristic), default(PlayerCharacteristics.EditedFields), default(StartingPosition), default(CoachBadgeName),
            default(FacilityItem), default(FacilityConditions), default(PracticeDrills), default(ScoutingRegion),
        });

        foreach (var line in File.ReadLines(Path.Combine(folder, "earlier-version.txt")))
        {
            var (type, content) = (line[..line.IndexOf(':')], line[(line.IndexOf(' ') + 1)..]);
            var (saved, found) = (content.Split(';'), listing[type].Split(';'));
            var moved = Enumerable.Range(0, saved.Length - 1).FirstOrDefault(i => i >= found.Length || saved[i] != found[i], -1);
            Assert.True(moved < 0, $"{type}: where{saved.ElementAtOrDefault(moved)} was saved, there is{found.ElementAtOrDefault(moved)} now.");
        }
    }
}
