namespace Engine.Desktop;

/// <summary>
/// The shaders for all that is solid, one for each mix of settings. A software driver runs both sides of a branch: a
/// shadow that was switched off in the shader still cost 10 ms a frame. So what is off is not compiled.
/// </summary>
sealed class SolidShaders
{
    readonly Dictionary<(QualityMode, bool Water, bool Fading), MeshShaders> known = [];

    public MeshShaders For(QualityMode mode, bool water, bool fading)
    {
        if (known.TryGetValue((mode, water, fading), out var program)) return program;
        var defines = $"#define SHADOWS {mode switch { QualityMode.Full => 2, QualityMode.Balanced => 1, _ => 0 }}\n";
        if (water) defines += "#define WATER\n";
        if (fading) defines += "#define FADING\n";
        return known[(mode, water, fading)] = new("solid.vert", mode == QualityMode.Full ? "solid.frag" : "plain.frag", defines);
    }
}
