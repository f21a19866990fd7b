#include "lighting.glsl"

// What spectators and their seats have in common.
in vec3 spot;
in vec3 facing;         // towards the field
in vec4 onSurface;      // second: metres along the wall round the field; fourth: row
in vec4 painted;        // alpha: 0 where a roof keeps the sun off
out vec4 result;

bool isAisle(float along)
{
    return abs(fract(along / 13.0) - 0.5) * 13.0 < 0.48;
}

// Every third of the stairs ends in a tunnel halfway up. Above 0 inside it, in metres from its edge.
float insideTunnel(float along, float row)
{
    float step = mod(row, 24.0);
    return min(min(step - 8.0, 10.6 - step) * 0.8, 1.1 - abs(fract(along / 39.0) - 0.5) * 39.0);
}

vec3 lightOnStand(vec3 normal)
{
    float lit = max(dot(normal, sun) * 1.15, 0.0) * smoothstep(-0.15, 0.25, dot(facing, sun) + sun.y * 0.35) * painted.a;
    vec3 light = sunColor * lit * mix(0.85, 0.22, night) + ambient(normal) * mix(1.15, 1.35, painted.a) + lampColor;
    light += sunColor * 0.09 * (1.0 - night); // thrown back by the field and the other stands
    return light * mix(1.0, mix(1.0, 0.55, smoothstep(0.0, 13.0, spot.y)), night);
}
