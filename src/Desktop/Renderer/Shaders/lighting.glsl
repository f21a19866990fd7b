#include "frame.glsl"

uniform sampler2DShadow ShadowMap;

// The part of the sunlight that reaches a point: 0 in full shadow.
float sunlight(vec3 position, vec3 normal)
{
#ifdef SHADOW_MAP
    // Asking 3.5 cm off the surface keeps a body from throwing specks of shadow on itself.
    vec3 place = (shadowProjection * vec4(position + normal * 0.035 * metre, 1.0)).xyz;
    float edge = max(abs(place.x), abs(place.y));
    if (edge > 0.985 || place.z > 1.0)
        return 1.0;
    place = place * 0.5 + 0.5;
    float light = textureLod(ShadowMap, place, 0.0);
    float texel = 1.0 / float(textureSize(ShadowMap, 0).x);
    light += textureLod(ShadowMap, place + vec3(1.6, 0.6, 0.0) * texel, 0.0);
    light += textureLod(ShadowMap, place + vec3(-1.6, -0.6, 0.0) * texel, 0.0);
    light += textureLod(ShadowMap, place + vec3(-0.6, 1.6, 0.0) * texel, 0.0);
    light += textureLod(ShadowMap, place + vec3(0.6, -1.6, 0.0) * texel, 0.0);
    light *= 0.2;

    // The map moves with the camera, so shadows fade out towards its edge, or they would switch on and off there.
    return mix(light, 1.0, smoothstep(0.8, 0.985, edge));
#else
    return 1.0;
#endif
}

// Soft light from the sky above and the turf below.
vec3 ambient(vec3 normal)
{
    return mix(groundColor, skyColor, normal.y * 0.5 + 0.5);
}

// Light of those banks of lamps that throw no shadows.
// creep: the share that reaches surfaces which look away from a bank.
vec3 lamplight(vec3 normal, float creep)
{
#ifdef NIGHT
    float sum = 0.0;
    for (int i = 0; i < 3; i++)
        sum += max(dot(normal, lamps[i]) * (1.0 - creep) + creep, 0.0);
    return lampColor * sum;
#else
    return vec3(0.0);
#endif
}

// Film darkens gently towards white instead of cutting off. The square root turns light into screen brightness.
vec3 develop(vec3 light)
{
    light *= exposure;
    light = light * (2.51 * light + 0.03) / (light * (2.43 * light + 0.59) + 0.14);
    return sqrt(clamp(light, 0.0, 1.0));
}

// The colour on screen: far things fade into haze, bright ones lose some of their colour.
vec3 finish(vec3 light, vec3 position)
{
    float haze = 1.0 - exp(-max(distance(position, eye) - 13.0, 0.0) * hazeDensity);
    light = mix(light, hazeColor, haze);
    float brightness = dot(light, vec3(0.25, 0.6, 0.15));
    light = mix(light, vec3(brightness), clamp(brightness * exposure * 0.10 + 0.06, 0.0, 0.3));
    return develop(light);
}
