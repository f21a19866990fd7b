#include "surface.glsl"
#include "stripe.glsl"

uniform vec4 color;

const vec3 up = vec3(0.0, 1.0, 0.0);

// A line across the field, in the middle quarter of its face. The rest is room for its soft edges.
void main()
{
    float fromMiddle = (onSurface.y - 0.5) * 4.0; // in widths of the line
    vec3 light = sunColor * sun.y * sunlight(spot, up) + ambient(up) + lamplight(up, 0.2);
    result = vec4(finish(color.rgb * color.rgb * light, spot), color.a * cover(fromMiddle, 0.5, 1.0 / fwidth(fromMiddle)));
}
