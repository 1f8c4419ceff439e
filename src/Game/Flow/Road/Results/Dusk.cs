namespace Trovano;

/// <summary>
/// The dark veil below the revive offer, the bars and the results. If each had its own, the bright world would be seen between them for a
/// moment.
/// </summary>
public sealed class Dusk : Component
{
    const float FadeSeconds = 0.2f;

    /// <summary>How dark it is while none of these screens is shown, so that the fallen rider can be seen.</summary>
    const float Thin = 0.4f;

    bool fallen;

    public CanvasGroup Veil = null!;

    static UIController Hud => UIController.Instance;

    static bool CarriesScreen => Hud.reviveOfferBar is { On: true } || Hud.uiAnim?.State().Name is HudStates.GameOver;

    static bool RiderStaysDown =>
        GM.Instance.gameState == GameState.Game && Player.Instance.state == PlayerState.crashed && Hud.reviveOfferBarRestartObject is not { On: true };

    [Template("HUD/Dusk")]
    static GameObject Build()
    {
        var veil = Kit.Panel("Veil", Look.Veil, Hue.Violet).Fill().Hidden();
        var group = veil.Add<CanvasGroup>(static g => (g.Alpha, g.BlocksRaycasts) = (0, false));
        return Kit.Box("Dusk").Fill().With(veil).And<Dusk>(d => d.Veil = group);
    }

    public override void OnUpdate()
    {
        fallen = CarriesScreen || fallen && RiderStaysDown || Hud.uiAnim?.State().Name is HudStates.GameOverBars;
        float wanted = CarriesScreen ? 1 : fallen ? Thin : 0, step = Time.RealStep / FadeSeconds;
        Veil.Alpha += Math.Clamp(wanted - Veil.Alpha, -step, step);
        Veil.Object.On = Veil.Alpha > 0;
    }
}
