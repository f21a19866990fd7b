using System;

namespace ZentrikFootball;

// Who is there, and who is the best or the worst.
public sealed partial class TeamAttributes
{
    public static readonly Position[] allPositions =
        [Position.QB, Position.RB, Position.WR, Position.TE, Position.OL, Position.DL, Position.LB, Position.DB, Position.K, Position.P];

    public string?[] GetPlayerNameAndPos(int index) => [firstName[index], lastName[index], position[index]];

    public string GetFirstLetterAndLastName(int index) => $"{GetInitial(index)}. {lastName[index]}".ToUpperInvariant();

    public string GetStandardHeight(int index) => $"{height[index] / 12}' {height[index] % 12}\"";

    public IEnumerable<int> FilledSlots => Slots.Where(slot => pos[slot] != Position.None);

    public int FindNumberOfOpenRosterSpots() => FindNumberOfPlayersAtPosition(Position.None);

    public int FindNumberOfFilledRosterSpots() => playersOnRoster - FindNumberOfOpenRosterSpots();

    /// <summary>-1 when the roster is full.</summary>
    public int FindNextOpenRosterIndex() => Array.IndexOf(pos, Position.None);

    public int FindNumberOfUnsignedPlayers() => FindUnsignedPlayers().Count;

    /// <summary>Slots of the players whose contract has run out.</summary>
    public List<int> FindUnsignedPlayers() => [.. Slots.Where(slot => pos[slot] != Position.None && yearsRemainingOnContract[slot] == 0)];

    public int FindNumberOfPlayersAtPosition(Position p) => pos.Count(one => one == p);

    /// <summary>0 when nobody qualifies, which may well be somebody else.</summary>
    public int FindWorstPlayerAtPosition(Position p, int excludePlayersBelowAge, List<int>? excludeTheseIndexes) =>
        FindWorst(p, excludePlayersBelowAge, excludeTheseIndexes) ?? 0;

    /// <summary>The fullback is left out: he is a back in another's place.</summary>
    public int FindWorstStarterAtPosition(Position p, DepthChart d)
    {
        switch (p)
        {
            case Position.QB: return d.GetStartingQB();
            case Position.TE: return d.GetStartingTE();
            case Position.K: return d.GetStartingKicker();
            case Position.P: return d.GetStartingPunter();
            case Position.RB: return d.GetStartingRB();
            case Position.WR: return FindWorstPlayerInList([d.GetStartingWRX(), d.GetStartingWRZ(), d.GetStartingWRY()]);
            case Position.OL:
                return FindWorstPlayerInList([d.GetStartingLT(), d.GetStartingLG(), d.GetStartingC(), d.GetStartingRG(),
                    d.GetStartingRT()]);
            case Position.DL:
                return FindWorstPlayerInList([d.GetStartingLDE(), d.GetStartingLDT(), d.GetStartingRDT(), d.GetStartingRDE()]);
            case Position.LB:
                return FindWorstPlayerInList([d.GetStartingLOLB(), d.GetStartingLILB(), d.GetStartingRILB(), d.GetStartingROLB()]);
            case Position.DB:
                return FindWorstPlayerInList([d.GetStartingLCB(), d.GetStartingFS(), d.GetStartingSS(), d.GetStartingRCB()]);
            default:
                Log.Info($"Unknown position specified for FindWorstStarterAtPosition () in TeamAttributes. Position: {p}");
                return 0;
        }
    }

    /// <summary>Of equals the one listed first.</summary>
    public int FindWorstPlayerInList(IReadOnlyList<int> playerList) => playerList.MinBy(GetOverall);

    /// <summary>
    /// The best player of a group. When it has none left, whoever would play there best; -1 when there is nobody at all. In a draft
    /// class those already drafted are passed over.
    /// </summary>
    public int FindBestPlayerAtPosition(Position p, List<int>? excludeTheseIndexes, bool isDraftClass)
    {
        var best = FindBest(excludeTheseIndexes, isDraftClass, group: p);
        return best >= 0 ? best : FindBest(excludeTheseIndexes, isDraftClass, ratedAs: p);
    }

    /// <summary>-1 when there is nobody.</summary>
    public int FindBestPlayer(List<int>? excludeTheseIndexes, bool isDraftClass) =>
        FindBest(excludeTheseIndexes, isDraftClass);

    /// <summary>An empty place only when nobody else starts.</summary>
    public int FindWorstStarter(DepthChart teamDepthChart, List<int>? excludedIndexList)
    {
        var d = teamDepthChart;
        int[] starters =
        [
            d.GetStartingQB(),
            d.GetStartingRB(), d.GetStartingFB(), d.GetStartingWRX(), d.GetStartingWRZ(), d.GetStartingWRY(), d.GetStartingTE(),
            d.GetStartingLT(), d.GetStartingLG(), d.GetStartingC(), d.GetStartingRG(), d.GetStartingRT(),
            d.GetStartingLDE(), d.GetStartingLDT(), d.GetStartingRDT(), d.GetStartingRDE(),
            d.GetStartingLOLB(), d.GetStartingLILB(), d.GetStartingRILB(), d.GetStartingROLB(),
            d.GetStartingLCB(), d.GetStartingSS(), d.GetStartingFS(), d.GetStartingRCB(),
            d.GetStartingKicker(), d.GetStartingPunter(),
        ];
        var candidates = Array.FindAll(starters, slot => pos[slot] != Position.None && excludedIndexList?.Contains(slot) != true);
        return FindWorstPlayerInList(candidates.Length > 0 ? candidates : starters);
    }

    public Position FindWorstStartingPositionGroup(DepthChart teamDepthChart) =>
        allPositions.MinBy(group => FindAverageRatingOfStarters(group, teamDepthChart, null));

    /// <summary>Null when nobody qualifies.</summary>
    internal int? FindWorst(Position p, int youngest, List<int>? excluded) => Slots
        .Where(slot => pos[slot] == p && age[slot] >= youngest && excluded?.Contains(slot) != true)
        .Select(static slot => (int?)slot).MinBy(slot => GetOverall(slot!.Value));

    IEnumerable<int> Slots => Enumerable.Range(0, playersOnRoster);

    /// <summary>
    /// Of equals the lowest slot; -1 when nobody has a rating above 0. A plain loop, because a simulated league asks for this
    /// thousands of times a week.
    /// </summary>
    /// <param name="group">Null: players of all positions.</param>
    /// <param name="ratedAs">Null: each at his own position.</param>
    int FindBest(List<int>? excluded, bool isDraftClass, Position? group = null, Position? ratedAs = null)
    {
        var (best, answer) = (0, -1);
        for (var slot = 0; slot < playersOnRoster; slot++)
        {
            if (pos[slot] == Position.None || group is { } only && pos[slot] != only
                || isDraftClass && roundDrafted[slot] >= 1 || excluded?.Contains(slot) == true)
                continue;
            var rating = GetOverall(slot, ratedAs ?? pos[slot]);
            if (rating > best)
                (best, answer) = (rating, slot);
        }
        return answer;
    }

    char GetInitial(int index) => firstName[index] is { Length: > 0 } name ? name[0] : 'A';
}
