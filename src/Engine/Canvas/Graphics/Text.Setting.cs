namespace Engine;

public sealed partial class Text
{
    const float SmallestFit = 0.5f, SmallestWholeWord = 0.75f, FitStep = 0.94f;

    /// <summary>Letters of this size can still be read well, so a text may shrink to it even if that is less than half.</summary>
    const float Readable = 17;

    readonly TextSetting setting = new();
    bool unread = true;
    string language = "";
    bool measured;
    Vector2 setFor = new(-1);

    /// <summary>The size of the letters after the text was made to fit its box.</summary>
    public float FittedSize
    {
        get { Set(Rect.Size); return fitted; }
    }
    float fitted;

    /// <summary>The width that the text takes if only its own line breaks are used.</summary>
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

    /// <summary>The height that the text takes at this width. 0 means any width.</summary>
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
        // If nobody has measured this text, no box depends on it. That saves a new layout whenever a counter changes.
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
        // Words may be broken only if the text would become too small otherwise.
        Fit(box, SmallestWholeWord);
        if (setting.TearsAWord) Fit(box, 1);
        if (wraps && setting.Lines.Length > 1
            && (Align.Part.X == 0.5f || setting.HasNoSpaces || setting.LeavesAWordAlone || setting.PartsANumber || setting.PartsAFirstWord))
            setting.BreakEvenly(box.X / fitted);
        setFor = box;
    }

    /// <param name="smallestTorn">Words may be broken once the text has shrunk to this part of its size.</param>
    void Fit(Vector2 box, float smallestTorn)
    {
        for (fitted = Size; ; fitted *= FitStep)
        {
            setting.Break(wraps ? box.X / fitted : 0);
            // The last line needs no distance to a next one.
            bool fits = setting.Width * fitted <= box.X + 0.5f && HeightOf(fitted) - fitted * (style.Leading - 0.9f) <= MathF.Max(box.Y, fitted);
            bool tears = setting.TearsAWord && fitted > Size * smallestTorn;
            if (fits && !tears || !bestFit || fitted < MathF.Min(Size * SmallestFit, Readable)) break;
        }
    }
}
