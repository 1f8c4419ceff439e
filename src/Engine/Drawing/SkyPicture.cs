namespace Engine;

/// <summary>
/// A picture all round the world, with the way ahead in its middle and straight up along its upper edge. Where it is clear,
/// the sky's own colours show.
/// </summary>
public sealed record SkyPicture
{
    /// <summary>The path of a PNG or JPEG file.</summary>
    public required string Texture { get; init; }

    public Colour Tint { get; init; } = Colour.White;

    [Between(0, 8)]
    public float Exposure { get; init; } = 1;

    /// <summary>Turns it to the right.</summary>
    public float RotationDegrees { get; init; }
}
