/*
 * Holds the references through which the parts of the HUD reach each other. Templates fill fields
 * such as pauseButton through PartsFor, and components read them through Instance. Many may be
 * null, so readers check first: HomeBoard, for example, takes a shown inputBlocker as a sign that
 * a guide is pointing at something.
 */
namespace Trovano;

/// <summary>The head of the HUD: shows its screens one after another.</summary>
public sealed partial class UIController : Singleton<UIController>
{
    public Animator? uiAnim;
    public Camera? uiCamera;
    public GameObject? pauseButton, missionTimerText, hatRewardRoot, mapButton, reviveOfferBarRestartObject, reviveOfferAdShowAfterText;
    public RadialIndicator? radialIndicator;
    public OxygenBar? oxygenBar;
    public UIMissionGame? missionGame;
    public UIMissionZoo? missionZoo;
    public MissionRewardScreen? missionRewardScreen;
    public AnimalInfoViewer? zooAnimalInfoPanel;
    public ShopUI? shopUI;
    public InputBlocker? inputBlocker;
    public UIZoo? zoo;
    public MissionBar[] missionBars = [];
    /// <summary>
    /// Beckoning reads this at each update without a null check. A cycle lasts pulseDuration plus
    /// flashDelay and is lit only in its first part: with 1 and 3, for one second in four.
    /// </summary>
    public ButtonFlashLook buttonFlash = new();
    public bool showCaptureRing, isReviveAdMoreEffect, IsDisplayIapOrVedioAd;

    /// <summary>
    /// Skips the trigger if Live gives null, so callers needn't check uiAnim.
    /// </summary>
    public void InvokeAnimation(string triggerName) => uiAnim.Live?.SetTrigger(triggerName);
    /// <summary>
    /// Must be run as a routine. The animator has to outlast the wait, because it is used
    /// afterwards without a check.
    /// </summary>
    public Steps DelayedAnimTrigger(Animator animator, string trigger, float seconds)
    {
        yield return Seconds(seconds);
        animator.SetTrigger(trigger);
    }
    public Steps OfferReviveCoroutine(float delay, bool skipVideo) { yield break; }
    public Steps ReviveCoroutine_Prog() { yield break; }
    public void OnGameBegin() { }
    public void SetupOxygenUI(bool enable) { }
    public void ShowDefaultView() { }
    public void ShowZooUI() { }
    public void HideZooUI() { }
    public void ShowMenu() { }
    public void HideMenu() { }
    public void ShowZooMissions() { }
    public void OnZooUpgrade() { }
    public void ShowLevelSelect() { }
    public void HideLevelSelect() { }
    public void ShowHatSelection() { }
    public void ShowShop() { }
    public void HideShop() { }
    public void ShowShopAtPage(ShopUI.PageTarget target, bool ignoreSales) { }
    public void ShowShopPrompt() { }
    public void MoneyUpdated() { }
    public void ShowTrader() { }
    public void HideTrader() { }
    public void UIResponse_SwapZoo() { }
    public void UIResponse_NoEnergy() { }
    public bool IsOnScreen(GameObject o, Bounds bounds) => true;
    public void ClearBars() { }
}
