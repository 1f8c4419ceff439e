namespace Engine.Desktop;

/// <summary>One way to draw meshes: a pair of shaders for each movement, made when it is first needed.</summary>
/// <param name="name">Of two files that end in .vert and .frag.</param>
/// <param name="fragment">Another name for the second.</param>
sealed class MeshShaders(string name, string defines, string? fragment = null)
{
    /// <summary>Most ways are the same in every place and quality, and are compiled only once.</summary>
    static readonly Dictionary<(string File, string Defines), ShaderProgram> compiled = [];

    /// <summary>A vertex shader that stands alone has to name what it tells the driver.</summary>
    const string Position = "#extension GL_ARB_separate_shader_objects : enable\nout gl_PerVertex { vec4 gl_Position; };\n";

    readonly ShaderPair?[] pairs = new ShaderPair?[Enum.GetValues<Movement>().Length];

    public void Use(Movement movement) => (pairs[(int)movement] ??= Pair(movement)).Use();

    ShaderPair Pair(Movement movement) =>
        new(Compile($"{name}.vert", $"{Position}#define {movement.ToString().ToUpperInvariant()}\n{defines}"), Compile($"{fragment ?? name}.frag", defines));

    static ShaderProgram Compile(string file, string defines)
    {
        // What a shader does not ask for makes no other one of it. Each takes the driver half a megabyte.
        string text = ShaderText.Read(file);
        defines = string.Join('\n', defines.Split('\n').Where(line => line.Split(' ') is not ["#define", var name, ..] || text.Contains(name)));
        return compiled.TryGetValue((file, defines), out var known) ? known : compiled[(file, defines)] = new(defines, separable: true, file);
    }
}
