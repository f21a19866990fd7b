#include "lighting.glsl"

// Lights whatever a body wears. The file that includes this says in dress() what the surface is like at each point.
centroid in vec4 placeAndOpenness;
centroid in vec3 surfaceNormal;
centroid in vec3 atRest;
centroid in vec3 clothAxis;
flat in vec4 tint;
flat in vec4 patchLayerMetalGloss;

out vec4 result;

uniform sampler2DArray Layers;
uniform sampler2D FoldMap;

const vec3 black = vec3(0.02);
const vec3 shoulder = vec3(0.208, 1.495, -0.015);
const vec3 alongArm = normalize(vec3(0.70, -0.71, 0.0));
const vec3 aboveArm = vec3(-alongArm.y, alongArm.x, 0.0);

struct Surface
{
    vec3 color;         // as an amount of light
    float alpha;        // of an opaque surface: how much screen-edges smooths it
    vec2 fold;          // slope of the cloth
    float openness;     // how much of the sky the point sees
    float wrap;         // light that creeps round the edge, as on cloth and skin
    float sharpness;    // of highlights; 0 for none
    float shine;        // strength of highlights
    vec3 mirror;        // how much of the surroundings is mirrored when seen from the front
    float mirrorRim;    // and how much more at the rim
};

void dress(inout Surface surface, int part);

// Screen colours are roughly the square roots of amounts of light.
vec3 amount(vec3 color)
{
    return color * color;
}

// Size of a screen point on the body, in metres.
float pointSize()
{
    return max(length(dFdx(atRest)), length(dFdy(atRest)));
}

// The body's own texture; spot 0 to 1 from the lower left. Where a picture has jumps between its parts, the automatic choice of
// detail would see a huge step and blur it, so detail follows from the size of a screen point on the body.
vec4 paintAt(vec2 spot, float texelsPerMetre)
{
    if (patchLayerMetalGloss.y < 0.0)
        return vec4(1.0);
    float detail = max(log2(pointSize() * texelsPerMetre + 1e-6) - 0.35, 0.0);
    return textureLod(Layers, vec3(spot, patchLayerMetalGloss.y), detail);
}

// A rough picture of turf, stands and sky. It is what makes a helmet look polished.
vec3 surroundings(vec3 direction)
{
    vec3 seen = mix(groundColor * 0.8, horizon * 0.55, smoothstep(-0.12, 0.06, direction.y));
    return mix(seen, skyColor * 1.5, smoothstep(0.30, 0.62, direction.y));
}

float highlight(vec3 normal, vec3 view, vec3 light, float sharpness)
{
    return pow(max(dot(normal, normalize(view + light)), 0.0), sharpness) * (sharpness + 8.0) * 0.02;
}

void main()
{
    vec3 place = placeAndOpenness.xyz;
    vec3 bodyNormal = normalize(surfaceNormal);
    vec3 view = normalize(eye - place);
    Surface surface = Surface(amount(tint.rgb), 1.0, vec2(0.0), placeAndOpenness.w, 0.15, 0.0, 0.0, vec3(0.0), 0.0);
    dress(surface, int(patchLayerMetalGloss.x + 0.5));

    vec3 normal = bodyNormal;
#ifdef FINE_DETAIL
    float side = atRest.z > -0.008 ? 1.0 : -1.0;
    normal = normalize(normal - surface.fold.x * clothAxis - surface.fold.y * side * cross(normal, clothAxis));
#endif

    // Shadows fade out before a surface turns away from the sun: there they would only be specks.
    float lit = sunlight(place, bodyNormal) * smoothstep(-0.02, 0.16, dot(bodyNormal, sun));
    float facing = dot(normal, sun);

    vec3 light = sunColor * (max(facing, 0.0) * lit + surface.wrap * 0.22 * clamp(facing * 0.5 + 0.5, 0.0, 1.0) * surface.openness);
    light += ambient(normal) * surface.openness * surface.openness;
    light += lamplight(normal, 0.2) * surface.openness;
    vec3 color = surface.color * light;

    float away = 1.0 - max(dot(normal, view), 0.0), rim = away * away * away * away;
    if (surface.sharpness > 0.0)
    {
        if (facing >= 0.0)
            color += sunColor * lit * surface.shine * 0.5 * highlight(normal, view, sun, surface.sharpness);
#if defined(FINE_DETAIL) && defined(NIGHT)
        for (int i = 0; i < 3; i++)
            color += lampColor * surface.shine * highlight(normal, view, lamps[i], surface.sharpness);
#endif
    }
    if (surface.mirrorRim > 0.0)
        color += surroundings(reflect(-view, normal)) * (surface.mirror + surface.mirrorRim * rim) * surface.openness;
    else
        color += ambient(normal) * surface.color * rim * 0.8 * surface.openness; // fibres that stand off catch light
    result = vec4(finish(color, place), surface.alpha);
}
