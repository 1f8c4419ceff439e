namespace Trovano;

// The one way to a film.
public sealed partial class AdManager
{
    static readonly PerGame<Tally> watched = new(static () => []);

    [Reported] static Tally FilmsWatched => watched.Value;

    /// <summary>A watched film counts for missions, unless somebody has counted it in another way.</summary>
    public bool WatchADMission = true;

    /// <summary>Answers once, whatever happens: someone may be waiting, like a rider after a crash.</summary>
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

    /// <summary>Gives something for a film that was watched to its end, and counts both.</summary>
    /// <param name="otherwise">The film was not watched to its end.</param>
    /// <param name="reportedAs">Where the reports have another name for it than the publisher.</param>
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

    /// <summary>More of what a ride has brought.</summary>
    /// <param name="later">The same for a film that is answered when the next ride is under way, and what the last one brought is no longer counted.</param>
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
