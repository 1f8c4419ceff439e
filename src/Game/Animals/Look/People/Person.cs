namespace Trovano;

/// <summary>Someone on two legs: a figure with clothes, hair and things to carry. Each is a file in content/People.</summary>
public sealed record Person : Parts
{
    /// <summary>The body under it all, from content/People/Figures.</summary>
    public string Figure = "adult";

    /// <summary>What can be put on and taken off by name, like a cape.</summary>
    public Dictionary<string, Parts> Layers = [];

    /// <summary>Against the figure's own size.</summary>
    public float Size = 1;
    public required SkinColours Colours;
}

/// <summary>A body that stands on its feet, arms hanging.</summary>
public sealed record Figure : Parts
{
    public required Vector3 Hips, Waist, Neck;

    /// <summary>Where hats sit.</summary>
    public required Vector3 Hat;
    public required HeadShape Head;
}
