using System;
using static ZentrikFootball.PlayerCharacteristic;

namespace ZentrikFootball;

// Players come, go and change teams. Depth charts, statistics and portraits go by slot, so whoever moves a player keeps them in step.
public sealed partial class TeamAttributes
{
    static readonly PlayerCharacteristic[] movedNumbers = [.. Numeric.Where(static one => one != NUMBER)];

    /// <summary>Fills the slots from the players of a base team, as far as they go, and takes over its coaches.</summary>
    public void CopyTeamDataFromTeamCharacteristics(TeamCharacteristics team)
    {
        for (var i = 0; i < playersOnRoster && i < team.CountOfPlayersOnTeam(); i++)
        {
            var player = team.GetPlayerAt(i);
            foreach (var characteristic in Numeric)
                this[characteristic][i] = player[characteristic];
            // Sleeves leave no skin for the rest.
            if (sleeves[i] == 1)
                bands[i] = wraps[i] = 0;
            firstName[i] = player.FIRSTNAME?.ToUpperInvariant();
            lastName[i] = player.LASTNAME?.ToUpperInvariant();
            fullName[i] = $"{firstName[i]} {lastName[i]}";
            position[i] = player.GetPosition();
            pos[i] = GetPosition(position[i]);
            fatigue[i] = 100;
        }
        coachingStaff = team.GetCoachingStaff();
        SetYearsProFromAge();
    }

    public static Position GetPosition(string? p)
    {
        switch (p)
        {
            case "QB": return Position.QB;
            case "RB": return Position.RB;
            case "WR": return Position.WR;
            case "TE": return Position.TE;
            case "OL": return Position.OL;
            case "DL": return Position.DL;
            case "LB": return Position.LB;
            case "DB": return Position.DB;
            case "K": return Position.K;
            case "P": return Position.P;
            default:
                Log.Info($"Found unknown position: {p}");
                return Position.QB;
        }
    }

    public void SetYearsProFromAge() => yearsPro = Array.ConvertAll(age, static years => Math.Max(0, years - 22));

    /// <summary>
    /// Takes a player over from another roster. He keeps his number unless somebody here or on the practice squad wears it.
    /// </summary>
    public void AddPlayerToRoster(int indexOnNewRoster, TeamAttributes inAttributes, int inIndex, TeamAttributes? practiceSquadForTeam)
    {
        var hisNumber = inAttributes.number[inIndex];
        if (IsNumberTaken(hisNumber, practiceSquadForTeam))
            hisNumber = FindOpenNumberForPosition(inAttributes.pos[inIndex], practiceSquadForTeam);
        inAttributes.CopyPlayer(inIndex, this, indexOnNewRoster);
        number[indexOnNewRoster] = hisNumber;
    }

    /// <summary>He keeps his number, whoever wears it there.</summary>
    public void SendPlayerToAnotherRoster(int playerIndex, TeamAttributes newRoster, int newIndex)
    {
        CopyPlayer(playerIndex, newRoster, newIndex);
        newRoster.number[newIndex] = number[playerIndex];
        RemovePlayerFromTeam(playerIndex);
    }

    /// <summary>Opens the slot.</summary>
    public void RemovePlayerFromTeam(int playerIndex)
    {
        foreach (var characteristic in Numeric)
            this[characteristic][playerIndex] = 0;
        yearsPro[playerIndex] = 0;
        yearsOnContract[playerIndex] = yearsRemainingOnContract[playerIndex] = number[playerIndex] = -1;
        firstName[playerIndex] = lastName[playerIndex] = fullName[playerIndex] = position[playerIndex] = "";
        pos[playerIndex] = Position.None;
        injury[playerIndex] = null;
    }

    /// <summary>One that nobody wears, if possible of those for the position.</summary>
    public int FindOpenNumberForPosition(Position p, TeamAttributes? practiceSquadForTeam) =>
        JerseyNumbers.FindFree(p.ToString(), one => IsNumberTaken(one, practiceSquadForTeam));

    bool IsNumberTaken(int one, TeamAttributes? practiceSquad) =>
        number.Contains(one) || practiceSquad is not null && practiceSquad.number.Contains(one);

    /// <summary>All but his jersey number. Fatigue and draft round belong to the slot and stay.</summary>
    void CopyPlayer(int from, TeamAttributes roster, int to)
    {
        foreach (var characteristic in movedNumbers)
            roster[characteristic][to] = this[characteristic][from];
        roster.yearsRemainingOnContract[to] = yearsRemainingOnContract[from];
        roster.yearsPro[to] = yearsPro[from];
        roster.firstName[to] = firstName[from];
        roster.lastName[to] = lastName[from];
        roster.fullName[to] = fullName[from];
        roster.position[to] = position[from];
        roster.pos[to] = pos[from];
        roster.injury[to] = injury[from];
    }
}
