#include "body.glsl"

// Shell, face mask, padding and chin strap. The picture is laid out as HelmetPainter.cs says: both sides below, the band over the
// crown above them, then the colours of face mask and chin strap.
const float side = 512.0;

void dress(inout Surface surface, int part)
{
    if (part == 2)
    {
        surface.color = vec3(0.03);
        return;
    }
    float metal = patchLayerMetalGloss.z, gloss = patchLayerMetalGloss.w;
    vec2 spot;
    if (part == 1)
        spot = vec2(64.0, 470.0);
    else if (part == 3)
        spot = vec2(192.0, 470.0);
    else if (abs(atRest.x) < 0.058)
        spot = vec2(256.0 + atan(atRest.z + 0.004, atRest.y - 1.70) / 6.2832 * 700.0, 300.0 + atRest.x * 1060.0);
    else
        spot = vec2((atRest.x > 0.0 ? 128.0 : 384.0) - sign(atRest.x) * (atRest.z + 0.004) * 770.0, (atRest.y - 1.60) * 770.0);
    surface.color *= amount(paintAt(spot / side, 770.0).rgb);
    if (part == 1)
    {
        surface.sharpness = 40.0;
        surface.shine = 0.35;
    }
    else if (part == 3)
        surface.wrap = 0.2;
    else
    {
        surface.sharpness = mix(12.0, 420.0, gloss);
        surface.shine = mix(0.1, 1.9, gloss);
        surface.mirror = mix(vec3(0.10), surface.color * 1.6 + 0.1, clamp(metal * 2.0 - 1.0, 0.0, 1.0)) * gloss;
        surface.mirrorRim = max(1.5 * gloss, 0.05);
        surface.color *= 1.0 - 0.6 * clamp(metal * 2.0 - 1.0, 0.0, 1.0);
    }
}
