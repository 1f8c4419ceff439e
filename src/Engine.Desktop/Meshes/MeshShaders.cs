namespace Engine.Desktop;

/// <summary>One way to draw meshes: a program for each movement, made when it is first needed.</summary>
/// <param name="name">Of a pair of files that end in .vert and .frag.</param>
sealed class MeshShaders(string name, string defines)
{
    /// <summary>Most ways are the same in every place and quality, and are compiled only once.</summary>
    static readonly Dictionary<(string Name, string Defines), ShaderProgram> compiled = [];

    readonly ShaderProgram?[] programs = new ShaderProgram?[Enum.GetValues<Movement>().Length];

    public void Use(Movement movement) => (programs[(int)movement] ??= Compile($"#define {movement.ToString().ToUpperInvariant()}\n{defines}")).Use();

    ShaderProgram Compile(string all) =>
        compiled.TryGetValue((name, all), out var known) ? known : compiled[(name, all)] = new($"{name}.vert", $"{name}.frag", all);
}
