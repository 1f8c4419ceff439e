namespace Engine;

/// <summary>The light, air and sky of one place. The values given here are those of a clear warm day.</summary>
public sealed record Lighting
{
    /// <summary>Reads the light of a place from its file in content/Lights.</summary>
    public static Lighting Of(string place) => Content.Read<Lighting>($"Lights/{place}");

    [ContentCheck("Lights/*.json")]
    static void Check(string path)
    {
        if (Content.Read<Lighting>(path).SkyPicture is { } sky && Content.File(sky.Texture) is null)
            throw Content.Unknown("picture", sky.Texture, Content.Matching("**.png").Concat(Content.Matching("**.jpg")), sky);
    }

    public Colour Sun { get; init; } = Colour.Hex("#fff3da");
    [Between(0, 10)] public float SunPower { get; init; } = 1.42f;

    /// <summary>The direction from the ground to the sun.</summary>
    public Vector3 SunDirection { get; init; } = new(-0.74f, 0.72f, -0.12f);

    /// <summary>The light of the sky. Only this light reaches shadows, so it gives them their colour: blue or lilac.</summary>
    public Colour SkyLight { get; init; } = Colour.Hex("#a9b8ff");
    [Between(0, 10)] public float SkyLightPower { get; init; } = 0.66f;

    /// <summary>The colour of soft discs under animals and of prints in the ground.</summary>
    public Colour Shade { get; init; } = Colour.Hex("#5a3a5c");

    /// <summary>The light that the ground reflects.</summary>
    public Colour GroundLight { get; init; } = Colour.Hex("#d09070");
    [Between(0, 10)] public float GroundLightPower { get; init; } = 0.36f;

    /// <summary>The colour of the bright edge on everything seen against the sky.</summary>
    public Colour Rim { get; init; } = Colour.Hex("#fff0d8");
    [Between(0, 10)] public float RimPower { get; init; } = 0.45f;

    public Colour Fog { get; init; } = Colour.Hex("#f6d9bd");
    public FogMode FogMode { get; init; }
    [Between(0, 1)] public float FogDensity { get; init; } = 0.0052f;
    public float FogStart { get; init; } = 45;

    public Colour SkyTop { get; init; } = Colour.Hex("#2f8fe0");
    public Colour SkyHorizon { get; init; } = Colour.Hex("#cfeaf2");

    /// <summary>The heights above the horizon between which the sky changes from one colour to the other.</summary>
    [Between(-90, 90)] public float SkyFromDegrees { get; init; } = -1.2f;
    [Between(-90, 90)] public float SkyTopDegrees { get; init; } = 10.4f;

    public SkyPicture? SkyPicture { get; init; }

    public Colour SunDisc { get; init; } = Colour.Hex("#fff6e0");
    [Between(0, 10)] public float Saturation { get; init; } = 1.14f;

    /// <summary>0 leaves the colours as they are, 1 makes light and dark differ more.</summary>
    [Between(-1, 1)] public float Contrast { get; init; } = 0.15f;

    /// <summary>The colour by which the corners of the picture are darkened.</summary>
    public Colour Corners { get; init; } = Colour.Hex("#e3d6d6");

    /// <summary>The strength of the moving lines of light on the sea floor. 0 on land.</summary>
    [Between(0, 10)] public float LightLines { get; init; }
}
