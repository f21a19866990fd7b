/*
 * Keeps the teams' rosters in an array, with the practice squad, draft class and free agents as
 * single rosters beside it. The getters and setters pass these through unchecked; IsValid is what
 * establishes that they are present and of the right size. DuplicateCurrentAttributes builds a
 * detached snapshot of a roster, and IsLastYearOfOlderVersion judges the previous year's roster by
 * its names.
 */
using System;

namespace ZentrikFootball;

/// <summary>Everybody in a franchise: the rosters by team index, and the players without a place in a team.</summary>
public sealed class SGD_TeamRosters : SavedGameData
{
    public TeamAttributes[] teamAttributes = [];

    /// <summary>Ratings of the user's players as they were before the yearly progression.</summary>
    public TeamAttributes? previousYearAttributes;
    public TeamAttributes? previousYearAttributes_PracticeSquad;
    public TeamAttributes? draftClass;

    /// <summary>Its staff are the coaches without a club.</summary>
    public TeamAttributes? freeAgencyClass;
    public TeamAttributes? practiceSquad;

    public TeamAttributes GetTeamRoster(int i) => teamAttributes[i];
    public void SaveTeamRoster(TeamAttributes t, int i) => teamAttributes[i] = t;
    public void SaveAllTeamRosters(TeamAttributes[] t) => teamAttributes = t;
    /// <summary>
    /// Null until set or loaded; the ! only silences the compiler, and IsValid refuses a record
    /// without a practice squad.
    /// </summary>
    public TeamAttributes GetPracticeSquad() => practiceSquad!;
    public void SavePracticeSquad(TeamAttributes t) => practiceSquad = t;
    public TeamAttributes? GetPreviousYearAttributes() => previousYearAttributes;
    public void SetPreviousYearAttributes(TeamAttributes t) => previousYearAttributes = t;
    public TeamAttributes? GetPreviousYearAttributes_PracticeSquad() => previousYearAttributes_PracticeSquad;
    public void SetPreviousYearAttributes_PracticeSquad(TeamAttributes t) => previousYearAttributes_PracticeSquad = t;
    public TeamAttributes GetDraftClass() => draftClass!;
    public void SetDraftClassData(TeamAttributes t) => draftClass = t;
    public TeamAttributes GetFreeAgencyClass() => freeAgencyClass!;
    public void SaveFreeAgency(TeamAttributes t) => freeAgencyClass = t;
    /// <summary>
    /// Null without a free agency class, and also when that class has no staff array.
    /// </summary>
    public CoachData?[]? GetFreeAgentCoaches() => freeAgencyClass?.coachingStaff;

    /// <summary>The last season ended in an older version of the game, whose copies have no names.</summary>
    public bool IsLastYearOfOlderVersion() =>
        previousYearAttributes is { } lastYear && Array.TrueForAll(lastYear.fullName, string.IsNullOrEmpty);

    /// <summary>A roster with copies of the ratings and names alone.</summary>
    public static TeamAttributes DuplicateCurrentAttributes(TeamAttributes t)
    {
        // The new roster has arrays of its own, so a rating of 70 that is later raised to 74 in t
        // stays 70 here.
        var copy = new TeamAttributes(t.playersOnRoster);
        for (var i = 0; i < TeamAttributes.AttributeCount; i++)
            Array.Copy(t.GetAttributeArrayByIndex(i)!, copy.GetAttributeArrayByIndex(i)!, t.playersOnRoster);
        // Without names, IsLastYearOfOlderVersion would take the copy for one from an older
        // version.
        t.fullName.CopyTo(copy.fullName, 0);
        return copy;
    }

    /// <summary>
    /// The size checks come before ArePeopleValid because they also turn away null rosters, which
    /// the people! there counts on.
    /// </summary>
    internal override bool IsValid() => teamAttributes.Length == TeamAssetManager.NUMBER_OF_BASE_TEAMS
        && teamAttributes.All(static team => team.coachingStaff?.Length == TeamAssetManager.NUMBER_OF_COACHES_ON_TEAM)
        && teamAttributes.Append(practiceSquad).All(static team => HasSize(team, TeamAssetManager.NUMBER_OF_PLAYERS_ON_ROSTER))
        && HasSize(draftClass, TeamAssetManager.NUMBER_OF_PLAYERS_IN_DRAFT)
        && HasSize(freeAgencyClass, TeamAssetManager.NUMBER_OF_PLAYERS_IN_FREE_AGENCY)
        && teamAttributes.Append(practiceSquad).Append(draftClass).Append(freeAgencyClass).All(static people => ArePeopleValid(people!));

    /// <summary>
    /// A null roster fails, as null never equals size. The staff array is exempt because its length
    /// follows the coaches, not the players; it is recognised by reference.
    /// </summary>
    static bool HasSize(TeamAttributes? roster, int size) => roster?.playersOnRoster == size
        && SavedArrays.Of(roster).All(array => array.Length == size || array == roster.coachingStaff);

    /// <summary>Only what the game could not go on with.</summary>
    static bool ArePeopleValid(TeamAttributes roster)
    {
        const int HighestNumber = 99, HighestRating = 99, HighestAge = 999;
        var ratings = Enumerable.Range(0, TeamAttributes.AttributeCount).Select(roster.GetAttributeArrayByIndex);
        // An empty slot may hold any number, since only FilledSlots are looked at for it; ratings
        // and ages are checked in every slot. A missing staff array counts as empty.
        return ratings.All(static rating => !rating.AsSpan().ContainsAnyExceptInRange(0, HighestRating))
            && !roster.age.AsSpan().ContainsAnyExceptInRange(0, HighestAge)
            && !roster.portraitID.AsSpan().ContainsAnyExceptInRange(0, int.MaxValue)
            && roster.FilledSlots.All(slot => roster.number[slot] is >= 0 and <= HighestNumber)
            && (roster.coachingStaff ?? []).All(static coach => coach is null || coach.Portrait >= 0);
    }
}
