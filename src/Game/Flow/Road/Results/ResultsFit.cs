namespace Trovano;

/// <summary>
/// Fits the results to the window, since a ride can bring nothing or very much. They stand in the middle of the room above the offer bars
/// and get smaller if there is little room. In a wide window the rider stands beside them, above the bars.
/// </summary>
public sealed class ResultsFit : Component
{
    /// <summary>Below this size it is hard to read, so the head is made lower first.</summary>
    const float Crowded = 0.9f;

    const float Air = 16, Smallest = 0.5f, Largest = 1.5f, Column = ResultsScreen.Width + 60;

    /// <summary>Whether nothing of it was laid out since it is shown.</summary>
    bool isNew;

    public override void OnEnable() => isNew = true;

    public override void OnAfterUpdate()
    {
        var (list, head) = (UIController.Instance.offerBarList?.Rect, Object.Find("Head")!.Get<ResultsHead>()!);
        float room = Canvas.Of(Object) is { } canvas ? canvas.Object.Rect.Width + 2 * canvas.Beside : 0;
        head.StandsApart = room > 2 * Column;
        // Otherwise everything would stand in wrong places in the first frame, and then jump.
        if (isNew)
        {
            Object.Rect.Rebuild();
            list?.Rebuild();
            isNew = false;
        }
        float bars = (list?.Height ?? 0) + Air, all = Object.Parent!.Rect.Height;
        float large = head.StandsApart ? MathF.Min(MathF.Min(room / 2 / Column, all / (ResultsHead.High + bars)), Largest) : 1;
        float aside = head.StandsApart ? Column * large / 2 : 0, below = head.StandsApart ? 0 : bars;
        float size = Math.Clamp((all - below) / MathF.Max(Object.Rect.Height, 1), Smallest, large);
        if (size < Crowded && head.Duck()) return;
        Object.LocalScale = new(size);
        // Keeps the edges in line with those of the bars.
        Object.Rect.SetSize(width: ResultsScreen.Width * large / size);
        Object.Rect.AnchoredPosition = new(aside, below / 2);
        if (head.StandsApart) head.Stand(new Vector2(-2 * aside, bars * large / 2) / size, large / size);
        if (list is null) return;
        list.Object.LocalScale = new(large);
        list.AnchoredPosition = new(-aside, ResultsScreen.ButtonsHeight + (head.StandsApart ? (all - (ResultsHead.High + bars) * large) / 2 : 0));
    }
}
