namespace Trovano;

/// <summary>The missions of the zoo have a screen of their own.</summary>
public sealed class UIMissionZoo : Component
{
    public bool isShown => DailyMissionManager.Existing?.GetMainUI() is not null;

    /// <summary>The caller has hidden the zoo's buttons to make room.</summary>
    public void Show()
    {
        UIController.Instance.ShowDefaultView();
        DailyMissionManager.Instance.ShowMainUI();
        AdManager.Instance.ShowNativeAdvert(NativeAdTrigger.MissionUI);
    }

    public void Hide() => DailyMissionManager.Instance.HideMain();
    public void OnZooTransition() { }
    public void OnGameTransition() => DailyMissionManager.Existing?.HideMain();
}
