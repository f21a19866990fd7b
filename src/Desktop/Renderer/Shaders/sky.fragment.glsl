#include "lighting.glsl"

in vec3 direction;
out vec4 result;

uniform sampler2D NoiseMap;

void main()
{
    vec3 towards = normalize(direction);
    float height = max(towards.y, 0.0);
    vec3 light = mix(horizon, zenith, 1.0 - exp(-height * 4.6));

    // Clouds lie on a plane above, so they shrink towards the horizon.
    vec2 spot = towards.xz / (height + 0.18) * 0.16;
    float drift = seconds / 1800.0; // Whole when the seconds begin again after an hour, so that no cloud jumps.
    float noise = textureLod(NoiseMap, spot + drift + 0.13, 0.0).r * 0.72 + textureLod(NoiseMap, spot * 2.7 + drift * 3.0, 1.0).r * 0.28;
    float least = mix(0.62, 0.10, clouds);
    float cover = smoothstep(least, least + mix(0.21, 0.55, clouds), noise) * smoothstep(0.02, 0.18, height) * (0.85 - 0.55 * night);
    vec3 cloud = mix(horizon * 0.85 + sunColor * 0.1, sunColor * 0.38 + skyColor * 0.35, smoothstep(0.5, 0.85, noise));
    cloud = mix(cloud, mix(zenith, horizon, noise), smoothstep(0.6, 1.0, clouds));
    light = mix(light, cloud, cover);

    float towardsSun = max(dot(towards, sun), 0.0), glow = towardsSun * towardsSun * towardsSun;
    light += sunColor * (smoothstep(0.9985, 0.9995, towardsSun) * 5.0 + glow * glow * glow * glow * 0.10) * (1.0 - night) * (1.0 - smoothstep(0.6, 1.0, clouds));
    result = vec4(develop(mix(light, hazeColor, (1.0 - exp(-hazeDensity * 60.0)) * exp(-height * 5.0))), 1.0);
}
