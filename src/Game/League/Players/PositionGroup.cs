using System;

namespace ZentrikFootball;

/// <summary>One of the ten groups of a roster.</summary>
/// <param name="RosterTarget">How many players of the group a roster should hold.</param>
/// <param name="Jobs">What they start as; the best player takes the first job.</param>
sealed record PositionGroup(Position Position, int RosterTarget, params StartingPosition[] Jobs)
{
    public static readonly PositionGroup[] All =
    [
        new(Position.QB, 3, StartingPosition.QB),
        new(Position.RB, 4, StartingPosition.RB, StartingPosition.FB),
        new(Position.WR, 7, StartingPosition.WRX, StartingPosition.WRZ, StartingPosition.WRY, StartingPosition.WRA, StartingPosition.WRB),
        new(Position.TE, 3, StartingPosition.TE, StartingPosition.TE2),
        new(Position.OL, 7, StartingPosition.LT, StartingPosition.RT, StartingPosition.C, StartingPosition.LG, StartingPosition.RG),
        new(Position.DL, 7, StartingPosition.LDE, StartingPosition.RDE, StartingPosition.LDT, StartingPosition.RDT),
        new(Position.LB, 7, StartingPosition.LOLB, StartingPosition.ROLB, StartingPosition.LILB, StartingPosition.RILB),
        new(Position.DB, 7, StartingPosition.LCB, StartingPosition.RCB, StartingPosition.SS, StartingPosition.FS, StartingPosition.NB,
        StartingPosition.DB),
        new(Position.K, 2, StartingPosition.K),
        new(Position.P, 2, StartingPosition.P),
    ];

    public static PositionGroup? Of(Position position) => Array.Find(All, group => group.Position == position);

    /// <summary>Null for returners and for no job.</summary>
    public static PositionGroup? WithJob(StartingPosition job) => Array.Find(All, group => group.Jobs.Contains(job));

    public int SurplusOn(TeamAttributes roster) => roster.FindNumberOfPlayersAtPosition(Position) - RosterTarget;
}
