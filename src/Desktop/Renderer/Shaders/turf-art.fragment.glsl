#include "turf-field.glsl"

uniform sampler2D ArtMap;   // alpha: where there is paint
uniform vec4 artArea;       // middle x and z, then how far the picture's right edge lies from it in x and z; yards from midfield
uniform float artHeight;    // from the middle to the upper edge, which lies to the left of the way to the right edge

// A club's colours: end zones and the badge at midfield.
void paintTurf(inout vec3 ground, inout float white, Turf turf, vec2 place, float pixel)
{
    vec2 right = artArea.zw / dot(artArea.zw, artArea.zw);
    vec2 up = normalize(vec2(-artArea.w, artArea.z)) / artHeight;
    vec2 art = vec2(dot(place - artArea.xy, right), dot(place - artArea.xy, up));
    vec2 edgeWidth = fwidth(art); // where an end zone meets the border, points lie a little outside
    vec4 paint = texture(ArtMap, clamp(art, -1.0, 1.0) * 0.5 + 0.5);
    float edge = clamp((paint.a - 0.5) / max(fwidth(paint.a), 0.15) + 0.5, 0.0, 1.0);
    if (any(greaterThan(abs(art), 1.0 + edgeWidth)))
        return;
    vec3 dye = paint.rgb * paint.rgb;
    dye = mix(dye, vec3(dot(dye, vec3(0.3, 0.6, 0.1))), 0.14);
    ground = mix(ground, (dye * 0.62 + 0.012) * mix(0.85, 1.15, turf.patches) * turf.blades, edge * 0.88);
}
