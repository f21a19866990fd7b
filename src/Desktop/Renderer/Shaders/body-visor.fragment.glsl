#include "body.glsl"

void dress(inout Surface surface, int part)
{
    surface.color = surface.color * 0.35 + 0.008;
    surface.alpha = min(tint.a * 1.35, 1.0);
    surface.openness = 1.0;
    surface.sharpness = 300.0;
    surface.shine = 1.0;
    surface.mirror = vec3(0.06, 0.085, 0.15) + surface.color * 0.4;
    surface.mirrorRim = 0.80;
}
