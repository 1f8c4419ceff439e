/*
 * Checks the queue that shows greeting windows one at a time once the ship has arrived. The tests
 * enqueue small routines that write their name into a shared list when they are run, so the list
 * tells the order in which windows really opened. Arrival is faked with an event, and frames are
 * played between the steps because the queue advances only with them.
 */
namespace Game.Tests.Flow;

public class PopupTests : FreshGame
{
    readonly List<string> shown = [];

    public PopupTests()
    {
        EnterTheZoo();
        KnowBadges();
    }

    static UIPopupManager Popups => UIPopupManager.Instance;

    /// <summary>
    /// Posts the event with which a ship reports its arrival; false makes the queue wait as if the
    /// ship were still on its way.
    /// </summary>
    static void Arrive(bool arrived) =>
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.AIRSHIP_TRANSITION_IN_COMPLETE, new OstrixAny<bool>(arrived));

    /// <summary>
    /// The body runs only when the queue steps through it, so a name in the list means shown and
    /// not merely enqueued. Without a closed function the comparison with false fails at once and
    /// the window ends in its first step.
    /// </summary>
    Steps Greet(string name, Func<bool>? closed = null)
    {
        shown.Add(name);
        while (closed?.Invoke() == false) yield return Waits.NextFrame;
    }

    [Fact]
    public void Windows_wait_for_the_ship_and_for_each_other()
    {
        Arrive(false);
        bool closed = false;
        Popups.EnqueuePopupExecuteQueue(Greet("first", () => closed));
        Popups.EnqueuePopupExecuteQueue(Greet("second"));
        Popups.PopupQueueExecute();
        Frames(30);
        // The queue has been told to run, but without the ship not even the first window may open.
        Assert.Empty(shown);
        Arrive(true);
        Frames(30);
        Assert.Equal(["first"], shown);
        closed = true;
        Frames(5);
        Assert.Equal(["first", "second"], shown);
    }

    /// <summary>The rewards of yesterday's challenges used to come only after another start, if something else had cancelled the greetings.</summary>
    [Fact]
    public void What_is_owed_comes_though_the_greetings_are_called_off()
    {
        Arrive(false);
        Popups.EnqueuePopupExecuteQueue(Greet("calendar"));
        Popups.EnqueuePopupExecuteQueue(Greet("debt"), isOwed: true);
        Popups.PopupQueueExecute();
        Frames(30);
        // Calling off drops "calendar" but keeps "debt", which was marked as owed. The queue has
        // to be started again afterwards.
        Popups.StopPopup();
        Arrive(true);
        Popups.PopupQueueExecute();
        Frames(30);
        Assert.Equal(["debt"], shown);
    }

    [Fact]
    public void A_window_that_stays_open_holds_the_queue_until_it_is_closed()
    {
        Arrive(true);
        Popups.EnqueuePopupExecuteQueue(StayOpen());
        Popups.EnqueuePopupExecuteQueue(Greet("second"));
        Popups.PopupQueueExecute();
        Frames(30);
        Assert.Equal(["stays"], shown);
        // The routine of the first window has long ended, so this call is what lets the queue go
        // on.
        Popups.ContinuePopupExecute();
        Frames(5);
        Assert.Equal(["stays", "second"], shown);
    }

    [Fact]
    public void One_that_fails_holds_up_nobody_and_on_another_ship_there_is_still_one_at_a_time()
    {
        Arrive(true);
        bool closed = false;
        Popups.EnqueuePopupExecuteQueue(Fail());
        Popups.EnqueuePopupExecuteQueue(Greet("first", () => closed));
        Popups.PopupQueueExecute();
        PlayUntil(() => shown.Count == 1, atMost: 1);
        // The change of ship comes while "first" is still open. If it started a fresh queue beside
        // the running one, "second" would appear before "first" is closed.
        Popups.OnZooToZooTransition();
        Popups.EnqueuePopupExecuteQueue(Greet("second"));
        Popups.PopupQueueExecute();
        Frames(5);
        Assert.Equal(["first"], shown);
        closed = true;
        Frames(5);
        Assert.Equal(["first", "second"], shown);
    }

    static Steps Fail()
    {
        yield return Waits.NextFrame;
        throw new InvalidOperationException("This window is broken");
    }

    Steps StayOpen()
    {
        shown.Add("stays");
        // Ending the routine would normally let the next window in. This flag tells the queue to
        // hold until ContinuePopupExecute is called.
        Popups.IsSkipCurrentPopup = true;
        yield break;
    }

    [Fact]
    public void What_is_pushed_waits_while_something_else_greets_the_player()
    {
        var list = new UIPushOnlineData();
        list.Init("""["KTPush,PerDayOpenGameCount,0", "OffersPanelPush,TimeSpending,10", "OffersPanelPush,PlayGameCount,1", "OffersPanelPush,PlayGameCount,1", "Nothing,PlayGameCount,1"]""");
        // Five entries go in and three remain; among the five are one repetition and one that
        // names Nothing.
        Assert.Equal(3, list.openUIPushList.Count);
        foreach (var push in list.openUIPushList) push.available = true;
        ByName.Write(Popups, "uiPushOnlineData", list);
        GM.Instance.StartGameTime = 599;
        Arrive(true);
        Popups.EnqueuePopupExecuteQueue(Greet("first", static () => false));
        Popups.CheckPushUI();
        Frames(30);
        Assert.Equal(["first"], shown);
        // A push that had been shown or used up behind the greeting would no longer be available.
        Assert.All(list.openUIPushList, static push => Assert.True(push.available));
    }

    [Fact]
    public void An_old_copy_from_the_cloud_does_not_bring_yesterdays_runs_back()
    {
        for (int run = 0; run < 5; run++) Popups.UpdateGameToZooCount();
        string yesterday = DataManager.GetSerializeBase64Str();
        Pass(TimeSpan.FromDays(1));
        Popups.UpdateGameToZooCount();
        Cloud.Provider.Storage.SaveToDisk();
        Frames(1);
        // The copy holds the five runs of the day before. The count has to stay at today's 1 and
        // become neither 5 nor 6.
        new CloudSaveWrapper().OnSavedGameOpenedForLoad(true, yesterday);
        Assert.Equal(1, Popups.GameToZooCount);
    }
}
