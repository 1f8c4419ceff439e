namespace Trovano;

/// <summary>Flashes while nothing is missing for the ship's next level but the player's word.</summary>
public sealed class MapButton : Component
{
    bool flashes;

    // During a ride the zoo's buttons wait beside the picture.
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
