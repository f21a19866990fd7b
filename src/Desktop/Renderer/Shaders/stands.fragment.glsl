#include "surface.glsl"

uniform vec4 color;

// Concrete, brick and steel round the field. onSurface: metres along a wall, share of its height, share of the floodlight that
// reaches it, 1 where snow lies.
void main()
{
    vec3 normal = normalize(facing);
    if (dot(normal, eye - spot) < 0.0)
        normal = -normal; // all walls can be seen from both sides
    vec3 ground = painted.rgb * painted.rgb * color.rgb;
#ifdef SNOW
    ground = mix(ground, vec3(0.84, 0.87, 0.92), onSurface.w * 0.7);
#endif

    // The lamps are aimed at the field: at night the stands get little of them.
    float share = mix(1.0, onSurface.z, night);
    vec3 light = sunColor * max(dot(normal, sun), 0.0) * 0.9 * share + ambient(normal);
    light += share * lamplight(normal, 0.3);
    light *= 1.0 - 0.25 * wetness;
    result = vec4(finish(ground * light, spot), 1.0);
}
