#include "lighting.glsl"

// What spectators and their seats have in common.
in vec3 spot;
in vec4 onSurface;      // second: metres along the wall round the field; fourth: row
in vec3 painted;
in vec3 lightHere;
out vec4 result;

bool isAisle(float along)
{
    return abs(fract(along / 13.0) - 0.5) * 13.0 < 0.48;
}

// Every third of the stairs ends in a tunnel halfway up. Above 0 inside it, in metres from its edge.
float insideTunnel(float along, float row)
{
    float step = mod(row, 24.0);
    return min(min(step - 8.0, 10.6 - step) * 0.8, 1.1 - abs(fract(along / 39.0) - 0.5) * 39.0);
}
