/*
 * Checks when rides count for the clans' tournament, how a lost report is sent again, and how a
 * coming round shows at home. Pass moves the clock to the day that a test needs.
 * ClanTournamentController gathers a ride's figures and keeps them in Unsent until the server has
 * them. The tests about cards and buttons need no real round: they hand clanSystemNotification the
 * seconds until one starts.
 */
namespace Game.Tests.Social;

public class ClanTournamentTests : ClanGame
{
    /// <summary>On a clock one hour behind universal time, where the day of the tournament lasts from 12:30:00 to 23:30:00.</summary>
    [Theory]
    [InlineData("2026-12-27T00:30:00", true), InlineData("2026-12-27T00:30:01", false), InlineData("2026-12-28T14:00:00", false)]
    [InlineData("2026-12-27T13:30:00", true), InlineData("2026-12-24T13:45:00", true), InlineData("2026-12-24T13:29:59", false)]
    public void Rides_count_from_Thursday_to_Sunday(string now, bool counts)
    {
        EnterTheZoo();
        var moment = DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture);
        // Passing a whole year at once is only exact to some seconds.
        Pass(moment - Time.Calendar - TimeSpan.FromMinutes(1));
        // Short, and reckoned from the clock as it now stands, so it meets the very second. The
        // cases 00:30:00 and 00:30:01 have different answers.
        Pass(moment - Time.Calendar);
        // Sunday 00:30:00 in universal time is Saturday 23:30:00 on the tournament's clock, the
        // last second that counts. Thursday 13:29:59 is 12:29:59 there, one second too early.
        Assert.Equal(counts, ClanTournamentController.IsTimeCanUpdateProgress());
    }

    [Fact]
    public void A_ride_that_was_lost_on_the_way_is_sent_again_with_its_own_figures()
    {
        LogIn();
        JoinAClan();
        // The first Thursday on which metres count.
        TournamentInfoData? info = null;
        // Goes from Thursday to Thursday until a tournament counts metres in every land and has
        // the clan enrolled.
        for (var day = new DateTime(2026, 1, 8, 14, 0, 0, DateTimeKind.Utc); info is not { type: 1, scene: Area.None, enrollInStatus: 1 }; day = day.AddDays(7))
        {
            // Asks once at 12:00, before the day begins at 13:30 in universal time, and again at
            // 14:00 when it is running.
            Pass(day.AddHours(-2) - Time.Calendar);
            Ask("getTournamentInfo");
            Pass(TimeSpan.FromHours(2));
            // Forgets last week's answer, or the wait below would end at once with old figures.
            info = null;
            Pvp.clanNetController.GetTourNamentInfo(answer => info = answer);
            PlayUntil(() => info is not null, atMost: 5);
        }
        ClanTournamentController.InitData(info);
        var rides = Pvp.clanTournamentController;
        int before = info.leaderboardInfo!.selfScore;
        GM.Instance.BeginTimer();
        // Five ticks of the timer, with the distance growing from 10 to 50, make the 5 seconds
        // that go out with the metres.
        for (int second = 1; second <= 5; second++)
        {
            GM.Instance.finalRunDist = 10 * second;
            GM.Instance.RunTimerDuration();
        }
        Assert.Equal(5, GM.Instance.GameRealRunContinueTime);
        TakeTheServerAway(true);
        rides.UpdateCacheData(EventMissionType.RunDistance, "savannah", 700, save: true);
        rides.UpdateTournamentProgress();
        Frames(120);
        TakeTheServerAway(false);
        // The lost report is kept with both its figures, 700 metres and 5 seconds, and leaves the
        // list only after it has arrived.
        Assert.Equal((700, 5), rides.Unsent.Single());
        rides.UpdateTournamentProgress();
        PlayUntil(() => (int)Ask("getTournamentInfo")["leaderboardInfo"]!["selfScore"]! >= before + 700, atMost: 5);
        Assert.Empty(rides.Unsent);
    }

    [Fact]
    public void Before_a_round_a_card_comes_once_and_a_clock_runs_on_the_button()
    {
        LogIn();
        Pvp.clanSystemNotification.Show(Round(905));
        Assert.Null(Card());
        // The card comes when 900 seconds are left. From 905 that takes 5, so 7 are enough.
        PlayUntil(static () => Card() is not null, atMost: 7);
        Assert.InRange(Scene.First<UIZoo>()!.ClanSeconds, 895, 900);
        Card()!.DestroyNow();
        // Still within the 900 seconds, but the card for round 2 has been shown, so destroying it
        // must not bring another.
        Pvp.clanSystemNotification.Show(Round(890));
        Frames(30);
        Assert.Null(Card());
        Assert.True(Pvp.tournamentNotiData!.moveToMiddle);

        static GameObject? Card() => UIController.Instance.uiAnim!.Object.Find("TournamentNotice");
        static ClanNotificationList Round(int seconds) => new() { tournamentInfo = new() { secToRoundStart = seconds, round = 2 } };
    }

    /// <summary>The clan's button comes beside "Play" for a round, and the one for visitors makes way.</summary>
    [Fact]
    public void Buttons_change_places_only_while_the_player_is_away()
    {
        LogInWithAPet();
        AnswerGreetings();
        var visitors = Scene.First<HomeBoard>()!.visitors.Rect;
        float before = visitors.AnchoredPosition.X;
        Pvp.clanSystemNotification.CheckTournamentNoti(new() { secToRoundStart = 800, round = 2 });
        Frames(90);
        // At home the button keeps its place, even 90 frames after the news. Only a ride and the
        // way back may move it.
        Assert.Equal(before, visitors.AnchoredPosition.X);
        GM.Instance.TransitionZooToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 20);
        GM.Instance.TransitionGameToZoo();
        ArriveAtHome();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
        Frames(5);
        Assert.NotEqual(before, visitors.AnchoredPosition.X);
    }

    /// <summary>A round begins while he rides, and before the next one he leaves his clan.</summary>
    [Fact]
    public void No_clock_of_a_round_stays_on_the_button()
    {
        LogIn();
        Pvp.clanSystemNotification.CheckTournamentNoti(new() { secToRoundStart = 3, round = 2 });
        Frames(30);
        GM.Instance.SetGameState(GameState.Game);
        // The three seconds run out during the ride, and the clock must then stand at 0 and not
        // below.
        Frames(300);
        GM.Instance.SetGameState(GameState.Zoo);
        Assert.Equal(0, Scene.First<UIZoo>(hidden: true)!.ClanSeconds);

        Pvp.clanSystemNotification.CheckTournamentNoti(new() { secToRoundStart = 500, round = 3 });
        Frames(30);
        Assert.InRange(Scene.First<UIZoo>(hidden: true)!.ClanSeconds, 498, 500);
        // No tournament at all, as for a player without a clan, clears the clock at once, without
        // a frame in between.
        Pvp.clanSystemNotification.CheckTournamentNoti(null);
        Assert.Equal(0, Scene.First<UIZoo>(hidden: true)!.ClanSeconds);
    }
}
