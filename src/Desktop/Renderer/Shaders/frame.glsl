// What every shader may ask about the picture being drawn. FrameUniforms.cs fills it and keeps the same order.
// Lengths are those of the world: 1 unit is 1.905 m.
layout(std140) uniform Frame
{
    mat4 viewProjection;
    mat4 shadowProjection;
    mat4 inverseViewProjection;

    float exposure;
    float hazeDensity;
    float night;            // 0 by day, 1 by night
    float seconds;
    float clouds;           // share of the sky that they hide
    float wetness;          // of the ground, 0 to 1
    float snow;             // on the ground, 0 to 1
    float targetHeight;     // in pixels

    vec3 eye;
    vec3 sun;               // towards the light that throws shadows
    vec3 sunColor;
    vec3 skyColor;          // soft light from above
    vec3 groundColor;       // and from below
    vec3 hazeColor;
    vec3 horizon;
    vec3 zenith;
    vec3 lampColor;         // each of the other banks of lamps; black by day
    vec3 lamps[3];          // towards them
};

const float metre = 1.0 / 1.905;
