using System.Reflection;

namespace ZentrikFootball;

/// <summary>
/// The play library: every formation, job, play and playbook of the game. It is built once, from the tables in
/// <c>content/plays</c>, and stays through all scenes. Its members are shared and told apart by reference, so equal ones are
/// never merged.
/// </summary>
public sealed partial class Plays : Component
{
    static readonly WorldSlot<Plays> current = new();

    readonly List<(FormationPositions Layout, FieldInfo Players)> chartPlaces = [];

    public static Plays self => current.Value!;

    protected override void OnFirstFrame()
    {
        if (self)
        {
            SceneObject.Destroy();
            return;
        }
        SceneObject.KeepAcrossScenes();
        current.Value = this;
        new PlayTables(this).Load();
        SetPlayersInFormation(DepthChartManager.self.userDepthChart, isUser: true);
        SetPlayersInFormation(DepthChartManager.self.compDepthChart, isUser: false);
    }

    /// <summary>
    /// Lines one side up from a depth chart. Formations hold the chart's own arrays, so a swap inside them needs no new call; new
    /// arrays do.
    /// </summary>
    public void SetPlayersInFormation(DepthChart teamDepthChart, bool isUser)
    {
        foreach (var (layout, players) in chartPlaces)
        {
            var slots = (short[])players.GetValue(teamDepthChart)!;
            if (isUser)
                layout.SetUserPlayers(slots);
            else
                layout.SetCompPlayers(slots);
        }
    }

    /// <summary>Logs every offensive play whose fields don't fit together.</summary>
    public void RunPlayValidation_Off() => new PlayValidation(this).Run();

    internal void FillFromChart(FormationPositions layout, FieldInfo players) => chartPlaces.Add((layout, players));
}
