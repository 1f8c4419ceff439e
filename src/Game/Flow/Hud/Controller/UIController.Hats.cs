namespace Trovano;

/// <summary>The wardrobe: hats, and behind them the rider's looks.</summary>
public sealed partial class UIController
{
    public GameObject? hatRoot, hatSelectionRoot, hatRewardRoot, playerCustomisationRoot;

    /// <summary>Where the HUD rewards a good landing.</summary>
    public GameObject? missionEffectPoint;
    public Camera? hatSelectionCamera, playerCustomisationCamera;

    public void ShowHatSelection()
    {
        Switch(true, hatSelectionCamera?.Object, hatRoot, hatSelectionRoot);
        Report.Hat(HatAnalyticConstants.HAT_MAIN_IN, null);
        Report.Advertisers(HatAnalyticConstants.APPFLYER_OPEN_HAT_UI);
        Report.Event(ThinkingDataBaseEventsConstants.EVENT_BASE_EVENT, (ThinkingDataBaseEventsConstants.PK_HAT_BUTTON_CLICK, 1));
    }

    public void HideHatSelection()
    {
        Switch(false, hatSelectionCamera?.Object, hatRoot, hatSelectionRoot);
        DailyMissionManager.Instance.AddProgress(DailyMissionType.ChangeHat, 1, false);
        Report.Hat(HatAnalyticConstants.HAT_MAIN_SELECT, HatManager.Instance.WornHatName);
        Report.Event(ThinkingDataBaseEventsConstants.EVENT_BASE_EVENT, (ThinkingDataBaseEventsConstants.PK_WEAR_HAT, 1));
    }

    public void ShowPlayerCustomisation() => SwapWardrobe(toLooks: true);
    public void HidePlayerCustomisation() => SwapWardrobe(toLooks: false);

    void SwapWardrobe(bool toLooks)
    {
        Switch(!toLooks, hatSelectionCamera?.Object, hatSelectionRoot);
        Switch(toLooks, playerCustomisationCamera?.Object, playerCustomisationRoot);
    }

    static void Switch(bool on, params ReadOnlySpan<GameObject?> parts)
    {
        foreach (var part in parts)
            if (part.Alive) part.On = on;
    }
}
