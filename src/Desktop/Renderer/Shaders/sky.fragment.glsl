#include "lighting.glsl"

in vec3 direction;
out vec4 result;

void main()
{
    vec3 towards = normalize(direction);
    float height = max(towards.y, 0.0);
    vec3 light = mix(horizon, zenith, 1.0 - exp(-height * 4.6));
    float towardsSun = max(dot(towards, sun), 0.0);
    light += sunColor * (pow(towardsSun, 900.0) * 6.0 + pow(towardsSun, 12.0) * 0.10) * (1.0 - night);
    result = vec4(develop(light), 1.0);
}
