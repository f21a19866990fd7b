#include "frame.glsl"

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 surface;
layout(location = 3) in vec4 paint;

uniform mat4 place;

out vec3 spot;
out vec3 facing;
out vec4 onSurface;
out vec4 painted;

// All corners lie at the foot. The higher the eye, the farther people lean back, so that it never sees only an edge. Single ones also
// turn towards it; the others share a strip along their row.
void main()
{
    const float height = 1.12 * metre, width = 0.52 * metre, farthest = 0.95;
    vec3 foot = (place * vec4(position, 1.0)).xyz;
    facing = mat3(place) * normal;
    onSurface = surface;
    painted = paint;

    vec3 towards = eye - foot, ahead = facing;
    float away = dot(towards, facing);
    spot = foot;
    if (paint.r > 0.5)
    {
        away = length(towards.xz);
        ahead = vec3(towards.x, 0.0, towards.z) / max(away, 0.01);
        spot += vec3(-ahead.z, 0.0, ahead.x) * (fract(surface.x) - 0.5) * width;
    }
    float lean = clamp(atan(towards.y, max(away, 0.0)) - 0.15, 0.0, farthest);
    spot += (1.0 - surface.z) * height * (vec3(0.0, cos(lean), 0.0) - sin(lean) * ahead);
    gl_Position = viewProjection * vec4(spot, 1.0);
}
