// Smooths edges in the drawn picture: turns the stairs of a slanting edge into a slope. Alpha says how much: where thousands of tiny
// things stand side by side, as in the crowd, there are no edges to find, and smoothing weaves them together.
out vec4 result;

uniform sampler2D MainTexture;

const int reach = 3;

// Without a graphics card, blending between texels costs more than all the rest, and each colour counts: so this reads single texels, and
// tells edges by red and green.
vec4 fetch(ivec2 offset)
{
    return texelFetch(MainTexture, ivec2(gl_FragCoord.xy) + offset, 0);
}

float brightness(vec4 color)
{
    return color.r + color.g;
}

float look(ivec2 offset)
{
    return brightness(fetch(offset));
}

void main()
{
    vec4 own = fetch(ivec2(0));
    ivec2 place = ivec2(gl_FragCoord.xy), toBorder = min(place, textureSize(MainTexture, 0) - 1 - place);
    if (min(toBorder.x, toBorder.y) < reach) // no neighbours beyond the picture
    {
        result = vec4(own.rgb, 1.0);
        return;
    }

    vec4 north = fetch(ivec2(0, 1)), south = fetch(ivec2(0, -1)), east = fetch(ivec2(1, 0)), west = fetch(ivec2(-1, 0));
    float middle = brightness(own);
    float above = brightness(north), below = brightness(south), right = brightness(east), left = brightness(west);
    bool isLevel = abs(above - below) > abs(right - left);
    ivec2 along = isLevel ? ivec2(1, 0) : ivec2(0, 1);
    float sum = middle + (isLevel ? right + left : above + below) + look(along * 2) + look(along * -2) + look(along * reach) + look(along * -reach);

    // How bright the point would be if the edge ran through it instead of in steps. The neighbour on that side lends the colour.
    float change = sum / 7.0 - middle;
    float near = (isLevel ? above : right) - middle, far = (isLevel ? below : left) - middle;
    bool isNear = near * change > far * change;
    float step = isNear ? near : far;
    float share = abs(step) > 0.08 ? clamp(change / step, 0.0, 0.5) * own.a : 0.0;
    vec3 other = (isLevel ? (isNear ? north : south) : (isNear ? east : west)).rgb;
    result = vec4(mix(own.rgb, other, share), 1.0);
}
