using Silk.NET.OpenGL;

namespace ZentrikFootball.Desktop;

/// <summary>A linked shader program, with its uniforms and samplers looked up by name.</summary>
sealed class ShaderProgram
{
    readonly GL gl;
    readonly uint program;
    readonly Dictionary<string, (int Location, UniformType Type)> values = [];

    public ShaderProgram(GL gl, string vertex, string fragment, IEnumerable<string> defines)
    {
        this.gl = gl;
        program = gl.CreateProgram();
        Attach(ShaderType.VertexShader, vertex, defines);
        Attach(ShaderType.FragmentShader, fragment, defines);
        gl.LinkProgram(program);
        if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"{vertex} and {fragment}: {gl.GetProgramInfoLog(program)}");

        var frame = gl.GetUniformBlockIndex(program, "Frame");
        if (frame != uint.MaxValue)
            gl.UniformBlockBinding(program, frame, FrameUniforms.Binding);
        FindUniforms();
    }

    /// <summary>The texture unit of each sampler.</summary>
    public Dictionary<string, int> TextureUnits { get; } = [];

    public void Use() => gl.UseProgram(program);

    /// <summary>Sets a uniform of the program in use. Unknown names are ignored.</summary>
    public void Set(string name, Vector4 value)
    {
        if (!values.TryGetValue(name, out var place))
            return;
        switch (place.Type)
        {
            case UniformType.Float: gl.Uniform1(place.Location, value.X); break;
            case UniformType.FloatVec2: gl.Uniform2(place.Location, value.X, value.Y); break;
            case UniformType.FloatVec3: gl.Uniform3(place.Location, value.X, value.Y, value.Z); break;
            default: gl.Uniform4(place.Location, value); break;
        }
    }

    public unsafe void Set(string name, Matrix4x4 value)
    {
        if (values.TryGetValue(name, out var place))
            gl.UniformMatrix4(place.Location, 1, false, (float*)&value);
    }

    void Attach(ShaderType type, string file, IEnumerable<string> defines)
    {
        var shader = gl.CreateShader(type);
        gl.ShaderSource(shader, ShaderSource.Load(file, defines));
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"{file}: {gl.GetShaderInfoLog(shader)}");
        gl.AttachShader(program, shader);
        gl.DeleteShader(shader);
    }

    void FindUniforms()
    {
        Use();
        var count = gl.GetProgram(program, ProgramPropertyARB.ActiveUniforms);
        for (var i = 0u; i < count; i++)
        {
            var name = gl.GetActiveUniform(program, i, out _, out var type);
            var location = gl.GetUniformLocation(program, name);
            if (location < 0)
                continue; // a member of the frame block
            values[name] = (location, type);
            if (type is UniformType.Sampler2D or UniformType.Sampler2DShadow or UniformType.Sampler2DArray)
            {
                TextureUnits[name] = TextureUnits.Count;
                gl.Uniform1(location, TextureUnits[name]);
            }
        }
    }
}
