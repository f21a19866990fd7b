#include "surface.glsl"

uniform vec4 color;
uniform sampler2D MainTexture;

// An ordinary thing of plain material.
void main()
{
    vec3 normal = normalize(facing);
    vec4 ground = painted * color * texture(MainTexture, onSurface.xy);
    ground.rgb *= ground.rgb;
    vec3 light = sunColor * max(dot(normal, sun), 0.0) * sunlight(spot, normal) + ambient(normal);
    light += lamplight(normal, 0.2);
    result = vec4(finish(ground.rgb * light, spot), ground.a);
}
