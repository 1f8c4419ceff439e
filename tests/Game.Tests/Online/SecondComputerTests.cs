/*
 * Plays one player on two computers, each with a save folder of its own, and checks that cards,
 * coins, days and animals agree after they meet through the cloud. A visit is Begin, some actions
 * and End; CarryTheCloud between visits brings one folder's cloud to the other. The order of
 * visits and carries is the substance of each test, because it decides which side knows what when
 * it starts. One game runs at a time, so End has to come before the next Begin.
 */
namespace Game.Tests.Online;

/// <summary>From the first picture on, as a player sees it. The cloud may answer before he has touched anything, or much later.</summary>
public sealed class SecondComputerTests : TwoFolders
{
    static readonly DateTime day = new(2026, 6, 10, 9, 0, 0, DateTimeKind.Utc);

    static SubscribeManager Cards => SubscribeManager.Instance;
    /// <summary>
    /// There are 86,400 seconds in a day, so parts of a day stay visible.
    /// </summary>
    static double DaysLeft(string card) => Cards.SecondsLeft(Cards.GetSubscribeModel(card)) / 86400.0;

    /// <summary>
    /// Online the game starts at the splash scene, offline directly in the game scene. A start
    /// names a prepared zoo for the first visit; without it the folder's own save goes on. With
    /// answerSeconds at 0 the publisher's usual delay is kept.
    /// </summary>
    static void Begin(string computer, DateTime at, string? start = null, bool online = true, float answerSeconds = 0)
    {
        Trovano.Game.Start(new GameOptions { Save = computer, Scene = online ? "Splash" : "GameScene", Seed = 1, Calendar = at, Start = start });
        (PublisherLink.Publisher.Rules.Videos, PublisherLink.Publisher.Rules.Promotions) = (false, []);
        // The publisher's rule and the game's own view of the network have to agree, and both are
        // set before the first frames run.
        PublisherLink.Publisher.Rules.Network = Application.NetworkReachable = online;
        if (answerSeconds > 0) PublisherLink.Publisher.Rules.AnswerSeconds = answerSeconds;
        Frames(10);
        GoOnBoard(atMost: 30);
        Frames(200);
    }

    static void End()
    {
        // The frames after Save give the cloud time to take the data before the game quits.
        // Without them the next CarryTheCloud could bring an older state.
        Cloud.Provider.Storage.Save();
        Frames(60);
        NothingWentWrong();
        Loop.Quit();
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_week_that_is_bought_again_runs_on_both_also_if_one_was_offline(bool online)
    {
        const string club = "iap_subscribe_unicorn";
        Begin(here, day, "late");
        Cards.UnlockSubscribeById(club);
        End();
        CarryTheCloud(here, there);
        Begin(there, day.AddDays(1));
        // One of the seven days is gone, so about six are left; the tenth of a day on either side
        // covers the time the starts take.
        Assert.InRange(DaysLeft(club), 5.9, 6.1);
        End();
        CarryTheCloud(there, here);
        Begin(here, day.AddDays(9));
        // On the ninth day the first week is over, so the purchase below starts a new one.
        Assert.False(Cards.HasActiveSubscribe());
        Cards.UnlockSubscribeById(club);
        End();
        // Online, the other computer knows of the new purchase when it starts. Offline, it first
        // plays and saves with the expired card and gets the news only afterwards, and that later
        // save must not win.
        if (online) CarryTheCloud(here, there);
        Begin(there, day.AddDays(9).AddHours(3), online: online);
        End();
        if (!online) CarryTheCloud(here, there);
        foreach (var (computer, after) in ((string, int)[])[(there, 10), (here, 11)])
        {
            Begin(computer, day.AddDays(after));
            // Bought on day 9 for seven days, the card ends on day 16: six days are left on day 10
            // and five on day 11.
            Assert.InRange(DaysLeft(club), 15.9 - after, 16.1 - after);
            End();
            CarryTheCloud(there, here);
        }
    }

    [Fact]
    public void On_his_fortieth_day_nobody_is_a_beginner_on_a_new_computer()
    {
        static string Buttons() => string.Join(' ', HomeButtons.All.Where(static button => button.Shown()).Select(static button => button.Name));
        static (int, int) Days() => (PublisherLink.Publisher.PlayersDay, EventTimer.Instance.GetDaysSinceFirstAppStart());
        Begin(here, day, "late");
        string usual = Buttons();
        // The same day counted in two ways: the publisher calls the first day 1, the timer counts
        // the days that have passed since.
        Assert.Equal((40, 39), Days());
        End();
        // The player has started the game there before he signed in.
        Begin(there, day.AddHours(1), "zoo", online: false);
        End();
        CarryTheCloud(here, there);
        // The new computer comes first, then its cloud goes back, so the old one also shows that
        // the later first start has not replaced the earlier one.
        foreach (string computer in (string[])[there, here])
        {
            Begin(computer, day.AddHours(2));
            Assert.Equal((40, 39), Days());
            Assert.Equal(usual, Buttons());
            End();
            CarryTheCloud(there, here);
        }
    }

    /// <summary>Signed in before the first picture, or later, as on a new phone.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Tokens_of_a_festival_are_paid_on_whichever_computer_he_is_at_its_end(bool isSignedIn)
    {
        Begin(here, day, "late");
        string festival = SpecialEventManager.Instance.Festival!.eventId;
        SpecialEventManager.Instance.Festival.EarnTokens(300);
        End();
        // Signed in, the tokens are there before the first start. Otherwise a zoo of his own is
        // begun offline, and the tokens arrive only at the second start.
        if (isSignedIn) CarryTheCloud(here, there);
        Begin(there, day.AddHours(1), "zoo", online: isSignedIn);
        if (!isSignedIn)
        {
            End();
            CarryTheCloud(here, there);
            Begin(there, day.AddHours(2));
        }
        End();
        // Sixty days later the festival has ended, so this start has to settle it on a computer
        // where no tokens were earned.
        Begin(there, day.AddDays(60));
        int coins = EconomyManager.Instance.CurrentMoney;
        PlayUntil(
            static () => Scene.First<EventEndsScreen>() is not null || EconomyManager.Instance.CurrentMoney > 0 && !UIPopupManager.Instance.IsGreeting,
            atMost: 20);
        // The id is on both sides only to name the festival in a failure; what is checked is the
        // saved mark "paid".
        Assert.Equal((festival, "paid"), (festival, new CloudString("EventEnds_of_" + festival, PersistenceType.Latest).Value));
        Assert.True(coins > 0);
        End();
    }

    [Fact]
    public void Both_play_offline_for_a_day_and_then_meet()
    {
        static PVPDataController Races() => PVPManager.Instance.data;
        Begin(here, day, "late");
        int coins = EconomyManager.Instance.CurrentMoney;
        End();
        CarryTheCloud(here, there);
        Begin(there, day.AddHours(1));
        End();

        Begin(here, day.AddDays(1), online: false);
        // Read after the day has begun, so that coins given by the start itself are not taken for
        // part of the gifts.
        coins = EconomyManager.Instance.CurrentMoney;
        EconomyManager.Instance.EarnMoney(300, "gift", "gift");
        Cards.UnlockSubscribeById("iap_subscribe_weeklycard");
        Races().ActiveAvatar("one");
        Races().ActiveUnlimitTime(3);
        End();
        Begin(there, day.AddDays(1).AddHours(2), online: false);
        EconomyManager.Instance.EarnMoney(50, "gift", "gift");
        Cards.UnlockSubscribeById("iap_subscribe_unicorn");
        Races().ActiveAvatar("two");
        End();

        // The first computer sends its offline day on, and the second joins it with its own. Only
        // the carry at the end of the loop brings the joined state back.
        Begin(here, day.AddDays(1).AddHours(4));
        End();
        CarryTheCloud(here, there);
        foreach (string computer in (string[])[there, here])
        {
            Begin(computer, day.AddDays(1).AddHours(6));
            // The gifts of both sides add up, 300 and 50, so neither balance may simply replace
            // the other. Each avatar and the pass was gained on one side only and must be found on
            // both.
            Assert.Equal((coins + 350, true, true, true),
                (EconomyManager.Instance.CurrentMoney, Races().IsAvatarOwned("one"), Races().IsAvatarOwned("two"), Races().HasPass));
            // The cards were bought six and four hours before, which leaves about 6.75 and 6.83 of
            // seven days.
            Assert.InRange(DaysLeft("iap_subscribe_weeklycard"), 6.5, 7);
            Assert.InRange(DaysLeft("iap_subscribe_unicorn"), 6.5, 7);
            End();
            CarryTheCloud(there, here);
        }
    }

    /// <summary>The cloud answers when the player is already in his new zoo, and he does not want to leave it now.</summary>
    [Fact]
    public void Who_says_not_now_finds_his_other_zoo_at_the_next_start()
    {
        static int Animals() => ZooManager.Instance.AnimalCountTotal_AlreadyGet();
        Begin(here, day, "late");
        int others = Animals();
        End();
        Begin(there, day.AddHours(1), "zoo", online: false);
        int own = Animals();
        End();
        CarryTheCloud(here, there);
        // The late answer finds the player already in his zoo, so the game has to ask before it
        // swaps it.
        Begin(there, day.AddHours(2), answerSeconds: 20);
        PlayUntil(OstrixDialogUI.HasAnyDialog, atMost: 60);
        Scene.First<OstrixDialogUI>()!.OnCancelClick();
        Frames(200);
        Assert.Equal(own, Animals());
        End();
        // The refusal holds only for that visit: this start takes the other zoo without asking.
        Begin(there, day.AddHours(3));
        Assert.False(OstrixDialogUI.HasAnyDialog());
        // The upper end allows for animals of his own zoo that are kept beside the others.
        Assert.InRange(Animals(), others, others + own);
        End();
    }

    [Fact]
    public void Who_signs_out_is_signed_out_until_he_signs_in_again()
    {
        Begin(here, day, "zoo");
        Assert.True(LoginManager.Instance.IsLogin());
        LoginManager.Instance.Logout(null);
        Frames(60);
        End();
        // The online start would sign him in by itself, so signing out has to be remembered across
        // starts.
        Begin(here, day.AddHours(1));
        Assert.False(LoginManager.Instance.IsLogin());
        LoginManager.Instance.Login(null);
        Frames(60);
        End();
        // His own login has lifted that again, and this start signs him in without being told to.
        Begin(here, day.AddHours(2));
        Assert.True(LoginManager.Instance.IsLogin());
        End();
    }
}
