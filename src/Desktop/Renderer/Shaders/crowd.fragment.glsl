#include "crowd.glsl"

// Spectators. On the surface: number in the row, metres along the wall, 0 at the top to 1 at the foot, row.

// See SpectatorPainter.cs: 32 colours of shirts in a line at the top, then two rows of 32 figures, then the same from behind.
uniform sampler2D MainTexture;
const float figureTop = 384.0 / 448.0, figureHeight = 96.0 / 448.0;

in float isBack;            // 1 for those who are seen from behind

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

void main()
{
    float row = floor(onSurface.w + 0.5), number = floor(onSurface.x), across = fract(onSurface.x);
    float figure = random(vec2(number, row));
    float taste = random(vec2(number + 71.3, row * 1.7 + 3.0));
    float build = random(vec2(number * 1.3 + 11.0, row + 57.0));
    float pixel = max(fwidth(onSurface.x), 1e-5); // before any neighbour is discarded
    if (build > 0.95 || isAisle(onSurface.y) || insideTunnel(onSurface.y, row + 0.5) > -0.15)
        discard;

    // Some jump. All are of different heights.
    float jump = taste > 0.6 ? max(0.0, 0.25 - abs(fract(seconds * 0.95 + figure * 6.4) - 0.5)) * 0.24 : 0.0;
    float down = clamp(onSurface.z + jump - 0.02 + (build - 0.5) * 0.08, 0.0, 0.999);
    float cell = floor(figure * 32.0);
    float line = floor(cell / 16.0) + (isBack > 0.5 ? 2.0 : 0.0);
    vec2 place = vec2((mod(cell, 16.0) + clamp(across, 0.03, 0.97)) / 16.0, figureTop - (line + down) * figureHeight);

    // Even far away, gaps between heads stay open: filled, they would hide the row behind, and the stands went dark.
    float detail = floor(clamp(log2(pixel * 64.0) + 0.5, 0.0, 3.0));
    vec4 paint = textureLod(MainTexture, place, detail);
    if (paint.a < 0.42 || down * 96.0 < exp2(detail)) // the figure above would look in at the top
        discard;

    vec3 shirt = shirtOf(taste) * (0.75 + 0.5 * build);
    vec3 hair = mix(vec3(0.03, 0.02, 0.015), vec3(0.28, 0.17, 0.07), figure * figure);
    vec3 skin = mix(vec3(0.56, 0.35, 0.24), vec3(0.16, 0.085, 0.05), build * build);
    vec3 person = (paint.r * paint.r * 1.1 * shirt + paint.g * paint.g * 1.15 * skin + paint.b * hair) / max(paint.a, 0.5);
    person *= mix(1.0, 0.5, smoothstep(0.6, 1.0, onSurface.z));

#ifdef FINE_DETAIL
    // Where a person is only a few points wide, his rim takes on what may be behind him, or it would flicker when the camera moves.
    vec3 others = (shirtOf(0.0) + shirtOf(0.4)) * 0.22 + 0.02;
    person = mix(person, others, clamp(pixel * 3.0 - 0.2, 0.0, 0.7) * (1.0 - smoothstep(0.42, 1.0, paint.a)));
#endif
    result = vec4(finish(person * lightHere, spot), 0.0);
}
