#include "surface.glsl"

uniform sampler2D MainTexture;  // see Panorama.cs: below by day, above the lights of the night

// Far scenery round a stadium. onSurface: pictures along the horizon, 0 at the foot to 1 at the top.
void main()
{
    vec2 place = vec2(onSurface.x, clamp(onSurface.y, 0.004, 0.985) * 0.5);
    vec4 paint = texture(MainTexture, place);
    vec3 ground = paint.rgb / max(paint.a, 0.05);
    ground *= ground;
#ifdef SNOW
    ground = mix(ground, vec3(0.7), 0.35);
#endif
    vec3 color = ground * (sunColor * 0.4 * (1.0 - night) + skyColor);
#ifdef NIGHT
    vec3 light = texture(MainTexture, place + vec2(0.0, 0.5)).rgb;
    color += light * light * 1.4;
#endif
    result = vec4(finish(color, spot), paint.a);
}
