namespace Engine;

/// <summary>A picture for the interface: one of the icons and signs by name, or a texture.</summary>
public sealed record Sprite(string Name) : IShared
{
    public Sprite(Texture texture) : this("texture") => Texture = texture;

    public Texture? Texture { get; init; }

    /// <summary>The part of the texture that is shown, from (0, 0) at the lower left to (1, 1).</summary>
    public Rectangle Part { get; init; } = new(0, 0, 1, 1);

    public static implicit operator Sprite(string icon) => new(icon);
}
