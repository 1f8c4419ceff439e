namespace Trovano;

/// <summary>
/// Sits on a list and makes its panel only as high as the rows need. If the panel's own height isn't enough for them, the list scrolls.
/// </summary>
public sealed class FitsPanelToRows : Component
{
    const float Lowest = 440;

    float highest;

    public override void OnAfterUpdate()
    {
        var (list, panel) = (Get<ScrollView>()!, Object.Parent!.Rect);
        if (highest == 0) highest = panel.Height;
        float needed = panel.Height - list.Viewport!.Height + list.Content!.Height;
        panel.SetSize(height: Math.Clamp(needed, Lowest, highest));
    }
}
