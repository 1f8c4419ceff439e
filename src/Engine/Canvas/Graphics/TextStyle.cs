namespace Engine;

public enum Lettering : byte { Heading, Body }

/// <summary>How a text looks. The size is one em in canvas units; outline and drop are canvas units too.</summary>
public sealed record TextStyle(Lettering Lettering, float Size, Colour Top) : IShared
{
    /// <summary>The colour at the bottom of the letters. The top colour changes into it.</summary>
    public Colour? Bottom { get; init; }

    public Colour Line { get; init; } = Theme.Ink;
    public float LineWidth { get; init; }

    /// <summary>How far the outline's solid shadow reaches below the letters.</summary>
    public float Drop { get; init; }

    /// <summary>The radius of a circle along which the line is bent upwards. 0 is a straight line.</summary>
    public float Arc { get; init; }

    /// <summary>The distance from one line to the next, in ems.</summary>
    public float Leading { get; init; } = 1.18f;

    /// <summary>The same style in another size, with outline and shadow in proportion.</summary>
    public TextStyle At(float size)
    {
        float by = size / Size;
        return this with { Size = size, LineWidth = LineWidth * by, Drop = Drop * by, Arc = Arc * by };
    }

    public TextStyle In(Colour top, Colour? bottom = null) => this with { Top = top, Bottom = bottom };

    /// <summary>For labels on enamel: the outline takes the button's dark colour. On a pale button there is no outline.</summary>
    public TextStyle On(Hue hue)
    {
        var outlined = before ?? this;
        return (hue == Hue.Pale ? outlined with { Top = Theme.Ink, Bottom = null, LineWidth = 0, Drop = 0 } : outlined with { Line = hue.Ink }) with
        {
            before = outlined
        };
    }

    // The style before a hue changed it, so that a label gets its outline back when its button changes colour again.
    TextStyle? before { get; init; }
}
