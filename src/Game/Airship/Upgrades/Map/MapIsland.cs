namespace Trovano;

/// <summary>A world on the map: land that floats in the sky.</summary>
public sealed class MapIsland : Component
{
    const float Misty = 0.75f;

    public Area area;
    public Image picture = null!;

    /// <summary>A closed world is grey, with a lock over it.</summary>
    public bool IsOpen { set => picture.Greyed = value ? 0 : Misty; }
}
