in vec4 painted;
out vec4 result;

void main()
{
    result = painted;
}
