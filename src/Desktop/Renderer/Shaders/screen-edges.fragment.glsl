// Smooths edges in the drawn picture: turns the stairs of a slanting edge into a slope. Alpha says how much: where thousands of tiny
// things stand side by side, as in the crowd, there are no edges to find, and smoothing weaves them together.
out vec4 result;

uniform sampler2D MainTexture;

// Without a graphics card, blending between texels costs more than all the rest, so this reads single ones only.
vec4 look(ivec2 offset)
{
    return texelFetch(MainTexture, ivec2(gl_FragCoord.xy) + offset, 0);
}

float brightness(vec4 color)
{
    return dot(color.rgb, vec3(0.3, 0.6, 0.1));
}

void main()
{
    vec4 own = look(ivec2(0)), above = look(ivec2(0, 1)), below = look(ivec2(0, -1)), right = look(ivec2(1, 0)), left = look(ivec2(-1, 0));
    vec4 around = vec4(brightness(above), brightness(below), brightness(right), brightness(left));
    float middle = brightness(own);
    bool isLevel = abs(around.x - around.y) > abs(around.z - around.w);
    ivec2 along = isLevel ? ivec2(1, 0) : ivec2(0, 1);
    float sum = middle + (isLevel ? around.z + around.w : around.x + around.y)
        + brightness(look(along * 2)) + brightness(look(along * -2)) + brightness(look(along * 3)) + brightness(look(along * -3));

    // How bright the point would be if the edge ran through it instead of in steps. The neighbour on that side lends the colour.
    float change = sum / 7.0 - middle;
    float near = isLevel ? around.x : around.z, far = isLevel ? around.y : around.w;
    bool isNear = (near - middle) * change > (far - middle) * change;
    float step = (isNear ? near : far) - middle;
    float share = abs(step) > 0.04 ? clamp(change / step, 0.0, 0.5) * own.a : 0.0;
    result = vec4(mix(own, isNear ? (isLevel ? above : right) : (isLevel ? below : left), share).rgb, 1.0);
}
