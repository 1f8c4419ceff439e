namespace Trovano;

/// <summary>
/// A ride can bring nothing or very much. Whatever there is to tell stands in the middle of the room above the offer bars, and
/// is made smaller where that room is short.
/// </summary>
public sealed class ResultsFit : Component
{
    const float Air = 16, Smallest = 0.5f;

    public override void OnAfterUpdate()
    {
        float bars = UIController.Instance.offerBarList?.Rect.Height ?? 0;
        float room = Object.Parent!.Rect.Height - bars - Air;
        float size = Math.Clamp(room / MathF.Max(Object.Rect.Height, 1), Smallest, 1);
        Object.LocalScale = new(size);
        // Its edges stay in line with those of the bars.
        Object.Rect.SetSize(width: ResultsScreen.Width / size);
        Object.Rect.AnchoredPosition = new(0, (bars + Air) / 2);
    }
}
