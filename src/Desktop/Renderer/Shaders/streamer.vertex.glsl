#include "frame.glsl"

layout(location = 0) in vec3 position;
layout(location = 2) in vec4 surface;   // first: 0 at the post to 1 at the free end
layout(location = 3) in vec4 paint;

uniform mat4 place;
uniform float _speedadj, _distadj, _scaleadj;   // see WindControl.cs

out vec4 painted;

// A strip that hangs from a post. Gusts lift its free end and send waves along it.
void main()
{
    float free = surface.x, gust = _scaleadj * 12.0;
    float wave = sin(seconds * _speedadj * 2.0 - free * _distadj * 6.0);
    vec3 world = (place * vec4(position, 1.0)).xyz + free * vec3(gust * 1.6, gust * 0.9 + wave * gust * 0.2, wave * gust * 0.3);
    painted = paint;
    gl_Position = viewProjection * vec4(world, 1.0);
}
