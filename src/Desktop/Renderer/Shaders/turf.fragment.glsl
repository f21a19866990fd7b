#include "turf-field.glsl"

// Turf with nothing but lines on it.
void paintTurf(inout vec3 ground, inout float white, Turf turf, vec2 place, float pixel)
{
}
