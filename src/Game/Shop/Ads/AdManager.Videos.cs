namespace Trovano;

// The only way to show a film that the player has asked for.
public sealed partial class AdManager
{
    static readonly PerGame<Tally> watched = new(static () => []);

    [Reported] static Tally FilmsWatched => watched.Value;

    /// <summary>If true, a watched film counts for missions. A feature that counts it in another way sets this to false.</summary>
    public bool WatchADMission = true;

    /// <summary>The callback is called exactly once, whatever happens, because somebody may be waiting for it, such as a rider after a crash.</summary>
    public void ShowVideoAd(string placementID, Action<OstrixPackage.ResultCode>? adEventCallback)
    {
        if (!OstrixSDKManager.HasNetwork())
        {
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
            adEventCallback?.Invoke(OstrixPackage.ResultCode.Fail);
            return;
        }
        advertLogicData.StartVideoInterInterval();
        AudioGlobal.StartAdvert();
        OstrixPackage.ShowVideo(placementID, result =>
        {
            AudioGlobal.StopAdvert();
            advertLogicData.StartVideoInterInterval();
            AfterVideo(result);
            ReportFirst("ftue_rv", ThinkingDataTutorialConstants.STEP_FTUE_RV_);
            adEventCallback?.Invoke(result);
        });
        Report.Event(VideoConstants.EVENT_ID, (VideoConstants.VIDEO_AD_CLICK, "all"));
    }

    /// <summary>Shows a film and calls <c>gift</c> if it was watched to its end. Missions and reports count it.</summary>
    /// <param name="otherwise">Called if the film was not watched to its end.</param>
    /// <param name="reportedAs">The name in the reports, where it differs from the publisher's.</param>
    public void GiveForVideo(string placement, Action gift, Action? otherwise = null, string? reportedAs = null)
    {
        reportedAs ??= placement;
        ShowVideoAd(placement, result =>
        {
            if (result != OstrixPackage.ResultCode.Success)
            {
                otherwise?.Invoke();
                return;
            }
            gift();
            watched.Value.Add(placement);
            Report.Event(VideoConstants.EVENT_ID, (VideoConstants.VIDEO_AD_SUCCESS, reportedAs));
        });
        Report.Event(VideoConstants.EVENT_ID, (VideoConstants.VIDEO_AD_CLICK, reportedAs));
    }

    /// <summary>For a button that the player presses while no film is ready.</summary>
    public static void TellWhyThereIsNoFilm() => OstrixEventManager.Instance.PostNotify(
        OstrixSDKManager.HasNetwork() ? OstrixEventKey.SHOW_NO_AD_DIALOG : OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);

    /// <summary>Shows a film for more of what a ride has brought.</summary>
    /// <param name="later">Called in place of <c>gift</c> if the next ride has begun before the film ends: by then the game no longer counts what the
    /// last ride brought.</param>
    public void GiveForVideoOfRide(string placement, Action gift, Action later, Action? otherwise = null)
    {
        var ride = GM.Instance.Ride;
        GiveForVideo(placement, () => (ride == GM.Instance.Ride ? gift : later)(), otherwise);
    }

    void AfterVideo(OstrixPackage.ResultCode result)
    {
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_VIDEO_AD_STATE);
        switch (result)
        {
            case OstrixPackage.ResultCode.Cancel: Warn(Texts.Get("AdWarrningMessageWindowMsgNotFinish")); break;
            case OstrixPackage.ResultCode.Fail:
                Warn(Texts.Get("AdWarrningMessageWindowMsgError"));
                Report.Event(VideoConstants.EVENT_ID, (VideoConstants.FROM_ALL, "failed"));
                break;
            case OstrixPackage.ResultCode.Success: CountVideo(); break;
        }
        WatchADMission = true;
    }

    static void Warn(string message) => OstrixDialogUI.ShowDialog("", message, null, Texts.Get("AdWarrningMessageWindowMsgConfirm"));
}
