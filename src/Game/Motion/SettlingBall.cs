using System;

namespace ZentrikFootball;

/// <summary>
/// The ball's model. The rules put a ball into a player's hand as soon as it is near him. The model flies on until it gets there,
/// round his body if need be, while his hands reach for it. Then it goes with them to where he carries it.
/// </summary>
public sealed class SettlingBall : Component
{
    /// <summary>Field units. Longer ways are placements and aren't shown.</summary>
    const float LongestWay = 1.2f;

    /// <summary>Metres a second at which a ball comes into the hands when it was slower.</summary>
    const float MinSpeed = 7;

    /// <summary>Field units ahead of the chest at which hands like to take a ball.</summary>
    const float ChestReach = .2f;

    /// <summary>Seconds in which the hands bring a caught ball to where it is carried.</summary>
    const float TakeInTime = .25f;

    /// <summary>Exponential decay rate, per second, of the offset that a change of grip leaves.</summary>
    const float SettleRate = 13;

    /// <summary>Field units. The rules put a dead ball at ground level, where half of it would be under the turf.</summary>
    const float RestingHeight = .045f;

    Transform? spot;
    PlayerRig? holder;
    Vector3 lastPosition, shownPosition, velocity, offset;
    Quaternion shownRotation = Quaternion.Identity, rotationOffset = Quaternion.Identity, startRotation;
    float weight;

    // The way into the hands: where it began round the holder's body (metres and radians), and how far it leads round him.
    float startRadius, startHeight, startAngle, sweep;

    /// <summary>Where his hands were then, and where they meet the ball, in his model space.</summary>
    Vector3 handsStart, meetingPoint;

    /// <summary>Seconds since the ball was given to the holder, and until his hands have it.</summary>
    float time, flightTime;

    protected override void OnFirstFrame() => lastPosition = shownPosition = Transform.Position;

    /// <summary>Runs after the animation has posed the hands. By real time, so that the ball also arrives during a camera flip.</summary>
    protected override void OnLateFrame()
    {
        var ball = Transform.Parent!;
        time += Clock.FrameLength;
        if (ball.Parent != spot)
            ChangeSpot(ball);
        weight *= MathF.Exp(-SettleRate * Clock.FrameLength);
        var (position, rotation) = Find(ball);
        position += offset * weight;
        position.Y = MathF.Max(position.Y, RestingHeight);
        velocity = (position - lastPosition) / Clock.FrameLength;
        // A deflected ball drops in physics steps, which don't come in every frame.
        var isGliding = !holder && Vector3.Distance(position, lastPosition) < LongestWay;
        shownPosition = isGliding ? (position + lastPosition) / 2 : position;
        lastPosition = position;
        shownRotation = Quaternion.Slerp(Quaternion.Identity, rotationOffset, weight) * rotation;
        Transform.Place(shownPosition, shownRotation);
    }

    void ChangeSpot(Transform ball)
    {
        var last = holder;
        var (position, rotation) = last ? Find(ball) : (shownPosition, shownRotation);
        spot = ball.Parent;
        holder = spot ? spot.SceneObject.InParents<PlayerRig>() : null;
        var isPlaced = Vector3.Distance(position, ball.Position) > LongestWay;
        if (last && holder != last)
            last.ShownIK.ReachFor(null);
        if (holder && holder != last)
        {
            weight = flightTime = 0;
            time = isPlaced ? TakeInTime : Clock.FrameLength;
            if (!isPlaced)
                StartFlight(holder);
            return;
        }
        var (newPosition, newRotation) = Find(ball);
        offset = position - newPosition;
        rotationOffset = rotation * Quaternion.Conjugate(newRotation);
        weight = isPlaced ? 0 : 1;
    }

    /// <summary>Where the model belongs but for a change of grip.</summary>
    (Vector3 Position, Quaternion Rotation) Find(Transform ball) => holder ? FindInHands(holder) : (ball.Position, ball.Rotation);

    void StartFlight(PlayerRig receiver)
    {
        var (radius, height, angle) = RoundBody(receiver, shownPosition);
        var place = ModelTransform.Of(receiver.Figure);
        var atHands = receiver.Animator.FindShown(receiver.BothHands).Position;
        var hands = RoundBody(receiver, atHands);
        (startRadius, startHeight, startAngle, startRotation) = (radius, height, angle, shownRotation);
        sweep = MathF.IEEERemainder(hands.Angle - angle, MathF.Tau);
        var way = new Vector3(hands.Radius - radius, hands.Height - height, sweep * (hands.Radius + radius) / 2).Length();
        var closing = velocity - receiver.Body.Velocity;
        flightTime = way / MathF.Max(closing.Length() / place.Scale, MinSpeed);
        var chest = receiver.Head.Position + receiver.Figure.Forward * ChestReach - Vector3.UnitY * ChestReach / 2;
        var untilNearest = Vector3.Dot(chest - shownPosition, closing) / (closing.LengthSquared() + .1f);
        handsStart = place.FromWorld(atHands);
        meetingPoint = place.FromWorld(shownPosition + closing * Math.Clamp(untilNearest, 0, flightTime));
    }

    (Vector3 Position, Quaternion Rotation) FindInHands(PlayerRig player)
    {
        var carried = player.Animator.FindShown(spot!);
        var takenIn = (time - flightTime) / TakeInTime;
        if (takenIn >= 1)
            return carried;
        var caught = player.Animator.FindShown(player.BothHands);
        if (takenIn >= 0)
        {
            player.ShownIK.ReachFor(null);
            var t = takenIn * takenIn * (3 - 2 * takenIn);
            return (Vector3.Lerp(caught.Position, carried.Position, t), Quaternion.Slerp(caught.Rotation, carried.Rotation, t));
        }
        var place = ModelTransform.Of(player.Figure);
        var flown = time / flightTime;
        var reach = place.ToWorld(Vector3.Lerp(handsStart, meetingPoint, flown));
        player.ShownIK.ReachFor(player.Transform, reach - player.Transform.Position);
        player.ShownIK.Look.Offset = shownPosition - player.Transform.Position;
        var hands = RoundBody(player, caught.Position);
        // The hands move meanwhile, but the ball stays on its side of him.
        sweep += MathF.IEEERemainder(hands.Angle - startAngle - sweep, MathF.Tau);
        var (sine, cosine) = MathF.SinCos(startAngle + sweep * flown);
        var radius = float.Lerp(startRadius, hands.Radius, flown);
        var height = float.Lerp(startHeight, hands.Height, flown);
        var position = place.ToWorld(FindAxis(player, place) + new Vector3(sine * radius, height, cosine * radius));
        return (position, Quaternion.Slerp(startRotation, caught.Rotation, flown));
    }

    /// <summary>A point as seen from the middle of a player's body.</summary>
    static (float Radius, float Height, float Angle) RoundBody(PlayerRig player, Vector3 point)
    {
        var place = ModelTransform.Of(player.Figure);
        var local = place.FromWorld(point) - FindAxis(player, place);
        return (new Vector2(local.X, local.Z).Length(), local.Y, MathF.Atan2(local.X, local.Z));
    }

    static Vector3 FindAxis(PlayerRig player, in ModelTransform place) =>
        place.FromWorld((player.Hips.Position + player.Head.Position) / 2) with { Y = 0 };
}
