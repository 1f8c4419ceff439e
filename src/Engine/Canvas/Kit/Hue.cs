namespace Engine;

/// <summary>The four colours of an enamel part: its face from top to bottom, its thick lower edge and its outline.</summary>
public sealed record Hue(Colour Top, Colour Bottom, Colour Edge, Colour Ink) : IShared
{
    public Hue(string top, string bottom, string edge, string ink)
        : this(Colour.Hex(top), Colour.Hex(bottom), Colour.Hex(edge), Colour.Hex(ink)) { }

    /// <summary>Enamel of any colour. The upper end is also made brighter, because mixing in white alone would make it pale.</summary>
    public static Hue Of(Colour face)
    {
        const float brighter = 1.3f;
        var lit = new Colour(MathF.Min(face.R * brighter, 1), MathF.Min(face.G * brighter, 1), MathF.Min(face.B * brighter, 1));
        return new(Colour.Lerp(lit, Colour.White, 0.25f), face, Colour.Lerp(face, Colour.Black, 0.3f), Colour.Lerp(face, Colour.Black, 0.5f));
    }

    /// <summary>The same hue, brighter, for a button under the mouse.</summary>
    internal Hue Lit() => this with { Top = Colour.Lerp(Top, Colour.White, 0.35f), Bottom = Colour.Lerp(Bottom, Colour.White, 0.2f) };

    /// <summary>Each hue has its meaning on buttons; see <see cref="Kit.Button"/>.</summary>
    public static readonly Hue Green = new("a9ea52", "58bd2e", "38891d", "2b6a14");
    public static readonly Hue Gold = new("ffe562", "ffb01c", "d0780e", "96500a");
    public static readonly Hue Violet = new("c7a5ff", "8a5bf0", "6034ba", "46238f");
    public static readonly Hue Blue = new("74d8ff", "2c9fec", "1a6fb8", "14548c");
    public static readonly Hue Red = new("ffa08c", "ef524e", "b92d38", "8a1e2d");
    public static readonly Hue Teal = new("6fe8cf", "1fb5a6", "11807a", "0d5f5e");
    public static readonly Hue Orange = new("ffc79a", "f0833c", "b0521c", "7d3812");
    public static readonly Hue Pale = new("ffffff", "f0e4f6", "c5aed3", "6a5180");
    public static readonly Hue Grey = new("ddd5e4", "bfb3ca", "9c8eab", "75668a");
}
