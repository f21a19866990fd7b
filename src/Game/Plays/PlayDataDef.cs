namespace ZentrikFootball;

public sealed class PlayDataDef(FormationPositionsDef f, string playN, PlayConcept concept, params RouteData[] routes)
    : PlayData(f, playN, concept, routes)
{
    public new FormationPositionsDef GetFormation() => (FormationPositionsDef)formation;
}
