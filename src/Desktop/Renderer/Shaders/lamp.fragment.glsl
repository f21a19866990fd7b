// A floodlight: a hard core and a wide, faint glow. This is added to what is on screen.
in vec3 spot;
out vec4 result;

void main()
{
    float middle = max(1.0 - length(spot.xy), 0.0);
    float glow = middle * middle * middle * 0.35 + pow(middle, 24.0) * 3.0;
    result = vec4(vec3(0.95, 0.97, 1.0) * glow * spot.z, 1.0);
}
