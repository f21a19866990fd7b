#include "stand.glsl"

void main()
{
    standAt((place * vec4(position, 1.0)).xyz, mat3(place) * normal, 1.5);
}
