namespace Engine;

/// <summary>Centres a button's "Icon", "Label" and "Sub" as one group. Long words become smaller.</summary>
sealed class ButtonContent : LayoutGroup
{
    const float Side = 18, IconGap = 10;

    /// <summary>The distance of words from the sides, as a part of the height: higher buttons have rounder ends.</summary>
    const float SideByHeight = 0.24f;

    UIRect? Part(string name) => Object.Find(name) is { On: true } part ? part.Rect : null;

    internal override float WantedWidth() =>
        IconSize(new(float.MaxValue)) + (Part("Icon") is not null && Part("Label") is not null ? IconGap : 0) + WordsWidth() + 2 * Side;

    internal override float WantedHeight(float width) => 76;

    float WordsWidth() => MathF.Max(WidthOf("Label"), WidthOf("Sub"));

    float WidthOf(string words) => Part(words)?.Get<Text>()?.PreferredWidth ?? 0;

    /// <summary>The icon's size. Without words it may fill most of the button.</summary>
    float IconSize(Vector2 size)
    {
        if (Part("Icon") is null) return 0;
        return Part("Label")?.Get<Text>() is { } label ? MathF.Min(size.Y * 0.74f, label.Size * 1.55f) : MathF.Min(size.Y * 0.96f, size.X * 0.68f);
    }

    internal override void Arrange(Vector2 size)
    {
        float icon = IconSize(size), gap = Part("Icon") is null || Part("Label") is null ? 0 : IconGap;
        float room = MathF.Max(0, size.X - 2 * MathF.Max(Side, SideByHeight * size.Y) - icon - gap);
        // A long sentence below the label gets the whole width, and the icon moves up and becomes smaller.
        bool isLong = icon > 0 && WidthOf("Sub") > room;
        if (isLong) icon = MathF.Min(icon, size.Y * 0.5f);
        float words = MathF.Min(isLong ? WidthOf("Label") : WordsWidth(), room), left = (size.X - icon - gap - words) / 2;
        float labelUp = Part("Sub") is null ? 0 : size.Y * 0.13f;
        if (Part("Icon") is { } picture) Put(picture, size, left, (size.Y - icon) / 2 - (isLong ? labelUp : 0), icon, icon);
        left += icon + gap;
        if (Part("Label") is { } label) Put(label, size, left, -labelUp, words, size.Y);
        if (Part("Sub") is not { } sub) return;
        if (isLong) Put(sub, size, Side / 2, size.Y * 0.6f, size.X - Side, size.Y * 0.34f);
        else Put(sub, size, left, size.Y * 0.56f, words, size.Y * 0.34f);
    }
}
