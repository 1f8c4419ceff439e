namespace Engine;

/// <summary>Centres "Icon", "Label" and "Sub" of a button as one group; long words grow smaller.</summary>
sealed class ButtonContent : LayoutGroup
{
    const float Side = 18, IconGap = 10;

    UIRect? Part(string name) => Object.Find(name) is { On: true } part ? part.Rect : null;

    internal override float WantedWidth() =>
        IconSize(float.MaxValue) + (Part("Icon") is not null && Part("Label") is not null ? IconGap : 0) + WordsWidth() + 2 * Side;

    internal override float WantedHeight(float width) => 76;

    float WordsWidth() => MathF.Max(Part("Label")?.Get<Text>()?.PreferredWidth ?? 0, Part("Sub")?.Get<Text>()?.PreferredWidth ?? 0);

    float IconSize(float height)
    {
        if (Part("Icon") is null) return 0;
        return Part("Label")?.Get<Text>() is { } label ? MathF.Min(height * 0.74f, label.Size * 1.55f) : height * 0.68f;
    }

    internal override void Arrange(Vector2 size)
    {
        float icon = IconSize(size.Y), gap = Part("Icon") is null || Part("Label") is null ? 0 : IconGap;
        float words = Math.Clamp(size.X - 2 * Side - icon - gap, 0, WordsWidth()), left = (size.X - icon - gap - words) / 2;
        bool two = Part("Sub") is not null;
        if (Part("Icon") is { } picture) Put(picture, size, left, (size.Y - icon) / 2, icon, icon);
        left += icon + gap;
        if (Part("Label") is { } label) Put(label, size, left, two ? -size.Y * 0.13f : 0, words, size.Y);
        if (Part("Sub") is { } sub) Put(sub, size, left, size.Y * 0.56f, words, size.Y * 0.34f);
    }
}
