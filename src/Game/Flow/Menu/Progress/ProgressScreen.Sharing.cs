namespace Trovano;

/// <summary>Shares a picture of the page.</summary>
public sealed partial class ProgressScreen
{
    GameObject Footer => Object.Find("Footer")!;

    /// <summary>The bar with the share button is hidden if sharing isn't possible, which gives the list more room.</summary>
    public override void OnStart() => SetButtonStatus(ChinaShareUIManager.Instance.ShareButtonIsAvailable());

    public void SetButtonStatus(bool isDisplay) => Footer.On = isDisplay;

    public void Share()
    {
        if (!Footer.On) return;
        Report.Event(UserHabitsAnalyticConstants.SCHEDULE_SHAREBTN);
        // Further down there are closed worlds, which nobody wants to show.
        var list = Object.GetInChildren<ScrollView>()!;
        list.StopMovement();
        list.VerticalPosition = 1;
        Run(ShareManager.Instance.ShareScreen("progress_share.png", Texts.Get("menuProgress"),
            ShareManager.ShareType.progress, [Footer, Object.Find("Close")!], static shared =>
            {
                if (shared) Report.Event(UserHabitsAnalyticConstants.SCHEDULE_SUCCESS);
            }));
    }
}
