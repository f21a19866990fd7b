#include "stand.glsl"

out float isBack;

// All vertices lie at the foot. The higher the eye, the farther people lean back, so that it never sees only an edge. Single ones also
// turn towards it; the others share a strip along their row.
void main()
{
    const float height = 1.12 * metre, width = 0.52 * metre, farthest = 0.95;
    vec3 world = (place * vec4(position, 1.0)).xyz, facing = mat3(place) * normal;
    vec3 towards = eye - world, ahead = facing;
    float away = dot(towards, facing);
    isBack = away < 0.0 ? 1.0 : 0.0;
    if (paint.r > 0.5)
    {
        away = length(towards.xz);
        ahead = vec3(towards.x, 0.0, towards.z) / max(away, 0.01);
        world += vec3(-ahead.z, 0.0, ahead.x) * (fract(surface.x) - 0.5) * width;
    }
    float lean = clamp(atan(towards.y, max(away, 0.0)) - 0.15, 0.0, farthest);
    standAt(world + (1.0 - surface.z) * height * (vec3(0.0, cos(lean), 0.0) - sin(lean) * ahead), facing, 0.75);
}
