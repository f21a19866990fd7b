#include "frame.glsl"

layout(location = 0) in vec3 position;
layout(location = 2) in vec4 cornerAndRadius;
layout(location = 3) in vec4 paint;

out vec3 spot;              // x and y from -1 to 1, strength

void main()
{
    // The rows of the projection lie along the picture's own axes.
    vec3 right = normalize(vec3(viewProjection[0][0], viewProjection[1][0], viewProjection[2][0]));
    vec3 up = normalize(vec3(viewProjection[0][1], viewProjection[1][1], viewProjection[2][1]));
    spot = vec3(cornerAndRadius.xy, paint.r * night);
    vec3 place = position + (right * cornerAndRadius.x + up * cornerAndRadius.y) * cornerAndRadius.z * metre * (night > 0.0 ? 1.0 : 0.0);
    gl_Position = viewProjection * vec4(place, 1.0);
}
