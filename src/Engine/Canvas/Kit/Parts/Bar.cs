namespace Engine;

/// <summary>A progress bar.</summary>
public sealed class Bar : Component
{
    float part;

    /// <summary>The section of the way that this bar shows, if several bars share it. At From it is empty, at To full.</summary>
    public (float From, float To) Section = (0, 1);

    /// <summary>The filling, stretched inside its parent.</summary>
    public UIRect Fill = null!;

    public float Part
    {
        get => part;
        set
        {
            part = Math.Clamp(value, 0, 1);
            float reached = Section.From + (Section.To - Section.From) * part;
            Fill.Object.On = reached > 0;
            Fill.AnchorMax = new(reached, 1);
        }
    }
}
