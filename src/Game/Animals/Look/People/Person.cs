namespace Trovano;

/// <summary>Someone on two legs: a figure with hair, clothes and things to carry. Each is a file in content/People.</summary>
public sealed record Person : Garment
{
    /// <summary>The body under it all, from content/People/Figures.</summary>
    public string Figure = "adult";

    /// <summary>From content/People/Garments.</summary>
    public string[] Wears = [];

    /// <summary>What can be put on and taken off by name, like a cape.</summary>
    public Dictionary<string, Garment> Layers = [];

    /// <summary>Against the figure's own size.</summary>
    [Between(0.1, 10)] public float Size = 1;
    public required SkinColours Colours;
}

/// <summary>A body that stands on its feet, arms hanging. All have the same measures below the neck, so every garment fits everyone.</summary>
public sealed record Figure : Parts
{
    public required Vector3 Hips, Waist, Neck;

    /// <summary>Its middle.</summary>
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
