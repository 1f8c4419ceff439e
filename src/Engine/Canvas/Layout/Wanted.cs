namespace Engine;

/// <summary>How large a child of a row, column or grid wants to be. 0 means that it takes what is left over.</summary>
static class Wanted
{
    public static float Width(UIRect child) => child.Get<FitSize>() is { Enabled: true, Width: true } ? WidthInside(child.Object) : child.SizeDelta.X;

    public static float Height(UIRect child, float width) =>
        child.Get<FitSize>() is { Enabled: true, Height: true } ? HeightInside(child.Object, width) : child.SizeDelta.Y;

    public static bool Fits(UIRect child) => child.Get<FitSize>() is { Enabled: true, Width: true };

    public static float Share(UIRect child, float own) =>
        child.Get<LayoutElement>() is { Enabled: true, Share: > 0 } element ? element.Share : own <= 0 ? 1 : 0;

    /// <summary>The size of what an object holds: children in a row, column or grid, or a text.</summary>
    public static float WidthInside(GameObject o) =>
        o.Get<LayoutGroup>()?.WantedWidth() ?? o.Get<Text>()?.PreferredWidth ?? o.Rect.SizeDelta.X;

    public static float HeightInside(GameObject o, float width) =>
        o.Get<LayoutGroup>()?.WantedHeight(width) ?? o.Get<Text>()?.PreferredHeight(width) ?? o.Rect.SizeDelta.Y;
}
