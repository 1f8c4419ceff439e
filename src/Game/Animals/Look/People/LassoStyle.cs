namespace Trovano;

public enum LassoCharm { None, Bead, Star, Leaf, Flower, Bell, Icicle, Heart }

/// <summary>How a lasso looks, swings and sounds: a file in content/People/Lassos.</summary>
public sealed record LassoStyle
{
    /// <summary>"main" and "accent" are the two strands of the loop, "mark" is the colour of its charms, and "tip" that of their middles.</summary>
    public required SkinColours Colours;

    /// <summary>The rope from the hand to the loop.</summary>
    public required Colour Rope;

    [Between(0.01, 0.1)] public float RopeRadius = 0.048f;
    [Between(0.02, 0.12)] public float Thickness = 0.045f;

    /// <summary>For a loop that isn't round: how many points it has, and how far they stand out.</summary>
    [Between(0, 16)] public int Points;
    [Between(0, 0.4)] public float Depth;

    public LassoCharm Charm;
    [Between(0, 24)] public int Charms;
    [Between(0, 0.4)] public float CharmSize = 0.1f;

    /// <summary>Particles that fly from the loop. The name of a file in content/Particles.</summary>
    public string Particles = "";

    [Between(0.5, 4)] public float TurnsASecond = 1.6f;

    /// <summary>The radius of the circle that the loop flies overhead, and by how many degrees it leans outwards.</summary>
    [Between(0, 1)] public float Circle = 0.3f;
    [Between(0, 45)] public float LeanDegrees = 11;

    /// <summary>The name of the sound of a throw.</summary>
    public string Sound = "PlayerWhip";

    /// <summary>The colour of the ring on the ground that shows the lasso's reach.</summary>
    public Colour Reach = Colour.Hex("fffbe8");

    [ContentCheck("People/Lassos/*.json")]
    static void Check(string path)
    {
        var style = Content.Read<LassoStyle>(path);
        if (style.Particles != "") Content.Require("kind of particles", style.Particles, Content.Names("Particles"), style);
        Sounds.Require(style.Sound, style);
    }
}
