namespace Trovano;

/// <summary>Flashes while the player can buy the next level of the airship.</summary>
public sealed class MapButton : Component
{
    bool flashes;

    // During a run the buttons of the zoo exist, but cannot be seen.
    static bool IsInView => GM.Instance.gameState == GameState.Zoo;

    public static bool ShouldFlash() => npsManager.Existing is { IsActive: true } chain
        ? chain.UnlockRequirementsMet(checkCost: true)
        : ZooAirshipUpgradeManager.Existing?.GetActiveUpgradeController()?.IsCurrentUpgradeReady(hasMoneyAsWell: true) == true;

    public override void OnDisable() => flashes = false;

    public override void OnUpdate()
    {
        if (flashes == (IsInView && ShouldFlash())) return;
        flashes = !flashes;
        if (flashes) Get<ButtonFlash>()!.Flash();
        else Get<ButtonFlash>()!.StopFlash();
    }
}
