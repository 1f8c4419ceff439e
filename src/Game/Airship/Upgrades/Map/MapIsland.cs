namespace Trovano;

/// <summary>A world on the map: land that floats in the sky and sways a little.</summary>
public sealed class MapIsland : Component
{
    const float Sway = 7, SwaySeconds = 5, Misty = 0.75f;

    public Area area;
    public Image picture = null!;

    /// <summary>A closed world is grey, with a lock over it.</summary>
    public bool IsOpen { set => picture.Greyed = value ? 0 : Misty; }

    public override void OnUpdate()
    {
        float phase = (float)(Time.Real / SwaySeconds + (int)area * 0.37) * MathF.Tau;
        picture.Rect.AnchoredPosition = new(0, MathF.Sin(phase) * Sway);
    }
}
