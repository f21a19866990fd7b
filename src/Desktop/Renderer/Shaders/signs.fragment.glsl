#include "surface.glsl"

uniform sampler2D SignMap;  // 40 m of the wall round the field

void main()
{
    vec3 normal = normalize(facing);
    if (dot(normal, eye - spot) < 0.0)
        normal = -normal;
    vec3 ground = texture(SignMap, vec2(onSurface.x / 40.0, onSurface.y)).rgb;
    vec3 light = sunColor * max(dot(normal, sun), 0.0) * 0.9 + ambient(normal);
    light += lamplight(normal, 0.3);
    result = vec4(finish(ground * ground * light, spot), 1.0);
}
