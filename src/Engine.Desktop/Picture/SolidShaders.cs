namespace Engine.Desktop;

/// <summary>
/// The shaders for all that is solid, one for each mix of settings. A software driver runs both sides of a branch: a
/// shadow that was switched off in the shader still cost 10 ms a frame. So what is off is not compiled.
/// </summary>
sealed class SolidShaders
{
    readonly Dictionary<(QualityMode, bool Water, Pass), MeshShaders> known = [];

    public MeshShaders For(QualityMode mode, bool water, Pass pass)
    {
        if (known.TryGetValue((mode, water, pass), out var program)) return program;
        int shadows = pass == Pass.Sunlit ? 0 : mode switch { QualityMode.Full => 2, QualityMode.Balanced => 1, _ => 0 };
        var defines = $"#define SHADOWS {shadows}\n";
        if (water) defines += "#define WATER\n";
        if (pass is Pass.Glowing or Pass.Fading) defines += "#define GLOWING\n";
        if (pass is Pass.Fading) defines += "#define FADING\n";
        string name = mode == QualityMode.Full ? "solid" : "plain";
        return known[(mode, water, pass)] = new($"{name}.vert", $"{name}.frag", defines);
    }
}
