namespace Trovano;

/// <summary>A world on the map: a piece of land that floats in the sky.</summary>
public sealed class MapIsland : Component
{
    const float Misty = 0.75f;

    public Area area;
    public Image picture = null!;

    /// <summary>If false, the world's picture is grey.</summary>
    public bool IsOpen { set => picture.Greyed = value ? 0 : Misty; }
}
