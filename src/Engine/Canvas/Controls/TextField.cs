namespace Engine;

/// <summary>A single line that the player writes. Letters are added and removed only at its end.</summary>
public sealed partial class TextField : Selectable
{
    string value = "";

    public readonly ChangeList<string> Changed = new();

    /// <summary>Called when the player has finished the line, by Enter or by a tap elsewhere.</summary>
    public readonly ChangeList<string> Finished = new();

    public Text Label = null!;

    /// <summary>Shown while nothing is written.</summary>
    public Text? Hint;

    /// <summary>The cursor, which stands behind the last letter while the player writes.</summary>
    public UIRect? Caret;

    /// <summary>Lies over the line while all of it is selected.</summary>
    public UIRect? Marking;

    public int MaxLength = 40;

    /// <summary>For names and messages that others will read: refuses letters that no font can show.</summary>
    public bool OnlyShownLetters;

    public string Value
    {
        get => value;
        set
        {
            string before = this.value;
            SetSilently(value);
            if (this.value != before) Changed.Invoke(this.value);
        }
    }

    public void SetSilently(string newValue)
    {
        int most = Math.Min(newValue.Length, MaxLength);
        value = newValue[..(most > 0 && char.IsHighSurrogate(newValue[most - 1]) ? most - 1 : most)];
        Show();
    }

    void Show()
    {
        // What the player writes is shown as it is: a "<" of his must not begin a tag.
        Label.Value = value.Replace('<', '‹');
        if (Hint.Alive) Hint.Object.On = value.Length == 0 && !writing;
        Marking.Live?.Object.On = isAllSelected;
        if (!Caret.Alive || !writing) return;
        float width = MathF.Min(Label.PreferredWidth, Label.Rect.Width);
        // In Arabic the line begins at the right. A new field is not yet turned round here.
        float ends = Texts.RightToLeft ? 0 : 1, begins = Label.Align == Anchor.Centre ? 0.5f : 1 - ends;
        Caret.AnchorMin = Caret.AnchorMax = new(begins, 0.5f);
        Caret.AnchoredPosition = new((ends - begins) * width, 0);
        if (!isAllSelected || !Marking.Alive) return;
        (Marking.AnchorMin, Marking.AnchorMax, Marking.Pivot) = (Caret.AnchorMin, Caret.AnchorMax, new(ends, 0.5f));
        (Marking.AnchoredPosition, Marking.SizeDelta) = (Caret.AnchoredPosition, Marking.SizeDelta with { X = width });
    }

    public override void OnCreate() => Show();
}
