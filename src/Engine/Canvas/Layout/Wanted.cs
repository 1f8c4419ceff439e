namespace Engine;

/// <summary>How large a child of a row, column or grid would like to be. 0 leaves it to the others.</summary>
static class Wanted
{
    public static float Width(UIRect child) => child.Get<FitSize>() is { Enabled: true, Width: true } ? WidthInside(child.Object) : child.SizeDelta.X;

    public static float Height(UIRect child, float width) =>
        child.Get<FitSize>() is { Enabled: true, Height: true } ? HeightInside(child.Object, width) : child.SizeDelta.Y;

    public static bool Fits(UIRect child) => child.Get<FitSize>() is { Enabled: true, Width: true };

    public static float Share(UIRect child, float own) =>
        child.Get<LayoutElement>() is { Enabled: true, Share: > 0 } element ? element.Share : own <= 0 ? 1 : 0;

    /// <summary>What an object holds: children in order, or a text.</summary>
    public static float WidthInside(GameObject o) =>
        o.Get<LayoutGroup>()?.WantedWidth() ?? o.Get<Text>()?.PreferredWidth ?? o.Rect.SizeDelta.X;

    public static float HeightInside(GameObject o, float width) =>
        o.Get<LayoutGroup>()?.WantedHeight(width) ?? o.Get<Text>()?.PreferredHeight(width) ?? o.Rect.SizeDelta.Y;
}
