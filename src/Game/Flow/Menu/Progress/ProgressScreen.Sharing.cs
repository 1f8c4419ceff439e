namespace Trovano;

/// <summary>A picture of the page for friends.</summary>
public sealed partial class ProgressScreen
{
    const string SharedPicture = "Selfies/progress_share.png";

    bool sharing;

    /// <summary>Without the bar below, the list has all the room.</summary>
    public override void OnStart() => SetButtonStatus(ChinaShareUIManager.Instance.ShareButtonIsAvailable());

    public void SetButtonStatus(bool isDisplay) => Object.Find("Footer")!.On = isDisplay;

    void StartSharing()
    {
        if (!sharing) Run(Share());
    }

    public Steps Share()
    {
        sharing = true;
        Report.Event(UserHabitsAnalyticConstants.SCHEDULE_SHAREBTN);
        var close = Object.Find("Close")!;
        SetButtonStatus(false);
        close.On = false;
        yield return FrameEnd;
        Files.Write(SharedPicture, Photos.TakeScreen().ToJpeg(100));
        var friends = ShareManager.Instance;
        friends.SharePicture(SharedPicture, Texts.Format("shareBasic", Texts.Get("menuProgress"), friends.GetAppName()), ShareManager.ShareType.progress, static shared =>
        {
            if (shared) Report.Event(UserHabitsAnalyticConstants.SCHEDULE_SUCCESS);
        });
        SetButtonStatus(true);
        close.On = true;
        sharing = false;
    }
}
