uniform sampler2D pixels;
in vec2 place;
out vec4 color;

void main()
{
    color = texture(pixels, place);
}
