/*
 * Turns requests from the game into animator input for the HUD. InvokeAnimation takes the one-off
 * triggers, while OnUpdate copies what covers the zoo into bool parameters every frame. The
 * animator then changes state as HudStates lays down, and HudStage shows the screens that name the
 * new state.
 */
namespace Trovano;

/// <summary>Controls the HUD. A trigger brings the screens of its state.</summary>
[Order(90)]
public sealed partial class UIController : Singleton<UIController>
{
    public Animator? uiAnim;
    public Camera? uiCamera;

    /// <summary>The first picture of the game, behind the first screens.</summary>
    public GameObject? splash;

    public UIZoo? zoo;
    public AnimalInfoViewer? zooAnimalInfoPanel;
    public InputBlocker? inputBlocker;
    public ButtonFlashLook buttonFlash = new();

    public override void OnCreate()
    {
        SettingsManager.Instance.OnLanguageChanged += OnLanguageChanged;
        EnergyManager.Instance.OnEnergyChanged += OnEnergyChanged;
        splash.Live?.On = true;
        CoverScreen();
        SetUpShareButton();
    }

    /// <summary>
    /// Triggers without a case, such as gameStart or settings, leave the zoo UI as it was.
    /// </summary>
    public void InvokeAnimation(string triggerName)
    {
        // Each call sets the splash anew, so the first trigger other than these two takes it away,
        // characterSelect2 included.
        splash.Live?.On = triggerName is animTriggerAppStart or animTriggerCharacterSelect;
        switch (triggerName)
        {
            case animTriggerCruiseStart:
                ShowDefaultView();
                zoo.Live?.LayerCruise(true);
                break;
            case animTriggerCruisePassengersEntering or animTriggerMenu or animTriggerZooCruiseIAPEnter or animTriggerTransitioning:
                HideZooUI();
                break;
            case animTriggerCruiseSequenceFinished or animTriggerZooCruiseIAPComplete or animTriggerZooOpen:
                ShowDefaultView();
                break;
        }
        uiAnim.Live?.SetTrigger(triggerName);
    }

    /// <summary>
    /// Sets the trigger on the animator directly, so the splash and the zoo UI stay untouched,
    /// unlike with InvokeAnimation. The delay runs in real time.
    /// </summary>
    public static Steps DelayedAnimTrigger(Animator? animator, string triggerId, float delayTime)
    {
        if (!animator.Alive) yield break;
        yield return Waits.RealSeconds(delayTime);
        animator.SetTrigger(triggerId);
    }

    /// <summary>These states have no trigger. They last as long as something covers the zoo.</summary>
    public override void OnUpdate()
    {
        if (!uiAnim.Alive) return;
        // A missing zoo or panel counts as not shown, which sets the parameter to false and lets
        // the animator go back to UI_zooOpen.
        uiAnim.SetBool(HudStates.Map, zoo.Live?.levelSelect is { Shown: true });
        uiAnim.SetBool(HudStates.Pen, zoo.Live?.info is { Shown: true });
        uiAnim.SetBool(HudStates.Shop, shopUI.Live is { Object.Shown: true });
        uiAnim.SetBool(HudStates.ShopPrompt, shopPrompt.Alive);
    }

    public void ShowZooUI() => ShowDefaultView();

    public void ShowDefaultView() => zoo.Live?.Show();

    public void HideZooUI() => zoo.Live?.Hide();
}
