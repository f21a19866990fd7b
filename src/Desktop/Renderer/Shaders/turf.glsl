#include "lighting.glsl"

in vec3 spot;
in vec3 facing;
in vec4 onSurface;
in vec4 painted;
out vec4 result;

uniform sampler2D MainTexture;  // how the turf is mown and worn: 73 yards across, 147 along, round midfield
uniform sampler2D NoiseMap;
uniform sampler2D TurfMap;
uniform float hash;             // of the hash marks from the middle

const float yard = 0.48;
const vec2 halfField = vec2(12.75, 28.8) / yard;
const vec3 paintWhite = vec3(0.74, 0.76, 0.72);

struct Turf
{
    vec3 color;
    float blades;       // light and dark of single blades, around 1
    float patches;      // large uneven patches, from 0 to 1
    float wear;         // where paint is thin, from 0 to 1
    float nearness;     // 1 where single blades can be seen
};

// What is painted on the turf besides lines: paint over the colour, and the share of white.
void paintTurf(inout vec3 ground, inout float white, Turf turf, vec2 place, float pixel);

// How much of a pixel a stripe covers. This keeps lines sharp up close and calm far away, where they are thinner than a pixel.
float cover(float fromMiddle, float halfWidth, float pixel)
{
    return clamp((halfWidth + 0.5 * pixel - abs(fromMiddle)) / pixel, 0.0, min(1.0, 2.0 * halfWidth / pixel));
}

float fromNearest(float value, float distance)
{
    return (fract(value / distance + 0.5) - 0.5) * distance;
}

// Yard lines, hash marks and the marks for tries. All numbers are yards from midfield.
float lines(vec2 place)
{
    const float halfLine = 0.056, goalLine = 0.111, halfHash = 0.33;
    vec2 pixel = max(fwidth(place), vec2(0.004));
    float aside = abs(place.x), along = abs(place.y);
    if (along > 50.3)
        return 0.0;

    float fromFifth = fromNearest(place.y, 5.0);
    float inner = aside - hash / yard, outer = aside - halfField.x + 1.09;
    float paint = cover(fromFifth, along > 48.0 ? goalLine : halfLine, pixel.y);
    paint = max(paint, cover(fromNearest(place.y, 1.0), halfLine, pixel.y)
        * max(cover(inner, halfHash, pixel.x), cover(outer, halfHash, pixel.x)));
    paint = max(paint, cover(inner, halfLine, pixel.x) * cover(fromFifth, halfHash, pixel.y));
    return max(paint, cover(aside, 0.5, pixel.x) * cover(along - 48.0, halfLine, pixel.y));
}

Turf grow(vec2 place, float pixel)
{
    Turf turf;
    vec2 blade = texture(TurfMap, spot.xz * 1.18).rg;
    turf.nearness = clamp(1.4 - pixel * 50.0, 0.0, 1.0);
    turf.blades = mix(1.0, blade.r * 2.05, turf.nearness * 0.75);
    turf.wear = blade.g;
    turf.patches = texture(NoiseMap, spot.xz * 0.04).g;

    vec3 mown = texture(MainTexture, clamp(0.5 + vec2(place.y / 146.7, -place.x / 73.35), 0.004, 0.996)).rgb;
    turf.color = mown * mown * mix(0.86, 1.14, turf.patches) * turf.blades;
    turf.color.r *= 1.0 + 0.35 * (turf.patches - 0.5); // dry patches are yellower
    return turf;
}

// A white border two yards wide; darker ground from where the benches stand.
void paintBorder(inout vec3 ground, inout float white, float beyond, float blades, float pixel)
{
    white = clamp((2.0 - beyond) / max(pixel / yard, 0.02), 0.0, 1.0);
    float benches = clamp((beyond - 5.7) / max(pixel / yard, 0.02), 0.0, 1.0);
    ground = mix(ground, vec3(0.05, 0.10, 0.035) * blades, benches * 0.6);
}

// Lines, hash marks and numbers are swept free of snow, so that the game can go on. The edges are ragged.
float sweep(vec2 place, Turf turf)
{
    float fromLine = min(abs(fromNearest(place.y, 5.0)), abs(abs(place.x) - hash / yard) - 0.2);
    if (abs(place.y) < 45.0)
        fromLine = min(fromLine, max(abs(abs(place.x) - 18.6) - 1.2, abs(fromNearest(place.y, 10.0)) - 2.4));
    float ragged = (turf.patches - 0.5) * 0.7 + (turf.wear - 0.5) * 0.5 * turf.nearness;
    return smoothstep(0.65, 0.15, fromLine + ragged) * 0.8 * step(abs(place.y), 50.5);
}

// Elsewhere snow lies in drifts.
void addWeather(inout vec3 ground, float swept, Turf turf)
{
    ground *= 1.0 - 0.32 * wetness;
#ifdef SNOW
    float drift = texture(NoiseMap, spot.xz * 0.11).r * 0.6 + turf.patches * 0.4;
    float depth = mix(0.25, 0.95, smoothstep(0.70 - snow * 0.6, 0.95 - snow * 0.45, drift + (turf.wear - 0.5) * 0.3 * turf.nearness));
    ground = mix(ground, vec3(0.84, 0.87, 0.92) * mix(1.0, turf.blades, 0.25), depth * (1.0 - swept) * min(snow * 1.5, 1.0));
#endif
}

void main()
{
    float pixel = max(length(dFdx(spot.xz)), length(dFdy(spot.xz)));
    vec2 place = vec2(spot.x, spot.z - 24.0) / yard;
    Turf turf = grow(place, pixel);
    vec3 ground = turf.color;
    float white = 0.0, swept = 0.0;

    vec2 outside = abs(place) - halfField;
    float beyond = max(outside.x, outside.y);
    if (beyond < 0.0)
    {
        white = lines(place);
#ifdef SNOW
        swept = sweep(place, turf);
#endif
        paintTurf(ground, white, turf, place, pixel);
        white *= clamp(1.0 + (0.5 - turf.wear) * 1.4 * turf.nearness, 0.0, 1.0);
    }
    else
        paintBorder(ground, white, beyond, turf.blades, pixel);
    ground = mix(ground, paintWhite * mix(1.0, turf.blades, 0.35), white * 0.93);
    addWeather(ground, max(white, swept), turf);

    vec3 light = sunColor * sun.y * sunlight(spot, vec3(0.0, 1.0, 0.0)) + skyColor * 0.95;
    light += lamplight(vec3(0.0, 1.0, 0.0), 0.0);

    // Seen at a flat angle, grass shines a little with the sky, wet grass a lot.
    vec3 towards = normalize(eye - spot);
    float flatness = pow(1.0 - towards.y, 5.0);
    light += skyColor * flatness * 0.8;
    vec3 color = ground * light;
#ifdef WET
    float film = wetness * smoothstep(0.35, 0.75, turf.patches) * (0.6 + 0.4 * turf.wear);
    color += mix(horizon, skyColor, 0.4) * film * flatness * 0.35;
#ifdef NIGHT
    for (int i = 0; i < 3; i++)
        color += lampColor * film * pow(max(dot(reflect(-towards, vec3(0.0, 1.0, 0.0)), lamps[i]), 0.0), 60.0) * 0.9;
#endif
#endif
    result = vec4(finish(color, spot), 1.0);
}
