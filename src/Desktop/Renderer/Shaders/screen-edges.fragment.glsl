// Smooths edges in the drawn picture: where brightness jumps, it blends along the edge instead of across it, so stairs become slopes.
in vec2 spot;
out vec4 result;

uniform sampler2D MainTexture;

vec3 look(vec2 offset)
{
    return texture(MainTexture, spot + offset).rgb;
}

float brightness(vec3 color)
{
    return dot(color, vec3(0.3, 0.6, 0.1));
}

vec3 smoothEdge(vec3 middle)
{
    vec2 pixel = 1.0 / vec2(textureSize(MainTexture, 0));
    float a = brightness(look(vec2(-0.5, -0.5) * pixel)), b = brightness(look(vec2(0.5, -0.5) * pixel));
    float c = brightness(look(vec2(-0.5, 0.5) * pixel)), d = brightness(look(vec2(0.5, 0.5) * pixel));
    float own = brightness(middle);
    float darkest = min(own, min(min(a, b), min(c, d)));
    float brightest = max(own, max(max(a, b), max(c, d)));
    if (brightest - darkest <= max(0.04, brightest * 0.12))
        return middle;

    vec2 along = vec2((c + d) - (a + b), (a + c) - (b + d));
    along /= min(abs(along.x), abs(along.y)) + max((a + b + c + d) * 0.03, 0.01);
    along = clamp(along, -6.0, 6.0) * pixel;
    vec3 near = 0.5 * (look(-along / 6.0) + look(along / 6.0));
    vec3 far = 0.5 * (look(-along / 2.0) + look(along / 2.0));
    vec3 wide = 0.5 * (near + far);

    // A result outside the range seen before means that the wide blend has left the edge.
    float result = brightness(wide);
    return result < darkest || result > brightest ? near : wide;
}

void main()
{
    result = vec4(smoothEdge(look(vec2(0.0))), 1.0);
}
