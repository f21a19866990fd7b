#include "body.glsl"

// Sleeves and bands: cloth of one colour.
void dress(inout Surface surface, int part)
{
    surface.color = mix(surface.color, vec3(dot(surface.color, vec3(0.3, 0.6, 0.1))), 0.06);
    surface.sharpness = 20.0;
    surface.shine = 0.06;
    surface.wrap = 0.25;
}
