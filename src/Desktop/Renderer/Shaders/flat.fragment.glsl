#include "frame.glsl"

in vec3 spot;
in vec3 facing;
in vec4 onSurface;
in vec4 painted;
out vec4 result;

uniform vec4 color;
uniform sampler2D MainTexture;

// Shows its colour as it is, whatever the light: lines and marks for the player's eye.
void main()
{
    result = painted * color * texture(MainTexture, onSurface.xy);
}
