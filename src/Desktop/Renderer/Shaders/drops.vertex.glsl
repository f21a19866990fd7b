#include "frame.glsl"

uniform vec3 velocity;
uniform float width;
uniform float streak;   // seconds of the way that a drop seems long
uniform float drift;

out vec2 corner;
out float nearness;

const float reach = 12.0;   // the drops fill a box of this size round the camera

float random(float seed)
{
    return fract(sin(seed * 12.9898) * 43758.5453);
}

// Six vertices for each drop, whose place follows from its number and the time. What leaves the box comes in again on the other side.
void main()
{
    float number = float(gl_VertexID / 6);
    int which = gl_VertexID % 6;
    corner = vec2(which == 1 || which == 2 || which == 4 ? 1.0 : -1.0, which == 2 || which == 4 || which == 5 ? 1.0 : -1.0);

    vec3 start = vec3(random(number), random(number + 0.31), random(number + 0.73)) * reach;
    float speed = 0.85 + 0.3 * random(number + 0.57);
    vec3 place = start + velocity * speed * seconds;
    place.xz += drift * vec2(sin(seconds * 1.3 + number), cos(seconds * 1.1 + number * 1.7));
    place = mod(place - eye, reach) - 0.5 * reach + eye;

    vec3 towards = place - eye;
    float away = length(towards);
    vec3 along = streak > 0.0 ? normalize(velocity) : vec3(0.0, 1.0, 0.0);
    vec3 across = normalize(cross(towards, along));
    vec3 up = streak > 0.0 ? along * length(velocity) * streak * 0.5 : normalize(cross(across, towards)) * width;
    nearness = clamp((0.5 * reach - away) / (0.2 * reach), 0.0, 1.0) * smoothstep(0.3, 1.0, away) * step(0.02, place.y);

    // Far drops would be thinner than a point of the picture: they get wider and fainter instead.
    float thinnest = away * 1.2 / targetHeight;
    nearness *= min(width / thinnest, 1.0);
    gl_Position = viewProjection * vec4(place + across * corner.x * max(width, thinnest) + up * corner.y, 1.0);
}
