/*
 * Checks when the notification bar may speak and when it has to wait or be silent: behind results,
 * catches, toasts and the revive offer, and across the end of a ride. The tests add messages to
 * the bar directly, then bring up whatever competes with it and watch its alpha, IsTelling or text
 * over the following frames. The last test listens to the sounds around the mission pay instead.
 */
namespace Game.Tests.Road;

public class NewsTests : RoadGame
{
    [Fact]
    public void News_of_a_mission_waits_until_the_results_are_told()
    {
        OpenTheZoo();
        Ride();
        FallAndSeeTheResults();
        var bar = NotificationBar.Instance;
        bar.AddNotification("Tame an ostrich", 1, 1, showCheckmark: true);
        Frames(120);
        Assert.Equal(0, bar.notificationCanvasGroup.Alpha);
        Touch("Results/bar_bot/Next/Retry");
        PlayUntil(() => bar.notificationCanvasGroup.Alpha > 0, atMost: 10);
    }

    /// <summary>Both are shown in the same place, below the metres.</summary>
    [Fact]
    public void A_message_makes_way_for_a_catch_and_is_told_after_it()
    {
        OpenTheZoo();
        Ride();
        var bar = NotificationBar.Instance;
        bar.AddNotification("Land on 5 animals", 2, 5, showCheckmark: false);
        PlayUntil(() => bar.IsTelling, atMost: 5);
        Frames(5);
        AnimalCaptureController.Instance.ForceSelfie();
        Frames(2);
        // Looks at each of 60 frames, since a single look at the end would miss a message that
        // flashed up over the photo.
        for (int frame = 0; frame < 60; frame++)
        {
            Assert.False(bar.IsTelling);
            Loop.Frame();
        }
        RideOnFromThePhoto();
        PlayUntil(() => bar.IsTelling, atMost: 10);
        // The message that was interrupted comes back whole, with its progress, and is not counted
        // as told.
        Assert.Equal(("Land on 5 animals", "2/5"), (bar.notificationText.Value, bar.notificationProgressText.Value));
    }

    [Fact]
    public void A_message_stays_until_it_is_read_unless_its_place_is_needed()
    {
        OpenTheZoo();
        Ride();
        // A fall would end the ride.
        CheatOptions.Current.IsInvincible = true;
        Rider.state = PlayerState.UI;
        var bar = NotificationBar.Instance;
        bar.AddNotification("Savannah: land on 5 different animals in one ride", 2, 5, showCheckmark: false);
        PlayUntil(() => bar.notificationCanvasGroup.Alpha > 0, atMost: 5);
        // Three seconds' worth of frames pass with nothing else waiting, and the message must
        // still be fully shown, neither fading nor folding up.
        Frames(3 * 60);
        Assert.Equal((1, 1), (bar.notificationCanvasGroup.Alpha, bar.Object.LocalScale.Y));
        // A waiting message is a reason to make room, so the first must give way within 0.6
        // seconds. The revive offer below needs the place itself and gets it within 0.1.
        bar.AddNotification("Ride 500 metres", 500, 500, showCheckmark: true);
        PlayUntil(() => bar.notificationText.Value == "Ride 500 metres", atMost: 0.6f);
        Hud.reviveOfferBar!.On = true;
        PlayUntil(() => bar.notificationCanvasGroup.Alpha == 0, atMost: 0.1f);
    }

    [Fact]
    public void Under_water_news_hides_neither_the_air_nor_the_cheer_for_a_mission()
    {
        OpenTheZoo();
        Ride();
        // The bar for the air is switched on by hand in an ordinary ride, since only the places on
        // the screen are compared here.
        Hud.oxygenBar!.Object.On = true;
        var bar = NotificationBar.Instance;
        bar.AddNotification("Land on 5 dolphins", 5, 5, showCheckmark: true);
        PlayUntil(() => bar.IsTelling, atMost: 5);
        Hud.FlashMissionComplete();
        Frames(20);
        var (air, news, cheer) = (Edges(Hud.oxygenBar.oxygenBarFill!.Object), Edges(bar.Object), Edges(Hud.missionCompleteText!.Object));
        // A greater Y is higher up. From top to bottom there must be the air, the news and the
        // cheer, with a gap between each two. If they overlap, the message gives the edges of all
        // three.
        Assert.True(air.Bottom > news.Top && news.Bottom > cheer.Top, $"{air} {news} {cheer}");

        // Takes the highest and the lowest of the four corners, so it does not matter in which
        // order they are filled in.
        static (float Top, float Bottom) Edges(GameObject part)
        {
            var corners = new Vector3[4];
            part.Rect.Corners(corners);
            return (corners.Max(static c => c.Y), corners.Min(static c => c.Y));
        }
    }

    /// <summary>The results have already shown these messages.</summary>
    [Fact]
    public void What_was_not_read_in_one_ride_is_no_news_in_the_next()
    {
        OpenTheZoo();
        Ride();
        var bar = NotificationBar.Instance;
        // Three messages are added at once and the fall follows without a wait, so some are still
        // unread when the ride ends.
        foreach (string old in (string[])["Tame an ostrich", "Ride 500 metres", "Jump over 3 rocks"]) bar.AddNotification(old, 7, 10, showCheckmark: false);
        FallAndSeeTheResults();
        Touch("Results/bar_bot/Next/Retry");
        ArriveOnTheTrack();
        bar.AddNotification("Land on a zebra", 1, 2, showCheckmark: false);
        PlayUntil(() => bar.notificationCanvasGroup.Alpha > 0, atMost: 10);
        // The first text to appear in the new ride has to be the new one. An old message still in
        // the queue would come before it.
        Assert.Equal("Land on a zebra", bar.notificationText.Value);
    }

    /// <summary>No results follow a pause, but at home these messages no longer matter.</summary>
    [Fact]
    public void Nor_is_it_at_home()
    {
        OpenTheZoo();
        Ride();
        var bar = NotificationBar.Instance;
        foreach (string old in (string[])["Ride 500 metres", "Jump over 3 rocks"]) bar.AddNotification(old, 2, 3, showCheckmark: false);
        // Leaves the ride with one message on show and the other still waiting, so both the
        // visible one and the queue must be cleared.
        PlayUntil(() => bar.notificationCanvasGroup.Alpha > 0, atMost: 5);
        State.Pause();
        Frames(30);
        Touch("PauseMenu/Panel/Others/Zoo");
        ArriveAtHome();
        for (int frame = 0; frame < 5 * 60; frame++)
        {
            Loop.Frame();
            Assert.Equal(0, bar.notificationCanvasGroup.Alpha);
        }
    }

    /// <summary>Nothing else tells of it. It used to be forgotten with the ride, or told behind the newcomer's card.</summary>
    [Fact]
    public void An_achievement_is_told_at_home_when_the_newcomer_has_been_welcomed()
    {
        OpenTheZoo();
        Ride();
        StatsManager.Instance.jumpsLanded.Value = 1000;
        // Raising the statistic alone is not relied on: the check is asked for, and it finds the
        // achievement reached.
        AchievementManager.Instance.CheckAchievement(AchievementType.Statistic);
        var captures = AnimalCaptureController.Instance;
        captures.recentlyCapturedAnimals.Add(AnimalManager.Instance.GetAnimalVariant("zebra0")!);
        State.Pause();
        Frames(30);
        Touch("PauseMenu/Panel/Others/Zoo");
        ArriveAtHome();
        var bar = NotificationBar.Instance;
        bool isWelcomed = false;
        // Switches the welcome off as soon as it shows, as a player would, and ends when the bar
        // speaks. If the bar spoke before any welcome, isWelcomed would still be false and the
        // comparison below would fail.
        PlayUntil(() =>
        {
            if (captures.recentlyCapturedPopupRoot?.Find("Backing/Welcome") is { Shown: true })
            {
                isWelcomed = true;
                captures.recentlyCapturedPopupRoot.On = false;
            }
            return bar.IsTelling;
        }, atMost: 20);
        Assert.Equal((true, "Frequent Flyer"), (isWelcomed, bar.notificationText.Value));
    }

    /// <summary>At home the first tells of a record, over half of the place of the second.</summary>
    [Fact]
    public void A_message_waits_until_a_short_text_is_gone()
    {
        OpenTheZoo();
        AnswerGreetings();
        UIToast.ShowToast("A new record");
        NotificationBar.Instance.AddNotification("Frequent Flyer", 1, 1, showCheckmark: true);
        PlayUntil(static () => NotificationBar.Instance.IsTelling, atMost: 10);
        // Read at the first moment the bar speaks, so the two can't have been shown together.
        Assert.False(UIToast.IsShown);
    }

    /// <summary>All sounds are muffled while missions are paid, and have to become clear again.</summary>
    [Fact]
    public void The_results_are_heard_clearly_after_a_mission_too()
    {
        OpenTheZoo();
        Ride();
        // A slot may hold no mission, so the first that has one is completed.
        MissionManager.Instance.GetActiveMissionController()!.trackedMissions.First(static slot => slot.missionInstance is not null).OnComplete();
        List<string> heard = [];
        // The diary is set before the fall so that it also hears the pause that comes with the
        // pay.
        Sounds.Diary = heard.Add;
        Fall();
        PlayUntil(static () => Hud.missionRewardScreen!.continueButton.Shown, atMost: 15);
        Frames(30);
        Touch("MissionRewardsScreen/Below/Done");
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 10);
        Frames(40);
        // Other sounds are left out. Exactly one pause followed by one release must remain: a
        // second pause, or a release that never came, makes the lists differ.
        Assert.Equal(["scene paused", "scene unpaused"], heard.Where(static sound => sound.StartsWith("scene", StringComparison.Ordinal)));
    }
}
