out vec2 spot;              // on the picture, 0 to 1

// One triangle that is larger than the picture. It needs no vertices.
void main()
{
    vec2 corner = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
    spot = corner * 0.5 + 0.5;
    gl_Position = vec4(corner, 0.0, 1.0);
}
