/*
 * Sets up the boost panel whenever the screen is enabled, then runs Celebrate, the coroutine that
 * fills in and animates the results. The boost state itself lives in BoostedRunManager, and the
 * marks shown here are re-read from it. The remaining callbacks pass the press on to the capture
 * controller, GM or UIController.
 */
namespace Trovano;

/// <summary>What the buttons of the results screen and of the photo do.</summary>
public sealed partial class UIResults : Component
{
    static GM Game => GM.Instance;
    static AnimalCaptureController Capture => AnimalCaptureController.Instance;
    static BoostedRunManager Boosts => BoostedRunManager.Instance;

    public GameObject? uiBoostRoot, uiBoostEnabled, uiBoostDisabled;
    public Text? uiBoostTicketCount;

    public bool ShouldShowBoostPanel() =>
        Boosts.IsUnlocked() && Game.activeWorldState == ActiveWorldState.Normal && Capture.currentState == CaptureState.none;

    public override void OnEnable()
    {
        uiBoostRoot.Live?.On = ShouldShowBoostPanel() && Boosts.CanEnableBoost;
        uiBoostTicketCount.Live?.Write($"{Boosts.TicketCount}");
        MarkBoost();
        Run(Celebrate());
    }

    void MarkBoost()
    {
        uiBoostEnabled.Live?.On = Boosts.IsBoostActive;
        uiBoostDisabled.Live?.On = !Boosts.IsBoostActive;
    }

    public void UICallback_AnimalRename() => Capture.RenameButton();

    public void UICallback_SelfieBegin() => Capture.TakeSelfie();
    public void UICallback_SelfieEnd() => Capture.FinishCapture();
    public void UICallback_SelfieEndZoo() => Capture.FinishCaptureZoo();
    public void UICallback_Share() => UIController.Instance.Share();
    public void UICallback_Retry() => Game.Retry();
    public void UICallback_GameToZoo() => Game.TransitionGameToZoo();

    public void UICallback_ToggleBoost()
    {
        bool boosted = !Boosts.IsBoostActive;
        // Has to come before MarkBoost, which reads the manager and not the local flag.
        Boosts.SetBoostState(boosted);
        MarkBoost();
        // CanEnableBoost is asked after the state was set. Switching off, or switching on while it
        // is false, plays the plain animation.
        UIController.Instance.InvokeAnimation(boosted && Boosts.CanEnableBoost ? UIController.animTriggerGameEndBoosted : UIController.animTriggerGameEnd);
    }
}
