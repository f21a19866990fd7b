using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>Before the snap, lets the user on defense spread, pinch or slide a group of defenders.</summary>
public sealed class DefensiveShiftsManager : SingletonBehaviour<DefensiveShiftsManager>
{
    /// <summary>Seconds after a shift of a whole group until the next.</summary>
    const float shiftCooldown = .7f;

    /// <summary>A step: the range of its playback speed, and its length in seconds.</summary>
    readonly record struct Step(float MinSpeed, float MaxSpeed, float Seconds);

    static readonly Step fullStep = new(.7f, .9f, .4f), dropStep = new(1.6f, 1.7f, 1), pressStep = new(.9f, 1, .4f);

    // The steps of a group from its outermost pair inwards; a player alone in the middle stays.
    static readonly Step[] spreadSteps = [fullStep, new(.6f, .8f, .2f), new(.6f, .8f, .01f)];
    static readonly Step[] linePinchSteps = [new(.7f, .9f, .2f), new(.6f, .8f, .1f), new(.6f, .8f, .01f)];

    enum Group { Line, Linebackers, Backs }

    enum Direction { Up, Down, Left, Right }

    readonly StickGuard guard = new();

    public bool allowShifts;

    public static DefensiveShiftsManager self => instance;

    static AnnouncerAudio Announcer => AudioManager.self.commentary.announcer;

    static List<PlayerAI> Line => Game.Defense.At(Position.DE, Position.DT, Position.NT);

    static List<PlayerAI> Linebackers => Game.Defense.At(Position.OLB, Position.MLB, Position.ILB, Position.LB);

    static List<PlayerAI> Safeties => Game.Defense.At(Position.SS, Position.FS);

    protected override void OnFrame()
    {
        var defense = Game.Defense;
        if (Game.IsPlayActive || !defense.HasUser || !defense.PrePlayWindow.shiftControls.IsActive || Game.HasScreenOverlay)
            return;
        var stick = defense.IsUser ? MobileControllerManager.instance.GetAnologInput() : UserManager.instance.LeftStick(Player.Two);
        Direction? direction = guard.Read(stick) switch
        {
            { Y: > .25f } => Direction.Up,
            { Y: < -.25f } => Direction.Down,
            { X: < -.25f } => Direction.Left,
            { X: > .25f } => Direction.Right,
            _ => null,
        };
        if (allowShifts && direction is { } pushed)
            Shift(HeldGroup(), pushed);
    }

    public void SetAllowShifts() => StartRoutine(AllowShiftsAfter(.1f));

    public void ResetShifts()
    {
        foreach (var player in Game.Defense.Eleven)
            player.anim.SetInteger(Parameter.Shift, 0);
    }

    public void DLs_Scatter() => SpreadLine(spreadSteps, DefensiveShift.DLShiftLeft, DefensiveShift.DLShiftRight);

    public void DLs_Pinch() => SpreadLine(linePinchSteps, DefensiveShift.DLShiftRight, DefensiveShift.DLShiftLeft);

    public void DLs_ShiftLeft() => SlideLine(DefensiveShift.DLShiftLeft);

    public void DLs_ShiftRight() => SlideLine(DefensiveShift.DLShiftRight);

    public void LBs_Scatter() => SpreadLinebackers(DefensiveShift.LBShiftLeft, DefensiveShift.LBShiftRight);

    public void LBs_Pinch() => SpreadLinebackers(DefensiveShift.LBShiftRight, DefensiveShift.LBShiftLeft);

    public void LBs_ShiftLeft() => SlideLinebackers(DefensiveShift.LBShiftLeft);

    public void LBs_ShiftRight() => SlideLinebackers(DefensiveShift.LBShiftRight);

    public void DBs_Drop() => MoveBacks(Standing(Position.DB), DefensiveShift.DBDrop, dropStep);

    public void DBs_Press() => MoveBacks(
        Standing(Position.DB).Where(back => back.trans.Position.Z - MatchManager.instance.ballOn > 1.5f),
        DefensiveShift.DBPress, pressStep);

    public void DBs_ShiftLeft() => SlideSafeties(DefensiveShift.LBShiftLeft);

    public void DBs_ShiftRight() => SlideSafeties(DefensiveShift.LBShiftRight);

    Group? HeldGroup()
    {
        var defense = Game.Defense;
        var input = UserManager.instance;
        bool IsHeld(Key key) => defense.IsUser && SceneObject.World.Devices.Keys.IsHeld(key);

        return IsHeld(Key.Digit1) || input.Action1IsPressed(defense.Control.User) ? Group.Line
            : IsHeld(Key.Digit2) || input.Action3IsPressed(defense.Control.User) ? Group.Linebackers
            : IsHeld(Key.Digit3) || input.Action4IsPressed(defense.Control.User) ? Group.Backs
            : null;
    }

    void Shift(Group? group, Direction direction)
    {
        Action[] byDirection = group switch
        {
            Group.Line => [DLs_Scatter, DLs_Pinch, DLs_ShiftLeft, DLs_ShiftRight],
            Group.Linebackers => [LBs_Scatter, LBs_Pinch, LBs_ShiftLeft, LBs_ShiftRight],
            Group.Backs => [DBs_Drop, DBs_Press, DBs_ShiftLeft, DBs_ShiftRight],
            _ => [],
        };
        byDirection.ElementAtOrDefault((int)direction)?.Invoke();
    }

    void SpreadLine(Step[] steps, DefensiveShift leftHalf, DefensiveShift rightHalf)
    {
        if (!TryStartCooldown())
            return;
        Announcer.BeforePlay_ShiftDefensiveLine();
        if (Line is { Count: >= 3 and <= 6 } line)
            Spread(line, steps, leftHalf, rightHalf);
    }

    void SlideLine(DefensiveShift shift)
    {
        if (!TryStartCooldown())
            return;
        Announcer.BeforePlay_ShiftDefensiveLine();
        Slide(Line, shift, fullStep);
    }

    void SpreadLinebackers(DefensiveShift leftHalf, DefensiveShift rightHalf)
    {
        if (!TryStartCooldown())
            return;
        Announcer.BeforePlay_ShiftLinebackers();
        if (Linebackers is { Count: <= 4 } linebackers)
            Spread(linebackers, spreadSteps, leftHalf, rightHalf);
    }

    void SlideLinebackers(DefensiveShift shift)
    {
        Announcer.BeforePlay_ShiftLinebackers();
        Slide(Standing(Position.LB), shift, fullStep);
    }

    void MoveBacks(IEnumerable<PlayerAI> backs, DefensiveShift shift, Step step)
    {
        Announcer.BeforePlay_ShiftingDB_Back();
        Slide(backs, shift, step);
    }

    void SlideSafeties(DefensiveShift shift)
    {
        if (TryStartCooldown())
            Slide(Safeties, shift, fullStep);
    }

    /// <summary>The defenders of a roster position who are not in the middle of a shift.</summary>
    static IEnumerable<PlayerAI> Standing(Position position) =>
        Game.Defense.Eleven.Where(player => player.playerPosition == position && player.anim.GetInteger(Parameter.Shift) == 0);

    /// <summary>Against a mirrored play the first slot of a group stands on its right.</summary>
    void Spread(List<PlayerAI> group, Step[] steps, DefensiveShift leftHalf, DefensiveShift rightHalf)
    {
        PlayerPicker.SortLeftToRight(group);
        for (var pair = 0; pair < group.Count / 2; pair++)
        {
            SetPlayerShift(group[pair].anim, leftHalf, steps[pair]);
            SetPlayerShift(group[^(pair + 1)].anim, rightHalf, steps[pair]);
        }
    }

    void Slide(IEnumerable<PlayerAI> group, DefensiveShift shift, Step step)
    {
        foreach (var player in group)
            SetPlayerShift(player.anim, shift, step);
    }

    void SetPlayerShift(Animator anim, DefensiveShift shift, Step step)
    {
        anim.SetInteger(Parameter.Shift, (int)shift);
        anim.PlaybackSpeed = SceneObject.World.Random.Float(step.MinSpeed, step.MaxSpeed);
        StartRoutine(ResetShiftAfter(anim, step.Seconds));
    }

    bool TryStartCooldown()
    {
        if (!allowShifts)
            return false;
        allowShifts = false;
        StartRoutine(AllowShiftsAfter(shiftCooldown));
        return true;
    }

    static IEnumerator ResetShiftAfter(Animator anim, float seconds)
    {
        yield return Wait.Seconds(seconds);
        anim.SetInteger(Parameter.Shift, 0);
    }

    IEnumerator AllowShiftsAfter(float seconds)
    {
        yield return Wait.Seconds(seconds);
        allowShifts = Game.IsPlayInactive;
    }
}
