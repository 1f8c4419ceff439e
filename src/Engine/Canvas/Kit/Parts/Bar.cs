namespace Engine;

/// <summary>A progress bar.</summary>
public sealed class Bar : Component
{
    float part;

    /// <summary>How much of the bar is filled when Part is 0 and when it is 1. Another step of the same progress can then fill the rest.</summary>
    public (float From, float To) Section = (0, 1);

    /// <summary>Whether it fills from the right, as everything does in Arabic that is read in order.</summary>
    public bool FromRight
    {
        get;
        set
        {
            field = value;
            Part = part;
        }
    }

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
            Fill.Pivot = Fill.Pivot with { X = FromRight ? 1 : 0 };
            Fill.AnchorMin = new(FromRight ? 1 - reached : 0, 0);
            Fill.AnchorMax = new(FromRight ? 1 : reached, 1);
        }
    }
}
