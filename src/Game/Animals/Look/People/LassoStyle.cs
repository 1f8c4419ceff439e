namespace Trovano;

public enum LassoCharm { None, Bead, Star, Leaf, Flower, Bell, Icicle, Heart }

/// <summary>How a lasso looks, swings and sounds: a file in content/People/Lassos.</summary>
public sealed record LassoStyle
{
    /// <summary>The two strands are "main" and "accent"; what hangs on the loop is "mark", with "tip" in its middle.</summary>
    public required SkinColours Colours;

    /// <summary>The rope from the hand to the loop.</summary>
    public required Colour Rope;

    [Between(0.01, 0.1)] public float RopeRadius = 0.048f;
    [Between(0.02, 0.12)] public float Thickness = 0.045f;

    /// <summary>A loop that is not round: so many points, and how far they stand out.</summary>
    [Between(0, 16)] public int Points;
    [Between(0, 0.4)] public float Depth;

    public LassoCharm Charm;
    [Between(0, 24)] public int Charms;
    [Between(0, 0.4)] public float CharmSize = 0.1f;

    /// <summary>What flies from the loop, from content/Particles.</summary>
    public string Particles = "";

    [Between(0.5, 4)] public float TurnsASecond = 1.6f;

    /// <summary>Of the circle that the loop draws overhead, and how far it leans outwards.</summary>
    [Between(0, 1)] public float Circle = 0.3f;
    [Between(0, 45)] public float LeanDegrees = 11;

    /// <summary>Heard when it is thrown.</summary>
    public string Sound = "PlayerWhip";

    /// <summary>The ring on the ground that tells how far it reaches.</summary>
    public Colour Reach = Colour.Hex("fffbe8");

    [ContentCheck("People/Lassos/*.json")]
    static void Check(string path)
    {
        var style = Content.Read<LassoStyle>(path);
        if (style.Particles != "") Content.Require("kind of particles", style.Particles, Content.Names("Particles"), style);
        Sounds.Require(style.Sound, style);
    }
}
