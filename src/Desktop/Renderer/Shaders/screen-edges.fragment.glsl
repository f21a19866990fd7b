// Smooths edges in the drawn picture: turns the stairs of a slanting edge into a slope. Alpha says how much: where thousands of tiny
// things stand side by side, as in the crowd, there are no edges to find, and smoothing weaves them together.
out vec4 result;

uniform sampler2D MainTexture;

const float smallestStep = 0.08;    // in brightness, that counts as an edge

// Without a graphics card, blending between texels costs more than all the rest, and each colour counts: so this reads single texels, and
// tells edges by red and green.
float look(ivec2 offset)
{
    vec2 color = texelFetch(MainTexture, ivec2(gl_FragCoord.xy) + offset, 0).rg;
    return color.r + color.g;
}

void main()
{
    ivec2 place = ivec2(gl_FragCoord.xy);
    vec4 own = texelFetch(MainTexture, place, 0);
    float middle = own.r + own.g, above = look(ivec2(0, 1)), below = look(ivec2(0, -1)), right = look(ivec2(1, 0)), left = look(ivec2(-1, 0));
    result = vec4(own.rgb, 1.0);
    if (max(max(abs(above - middle), abs(below - middle)), max(abs(right - middle), abs(left - middle))) <= smallestStep)
        return;
    bool isLevel = abs(above - below) > abs(right - left);
    ivec2 along = isLevel ? ivec2(1, 0) : ivec2(0, 1);
    float sum = middle + (isLevel ? right + left : above + below) + look(along * 2) + look(along * -2) + look(along * 3) + look(along * -3);

    // How bright the point would be if the edge ran through it instead of in steps. The neighbour on that side lends the colour.
    float change = sum / 7.0 - middle;
    float near = (isLevel ? above : right) - middle, far = (isLevel ? below : left) - middle;
    bool isNear = near * change > far * change;
    float step = isNear ? near : far;
    float share = abs(step) > smallestStep ? clamp(change / step, 0.0, 0.5) * own.a : 0.0;
    vec3 other = texelFetch(MainTexture, place + along.yx * (isNear ? 1 : -1), 0).rgb;
    result = vec4(mix(own.rgb, other, share), 1.0);
}
