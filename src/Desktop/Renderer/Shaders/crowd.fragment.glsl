#include "lighting.glsl"

in vec3 spot;
in vec3 facing;         // towards the field
in vec4 onSurface;      // number in the row, metres along the wall, 0 at the top to 1 at the foot, row
in vec4 painted;        // red: a roof keeps the sun off
out vec4 result;

// See SpectatorPainter.cs: 32 figures in the lower three quarters, 32 colours of shirts in a line at the top.
uniform sampler2D MainTexture;

// A number from 0 to 1 that is different for each place but never changes.
float random(vec2 place)
{
    place = fract(place * vec2(0.1031, 0.1130));
    place += dot(place, place.yx + 33.33);
    return fract((place.x + place.y) * place.x * 7.13);
}

vec3 shirtOf(float chance)
{
    vec3 color = texelFetch(MainTexture, ivec2(int(chance * 31.99) * 32 + 16, textureSize(MainTexture, 0).y - 16), 0).rgb;
    return color * color;
}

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
    float detail = log2(max(pixel * 64.0, fwidth(onSurface.z) * 96.0)) - 0.5;
    vec4 paint = textureLod(MainTexture, place, clamp(detail, 0.0, 3.0));
    if (paint.a < 0.42)
        discard;
    if (build > 0.93) // an empty seat
    {
        if (down < 0.55)
            discard;
        return vec3(0.0);
    }

    vec3 shirt = shirtOf(taste) * (0.75 + 0.5 * build);
    vec3 farShirt = shirtOf(0.0) * 0.3 + vec3(0.25, 0.22, 0.19); // the mean of all, against flicker
    shirt = mix(shirt, farShirt, clamp(pixel * 1.6 - 0.35, 0.0, 1.0) * 0.55);
    vec3 skin = mix(vec3(0.56, 0.35, 0.24), vec3(0.16, 0.085, 0.05), build * build);
    vec3 hair = mix(vec3(0.03, 0.02, 0.015), vec3(0.28, 0.17, 0.07), figure * figure);
    vec3 person = paint.r * paint.r * 1.1 * shirt + paint.g * paint.g * 1.15 * skin + paint.b * hair;
    return person / max(paint.a, 0.5) * mix(1.0, 0.5, smoothstep(0.6, 1.0, onSurface.z));
}

void main()
{
    float row = floor(onSurface.w + 0.5);
    float pixel = max(fwidth(onSurface.x), 1e-5);
    bool isAisle = abs(fract(onSurface.y / 13.0) - 0.5) * 13.0 < 0.48;
    vec3 ground = isAisle ? vec3(0.11, 0.11, 0.108) * (onSurface.z < 0.5 ? 1.0 : 0.55) : seatSpectator(row, pixel);
    ground = mix(ground, vec3(dot(ground, vec3(0.3, 0.6, 0.1))), 0.18);

    // People are lit as if they leaned back a little, and not at all when the sun stands behind their stand.
    vec3 normal = normalize(facing + vec3(0.0, 0.75, 0.0));
    float lit = max(dot(normal, sun) * 1.15, 0.0) * smoothstep(-0.15, 0.25, dot(facing, sun) + sun.y * 0.35) * (1.0 - painted.r);
    vec3 light = sunColor * lit * mix(0.85, 0.22, night);
    light += ambient(normal) * mix(1.1, 0.85, painted.r);
    light += 3.0 * lampColor * 0.22;
    light *= mix(1.0, mix(1.0, 0.55, smoothstep(0.0, 13.0, spot.y)), night);
    result = vec4(finish(ground * light, spot), 1.0);
}
