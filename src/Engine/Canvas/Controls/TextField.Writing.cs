using System.Text;

namespace Engine;

public sealed partial class TextField
{
    const float BlinkSeconds = 0.5f;

    bool writing;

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

    void Begin(bool write)
    {
        writing = write;
        if (Caret.Alive) Caret.Object.On = write;
        Show();
    }

    public override void OnUpdate()
    {
        if (!writing) return;
        if (Caret.Alive) Caret.Object.On = Time.Real % (2 * BlinkSeconds) < BlinkSeconds;
        if (Input.Typed.Length > 0) Write(Input.Typed);
        if (Input.KeyHeld(Key.Control) && Input.KeyDown(Key.V)) Write(Application.Clipboard);
        if (Input.KeyDown(Key.Enter) || Input.KeyDown(Key.Up) || Input.KeyDown(Key.Down) || Input.Take(Key.Escape)) UIEvents.Select(null);
    }

    void Write(string typed)
    {
        string line = value;
        if (OnlyShownLetters)
            typed = string.Concat(typed.EnumerateRunes().Where(static letter => Rune.IsControl(letter) || LetterChecks.CanShow(letter.Value, Texts.Language)));
        foreach (char letter in typed)
        {
            if (letter != '\b') { if (!char.IsControl(letter)) line += letter; }
            // A letter outside the common ones, such as an emoji, is two characters. Both have to go.
            else if (line.Length > 0) line = line[..^(line.Length > 1 && char.IsLowSurrogate(line[^1]) ? 2 : 1)];
        }
        Value = line;
    }
}
