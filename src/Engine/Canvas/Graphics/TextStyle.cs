namespace Engine;

public enum Lettering : byte { Heading, Body }

/// <summary>How a text looks. The size is that of the em, in canvas units; outline and drop are measured in the same.</summary>
public sealed record TextStyle(Lettering Lettering, float Size, Colour Top) : IShared
{
    /// <summary>The letters run from the top colour into this one.</summary>
    public Colour? Bottom { get; init; }

    public Colour Line { get; init; } = Theme.Ink;
    public float LineWidth { get; init; }

    /// <summary>The outline's solid shadow, straight below.</summary>
    public float Drop { get; init; }

    /// <summary>Bends the line upwards on a circle of this radius.</summary>
    public float Arc { get; init; }

    /// <summary>From one line to the next, in ems.</summary>
    public float Leading { get; init; } = 1.18f;

    /// <summary>The same look in another size.</summary>
    public TextStyle At(float size)
    {
        float by = size / Size;
        return this with { Size = size, LineWidth = LineWidth * by, Drop = Drop * by, Arc = Arc * by };
    }

    public TextStyle In(Colour top, Colour? bottom = null) => this with { Top = top, Bottom = bottom };

    /// <summary>For labels on enamel: the outline takes the button's own dark colour, and on the pale one there is none.</summary>
    public TextStyle On(Hue hue)
    {
        var outlined = before ?? this;
        return (hue == Hue.Pale ? outlined with { Top = Theme.Ink, Bottom = null, LineWidth = 0, Drop = 0 } : outlined with { Line = hue.Ink }) with { before = outlined };
    }

    // So that a label finds its outline again when its button changes its colour back.
    TextStyle? before { get; init; }
}
