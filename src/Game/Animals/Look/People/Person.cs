namespace Trovano;

/// <summary>A person: a figure with hair, clothes and things to carry. Each is a file in content/People.</summary>
public sealed record Person : Garment
{
    /// <summary>The name of the body below the clothes, from content/People/Figures.</summary>
    public string Figure = "adult";

    /// <summary>Names of garments from content/People/Garments.</summary>
    public string[] Wears = [];

    /// <summary>Garments that the game can put on and take off, by their names, like a cape.</summary>
    public Dictionary<string, Garment> Layers = [];

    /// <summary>A factor for the figure's own size.</summary>
    [Between(0.1, 10)] public float Size = 1;
    public required SkinColours Colours;
}

/// <summary>
/// A body that stands on its feet with its arms hanging. All have the same measures below the neck, so that every garment fits everybody.
/// </summary>
public sealed record Figure : Parts
{
    public required Vector3 Hips, Waist, Neck;

    /// <summary>The middle of the head.</summary>
    public required Vector3 Head;
    [Between(0.1, 10)] public float HeadSize = 1, Size = 1;

    /// <summary>Where hats sit.</summary>
    public Vector3 Hat => Head + Skull.HatPlace * HeadSize;
}

/// <summary>One of the sets of clothes that a player can choose.</summary>
public sealed record Outfit
{
    public required string[] Wears;
    public required SkinColours Colours;
}
