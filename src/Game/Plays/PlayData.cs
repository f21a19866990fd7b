namespace ZentrikFootball;

/// <summary>A play: who does what from which formation. Plays are told apart by reference; names repeat.</summary>
public abstract class PlayData(FormationPositions f, string playN, PlayConcept concept, RouteData[] routes)
{
    /// <summary>The jobs of the players at places 0 to 10 of the formation.</summary>
    public RouteData[] routes { get; } = routes;
    public string playName { get; } = playN;
    public FormationPositions formation { get; } = f;
    public PlayConcept playConcept { get; } = concept;

    public short[] GetRoute(int i) => routes[i].route;

    public RouteData GetRouteData(int i) => routes[i];

    public RouteGraphicData GetRouteGraphicData(int i) => routes[i].routeGraphicData;

    public int GetAssignmentType(int i) => routes[i].GetAssignmentType();

    public FormationPositions GetFormation() => formation;

    public string GetPlayName() => playName;

    public PlayConcept GetPlayConcept() => playConcept;

    public string GetPlayConceptString() => Common.EnumToString(playConcept.ToString());
}
