#include "surface.glsl"

uniform vec4 color;
uniform sampler2D MainTexture;

// Shows its colour as it is, whatever the light: lines and marks for the player's eye.
void main()
{
    result = painted * color * texture(MainTexture, onSurface.xy);
}
