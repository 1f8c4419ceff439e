/*
 * Turns a regained window focus into a pause: OnFocus posts GAME_PAUSE, ShowGamePause receives it,
 * checks whether the ride can stop now and calls GM.Pause, and GAME_RESUME clears mIsShowPause
 * again. In the zoo, focus leads to the promotion and a waiting deep link instead.
 */
namespace Trovano;

/// <summary>Pauses the run when the player comes back to the window.</summary>
public sealed class GamePauseManager : Singleton<GamePauseManager>
{
    /// <summary>
    /// A moment in Time.Real: IgnorePause(2) called at 100 holds the pause back until 102. Only
    /// OnFocus looks at it, so a GAME_PAUSE posted from elsewhere still pauses.
    /// </summary>
    double ignorePause;

    public bool mIsShowPause, mIsInTech;

    public override void OnCreate()
    {
        OstrixEventManager.Instance.Register(OstrixEventKey.GAME_PAUSE, this, ShowGamePause);
        OstrixEventManager.Instance.Register(OstrixEventKey.GAME_RESUME, this, HideGamePause);
    }

    /// <summary>Prevents the pause for so many seconds, because a window of the game itself is about to take the focus.</summary>
    public void IgnorePause(float delay) => ignorePause = Time.Real + delay;

    public void SetFirstInTech(bool isIntech) => mIsInTech = isIntech;

    public override void OnFocus(bool focused)
    {
        if (!focused) return;
        if (GM.Instance.gameState == GameState.Game && Time.Real > ignorePause) OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_PAUSE);
        if (GM.Instance.gameState != GameState.Zoo) return;
        if (OstrixDataManager.Instance.IsFinishGuideOpenBusiness()) PromotionIAPManager.Instance.GetPromotionProduct();
        if (OstrixSDKManager.HasDeeplink()) OstrixSDKManager.GoDeepLinkLogic(true);
    }

    public void ShowGamePause(EventData? data)
    {
        if (GM.Instance.gameState != GameState.Game || GM.Instance.IsBetweenPlaces || mIsShowPause || mIsInTech || TimeManager.Instance.Paused
            || Player.Instance is { IsFalling: true } or { state: PlayerState.crashed or PlayerState.waitingForStart or PlayerState.UI }
            || TutorialController.Instance.activeState == eTutorialState.CharacterSelect) return;
        // Stays set during the countdown, because GM.ResumeRun posts GAME_RESUME only after it.
        mIsShowPause = true;
        GM.Instance.Pause();
    }

    public void HideGamePause(EventData? data) => mIsShowPause = false;
}
