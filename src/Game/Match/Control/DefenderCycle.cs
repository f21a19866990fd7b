using System;
using static ZentrikFootball.MatchContext;

namespace ZentrikFootball;

/// <summary>Which defender a user switches to before the snap.</summary>
static class DefenderCycle
{
    /// <summary>Line, linebackers, then the backs from one side to the other.</summary>
    static readonly int[] order = [0, 1, 2, 3, 4, 5, 6, 7, 9, 8, 10];

    const int Lineman = 1, FirstLinebacker = 4, Linebacker = 6, Safety = 9;

    public static int Step(int slot, int step) => order[Cycle.Step(Array.IndexOf(order, slot), step, order.Length)];

    /// <returns>The slot that the user's controller asks for in this frame, if any.</returns>
    public static int? Read(Player user, int slot)
    {
        if (!Users.Action1IsPressed(user) && !Users.Action2IsPressed(user))
            return null;
        if (Users.DPadButtonUpWasPressed(user))
            return slot switch { < FirstLinebacker => Linebacker, <= Linebacker => Safety, _ => slot };
        if (Users.DPadButtonDownWasPressed(user))
            return slot switch { > Linebacker => Linebacker, >= FirstLinebacker => Lineman, _ => slot };
        if (Users.DPadButtonLeftWasPressed(user))
            return StepInRow(slot, -1);
        if (Users.DPadButtonRightWasPressed(user))
            return StepInRow(slot, 1);
        if (Users.Action2WasPressed(user))
            return Step(slot, -1);
        return Users.Action1WasPressed(user) ? Step(slot, 1) : null;
    }

    /// <summary>To the neighbour as he stands on the field: a mirrored play turns the order of the slots round.</summary>
    static int StepInRow(int slot, int step)
    {
        var row = Game.Defense.Eleven.FindAll(player => RowOf(player.indexInFormation) == RowOf(slot));
        PlayerPicker.SortLeftToRight(row);
        var place = row.FindIndex(player => player.indexInFormation == slot);
        return row[Cycle.Step(place, step, row.Count)].indexInFormation;
    }

    static int RowOf(int slot) => slot < FirstLinebacker ? 0 : slot <= Linebacker ? 1 : 2;
}
