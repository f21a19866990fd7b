#include "body.glsl"

// Pants, socks and shoes. The picture is laid out as PantsPainter.cs says: one leg cut open along its inner side and spread out,
// both legs alike, with a shoe seen from the side at the foot of it.
const float height = 1.06;

void dress(inout Surface surface, int part)
{
    vec2 spot;
    if (part == 2)
        spot = vec2(0.5 + (atRest.z - 0.03) / 0.30, atRest.y / height);
    else
        spot = vec2(0.5 + atan(atRest.z + 0.004, abs(atRest.x) - 0.105) / 6.2832, max(atRest.y, 0.14) / height);
    surface.color *= amount(paintAt(spot, part == 2 ? 850.0 : 480.0).rgb);
    if (part == 0)
    {
#ifdef FINE_DETAIL
        vec2 onCloth = atRest.xy * vec2(1.3, 0.7) + patchLayerMetalGloss.yy * 0.21;
        surface.fold = (texture(FoldMap, onCloth).rg - 0.5) * 0.75 + (texture(FoldMap, onCloth * 3.1 + 0.7).rg - 0.5) * 0.25;
#endif
        surface.openness = mix(1.0, surface.openness, 0.7);
    }
    surface.sharpness = part == 2 ? 30.0 : 22.0;
    surface.shine = part == 2 ? 0.10 : 0.04;
    surface.wrap = 0.2;
}
