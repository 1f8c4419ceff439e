namespace Trovano;

public sealed partial class LassoManager
{
    /// <summary>True while a won lasso is shown. No greetings come meanwhile, because the wardrobe is closed only for this.</summary>
    public bool IsShowingWon { get; private set; }

    /// <summary>Shows a lasso that now belongs to the player on the stage for new hats. The wardrobe opens again afterwards.</summary>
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
        // Does not open the wardrobe again if the player has left the zoo meanwhile.
        if (inWardrobe && GM.Instance is { gameState: GameState.Zoo, IsBetweenPlaces: false }) hud.characterEquipmentSettingUI?.Show(isTutorial: false);
    }

    /// <summary>Gives the player a lasso for good, and then shows it.</summary>
    public void Give(LassoData lasso)
    {
        UnlockLasso(lasso);
        Run(ShowWon(lasso));
    }
}
