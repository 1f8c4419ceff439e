namespace Engine;

/// <summary>
/// Shows words. They are centred by the height of their capitals, and can shrink to fit their box. The tags `&lt;color=#ff0000&gt;`,
/// `&lt;size=40&gt;` and `&lt;b&gt;` work up to their closing tag.
/// </summary>
public sealed partial class Text : Graphic
{
    string? value = "";
    char[] letters = [];
    int length;
    TextStyle style = Theme.Body;
    float size;
    Colour? colour;
    bool wraps, bestFit = true;

    public Text() => TakesTouches = false;

    public string Value
    {
        get => value ??= new(letters, 0, length);
        set
        {
            if (Letters.SequenceEqual(value)) return;
            Write(value);
            this.value = value;
        }
    }

    /// <summary>Sets the text without making garbage, for what changes often: `distance.Write($"{metres} m")`.</summary>
    public void Write(ref TextWriter writer) => Write(writer.Written);

    public void Write(ReadOnlySpan<char> text)
    {
        if (Letters.SequenceEqual(text)) return;
        if (text.Length > letters.Length) letters = new char[Math.Max(16, text.Length + text.Length / 2)];
        text.CopyTo(letters);
        (length, value) = (text.Length, null);
        Changed();
    }

    ReadOnlySpan<char> Letters => letters.AsSpan(0, length);

    public TextStyle Style
    {
        get => style;
        set { style = value; Changed(); }
    }

    /// <summary>The style's size, unless another is set.</summary>
    public float Size
    {
        get => size > 0 ? size : style.Size;
        set { size = value; Changed(); }
    }

    /// <summary>The style's colour, unless another is set.</summary>
    public override Colour Colour { get => colour ?? style.Top; set => colour = value; }

    public Anchor Align = Anchor.Centre;

    /// <summary>Breaks lines at the box's width.</summary>
    public bool Wraps
    {
        get => wraps;
        set { wraps = value; Changed(); }
    }

    /// <summary>Made smaller until it fits the box, down to half, and further if the letters are large even then.</summary>
    public bool BestFit
    {
        get => bestFit;
        set { bestFit = value; Changed(); }
    }
}
