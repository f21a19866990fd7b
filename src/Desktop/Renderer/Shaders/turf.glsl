#include "surface.glsl"

// Grass in all weathers. The file that includes this paints on it.
uniform sampler2D MainTexture;  // how the turf is mown and worn: 73 yards across, 147 along, round midfield
uniform sampler2D NoiseMap;
uniform sampler2D TurfMap;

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

float fromNearest(float value, float distance)
{
    return (fract(value / distance + 0.5) - 0.5) * distance;
}

// Reading one version of a picture costs half as much as blending two. On soft patterns nobody sees the difference.
vec4 readSoft(sampler2D map, vec2 place, float texelsPerPoint)
{
    return textureLod(map, place, floor(log2(max(texelsPerPoint, 1.0)) + 0.5));
}

// Without a graphics card one texel of the full-size picture is much cheaper still. It does for patterns without edges.
vec4 readTexel(sampler2D map, vec2 place)
{
    return texelFetch(map, ivec2(fract(place) * 0.9999 * vec2(textureSize(map, 0))), 0);
}

Turf grow(vec2 place, float pixel)
{
    Turf turf;
    vec2 onBlades = spot.xz * 1.18, onPatches = spot.xz * 0.04;
#ifdef FINE_DETAIL
    vec2 blade = texture(TurfMap, onBlades).rg;
    turf.patches = textureLod(NoiseMap, onPatches, 2.0).g;
#else
    vec2 blade = readSoft(TurfMap, onBlades, pixel * 604.0).rg;
    turf.patches = readTexel(NoiseMap, onPatches).g;
#endif
    turf.nearness = clamp(1.4 - pixel * 50.0, 0.0, 1.0);
    turf.blades = mix(1.0, blade.r * 2.05, turf.nearness * 0.75);
    turf.wear = blade.g;

    vec3 mown = readSoft(MainTexture, clamp(0.5 + vec2(place.y / 146.7, -place.x / 73.35), 0.004, 0.996), pixel * 14.0).rgb;
    turf.color = mown * mown * mix(0.86, 1.14, turf.patches) * turf.blades;
    turf.color.r *= 1.0 + 0.35 * (turf.patches - 0.5); // dry patches are yellower
    return turf;
}

#ifdef SNOW
// Snow lies in drifts, but not where it was swept away.
vec3 addSnow(vec3 ground, float swept, Turf turf)
{
    float drift = texture(NoiseMap, spot.xz * 0.11).r * 0.6 + turf.patches * 0.4;
    float depth = mix(0.25, 0.95, smoothstep(0.70 - snow * 0.6, 0.95 - snow * 0.45, drift + (turf.wear - 0.5) * 0.3 * turf.nearness));
    return mix(ground, vec3(0.84, 0.87, 0.92) * mix(1.0, turf.blades, 0.25), depth * (1.0 - swept) * min(snow * 1.5, 1.0));
}
#endif

vec3 lightTurf(vec3 ground, Turf turf)
{
    vec3 light = sunColor * sun.y * sunlight(spot, vec3(0.0, 1.0, 0.0)) + skyColor * 0.95 + lamplight(vec3(0.0, 1.0, 0.0), 0.0);

    // Seen at a flat angle, grass shines a little with the sky, wet grass a lot.
    vec3 towards = normalize(eye - spot);
    float steepness = 1.0 - towards.y, flatness = steepness * steepness * steepness * steepness * steepness;
    vec3 color = ground * (light + skyColor * flatness * 0.8);
#ifdef WET
    float film = wetness * smoothstep(0.35, 0.75, turf.patches) * (0.6 + 0.4 * turf.wear);
    color = color * (1.0 - 0.24 * wetness) + mix(horizon, skyColor, 0.4) * film * flatness * 0.35;
#ifdef NIGHT
    for (int i = 0; i < 3; i++)
        color += lampColor * film * pow(max(dot(reflect(-towards, vec3(0.0, 1.0, 0.0)), lamps[i]), 0.0), 60.0) * 0.2;
#endif
#endif
    return finish(color, spot);
}
