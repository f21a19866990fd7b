#include "crowd.glsl"

// The stands without people: rows of seats, stairs between them, and tunnels.
void main()
{
    const vec3 concrete = vec3(0.115, 0.112, 0.105);
    float along = onSurface.y, row = onSurface.w, tunnel = insideTunnel(along, row);
    float deep = fract(row), blur = clamp(fwidth(row) * 1.4 - 0.2, 0.0, 1.0);
    vec3 seat = painted * painted;
    float gaps = abs(fract(along / 0.52) - 0.5) > 0.44 || deep > 0.85 ? 0.45 : 1.0;
    vec3 ground = mix(deep < 0.45 ? concrete * 0.5 : seat * gaps, mix(concrete, seat, 0.5) * 0.6, blur);
    if (isAisle(along))
        ground = concrete * mix(fract(row * 2.0) < 0.3 ? 0.55 : 1.25, 1.05, blur);
    if (tunnel > -0.15) // a rail, then the floor inside, which ends in the dark
        ground = tunnel < 0.0 ? concrete * 1.4 : concrete * mix(0.9, 0.1, smoothstep(8.3, 9.4, mod(row, 24.0)));
    result = vec4(finish(ground * lightHere, spot), 1.0);
}
