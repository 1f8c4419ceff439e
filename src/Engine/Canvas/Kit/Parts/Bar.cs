namespace Engine;

/// <summary>Shows how much of something is reached.</summary>
public sealed class Bar : Component
{
    float part;

    /// <summary>Of the whole bar, for one that shows a part of the way and leaves the rest to the next.</summary>
    public (float From, float To) Section = (0, 1);

    /// <summary>Stretched inside its parent.</summary>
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
