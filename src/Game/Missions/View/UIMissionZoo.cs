namespace Trovano;

/// <summary>The missions of the zoo have a screen of their own.</summary>
public sealed class UIMissionZoo : Component
{
    public bool isShown => DailyMissionManager.Existing?.GetMainUI() is not null;

    public void Show()
    {
        DailyMissionManager.Instance.ShowMainUI();
        AdManager.Instance.ShowNativeAdvert(NativeAdTrigger.MissionUI);
    }

    public void Hide() => DailyMissionManager.Instance.HideMain();
    public void OnZooTransition() { }
    public void OnGameTransition() => DailyMissionManager.Existing?.HideMain();
}
