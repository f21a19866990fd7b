#include "surface.glsl"

// Rooms behind glass: dark by day, some with their lights on at night.
void main()
{
    const float room = 3.2, post = room / 3.0;
    vec3 normal = normalize(facing);
    if (dot(normal, eye - spot) < 0.0)
        normal = -normal;
    float across = fract(onSurface.x / room);
    bool isFrame = across < 0.05 || onSurface.y < 0.16 || onSurface.y > 0.84;
    bool isPost = abs(fract(onSurface.x / post) - 0.5) < 0.03;
    float glass = isFrame ? 0.0 : isPost ? 0.25 : 1.0;

    float chance = fract(sin(floor(onSurface.x / room) * 12.9) * 43758.5);
    vec3 lamp = chance > 0.8 ? vec3(0.75, 0.85, 1.0) : vec3(1.0, 0.72, 0.40);
    float brightness = (0.05 + 0.6 * chance * chance) * (0.10 + night * 0.55);
    float falloff = (0.25 + 0.75 * smoothstep(0.1, 0.8, onSurface.y)) * (1.0 - abs(across - 0.5));
    vec3 glow = glass * (lamp * brightness * falloff + skyColor * 0.10 * onSurface.y * (1.0 - night));

    vec3 ground = mix(vec3(0.30), vec3(0.02, 0.025, 0.03), glass);
    vec3 light = sunColor * max(dot(normal, sun), 0.0) * mix(0.9, 0.2, night) + ambient(normal) + lampColor * 0.5;
    result = vec4(finish(ground * light + glow, spot), 1.0);
}
