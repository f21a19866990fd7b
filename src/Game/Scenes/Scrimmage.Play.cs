using System;
using System.Collections;

namespace ZentrikFootball;

/// <summary>The course of the play, in game seconds.</summary>
public sealed partial class Scrimmage
{
    const float InStance = 2, BreakAfter = 1.1f, ThrowAfter = 1.6f, BallSpeed = 11.5f, TackleFrom = 1.2f, TackleWithin = .62f, LongestReturn = 8;

    /// <summary>Field units from which on he gets his hands up.</summary>
    const float HandsUp = 3.5f + BallSpeed / 10;

    /// <summary>What the rules push a quarterback back on a three-step drop, and how long.</summary>
    const float DropFrom = .2f, DropTime = .45f, DropSpeed = 2.7f;

    public enum Stage { Stances, Snap, Flight, Run, Down, Return }

    public Stage Now { get; private set; }

    IEnumerator Play()
    {
        while (true)
        {
            TakePosts();
            yield return Wait.Seconds(InStance);
            yield return Snap();
            while (Now == Stage.Snap)
                yield return null;
            while (Now == Stage.Flight)
            {
                ReachForBall();
                yield return null;
            }
            yield return Chase();
            yield return Wait.Seconds(1.8f);
            receiver.Rig.Fall.GetUpWhenStill();
            yield return Wait.Seconds(3);
            yield return GoBack();
        }
    }

    /// <summary>Nobody waits for ever for a man who can't get past another.</summary>
    IEnumerator GoBack()
    {
        Now = Stage.Return;
        foreach (var (man, place, facing, _) in posts)
            man.GoBack(place, facing);
        for (var time = 0f; time < LongestReturn && !Players.All(static man => man.IsBack); time += World.Current.Clock.Delta)
            yield return null;
    }

    /// <summary>Switching a player off and on makes him forget the last play.</summary>
    void TakePosts()
    {
        Now = Stage.Stances;
        foreach (var (man, place, facing, stance) in posts)
        {
            man.SceneObject.SetActive(false);
            man.Transform.Place(place, facing);
            man.SceneObject.SetActive(true);
            man.Report(stance);
        }
        Ball.IsFrozen = true;
        Ball.Transform.SetParent(null);
        Ball.Transform.Place(spot + Vector3.UnitY * .05f, upfield);
    }

    IEnumerator Snap()
    {
        Now = Stage.Snap;
        receiver.Goal = spot + new Vector3(4.4f, 0, 20);
        cornerback.Goal = spot + new Vector3(4.1f, 0, 20);
        foreach (var man in Players)
            man.Animator.SetBool(Parameter.PlayActive, true);
        passer.Animator.SetInteger(Parameter.PlayType, (int)PlayType.Pass);
        passer.Animator.SetInteger(Parameter.DropbackType, (int)DropbackType.ThreeStep);
        Give(center.Rig.RightHand);
        yield return Wait.Seconds(.1f);
        Give(passer.Rig.BothHands);
        yield return Wait.Seconds(DropFrom - .1f);
        for (var time = 0f; time < DropTime; time += World.Current.Clock.Delta)
        {
            passer.Transform.Position -= Vector3.UnitZ * (DropSpeed * World.Current.Clock.Delta);
            yield return null;
        }
        yield return Wait.Seconds(BreakAfter - DropFrom - DropTime);
        receiver.Goal = spot + new Vector3(-3, 0, 18);
        yield return Wait.Seconds(ThrowAfter - BreakAfter);
        passer.Animator.SetBool(Parameter.IsBallThrown, true);
    }

    void Give(Transform hold)
    {
        Ball.IsFrozen = true;
        Ball.Transform.SetParent(hold);
        (Ball.Transform.LocalPosition, Ball.Transform.LocalRotation) = (default, Quaternion.Identity);
    }

    /// <summary>To where the receiver will be; his way and the ball's depend on each other, so the answer is approached in rounds.</summary>
    void Throw()
    {
        Now = Stage.Flight;
        passer.Animator.SetBool(Parameter.IsBallThrown, false);
        Ball.Transform.SetParent(null);
        var (from, flight) = (Ball.Transform.Position, 0f);
        var target = receiver.Transform.Position;
        for (var round = 0; round < 4; round++)
        {
            flight = Vector3.Distance(from, target) / BallSpeed;
            target = receiver.Transform.Position + receiver.Rig.Body.Velocity * (flight + .02f) + Vector3.UnitY * .86f;
        }
        Ball.IsFrozen = false;
        Ball.Velocity = (target - from) / flight - World.Current.System<PhysicsSystem>().Gravity * (flight / 2);
        Ball.Transform.LookAt(target);
        // A good pass turns about its long axis.
        Ball.AngularVelocity = Vector3.Normalize(Ball.Velocity) * 30;
        safety.Goal = target + new Vector3(-.3f, 0, 2.2f);
    }

    void ReachForBall()
    {
        var away = Vector3.Distance(Ball.Transform.Position, receiver.Transform.Position + Vector3.UnitY);
        var ik = receiver.Rig.IK;
        (ik.Look.Target, ik.Look.Weight) = (Ball.Transform, .9f);
        (ik.LeftHand.Target, ik.RightHand.Target) = (Ball.Transform, Ball.Transform);
        ik.LeftHand.Weight = ik.RightHand.Weight = away switch { < 2 => 1, < 4 => 1 - away / 5, _ => 0 };
        receiver.Animator.SetInteger(Parameter.CatchType, away < HandsUp ? (int)CatchAnimation.CatchType6 : 0);
        if (Ball.Transform.Position.Y < .1f)
            Now = Stage.Run;
    }

    void Catch()
    {
        Now = Stage.Run;
        foreach (var target in (ReadOnlySpan<IKTarget>)[receiver.Rig.IK.LeftHand, receiver.Rig.IK.RightHand, receiver.Rig.IK.Look])
            target.Clear();
        Give(receiver.Rig.BothHands);
        receiver.Animator.SetInteger(Parameter.CatchType, 0);
        receiver.Animator.SetBool(Parameter.HasBall, true);
        receiver.Goal = spot + new Vector3(3, 0, 30);
    }

    IEnumerator Chase()
    {
        var tucked = World.Current.Clock.Time + .25;
        while (Now == Stage.Run)
        {
            if (World.Current.Clock.Time >= tucked && Ball.Transform.Parent == receiver.Rig.BothHands)
                Give(receiver.Rig.RightArm);
            cornerback.Goal = receiver.Transform.Position - receiver.Transform.Forward * 1.4f;
            safety.Goal = receiver.Transform.Position + receiver.Transform.Forward * .4f;
            var away = Vector3.Distance(safety.Transform.Position, receiver.Transform.Position);
            var isTackling = safety.Animator.GetInteger(Parameter.TackleType) < 0;
            if (away < TackleFrom && !isTackling)
                safety.Tackle(TackleType.TacklingFromFront2);
            if (away < TackleWithin && isTackling)
                BringDown();
            yield return null;
        }
    }

    void BringDown()
    {
        Now = Stage.Down;
        var way = Vector3.Normalize(safety.Transform.Position - receiver.Transform.Position);
        var isOnLeft = Vector3.Dot(receiver.Transform.Right, way) < 0;
        receiver.Animator.SetInteger(Parameter.TackleType, (int)(Vector3.Dot(receiver.Transform.Forward, way) switch
        {
            > .9f => TackleType.TackledFromFront1,
            > .7f => isOnLeft ? TackleType.TackledFromFrontLeft : TackleType.TackledFromFrontRight,
            _ => isOnLeft ? TackleType.TackledFromLeft : TackleType.TackledFromRight,
        }));
        foreach (var man in Players)
        {
            man.Animator.SetBool(Parameter.PlayActive, false);
            man.Animator.SetBool(Parameter.IsBlocking, false);
            man.Animator.SetBool(Parameter.PlayOver, true);
        }
    }
}
