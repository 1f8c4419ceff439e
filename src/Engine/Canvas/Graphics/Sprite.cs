namespace Engine;

/// <summary>A picture for the interface: one of the icons, by name.</summary>
public sealed record Sprite(string Name) : IShared
{
    public static implicit operator Sprite(string icon) => new(icon);
}
