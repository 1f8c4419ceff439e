namespace Trovano;

/// <summary>A pair of ears. Each has a joint of its own.</summary>
public sealed record EarPart
{
    public required Vector3 At;
    public Vector3 Turn;
    [Between(0, 50)] public float Width = 0.3f, Height = 0.45f, Thickness = 0.06f;
    public Pigment Colour = Pigment.Main, Inside = Pigment.Blush;

    /// <summary>The shape of the ears, if they aren't pointed. An elephant needs this.</summary>
    public Outline? Outline;
}

/// <summary>A pair of eyes on a surface. For a flat face their place on the head is given instead.</summary>
public sealed record EyePart
{
    public string On = "head";

    /// <summary>The place on the surface: how far round it and how far along it.</summary>
    public Vector2 At;
    public Vector3? Place;

    /// <summary>For eyes with a place: by how many degrees they look to the side.</summary>
    [Signed] public float Turn;
    [Between(0, 50)] public float Size = 0.16f;

    /// <summary>The colour of the heavy upper lid. Null for eyes that are wide open.</summary>
    public Pigment? Lid;

    /// <summary>The slope of the lid: above 0 the eyes look fierce, below 0 mild.</summary>
    [Signed] public float Frown;

    /// <summary>How much they look ahead instead of sideways.</summary>
    [Signed] public float Ahead = 0.35f;

    /// <summary>How deep they lie in the surface, as a share of their size.</summary>
    [Signed] public float Deep;
}
