#include "lighting.glsl"

// Vertices of spectators and their seats. Both are so small on screen that light at the vertices is enough.
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;    // towards the field
layout(location = 2) in vec4 surface;   // second: metres along the wall round the field; fourth: row
layout(location = 3) in vec4 paint;     // alpha: 0 where a roof keeps the sun off

uniform mat4 place;

out vec3 spot;
out vec4 onSurface;
out vec3 painted;
out vec3 lightHere;

// upright: how much the lit side looks up rather than towards the field.
void standAt(vec3 world, vec3 facing, float upright)
{
    spot = world;
    onSurface = surface;
    painted = paint.rgb;
    vec3 lit = normalize(facing + vec3(0.0, upright, 0.0));
    float sunlit = max(dot(lit, sun) * 1.15, 0.0) * smoothstep(-0.15, 0.25, dot(facing, sun) + sun.y * 0.35) * paint.a;
    lightHere = sunColor * sunlit * mix(0.85, 0.22, night) + ambient(lit) * mix(1.15, 1.35, paint.a) + lampColor;
    lightHere += sunColor * 0.09 * (1.0 - night); // thrown back by the field and the other stands
    lightHere *= mix(1.0, mix(1.0, 0.55, smoothstep(0.0, 13.0, world.y)), night);
    gl_Position = viewProjection * vec4(world, 1.0);
}
