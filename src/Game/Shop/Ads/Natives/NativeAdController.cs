namespace Trovano;

/// <summary>The lines that are left free for adverts, one in each list. Each is made when it is first needed.</summary>
public sealed class NativeAdController
{
    NativeAdview? endGame, missionBar, missionZooBar;

    public NativeAdview? endGameNativeAdview => Made(ref endGame, Hud("MiddleBars/MissionList"));
    public NativeAdview? missionBarNativeAdview => Made(ref missionBar, Hud("MissionGame/GameView/MissionList"));
    public NativeAdview? missionZooBarNativeAdview => Made(ref missionZooBar, DailyMissionManager.Instance.GetMainUI()?.missionItemParent);

    public NativeAdview? For(NativeAdTrigger trigger) => trigger switch
    {
        NativeAdTrigger.MissionUI => missionZooBarNativeAdview,
        NativeAdTrigger.GameEnd => endGameNativeAdview,
        _ => missionBarNativeAdview,
    };

    /// <summary>The list at this path of the HUD; null if it is full, because missions come before adverts.</summary>
    static GameObject? Hud(string path) =>
        UIController.Instance.uiAnim?.Object.Find(path)?.Get<UIMissionView>() is { Pages.Count: < UIMissionView.MaxPageCount } list ? list.pageLayout : null;

    static NativeAdview? Made(ref NativeAdview? view, GameObject? list) =>
        list is null ? null : view = view.Live ?? GamePrefabsLoader.LoadUiPrefabs(NativeAdview.Template, list)?.Get<NativeAdview>();
}
