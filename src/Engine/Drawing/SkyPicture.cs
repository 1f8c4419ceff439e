namespace Engine;

/// <summary>
/// An equirectangular panorama of the sky. Its middle is straight ahead and its upper edge straight up. Where it is transparent, the sky's own
/// colours show.
/// </summary>
public sealed record SkyPicture
{
    /// <summary>The path of a PNG or JPEG file.</summary>
    public required string Texture { get; init; }

    public Colour Tint { get; init; } = Colour.White;

    [Between(0, 8)]
    public float Exposure { get; init; } = 1;

    /// <summary>How far the picture is turned to the right.</summary>
    public float RotationDegrees { get; init; }
}
