namespace Trovano;

/// <summary>The hint and its picture come in with the wipe: before that they would be printed across the world.</summary>
[Order(95)]
public sealed class WipeCard : Component
{
    /// <summary>How opaque the wipe is when they begin to show.</summary>
    const float ShowsFrom = 0.6f;

    public override void OnAfterUpdate()
    {
        var hud = UIController.Instance;
        float covered = hud is { hintText.Value.Length: > 0, screenWipe: { } wipe } ? wipe.Colour.A : 0;
        Get<CanvasGroup>()!.Alpha = Helper2D.Map01(covered, ShowsFrom, 1, 0, 1);
    }
}
