#include "frame.glsl"

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 surface;
layout(location = 3) in vec4 paint;

uniform mat4 place;

out vec3 spot;              // in the world
out vec3 facing;
out vec4 onSurface;
out vec4 painted;

void main()
{
    spot = (place * vec4(position, 1.0)).xyz;
    facing = mat3(place) * normal;
    onSurface = surface;
    painted = paint;
#ifdef SHADOW_PASS
    gl_Position = shadowProjection * vec4(spot, 1.0);
#else
    gl_Position = viewProjection * vec4(spot, 1.0);
#endif
}
