using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>
/// One of the two teams of a match, with everything that the managers keep for it. The user's side is always player one's; the other
/// is played by the computer or by player two.
/// </summary>
public readonly record struct MatchSide(bool IsUser)
{
    public static MatchSide User => new(true);
    public static MatchSide Comp => new(false);

    public static MatchSide Home => new(PersistentData.userIsHome);

    public static MatchSide Away => Home.Opponent;

    public MatchSide Opponent => new(!IsUser);
    public bool IsHome => IsUser == PersistentData.userIsHome;

    /// <summary>Whether the side had the ball at the snap.</summary>
    public bool IsOnOffense => IsUser == Game.IsPlayerOneOnOffense;

    /// <summary>Whether a person gives it orders: player one in every mode, player two only in a match between two.</summary>
    public bool HasUser => IsUser || Game.IsPlayerVsPlayer;

    /// <summary>Whether a person steers one of its players.</summary>
    public bool IsHumanControlled => IsUser ? Game.HasHumanControl : Game.IsPlayerVsPlayer;

    public int TeamIndex => IsUser ? PersistentData.userTeamIndex : PersistentData.compTeamIndex;
    public TeamCharacteristics Club => IsHome ? PersistentData.homeTeam : PersistentData.awayTeam;
    public string Abbreviation => IsHome ? PersistentData.homeTeamAbbrev : PersistentData.awayTeamAbbrev;
    public string City => IsHome ? PersistentData.homeTeamCity : PersistentData.awayTeamCity;

    public string Name => IsHome ? PersistentData.homeTeamName : PersistentData.awayTeamName;

    /// <summary>For where only one of its names has room.</summary>
    public string ShortName => Name == Opponent.Name ? City : Name;

    public Color Color => IsHome ? PersistentData.homeBackgroundColor : PersistentData.awayBackgroundColor;

    public Sprite? LargeLogo => IsHome ? PersistentData.homeLogo_large : PersistentData.awayLogo_large;

    public Sprite? SmallLogo => IsHome ? PersistentData.homeLogo_small : PersistentData.awayLogo_small;

    public UniformSet Uniform => (IsUser ? PersistentData.instance.userUniform : PersistentData.instance.compUniform)!;
    public UniformAssetType UniformType => IsUser ? UniformAssetType.USER : UniformAssetType.COMP;

    /// <summary>The players on the field, by formation slot.</summary>
    public List<PlayerAI> Eleven => IsUser ? Players.curUserScriptRef : Players.curCompScriptRef;

    /// <summary>Backs and receivers, while it is on offense.</summary>
    public IEnumerable<PlayerAI> Receivers => Eleven.Skip(Slot.FirstEligible);

    public TeamAttributes Roster => IsUser ? Players.userTeamAtt : Players.compTeamAtt;
    public DepthChart DepthChart => IsUser ? DepthChartManager.self.userDepthChart : DepthChartManager.self.compDepthChart;
    public TeamGameStats TeamStats => IsUser ? Stats.userTeamStats : Stats.compTeamStats;
    public PlayerStats PlayerStats => IsUser ? Stats.userTeamPlayerStats : Stats.compTeamPlayerStats;
    public PlaybookManager PlayCalling => IsUser ? Match.playsSelection : Match.playsSelectionP2;
    public GUI_PrePlayWindow PrePlayWindow => IsUser ? Gui.prePlayWindow : Gui.prePlayWindowP2;
    public UserControl Control => IsUser ? Players.controlP1 : Players.controlP2;

    /// <summary>Points ahead of the opponent; negative when trailing.</summary>
    public int Lead => TeamStats.score - Opponent.TeamStats.score;

    public static MatchSide Of(bool isUser) => new(isUser);

    public static MatchSide Of(Player player) => new(player == Player.One);

    /// <summary>The players whose place in the formation is one of these positions, in slot order.</summary>
    public List<PlayerAI> At(params Position[] positions) => Eleven.FindAll(player => positions.Contains(player.formationPosition));

    /// <summary>The generated one would print the opponent, whose opponent is this side again.</summary>
    public override string ToString() => IsUser ? nameof(User) : nameof(Comp);

    public PlayerCharacteristics RecordOf(int rosterIndex) => Club.GetPlayerByIndex(rosterIndex) ?? new();
}
