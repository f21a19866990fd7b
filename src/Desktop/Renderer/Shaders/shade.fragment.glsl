// Shade under a player. What is on screen already is multiplied by this.
in vec3 spot;
out vec4 result;

void main()
{
    float middle = max(1.0 - dot(spot.xy, spot.xy), 0.0);
    result = vec4(vec3(1.0 - middle * middle * spot.z), 1.0);
}
