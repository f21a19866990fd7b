using System.Globalization;

namespace ZentrikFootball;

/// <summary>
/// What the user changed about one of the game's own teams: its texts and its players. Coaches stay those of the team's files.
/// </summary>
public sealed class SGD_TeamCharacteristics : SavedGameData
{
    public int teamNumber;
    public string teamName = "";
    public string teamCity = "";
    public string teamAbbreviation = "";
    public string offPlaybook = "";
    public string defPlaybook = "";
    public string teamField = "";
    public string teamFieldHashLocation = "";
    public string teamFieldPATLocation = "";
    public PlayerCharacteristics[] players = [];

    public void LoadTeamIntoSGDFormat(TeamCharacteristics team)
    {
        teamNumber = team.GetTeamNumber();
        teamName = team.GetName();
        teamCity = team.GetCity();
        teamAbbreviation = team.GetAbbreviation();
        offPlaybook = team.GetOffensivePlaybook();
        defPlaybook = team.GetDefensivePlaybook();
        teamField = team.GetCustomField();
        teamFieldHashLocation = team.GetTeamHashLocation().ToString(CultureInfo.InvariantCulture);
        teamFieldPATLocation = team.GetTeamPATLocation().ToString(CultureInfo.InvariantCulture);
        players = [.. team.currentRosterFile.GetAllPlayers()];
    }

    /// <summary>The team of the files with the changes put on. Places for which nobody was saved keep the player of the files.</summary>
    public TeamCharacteristics MakeTeamCharacteristics()
    {
        var team = new TeamCharacteristics(teamNumber);
        team.SetName(teamName);
        team.SetCity(teamCity);
        team.SetAbbreviation(teamAbbreviation);
        team.SetOffensivePlaybook(offPlaybook);
        team.SetDefensivePlaybook(defPlaybook);
        team.SetCustomField(teamField);
        team.SetTeamHashLocation(teamFieldHashLocation);
        team.SetTeamPATLocation(teamFieldPATLocation);
        var roster = team.currentRosterFile.GetAllPlayers();
        for (var i = 0; i < roster.Count && i < players.Length; i++)
            roster[i] = players[i].CopyWithinLimits(playerIndex: i);
        return team;
    }

    internal override bool IsValid() => players.All(static player => player.IsValid());
}
