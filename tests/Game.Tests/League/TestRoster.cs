namespace ZentrikFootball.Tests;

static class TestRoster
{
    // Slot by slot, as the default depth chart expects them.
    const string Positions = "QB RB RB WR WR WR WR WR TE OL OL OL OL OL DL DL DL DL LB LB LB LB DB DB DB DB DB DB K P " +
        "QB QB RB RB WR TE WR TE OL OL DL DL DL LB LB LB DB K P DB RB OL LB";

    /// <summary>53 new players in the order of a club's roster.</summary>
    public static TeamAttributes Create()
    {
        var file = new RosterFile();
        foreach (var position in Positions.Split(' '))
            file.AddPlayer(PlayerCreator.instance.CreatePlayer(position, PlayerCreateType.FREE_AGENT));
        var roster = new TeamAttributes(file.Length());
        roster.CopyTeamDataFromTeamCharacteristics(new(file));
        return roster;
    }

    /// <summary>One player with every rating the same.</summary>
    public static TeamAttributes OnePlayer(Position position, int rating)
    {
        var roster = new TeamAttributes(1);
        roster.pos[0] = position;
        SetAllRatings(roster, 0, rating);
        return roster;
    }

    public static void SetAllRatings(TeamAttributes roster, int slot, int rating)
    {
        for (var i = 0; i < TeamAttributes.AttributeCount; i++)
            roster.GetAttributeArrayByIndex(i)![slot] = rating;
    }
}
