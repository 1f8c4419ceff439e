namespace Engine;

/// <summary>
/// Words. They are centred on the height of capitals, and made smaller where they do not fit. Tags: `&lt;color=#ff0000&gt;`,
/// `&lt;size=40&gt;` and `&lt;b&gt;`, each with its end.
/// </summary>
public sealed class Text : Graphic
{
    string value = "";
    TextStyle style = Theme.Body;
    float size;
    Colour? colour;

    public Text() => TakesTouches = false;

    public string Value
    {
        get => value;
        set
        {
            if (this.value == value) return;
            this.value = value;
            Changed();
        }
    }

    public TextStyle Style { get => style; set { style = value; Changed(); } }

    /// <summary>The style's size, unless another is set.</summary>
    public float Size { get => size > 0 ? size : style.Size; set { size = value; Changed(); } }

    /// <summary>The style's colour, unless another is set.</summary>
    public override Colour Colour { get => colour ?? style.Top; set => colour = value; }

    public Anchor Align = Anchor.Centre;

    /// <summary>Breaks lines at the box's width.</summary>
    public bool Wraps;

    /// <summary>Made smaller, down to half, until it fits the box.</summary>
    public bool BestFit = true;

    void Changed() => CanvasLayout.Changes++;
}
