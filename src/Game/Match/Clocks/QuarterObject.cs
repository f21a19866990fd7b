namespace ZentrikFootball;

/// <summary>Payload of the event "updateQuater".</summary>
public readonly record struct QuarterObject(Quarter quarter, QuarterState quarterState);
