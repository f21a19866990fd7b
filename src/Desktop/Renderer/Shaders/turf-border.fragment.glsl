#include "turf.glsl"

// Round the field: a white border two yards wide, then darker ground from where the benches stand.
void main()
{
    float pixel = max(length(dFdx(spot.xz)), length(dFdy(spot.xz)));
    vec2 place = vec2(spot.x, spot.z - 24.0) / yard;
    Turf turf = grow(place, pixel);

    vec2 outside = abs(place) - halfField;
    float beyond = max(outside.x, outside.y), points = yard / max(pixel, 0.01);
    float white = clamp((2.0 - beyond) * points, 0.0, 1.0);
    vec3 ground = mix(turf.color, vec3(0.05, 0.10, 0.035) * turf.blades, clamp((beyond - 5.7) * points, 0.0, 1.0) * 0.6);
    ground = mix(ground, paintWhite * mix(1.0, turf.blades, 0.35), white * 0.93);
#ifdef SNOW
    ground = addSnow(ground, white, turf);
#endif
    result = vec4(lightTurf(ground, turf), 1.0);
}
