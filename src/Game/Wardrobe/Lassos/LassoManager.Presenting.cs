namespace Trovano;

public sealed partial class LassoManager
{
    /// <summary>The wardrobe only makes room: nobody greets the player meanwhile.</summary>
    public bool IsShowingWon { get; private set; }

    /// <summary>A lasso that is the player's now has the stage of new hats to itself. The wardrobe opens again behind it.</summary>
    public Steps ShowWon(LassoData lasso)
    {
        var hud = UIController.Instance;
        bool inWardrobe = isInitLassoMadel;
        IsShowingWon = true;
        try
        {
            hud.characterEquipmentSettingUI?.Hide();
            yield return All(HatRewardScreen.OnStage(screen => screen.PresentLasso(lasso, Take)));
        }
        finally
        {
            IsShowingWon = false;
        }
        // Unless he was taken elsewhere.
        if (inWardrobe && GM.Instance is { gameState: GameState.Zoo, IsBetweenPlaces: false }) hud.characterEquipmentSettingUI?.Show(isTutorial: false);
    }

    /// <summary>For good. It is his before he sees it.</summary>
    public void Give(LassoData lasso)
    {
        UnlockLasso(lasso);
        Run(ShowWon(lasso));
    }
}
