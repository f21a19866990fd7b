// One triangle that covers the window; the interface's top row comes first.
out vec2 place;

void main()
{
    vec2 corner = vec2(gl_VertexID << 1 & 2, gl_VertexID & 2);
    place = vec2(corner.x, 1.0 - corner.y);
    gl_Position = vec4(corner * 2.0 - 1.0, 0.0, 1.0);
}
