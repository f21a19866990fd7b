namespace ZentrikFootball;

/// <summary>Keeps the depth charts of the coming match, and knows how depth charts are changed. It stays through all scenes.</summary>
public sealed partial class DepthChartManager : Component
{
    static readonly FirstCopy<DepthChartManager> first = new();

    public static DepthChartManager self => first.Value!;

    public DepthChart userDepthChart { get; private set; } = new();
    public DepthChart compDepthChart { get; private set; } = new();

    protected override void OnCreated() => first.Claim(this);

    /// <summary>The chart itself is taken, not a copy.</summary>
    public void SetGameDepthChart(DepthChart teamDepthChart, bool setAsUserDepthChart)
    {
        if (setAsUserDepthChart)
            userDepthChart = teamDepthChart;
        else
            compDepthChart = teamDepthChart;
    }

    /// <summary>
    /// Back to the order of a new roster. The chart gets new arrays: call <see cref="Plays.SetPlayersInFormation"/> afterwards when
    /// it is one of the match's.
    /// </summary>
    public static void SetDefaultPlayers(DepthChart chart) => chart.Reset();

    /// <summary>Exchanges two players of the roster in every formation.</summary>
    public static void SubstitutePlayers(DepthChart teamDepthChart, int outPlayer, int inPlayer, bool isUser)
    {
        teamDepthChart.Swap(outPlayer, inPlayer);
        // A league simulated without a match has no play library to keep in step.
        if (Plays.self)
            Plays.self.SetPlayersInFormation(teamDepthChart, isUser);
    }
}
