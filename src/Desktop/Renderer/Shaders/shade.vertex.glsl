#include "frame.glsl"

layout(location = 0) in vec4 middleRadiusStrength;  // x and z in the world

uniform float height;

out vec3 spot;              // x and y from -1 to 1, strength

void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
    spot = vec3(corner, middleRadiusStrength.w);
    vec2 place = middleRadiusStrength.xy + corner * middleRadiusStrength.z;
    gl_Position = viewProjection * vec4(place.x, height, place.y, 1.0);
}
