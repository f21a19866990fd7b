// How much of a point a stripe covers. This keeps lines sharp up close and calm far away, where they are thinner than a point.
float cover(float fromMiddle, float halfWidth, float points)
{
    return clamp((halfWidth - abs(fromMiddle)) * points + 0.5, 0.0, min(1.0, 2.0 * halfWidth * points));
}
