#include "lighting.glsl"

in vec2 corner;
in float nearness;
out vec4 result;

uniform vec4 color;
uniform float streak;

void main()
{
    float shape = streak > 0.0 ? (1.0 - abs(corner.x)) * (1.0 - corner.y * corner.y) : max(1.0 - dot(corner, corner), 0.0);
    vec3 light = skyColor * 0.9 + sunColor * 0.25 + lampColor * 1.2;
    result = vec4(develop(light * color.rgb), shape * nearness * color.a);
}
