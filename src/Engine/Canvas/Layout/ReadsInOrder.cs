namespace Engine;

/// <summary>In Arabic all that stands on it changes sides, and its texts and bars that begin at the left begin at the right.</summary>
public sealed class ReadsInOrder : Component
{
    bool fromRight;

    public override void OnEnable()
    {
        Texts.Changed += Turn;
        Turn();
    }

    public override void OnDisable() => Texts.Changed -= Turn;

    void Turn()
    {
        if (fromRight == Texts.RightToLeft) return;
        fromRight = Texts.RightToLeft;
        foreach (var child in Object.Children)
        {
            var rect = child.Rect;
            (rect.AnchorMin, rect.AnchorMax) = (rect.AnchorMin with { X = 1 - rect.AnchorMax.X }, rect.AnchorMax with { X = 1 - rect.AnchorMin.X });
            rect.Pivot = rect.Pivot with { X = 1 - rect.Pivot.X };
            rect.AnchoredPosition = rect.AnchoredPosition with { X = -rect.AnchoredPosition.X };
            if (child.Get<Text>() is { } text) text.Align = text.Align.Mirrored;
            child.Get<Row>()?.InOrder = true;
            child.Get<Bar>()?.FromRight = fromRight;
        }
    }
}
