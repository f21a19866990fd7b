#include "frame.glsl"

layout(location = 0) in vec3 position;
layout(location = 2) in vec4 surface;   // distance from the top of the post and from the middle of the ribbon
layout(location = 3) in vec4 paint;

uniform mat4 place;
uniform float _speedadj, _distadj, _scaleadj;   // see WindControl.cs
uniform vec4 _ribbon;                           // where it points

out vec4 painted;

// A strip that hangs from a post. The wind lifts it and sends waves along it, and its flat side stays in sight of the kicker.
void main()
{
    float down = surface.x, across = surface.y;
    vec3 side = normalize(vec3(-_ribbon.y, _ribbon.x, 0.0));
    float wave = sin(seconds * _speedadj * 2.0 - down * _distadj * 10.0) * (2.0 + _scaleadj * 100.0) * 0.08 * length(_ribbon.xz);
    vec3 top = (place * vec4(position, 1.0)).xyz - vec3(across, -down, 0.0);
    painted = paint;
    gl_Position = viewProjection * vec4(top + _ribbon.xyz * down + side * (across + wave * down), 1.0);
}
