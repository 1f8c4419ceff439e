/*
 * Covers two ways of calling the player: windows that open by themselves under a condition, and
 * reminders outside the game. The window list is parsed from the publisher's lines, and what was
 * used today is saved in Preferences. Reminders are stored there too, so they survive a restart,
 * and the tests play the waiting system by calling ShowDue with a later time.
 */
namespace Game.Tests.Online;

public class PushTests : PublisherSdk.SdkGame
{
    /// <summary>
    /// Window, condition, number and an optional extra. The whole line is also the key under which
    /// the window is remembered.
    /// </summary>
    const string Rating = "RATEPush,PlayGameCount,3", Wheel = "LuckyDrawPush,TimeSpending,5,lucky";

    [Fact]
    public void Every_window_may_come_once_on_each_day_of_the_player()
    {
        // Two of the seven lines survive. The others repeat a line, name no window or no
        // condition, lack the number or have a word in its place.
        PublisherLink.Publisher.Parameters.Change("UIPushData",
            $"""["{Rating}","{Wheel}","{Rating}","RATEPush,None,3","RATEPush,PlayGameCount","None,PlayGameCount,1","RATEPush,PlayGameCount,soon"]""");
        Scene.Add<EventTimer>("clock");
        Scene.Add<GM>("GM");
        var list = UIPushOnlineData.Create();
        Assert.Equal([Rating, Wheel], list.openUIPushList.Select(static push => push.key));
        Assert.DoesNotContain(list.openUIPushList, static push => push.available);

        // Windows are closed until a day has been recorded; this first update opens and saves
        // them.
        list.UpdateNewDayData();
        Assert.Equal($"{Rating}|{Wheel}|", Preferences.GetText("UIPushData"));
        list.openUIPushList[0].available = false;
        list.Save();
        // On the same day a second update must not reopen the used window, and a newly created
        // list must read the same state.
        list.UpdateNewDayData();
        Assert.Equal([false, true], list.openUIPushList.Select(static push => push.available));
        Assert.Equal([false, true], UIPushOnlineData.Create().openUIPushList.Select(static push => push.available));

        Pass(TimeSpan.FromDays(1));
        list.UpdateNewDayData();
        Assert.DoesNotContain(list.openUIPushList, static push => !push.available);
    }

    [Fact]
    public void A_reminder_outlives_the_game_that_asked_for_it()
    {
        Reminders.Schedule(3, "The zoo is open", "", delay: SecondsIn.Hour);
        Restart();
        Reminders.ShowDue(Time.Calendar.AddHours(2));
        Assert.Equal(3, Reminders.LastShown);
    }

    [Fact]
    public void Whoever_wants_no_reminders_gets_none_until_he_changes_his_mind()
    {
        EnterTheZoo();
        // The refusal has to come first: once a reminder has been shown, LastShown would no longer
        // be null.
        foreach (bool may in (bool[])[false, true])
        {
            PushMessageManager.Instance.MayRemind = may;
            PushMessageManager.Instance.PushMessage(PushMessageManager.messagePush_CanVisit_ID, SecondsIn.Hour, "", "");
            Reminders.ShowDue(Time.Calendar.AddDays(1));
            Assert.Equal(may ? PushMessageManager.messagePush_CanVisit_ID : null, Reminders.LastShown);
        }
    }

    [Fact]
    public void No_reminder_comes_without_words()
    {
        // A title must have words. The text may be left out, but if it names a key, that key needs
        // words as well.
        Assert.DoesNotContain(PushMessage.All.Values, static kind => Texts.Get(kind.Title) == "" || kind.Text != "" && Texts.Get(kind.Text) == "");
        EnterTheZoo();
        PushMessageManager.Instance.RemindOfTheTournament();
        // This title is a sentence and not the key of a text, so it is refused with one logged
        // error, which the last line expects.
        GameNotificationManager.Instance.ScheduleNoti(3, "The zoo is open", "", 1);
        string waiting = Preferences.GetText("reminders");
        Assert.Contains(Texts.Get("notificationMessage4_new"), waiting);
        Assert.DoesNotContain("The zoo is open", waiting);
        Assert.Equal(1, Log.Errors);
    }

    [Theory]
    [InlineData(2, "notificationMessage3"), InlineData(3, "notificationMessage1"), InlineData(13, null)]
    public void Whoever_comes_back_by_a_reminder_is_reported_once(int id, string? told)
    {
        EnterTheZoo();
        for (int day = 0; day < 2; day++)
        {
            Reminders.Schedule(id, "", "", delay: 1);
            Reminders.ShowDue(Time.Calendar.AddSeconds(2));
            // The game comes to the front twice for each reminder, but only the first time is
            // reported: two days give two reports, not four.
            for (int i = 0; i < 2; i++) GameNotificationManager.Instance.OnFocus(focused: true);
        }
        Assert.Equal(Enumerable.Repeat($$"""pn {"click":"{{told}}"}""", told is null ? 0 : 2), Reported().Where(static report => report.Contains("click")));
    }
}
