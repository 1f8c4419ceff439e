using System.Text;

namespace Engine.Desktop;

/// <summary>A pair of shaders, compiled. The textures it names sit on fixed units.</summary>
sealed unsafe class ShaderProgram
{
    /// <summary>Where the shaders look for the numbers of view.glsl.</summary>
    public const uint ViewBinding = 0;

    readonly uint id;

    public ShaderProgram(string vertexFile, string fragmentFile, string defines = "")
    {
        uint vertex = Compile(Gl.VertexShader, vertexFile, defines);
        uint fragment = Compile(Gl.FragmentShader, fragmentFile, defines);
        id = Gl.CreateProgram();
        Gl.AttachShader(id, vertex);
        Gl.AttachShader(id, fragment);
        Gl.LinkProgram(id);
        int linked;
        Gl.GetProgramiv(id, Gl.LinkStatus, &linked);
        if (linked == 0) throw new InvalidOperationException($"{vertexFile} and {fragmentFile} do not fit together: {LinkLog()}");
        // As long as they hang on the program, the driver keeps their text and all that it made of it.
        foreach (uint shader in (ReadOnlySpan<uint>)[vertex, fragment])
        {
            Gl.DetachShader(id, shader);
            Gl.DeleteShader(shader);
        }

        uint block = Named("View", static (id, name) => Gl.GetUniformBlockIndex(id, (byte*)name));
        if (block != uint.MaxValue) Gl.UniformBlockBinding(id, block, ViewBinding);
        Gl.UseProgram(id);
        for (int unit = 0; unit < TextureUnits.Names.Length; unit++)
            if (Place(TextureUnits.Names[unit]) is var place and >= 0) Gl.Uniform1i(place, unit);
    }

    public void Use() => Gl.UseProgram(id);

    /// <summary>Where a value of the shader is set; -1 if the compiler found it unused.</summary>
    public int Place(string name) => (int)Named(name, static (id, name) => (uint)Gl.GetUniformLocation(id, (byte*)name));

    uint Named(string name, Func<uint, nint, uint> ask)
    {
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0')) return ask(id, (nint)text);
    }

    static uint Compile(uint kind, string file, string defines)
    {
        uint shader = Gl.CreateShader(kind);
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
        fixed (byte* start = log) Gl.GetProgramInfoLog(id, log.Length, &size, start);
        return Encoding.UTF8.GetString(log, 0, size);
    }
}
