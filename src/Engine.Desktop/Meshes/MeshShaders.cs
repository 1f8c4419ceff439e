namespace Engine.Desktop;

/// <summary>One way to draw meshes: a program for each movement, made when it is first needed.</summary>
sealed class MeshShaders(string vertexFile, string fragmentFile, string defines = "")
{
    readonly ShaderProgram?[] programs = new ShaderProgram?[Enum.GetValues<Movement>().Length];

    public void Use(Movement movement) =>
        (programs[(int)movement] ??= new(vertexFile, fragmentFile, $"#define {movement.ToString().ToUpperInvariant()}\n{defines}")).Use();
}
