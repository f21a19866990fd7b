#include "body.glsl"

void drawFace(inout Surface surface)
{
    vec2 spot = vec2(abs(atRest.x), atRest.y);
    if (atRest.z < 0.02)
    {
        if (atRest.y > 1.70)
            surface.color = mix(black, surface.color, 0.25); // hair
        return;
    }
    float eye = smoothstep(1.0, 0.5, length((spot - vec2(0.031, 1.734)) / vec2(0.019, 0.010)));
    float brow = smoothstep(1.0, 0.6, length((spot - vec2(0.032, 1.752)) / vec2(0.022, 0.006)));
    float mouth = smoothstep(1.0, 0.6, length((spot - vec2(0.0, 1.675)) / vec2(0.024, 0.006)));
    surface.color = mix(surface.color, black, max(eye, brow) * 0.75);
    surface.color = mix(surface.color, surface.color * vec3(0.65, 0.40, 0.38), mouth);
}

void dress(inout Surface surface, int part)
{
    if (part == 0)
    {
        if (atRest.y < 1.56)
            surface.color = black; // the undershirt
        else
            drawFace(surface);
    }
    // Blood shines through where light creeps round the edge.
    surface.color *= vec3(1.06, 0.95, 0.90);
    surface.sharpness = 18.0;
    surface.shine = 0.10;
    surface.wrap = 0.3;
}
