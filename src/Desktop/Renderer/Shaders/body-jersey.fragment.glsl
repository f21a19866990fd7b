#include "body.glsl"

// Jersey and gloves. The picture is laid out as JerseyLayout.cs says: the back upright below, the front upside down above it,
// as if the jersey were cut open at the sides and spread out, with sleeves, gloves and collar on the right.
const float side = 256.0;

void wearJersey(inout Surface surface)
{
    vec3 fromShoulder = vec3(abs(atRest.x), atRest.yz) - shoulder;
    float down = dot(fromShoulder, alongArm);
    vec3 around = fromShoulder - alongArm * down;
    float height = dot(around, aboveArm);
    bool isSleeve = down > 0.045 && abs(atRest.x) > 0.2 && length(around) < mix(0.100, 0.145, smoothstep(-0.03, 0.03, height));

    vec2 spot;
    if (isSleeve)
        spot = vec2(200.0 + atan(around.z, height) / 6.2832 * 106.0, 72.0 - clamp((down - 0.045) / 0.125, 0.0, 1.0) * 64.0);
    else if (atRest.z > -0.008)
        spot = vec2(48.0 - clamp(atRest.x, -0.19, 0.19) * 240.0, clamp(140.0 + (1.42 - atRest.y) * 240.0, 123.0, 244.0));
    else
        spot = vec2(90.0 - clamp(atRest.x, -0.24, 0.24) * 200.0, clamp(41.0 + (atRest.y - 1.165) * 185.0, 4.0, 119.0));
    if (length((atRest - vec3(0.0, 1.625, 0.014)) / vec3(0.088, 0.075, 0.098)) < 1.26)
        spot = vec2(120.0, 220.0); // the collar, round the hole for the neck

    surface.color *= amount(paintAt(spot / side, 215.0).rgb);
    if (isSleeve && down < 0.049)
        surface.color *= 0.6; // the seam
#ifdef FINE_DETAIL
    vec2 onCloth = atRest.xy * vec2(1.0, 0.85) + patchLayerMetalGloss.yy * 0.13;
    surface.fold = (texture(FoldMap, onCloth).rg - 0.5) * 0.95 + (texture(FoldMap, onCloth * 2.9 + 0.4).rg - 0.5) * 0.25;
#endif
    // Smoothing would eat the strokes of a small number, which are only a point or two wide: an 8 would become a 9.
    float smoothing = 1.0 - smoothstep(0.007, 0.014, pointSize()); // which compares neighbours, so every one has to get here
    if (!isSleeve && abs(atRest.x) < 0.14 && abs(atRest.y - 1.29) < 0.14)
        surface.alpha = smoothing;
    surface.sharpness = 14.0;
    surface.shine = 0.05;
    surface.wrap = 0.25;
}

void wearGloves(inout Surface surface)
{
    vec3 fromWrist = vec3(abs(atRest.x), atRest.yz) - shoulder - alongArm * 0.56;
    float along = dot(fromWrist, alongArm);
    bool isPalm = dot(fromWrist, -aboveArm) > 0.008;
    vec2 spot = vec2((isPalm ? 228.0 : 172.0) + fromWrist.z * 240.0, 244.0 - clamp((along + 0.04) / 0.24, 0.0, 1.0) * 90.0);
    surface.color *= amount(paintAt(spot / side, 375.0).rgb);
    surface.sharpness = 26.0;
    surface.shine = 0.12;
}

void dress(inout Surface surface, int part)
{
    if (part == 0)
        wearJersey(surface);
    else
        wearGloves(surface);
}
