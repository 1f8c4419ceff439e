namespace Trovano;

/// <summary>
/// One veil lies under the revive offer, the bars and the results. With one for each, the bright world would flash up between them.
/// </summary>
public sealed class Dusk : Component
{
    const float FadeSeconds = 0.2f;

    bool fallen;

    public CanvasGroup Veil = null!;

    static UIController Hud => UIController.Instance;

    static bool IsWanted => Hud.reviveOfferBar is { On: true } || Hud.uiAnim?.State().Name is "UI_gameOverMissions" or "UI_gameOverBars" or "UI_gameOver";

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
        fallen = IsWanted || fallen && RiderStaysDown;
        Veil.Alpha = Math.Clamp(Veil.Alpha + (fallen ? Time.RealStep : -Time.RealStep) / FadeSeconds, 0, 1);
        Veil.Object.On = Veil.Alpha > 0;
    }
}
