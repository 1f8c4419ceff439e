using System.Text;

namespace Engine;

public sealed partial class TextField
{
    const float BlinkSeconds = 0.5f;

    bool writing, isAllSelected;

    public override void OnSelect()
    {
        base.OnSelect();
        if (Usable) Begin(true);
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        if (!writing) return;
        Begin(false);
        Finished.Invoke(value);
    }

    /// <summary>A field that is hidden while the player writes would keep all keys for itself.</summary>
    public override void OnDisable()
    {
        if (writing) UIEvents.Select(null);
        base.OnDisable();
    }

    void Begin(bool write)
    {
        (writing, isAllSelected) = (write, false);
        if (Caret.Alive) Caret.Object.On = write;
        Show();
    }

    public override void OnUpdate()
    {
        if (!writing) return;
        if (Caret.Alive) Caret.Object.On = Time.Real % (2 * BlinkSeconds) < BlinkSeconds;
        if (Input.Typed.Length > 0) Write(Input.Typed);
        if (Input.KeyHeld(Key.Control)) OnShortcut();
        if (Input.KeyDown(Key.Enter) || Input.KeyDown(Key.Up) || Input.KeyDown(Key.Down) || Input.Take(Key.Escape)) UIEvents.Select(null);
    }

    void OnShortcut()
    {
        if (Input.KeyDown(Key.V)) Write(Application.Clipboard);
        if (Input.KeyDown(Key.A)) SelectAll(value != "");
        if (!isAllSelected || !(Input.KeyDown(Key.C) || Input.KeyDown(Key.X))) return;
        Application.Clipboard = value;
        if (Input.KeyDown(Key.X)) Write("\b");
    }

    void SelectAll(bool all)
    {
        isAllSelected = all;
        Show();
    }

    /// <summary>Whatever is typed takes the place of a selected line.</summary>
    void Write(string typed)
    {
        string line = isAllSelected ? "" : value;
        SelectAll(false);
        if (OnlyShownLetters)
            typed = string.Concat(typed.EnumerateRunes().Where(static letter => Rune.IsControl(letter) || LetterChecks.CanShow(letter.Value, Texts.Language)));
        // A letter outside the common ones, such as an emoji, is two characters. Both have to come and go together.
        foreach (var letter in typed.EnumerateRunes())
        {
            if (letter.Value == '\b') line = line[..^(line.Length > 1 && char.IsLowSurrogate(line[^1]) ? 2 : Math.Min(line.Length, 1))];
            else if (!Rune.IsControl(letter) && line.Length + letter.Utf16SequenceLength <= MaxLength) line += letter;
        }
        Value = line;
    }
}
