namespace Engine.Desktop;

/// <summary>One way of drawing meshes: a pair of shaders for each kind of movement, made when it is first needed.</summary>
/// <param name="name">The name of the shader files, which end in .vert and .frag.</param>
/// <param name="fragment">The name of the .frag file if it is different.</param>
sealed class MeshShaders(string name, string defines, string? fragment = null)
{
    /// <summary>The compiled shaders. Most are the same in every place and quality, so they are compiled only once.</summary>
    static readonly Dictionary<(string File, string Defines), ShaderProgram> compiled = [];

    /// <summary>A vertex shader that is compiled separately has to declare its output.</summary>
    const string Position = "#extension GL_ARB_separate_shader_objects : enable\nout gl_PerVertex { vec4 gl_Position; };\n";

    readonly ShaderPair?[] pairs = new ShaderPair?[Enum.GetValues<Movement>().Length];

    public void Use(Movement movement) => (pairs[(int)movement] ??= Pair(movement)).Use();

    ShaderPair Pair(Movement movement) =>
        new(Compile($"{name}.vert", $"{Position}#define {movement.ToString().ToUpperInvariant()}\n{defines}"), Compile($"{fragment ?? name}.frag", defines));

    static ShaderProgram Compile(string file, string defines)
    {
        // Definitions that the shader does not use are left out, so that it is not compiled twice. Each compiled shader takes half a megabyte
        // of the driver's memory.
        string text = ShaderText.Read(file);
        defines = string.Join('\n', defines.Split('\n').Where(line => line.Split(' ') is not ["#define", var name, ..] || text.Contains(name)));
        return compiled.TryGetValue((file, defines), out var known) ? known : compiled[(file, defines)] = new(defines, separable: true, file);
    }
}
