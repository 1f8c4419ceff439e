namespace Engine.Desktop;

/// <summary>
/// The shaders of the world for one combination of settings. What is switched off is not even compiled: a driver without a graphics card runs
/// both sides of every branch, and shadows that were only switched off still took 10 ms a frame.
/// </summary>
sealed class WorldShaders
{
    public readonly record struct Settings(QualityMode Mode, bool UnderWater, bool HasSkyPicture);

    readonly MeshShaders[] passes;
    readonly Lazy<ShaderProgram> sky;

    /// <summary>Draws only the depth of fading things and computes nothing else for their pixels.</summary>
    public MeshShaders FadingDepth { get; }

    public WorldShaders(Settings settings)
    {
        string place = Define("WATER", settings.UnderWater) + Define("SKY_PICTURE", settings.HasSkyPicture);
        passes = [.. Enum.GetValues<Pass>().Select(pass => Make(pass, settings.Mode, place))];
        FadingDepth = new(SolidIn(settings.Mode), place + fading, fragment: "caster");
        sky = new(() => new("sky.vert", "sky.frag", place));
    }

    public MeshShaders this[Pass pass] => passes[(int)pass];
    public ShaderProgram Sky => sky.Value;

    static readonly string fading = Define("GLOWING") + Define("FADING");

    static string SolidIn(QualityMode mode) => mode == QualityMode.Full ? "solid" : "plain";

    static MeshShaders Make(Pass pass, QualityMode mode, string place)
    {
        string solid = SolidIn(mode);
        int shadows = mode switch { QualityMode.Full => 2, QualityMode.Balanced => 1, _ => 0 };
        return pass switch
        {
            Pass.Shadows => new("caster", ""),
            Pass.InTheWay => new(solid, place + Shadows(shadows) + Define("PEEPHOLE")),
            Pass.Solid => new(solid, place + Shadows(shadows)),
            Pass.Sunlit => new(solid, place + Shadows(0)),
            // Both are rare, so they share a shader that can do both.
            Pass.Glowing or Pass.Fading => new(solid, place + Shadows(shadows) + fading),
            Pass.FadingSunlit => new(solid, place + Shadows(0) + fading),
            Pass.Dust => new("veil", Define("DUST")),
            Pass.Glass => new("veil", Define("GLASS")),
            _ => new("veil", ""),
        };
    }

    static string Shadows(int softness) => Define($"SHADOWS {softness}");
    static string Define(string name, bool wanted = true) => wanted ? $"#define {name}\n" : "";
}
