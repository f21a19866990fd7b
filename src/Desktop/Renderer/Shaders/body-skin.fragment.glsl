#include "body.glsl"

float spotAt(vec2 place, vec2 middle, vec2 size)
{
    return 1.0 - smoothstep(0.72, 1.0, length((place - middle) / size));
}

// Eyes, brows, nose and mouth, drawn by the place on the head.
void drawFace(inout Surface surface)
{
    vec2 place = vec2(abs(atRest.x), atRest.y);
    if (atRest.z < 0.02)
    {
        if (atRest.y > 1.70)
            surface.color = mix(black, surface.color, 0.25); // hair
        return;
    }
    vec3 skin = surface.color;
    surface.color *= 0.55 + 0.45 * smoothstep(0.2, 1.0, length((place - vec2(0.031, 1.737)) / vec2(0.026, 0.020))); // sockets
    surface.color = mix(surface.color, vec3(0.62), spotAt(place, vec2(0.031, 1.734), vec2(0.0125, 0.0060)));
    surface.color = mix(surface.color, vec3(0.03, 0.02, 0.015), spotAt(place, vec2(0.030, 1.734), vec2(0.0058, 0.0062)));
    surface.color = mix(surface.color, skin * 0.15, spotAt(place, vec2(0.032, 1.7515 - abs(place.x - 0.032) * 0.12), vec2(0.0215, 0.0042)));
    surface.color = mix(surface.color, skin * vec3(0.62, 0.38, 0.36), spotAt(place, vec2(0.0, 1.6745), vec2(0.0245, 0.0062)));
    surface.color = mix(surface.color, skin * 0.25, spotAt(place, vec2(0.0, 1.6750), vec2(0.0235, 0.0013)));
}

void dress(inout Surface surface, int part)
{
    // Skin throws back less light than cloth of the same colour on screen, and blood shines through it.
    surface.color = surface.color * vec3(0.84, 0.62, 0.53) + vec3(0.022, 0.010, 0.006);
    if (part == 0)
    {
        if (atRest.y < 1.56)
            surface.color = black; // the undershirt
        else
            drawFace(surface);
    }
    surface.sharpness = 18.0;
    surface.shine = 0.10;
    surface.wrap = 0.3;
}
