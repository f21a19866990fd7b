#include "surface.glsl"

uniform vec4 color;

// onSurface: along the ball from -1 to 1, round it from 0 to 1.
void main()
{
    vec3 normal = normalize(facing);
    float along = abs(onSurface.x), fromSeam = abs(fract(onSurface.y + 0.25) - 0.5) * 0.54; // metres round the ball from its upper side
    vec3 leather = vec3(0.23, 0.085, 0.035);
    if (along > 0.57 && along < 0.68)
        leather = vec3(0.75);
    bool isSeam = fromSeam < 0.004 && along < 0.39;
    bool isLace = fromSeam < 0.016 && along < 0.37 && fract(onSurface.x * 9.9 + 0.5) < 0.35;
    if (isSeam || isLace)
        leather = vec3(0.85);

    float lit = sunlight(spot, normal);
    float facingSun = dot(normal, sun);
    vec3 light = sunColor * max(facingSun, 0.0) * lit + ambient(normal);
    light += lamplight(normal, 0.2);
    vec3 shine = sunColor * lit * 0.25 * pow(max(dot(normal, normalize(normalize(eye - spot) + sun)), 0.0), 24.0);
    result = vec4(finish(leather * light * color.rgb + shine, spot), 1.0);
}
