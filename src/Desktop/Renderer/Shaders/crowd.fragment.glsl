#include "crowd.glsl"

// Spectators as the field sees them. On the surface: number in the row, metres along the wall, 0 at the top to 1 at the foot, row.

vec3 seatSpectator(float row, float pixel)
{
    float number = floor(onSurface.x), across = fract(onSurface.x);
    float figure = random(vec2(number, row));
    float taste = random(vec2(number + 71.3, row * 1.7 + 3.0));
    float build = random(vec2(number * 1.3 + 11.0, row + 57.0));

    // Some jump. All are of different heights.
    float jump = taste > 0.6 ? max(0.0, sin(seconds * 6.0 + figure * 40.0)) * 0.06 : 0.0;
    float down = clamp(onSurface.z + jump - 0.02 + (build - 0.5) * 0.08, 0.0, 0.999);
    float cell = floor(figure * 32.0);
    vec2 place = vec2((mod(cell, 16.0) + clamp(across, 0.03, 0.97)) / 16.0, 0.75 - (floor(cell / 16.0) + down) * 0.375);

    // Even far away, gaps between heads stay open: filled, they would hide the row behind, and the stands went dark.
    float pressed = fwidth(onSurface.z) * 96.0, upright = pixel * 64.0;
    float detail = log2(max(upright, pressed)) - 0.5;
    vec4 paint = textureLod(MainTexture, place, clamp(detail, 0.0, 3.0));

    // Seen from above, a row is no higher than a few points: then its people close up.
    if (paint.a < 0.42 - 0.3 * smoothstep(1.5, 5.0, pressed / max(upright, 1.0)))
        discard;
    if (build > 0.93) // an empty seat
    {
        if (down < 0.55)
            discard;
        return vec3(0.0);
    }

    vec3 shirt = shirtOf(taste) * (0.75 + 0.5 * build);
    shirt = mix(shirt, farShirt(), clamp(pixel * 1.6 - 0.35, 0.0, 1.0) * 0.55);
    vec3 skin = mix(vec3(0.56, 0.35, 0.24), vec3(0.16, 0.085, 0.05), build * build);
    vec3 person = paint.r * paint.r * 1.1 * shirt + paint.g * paint.g * 1.15 * skin + paint.b * hairOf(figure);
    return person / max(paint.a, 0.5) * mix(1.0, 0.5, smoothstep(0.6, 1.0, onSurface.z));
}

void main()
{
    float pixel = max(fwidth(onSurface.x), 1e-5);
    vec3 ground = isAisle(onSurface.y) ? vec3(0.11, 0.11, 0.108) * (onSurface.z < 0.5 ? 1.0 : 0.55) : seatSpectator(floor(onSurface.w + 0.5), pixel);
    ground = mix(ground, vec3(dot(ground, vec3(0.3, 0.6, 0.1))), 0.18);
    result = vec4(finish(ground * lightOnStand(), spot), 1.0);
}
