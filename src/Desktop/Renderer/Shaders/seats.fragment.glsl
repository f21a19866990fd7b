#include "crowd.glsl"

// The steps below the spectators, with the same people as they look from above: rows are upright strips, which can't be seen from there.
// On the surface: number in the row, metres along the wall, rows from the front.
float inside(vec2 place, vec2 radius)
{
    return smoothstep(1.15, 0.85, length(place / radius));
}

void main()
{
    vec2 seat = floor(onSurface.xz), within = (fract(onSurface.xz) - 0.5) * vec2(0.52, 0.82);
    float figure = random(seat), taste = random(seat + vec2(71.3, 0.0) + vec2(0.0, seat.y * 0.7 + 3.0)), build = random(vec2(seat.x * 1.3 + 11.0, seat.y + 57.0));
    float pixel = max(fwidth(onSurface.x), fwidth(onSurface.z));
    float blur = clamp(pixel * 1.5 - 0.3, 0.0, 1.0);
    vec3 ground = vec3(0.085, 0.095, 0.115);
    if (isAisle(onSurface.y))
        ground = vec3(0.11);
    else if (build < 0.93)
    {
        vec3 shirt = shirtOf(taste) * (0.75 + 0.5 * build);
        vec3 lap = mix(vec3(0.05, 0.06, 0.09), vec3(0.16, 0.13, 0.10), figure);
        ground = mix(ground, lap, inside(within - vec2(0.0, -0.17), vec2(0.17, 0.20)));
        ground = mix(ground, shirt, inside(within - vec2(0.0, 0.10), vec2(0.25, 0.17)));
        ground = mix(ground, taste > 0.75 ? shirtOf(build) : hairOf(figure) * 2.0, inside(within - vec2(0.0, 0.06), vec2(0.075, 0.095)));
        ground = mix(ground, farShirt() * 0.6, blur * 0.75);
    }

    result = vec4(finish(mix(steps, ground, seenFromAbove()) * lightOnStand(), spot), 1.0);
}
