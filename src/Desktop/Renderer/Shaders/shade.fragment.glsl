#include "frame.glsl"

// Shadows under a player. What is on screen already is multiplied by this. Snow is bright enough to light it up.
in vec3 spot;
out vec4 result;

void main()
{
    float middle = max(1.0 - dot(spot.xy, spot.xy), 0.0);
    result = vec4(vec3(1.0 - middle * middle * spot.z * mix(1.0, 0.5, min(snow * 1.5, 1.0))), 1.0);
}
