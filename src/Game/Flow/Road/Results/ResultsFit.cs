namespace Trovano;

/// <summary>
/// A ride can bring nothing or very much. Whatever there is to tell stands in the middle of the room above the offer bars, and
/// is made smaller where that room is short. A wide window has room for the bars beside it, and a wider one for the rider too.
/// </summary>
public sealed class ResultsFit : Component
{
    /// <summary>Anything smaller is hard to read.</summary>
    const float Crowded = 0.9f;

    const float Air = 16, Smallest = 0.5f, Largest = 1.35f, Column = ResultsScreen.Width + 60, HeadLarger = 1.25f;

    public override void OnAfterUpdate()
    {
        var (list, head) = (UIController.Instance.offerBarList?.Rect, Object.Find("Head")!.Get<ResultsHead>()!);
        float bars = list?.Height ?? 0, all = Object.Parent!.Rect.Height;
        float room = Canvas.Of(Object) is { } canvas ? canvas.Object.Rect.Width + 2 * canvas.Beside : 0;
        bool areBeside = bars > 0 && room > 2 * Column;
        int columns = areBeside ? 3 : 2;
        head.StandsApart = room > columns * Column;
        float large = head.StandsApart ? MathF.Min(room / columns / Column, Largest) : 1, column = Column * large;
        float below = areBeside ? 0 : bars + Air;
        float size = Math.Clamp((all - below) / MathF.Max(Object.Rect.Height, 1), Smallest, large);
        if (size < Crowded && head.Duck()) return;
        Object.LocalScale = new(size);
        // Its edges stay in line with those of the bars.
        Object.Rect.SetSize(width: ResultsScreen.Width * large / size);
        float aside = ((head.StandsApart ? column : 0) - (areBeside ? column : 0)) / 2;
        Object.Rect.AnchoredPosition = new(aside, below / 2);
        if (head.StandsApart) head.Stand(-column / size, HeadLarger * large / size);
        if (list is null) return;
        list.Object.LocalScale = new(large);
        list.AnchoredPosition = new(areBeside ? aside + column : 0, ResultsScreen.ButtonsHeight + (areBeside ? MathF.Max(0, all - bars * large) / 2 : 0));
    }
}
