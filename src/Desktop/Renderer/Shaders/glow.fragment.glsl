#include "surface.glsl"

uniform sampler2D MainTexture;
uniform vec2 scroll;    // pictures for each step along the surface, and for each second

// Boards that shine by themselves.
void main()
{
    vec3 light = texture(MainTexture, vec2(onSurface.x * scroll.x + seconds * scroll.y, onSurface.y)).rgb;
    result = vec4(finish(light * light * (1.55 + 0.4 * night), spot), 1.0);
}
