#include "turf-field.glsl"

uniform sampler2D NumberMap;    // the numbers along one sideline, from goal line to goal line, read from that sideline

const float rowMiddle = 18.6, rowHalf = 1.25;

void paintTurf(inout vec3 ground, inout float white, Turf turf, vec2 place, float pixel)
{
    float side = sign(place.x);
    float up = (rowMiddle - abs(place.x)) / rowHalf;
    float paint = texture(NumberMap, vec2(0.5 + side * place.y / 100.0, up * 0.5 + 0.5)).r;
    float softness = max(fwidth(paint) * 0.7, 0.10);
    if (abs(up) > 1.0)
        return;
    float threshold = 0.5 + (turf.wear - 0.5) * 0.55 * turf.nearness; // blades fray the edge
    float sharp = clamp((paint - threshold) / softness * 0.5 + 0.5, 0.0, 1.0) * step(0.02, paint);
    white = max(white, mix(sharp, min(paint * 1.35, 1.0), smoothstep(0.0063, 0.018, pixel)));
}
