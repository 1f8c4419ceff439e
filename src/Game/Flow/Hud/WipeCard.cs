namespace Trovano;

/// <summary>Shows the hint and its picture only when the wipe covers the world behind them.</summary>
[Order(95)]
public sealed class WipeCard : Component
{
    /// <summary>How opaque the wipe is when the picture and the hint on it begin to show.</summary>
    const float ShowsFrom = 0.6f;

    public override void OnAfterUpdate()
    {
        var hud = UIController.Instance;
        float covered = hud is { hintText.Value.Length: > 0, screenWipe: { } wipe } ? wipe.Colour.A : 0;
        Get<CanvasGroup>()!.Alpha = Helper2D.Map01(covered, ShowsFrom, 1, 0, 1);
    }
}
