namespace Trovano;

/// <summary>
/// A ride can bring nothing or very much. Whatever there is to tell stands in the middle of the room above the offer bars, and
/// is made smaller where that room is short. A wide window has room for the bars beside it.
/// </summary>
public sealed class ResultsFit : Component
{
    /// <summary>Anything smaller is hard to read.</summary>
    const float Crowded = 0.9f;

    const float Air = 16, Smallest = 0.5f, Aside = ResultsScreen.Width / 2 + 30;

    public override void OnAfterUpdate()
    {
        var list = UIController.Instance.offerBarList?.Rect;
        float bars = list?.Height ?? 0, all = Object.Parent!.Rect.Height;
        bool areBeside = bars > 0 && Canvas.Of(Object) is { } canvas && canvas.Object.Rect.Width + 2 * canvas.Beside > 2 * (Aside + ResultsScreen.Width / 2);
        float below = areBeside ? 0 : bars + Air;
        float size = Math.Clamp((all - below) / MathF.Max(Object.Rect.Height, 1), Smallest, 1);
        if (size < Crowded && Object.Find("Head")!.Get<ResultsHead>()!.Duck()) return;
        Object.LocalScale = new(size);
        // Its edges stay in line with those of the bars.
        Object.Rect.SetSize(width: ResultsScreen.Width / size);
        Object.Rect.AnchoredPosition = new(areBeside ? -Aside : 0, below / 2);
        list?.AnchoredPosition = new(areBeside ? Aside : 0, ResultsScreen.ButtonsHeight + (areBeside ? MathF.Max(0, all - bars) / 2 : 0));
    }
}
