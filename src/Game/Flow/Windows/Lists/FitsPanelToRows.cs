namespace Trovano;

/// <summary>On a list: its panel becomes no higher than the rows need. What does not fit the panel's own height is scrolled to.</summary>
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
