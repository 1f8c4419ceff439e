namespace Engine;

/// <summary>Shows how much of something is reached.</summary>
public sealed class Bar : Component
{
    float part;

    /// <summary>Stretched inside its parent.</summary>
    public UIRect Fill = null!;

    public float Part
    {
        get => part;
        set
        {
            part = Math.Clamp(value, 0, 1);
            Fill.Object.On = part > 0;
            Fill.AnchorMax = new(part, 1);
        }
    }
}
