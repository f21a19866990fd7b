#include "lighting.glsl"

in vec3 spot;
in vec3 facing;         // towards the field
in vec4 onSurface;
in vec4 painted;        // red: a roof keeps the sun off
out vec4 result;

// See SpectatorPainter.cs: 32 figures in the lower three quarters, 32 colours of shirts in a line at the top.
uniform sampler2D MainTexture;

const vec3 steps = vec3(0.035, 0.040, 0.050);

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

// The mean of all, for when single people would only flicker.
vec3 farShirt()
{
    return shirtOf(0.0) * 0.3 + vec3(0.25, 0.22, 0.19);
}

vec3 hairOf(float figure)
{
    return mix(vec3(0.03, 0.02, 0.015), vec3(0.28, 0.17, 0.07), figure * figure);
}

bool isAisle(float along)
{
    return abs(fract(along / 13.0) - 0.5) * 13.0 < 0.48;
}

// 0 from the field, where each row hides the ground behind it, to 1 from above.
float seenFromAbove()
{
    return smoothstep(-0.1, 0.45, dot(normalize(eye - spot), normalize(vec3(0.0, 1.0, 0.0) - facing * 0.4)));
}

// People are lit as if they leaned back a little, and their fronts not at all when the sun stands behind their stand.
vec3 lightOnStand()
{
    float above = seenFromAbove();
    vec3 normal = normalize(facing * (1.0 - above) + vec3(0.0, 0.75, 0.0));
    float lit = max(dot(normal, sun) * 1.15, 0.0) * max(above, smoothstep(-0.15, 0.25, dot(facing, sun) + sun.y * 0.35)) * (1.0 - painted.r);
    vec3 light = sunColor * lit * mix(0.85, 0.22, night);
    light += ambient(normal) * mix(1.1, 0.85, painted.r);
    light += 3.0 * lampColor * 0.32;
    return light * mix(1.0, mix(1.0, 0.55, smoothstep(0.0, 13.0, spot.y)), night);
}
