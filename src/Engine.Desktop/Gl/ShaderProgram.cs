using System.Text;

namespace Engine.Desktop;

/// <summary>A compiled program of shaders: a complete one, or a single shader to be combined with others. Its textures are bound to fixed units.</summary>
sealed unsafe class ShaderProgram
{
    /// <summary>The binding point of the values in view.glsl.</summary>
    public const uint ViewBinding = 0;

    public ShaderProgram(string vertexFile, string fragmentFile, string defines = "") : this(defines, false, vertexFile, fragmentFile) { }

    /// <param name="defines">Lines such as "#define SHADOWS 2".</param>
    /// <param name="separable">Whether it is to be combined with another one in a <see cref="ShaderPair"/>.</param>
    /// <param name="files">File names that end in .vert or .frag.</param>
    public ShaderProgram(string defines, bool separable, params ReadOnlySpan<string> files)
    {
        Id = Gl.CreateProgram();
        if (separable) Gl.ProgramParameteri(Id, Gl.ProgramSeparable, 1);
        Span<uint> shaders = stackalloc uint[files.Length];
        for (int i = 0; i < files.Length; i++) Gl.AttachShader(Id, shaders[i] = Compile(files[i], defines));
        Gl.LinkProgram(Id);
        int linked;
        Gl.GetProgramiv(Id, Gl.LinkStatus, &linked);
        if (linked == 0) throw new InvalidOperationException($"{string.Join(" and ", files)} can't be linked: {LinkLog()}");
        // While the shaders are attached to the program, the driver keeps their source text and everything else it has made of them.
        foreach (uint shader in shaders)
        {
            Gl.DetachShader(Id, shader);
            Gl.DeleteShader(shader);
        }

        uint block = Named("View", static (id, name) => Gl.GetUniformBlockIndex(id, (byte*)name));
        if (block != uint.MaxValue) Gl.UniformBlockBinding(Id, block, ViewBinding);
        Gl.UseProgram(Id);
        for (int unit = 0; unit < TextureUnits.Names.Length; unit++)
            if (Place(TextureUnits.Names[unit]) is var place and >= 0) Gl.Uniform1i(place, unit);
    }

    public uint Id { get; }

    public void Use() => Gl.UseProgram(Id);

    /// <summary>The location of a uniform in the shader. It is -1 if the compiler has removed it because it is unused.</summary>
    public int Place(string name) => (int)Named(name, static (id, name) => (uint)Gl.GetUniformLocation(id, (byte*)name));

    uint Named(string name, Func<uint, nint, uint> ask)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0')) return ask(Id, (nint)text);
    }

    static uint Compile(string file, string defines)
    {
        uint shader = Gl.CreateShader(file.EndsWith(".vert", StringComparison.Ordinal) ? Gl.VertexShader : Gl.FragmentShader);
        var text = Encoding.ASCII.GetBytes(ShaderText.Read(file, defines));
        fixed (byte* start = text)
        {
            int length = text.Length;
            Gl.ShaderSource(shader, 1, &start, &length);
        }
        Gl.CompileShader(shader);
        int compiled;
        Gl.GetShaderiv(shader, Gl.CompileStatus, &compiled);
        if (compiled != 0) return shader;

        int size;
        Gl.GetShaderiv(shader, Gl.InfoLogLength, &size);
        var log = new byte[Math.Max(size, 1)];
        fixed (byte* start = log) Gl.GetShaderInfoLog(shader, log.Length, &size, start);
        throw new InvalidOperationException($"{file}: {Encoding.UTF8.GetString(log, 0, size)}");
    }

    string LinkLog()
    {
        var log = new byte[4096];
        int size;
        fixed (byte* start = log) Gl.GetProgramInfoLog(Id, log.Length, &size, start);
        return Encoding.UTF8.GetString(log, 0, size);
    }
}
