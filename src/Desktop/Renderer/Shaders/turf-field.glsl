#include "turf.glsl"
#include "stripe.glsl"

// The field of play with its lines.
uniform float hash;             // of the hash marks from the middle

// What is painted on the turf besides lines: paint over the colour, and the share of white.
void paintTurf(inout vec3 ground, inout float white, Turf turf, vec2 place, float pixel);

// Yard lines, hash marks and the marks for tries. All numbers are yards from midfield.
float lines(vec2 place)
{
    const float halfLine = 0.056, goalLine = 0.111, halfHash = 0.33;
    vec2 points = 1.0 / max(fwidth(place), vec2(0.004)); // for each yard
    float aside = abs(place.x), along = abs(place.y);
    float fromFifth = fromNearest(place.y, 5.0);
    float inner = aside - hash / yard, outer = aside - halfField.x + 1.09;
    float paint = cover(fromFifth, along > 48.0 ? goalLine : halfLine, points.y);
    paint = max(paint, cover(fromNearest(place.y, 1.0), halfLine, points.y)
        * max(cover(inner, halfHash, points.x), cover(outer, halfHash, points.x)));
    paint = max(paint, cover(inner, halfLine, points.x) * cover(fromFifth, halfHash, points.y));
    paint = max(paint, cover(aside, 0.5, points.x) * cover(along - 48.0, halfLine, points.y));
    return along > 50.3 ? 0.0 : paint;
}

#ifdef SNOW
// Lines, hash marks and numbers are swept, so that the game can go on. The edges are ragged.
float sweep(vec2 place, Turf turf)
{
    float fromLine = min(abs(fromNearest(place.y, 5.0)), abs(abs(place.x) - hash / yard) - 0.2);
    if (abs(place.y) < 45.0)
        fromLine = min(fromLine, max(abs(abs(place.x) - 18.6) - 1.2, abs(fromNearest(place.y, 10.0)) - 2.4));
    float ragged = (turf.patches - 0.5) * 0.7 + (turf.wear - 0.5) * 0.5 * turf.nearness;
    return (1.0 - smoothstep(0.15, 0.65, fromLine + ragged)) * 0.8 * step(abs(place.y), 50.5);
}
#endif

void main()
{
    float pixel = max(length(dFdx(spot.xz)), length(dFdy(spot.xz)));
    vec2 place = vec2(spot.x, spot.z - 24.0) / yard;
    Turf turf = grow(place, pixel);
    vec3 ground = turf.color;
    float white = lines(place);
    paintTurf(ground, white, turf, place, pixel);

    // The last point before the white border belongs to both, or the edge would run in steps.
    vec2 toBorder = (halfField - abs(place)) / max(fwidth(place), vec2(0.004));
    white = max(white, 1.0 - clamp(min(toBorder.x, toBorder.y), 0.0, 1.0));
    white *= clamp(1.0 + (0.5 - turf.wear) * 1.4 * turf.nearness, 0.0, 1.0);
    ground = mix(ground, paintWhite * mix(1.0, turf.blades, 0.35), white * 0.93);
#ifdef SNOW
    ground = addSnow(ground, max(white, sweep(place, turf)), turf);
#endif
    result = vec4(lightTurf(ground, turf), 1.0);
}
