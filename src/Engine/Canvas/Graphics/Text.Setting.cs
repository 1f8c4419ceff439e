namespace Engine;

public sealed partial class Text
{
    const float SmallestFit = 0.5f, SmallestWholeWord = 0.75f, FitStep = 0.94f;

    readonly TextSetting setting = new();
    bool unread = true;
    string language = "";
    bool measured;
    Vector2 setFor = new(-1);

    /// <summary>The size that was chosen to fit the box.</summary>
    public float FittedSize
    {
        get { Set(Rect.Size); return fitted; }
    }
    float fitted;

    /// <summary>The width that it takes if no line is broken but where the text itself breaks it.</summary>
    public float PreferredWidth
    {
        get
        {
            Read();
            setting.Break(0);
            (setFor, measured) = (new(-1), true);
            return setting.Width * Size;
        }
    }

    /// <summary>At a width, or without any limit.</summary>
    public float PreferredHeight(float width = 0)
    {
        Read();
        setting.Break(wraps ? width / Size : 0);
        (setFor, measured) = (new(-1), true);
        return HeightOf(Size);
    }

    internal TextSetting Setting => setting;

    internal override Node CloneShallow()
    {
        var copy = (Text)base.CloneShallow();
        copy.unread = true;
        return copy;
    }

    void Changed()
    {
        unread = true;
        setFor = new(-1);
        // A counter that nobody measures moves no box.
        if (measured) CanvasLayout.Changes++;
    }

    void Read()
    {
        if (!unread && language == Texts.Language) return;
        (unread, language) = (false, Texts.Language);
        setting.Read(Letters, FontFamily.Of(style.Lettering), Size, language);
    }

    float HeightOf(float size)
    {
        float lines = 0;
        foreach (var line in setting.Lines) lines += line.Scale;
        return lines * size * style.Leading;
    }

    /// <summary>Sets the text for a box of that size, if that has not been done yet.</summary>
    internal void Set(Vector2 box)
    {
        if (setFor == box && !unread && language == Texts.Language) return;
        Read();
        // Rather a little smaller than a word in two pieces, if that helps.
        Fit(box, SmallestWholeWord);
        if (setting.TearsAWord) Fit(box, 1);
        if (wraps && setting.Lines.Length > 1 && (Align.Part.X == 0.5f || setting.HasNoSpaces || setting.LeavesAWordAlone)) setting.BreakEvenly(box.X / fitted);
        setFor = box;
    }

    /// <param name="smallestTorn">From this part of the size on it may tear words.</param>
    void Fit(Vector2 box, float smallestTorn)
    {
        for (fitted = Size; ; fitted *= FitStep)
        {
            setting.Break(wraps ? box.X / fitted : 0);
            // The last line needs no distance to a next one.
            bool fits = setting.Width * fitted <= box.X + 0.5f && HeightOf(fitted) - fitted * (style.Leading - 0.9f) <= MathF.Max(box.Y, fitted);
            bool tears = setting.TearsAWord && fitted > Size * smallestTorn;
            if (fits && !tears || !bestFit || fitted < Size * SmallestFit) break;
        }
    }
}
