#include "frame.glsl"

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 opennessAndPatch;
layout(location = 4) in vec4 bones;
layout(location = 5) in vec4 shares;
layout(location = 6) in vec4 instanceColor;
layout(location = 7) in vec4 bonesLayerMetalGloss;

uniform sampler2D BoneMap;  // a row for each body, three texels for each bone

// "centroid": at an edge, multisampling would otherwise take these values from outside the triangle,
// and bright cracks run across numbers and shoulders.
centroid out vec4 placeAndOpenness;
centroid out vec3 surfaceNormal;
centroid out vec3 atRest;   // on the unmoved body, in metres: stripes and numbers are found by it
centroid out vec3 clothAxis;        // the body's own x axis: folds of the cloth follow it
flat out vec4 tint;
flat out vec4 patchLayerMetalGloss;

void main()
{
    int row = int(bonesLayerMetalGloss.x + 0.5);
    vec4 x = vec4(0.0), y = vec4(0.0), z = vec4(0.0);
    for (int i = 0; i < 4; i++)
        if (shares[i] > 0.002)
        {
            int texel = int(bones[i] + 0.5) * 3;
            x += shares[i] * texelFetch(BoneMap, ivec2(texel, row), 0);
            y += shares[i] * texelFetch(BoneMap, ivec2(texel + 1, row), 0);
            z += shares[i] * texelFetch(BoneMap, ivec2(texel + 2, row), 0);
        }

    vec4 bind = vec4(position, 1.0);
    vec3 place = vec3(dot(x, bind), dot(y, bind), dot(z, bind));
#ifdef SHADOW_PASS
    gl_Position = shadowProjection * vec4(place, 1.0);
#else
    gl_Position = viewProjection * vec4(place, 1.0);
#endif

    placeAndOpenness = vec4(place, opennessAndPatch.x);
    surfaceNormal = vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal));
    atRest = position;
    clothAxis = normalize(vec3(x.x, y.x, z.x));
    tint = instanceColor;
    patchLayerMetalGloss = vec4(opennessAndPatch.y, bonesLayerMetalGloss.yzw);
}
