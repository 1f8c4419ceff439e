namespace Engine;

/// <summary>A line that the player writes. It grows and shrinks at its end.</summary>
public sealed partial class TextField : Selectable
{
    string value = "";

    public readonly ChangeList<string> Changed = new();

    /// <summary>The line is finished: by the enter key, or by a tap elsewhere.</summary>
    public readonly ChangeList<string> Finished = new();

    public Text Label = null!;

    /// <summary>Shown while nothing is written.</summary>
    public Text? Hint;

    /// <summary>Stands behind the last letter while the player writes.</summary>
    public UIRect? Caret;

    public int MaxLength = 40;

    /// <summary>For what others will read: letters that no font has never get in.</summary>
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
        value = newValue.Length > MaxLength ? newValue[..MaxLength] : newValue;
        Show();
    }

    void Show()
    {
        // A tag is for words of the game: what somebody writes stands there as he wrote it.
        Label.Value = value.Replace('<', '‹');
        if (Hint.Alive) Hint.Object.On = value.Length == 0 && !writing;
        if (!Caret.Alive || !writing) return;
        float width = MathF.Min(Label.PreferredWidth, Label.Rect.Width);
        Caret.AnchoredPosition = new(Label.Align == Anchor.Centre ? width / 2 : width, 0);
    }

    public override void OnCreate() => Show();
}
