using static Engine.Anchor;

namespace Trovano;

/// <summary>The title screen: a touch anywhere starts the game.</summary>
public sealed class OstrixGameTouchStart : Component
{
    Action? touchDelegate;

    [Template("Ostrix/Prefabs/UI/OstrixGameTouchStart")]
    static GameObject Build()
    {
        var screen = Kit.TouchArea("OstrixGameTouchStart").Everywhere();
        var start = screen.Add<OstrixGameTouchStart>();
        return screen.OnClick(start, static s => s.OnGameTouchStart()).With(
            Kit.Text("Touch", "", Theme.Big.At(52)).BestFit().Term("touchToStart").And<KeyWords>().At(Centre, 0, -490, 640, 70).And<Breathing>());
    }

    /// <summary>False if the screen cannot be made.</summary>
    public static bool ShowGameStartTouchUI(Action action, bool autostart)
    {
        var made = GamePrefabsLoader.LoadUiPrefabs("OstrixGameTouchStart", StartScreenManager.Instance.splashBacking?.Parent);
        if (made?.Get<OstrixGameTouchStart>() is not { } screen)
        {
            made?.Destroy();
            return false;
        }
        screen.SetTouchDelegate(action);
        if (autostart) screen.OnGameTouchStart();
        return true;
    }

    public void SetTouchDelegate(Action action) => touchDelegate = action;

    public override void OnStart()
    {
        StartScreenManager.Instance.LiftTitle();
        if (OnlineParameter.GetNoStartScreen() && ZooManager.Instance.AnimalCountTotal_AlreadyGet() == 0) Identify();
    }

    public void OnGameTouchStart()
    {
        Identify();
        Splash.ReportFirstSteps(ThinkingDataTutorialConstants.STEP_STSRT_SCREEN_WITH_FARM);
    }

    void Identify() => AntiAddictionManager.Instance.IndentifyUser(LoginManager.UserId, allowed =>
    {
        if (allowed) OnTriggerGameStart();
    }, isOfflineLogin: false);

    /// <summary>Does nothing until the player has answered the question about his age.</summary>
    public void OnTriggerGameStart()
    {
        if (!GameAgeGateManager.alreadClickedAgePopup || !Object.Alive) return;
        touchDelegate?.Invoke();
        touchDelegate = null;
        StartScreenManager.Instance.HideTitle();
        // Hidden at once, because the next page comes in this very frame and these words would lie over it.
        Object.On = false;
        Object.Destroy();
    }
}
