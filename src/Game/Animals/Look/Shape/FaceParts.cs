namespace Trovano;

/// <summary>A pair of ears, each with a joint of its own.</summary>
public sealed record EarPart
{
    public required Vector3 At;
    public Vector3 Turn;
    [Between(0, 50)] public float Width = 0.3f, Height = 0.45f, Thickness = 0.06f;
    public Pigment Colour = Pigment.Main, Inside = Pigment.Blush;

    /// <summary>For ears like an elephant's.</summary>
    public Outline? Outline;
}

/// <summary>A pair of eyes, glued to the surface; or set into a flat face, where they are told by their place on the head.</summary>
public sealed record EyePart
{
    public string On = "head";

    /// <summary>Round the head and along it.</summary>
    public Vector2 At;
    public Vector3? Place;

    /// <summary>Degrees to the side that eyes with a place look.</summary>
    [Signed] public float Turn;
    [Between(0, 50)] public float Size = 0.16f;

    /// <summary>The heavy upper lid; none for eyes that are wide open.</summary>
    public Pigment? Lid;

    /// <summary>Above 0 looks fierce, below 0 mild.</summary>
    [Signed] public float Frown;

    /// <summary>How much they look ahead instead of sideways.</summary>
    [Signed] public float Ahead = 0.35f;

    /// <summary>How deep they sit, as a share of their size.</summary>
    [Signed] public float Deep;
}
