/*
 * Checks what the game does when a child's playing time nears its end or is over. The tests start
 * a 12-year-old shortly before 13:00 UTC, let minutes pass, and look at the AntiAddictionUI: a
 * warning has a button to go back, and the final notice only one to quit. During an ordinary ride
 * either notice waits until the ride is over, and time stands still while it is shown. Other tests
 * follow what is saved across such a break: coins, race tickets, timed goods and the child's data.
 */
using Publisher;

namespace Game.Tests.China;

/// <summary>Minors may play until 21:00 in Beijing, which is 13:00 UTC.</summary>
public class PlayHourTests : ChinaGame
{
    static AntiAddictionUI? Notice => Scene.Root.All<AntiAddictionUI>().FirstOrDefault();

    /// <summary>
    /// The hour is UTC, on Friday 5 June 2026. For example, 12:52 is 20:52 in Beijing and leaves
    /// eight minutes to play.
    /// </summary>
    static void EnterAsAChild(string hour)
    {
        Open("CT", "zoo", DateTime.Parse($"2026-06-05T{hour}", System.Globalization.CultureInfo.InvariantCulture));
        GoIn(age: 12);
    }

    [Fact]
    public void A_ride_may_run_past_the_hour_but_no_other_begins_and_nothing_is_lost()
    {
        EnterAsAChild("12:52:00");
        // Eight minutes before the end the warning is already up on arrival. It has to be
        // dismissed before the ride can start.
        Assert.True(Notice is { QuitButton.On: false, BackButton.On: true });
        AntiAddictionManager.Instance.PopupNextAntiAddictionUI();
        int coins = EconomyManager.Instance.CurrentMoney;
        Ride();
        // Nine minutes from 12:52 lead past 13:00, but the ride is still going on, so no notice
        // may appear yet.
        Pass(TimeSpan.FromMinutes(9));
        Frames(30);
        Assert.Null(Notice);

        // These coins are earned after the hour has passed and must still be there when the player
        // comes back.
        EconomyManager.Instance.EarnMoney(77, "test", "ride");
        GM.Instance.Retry();
        Frames(5);
        Assert.True(Notice is { QuitButton.On: true, BackButton.On: false });
        // The clock is compared over thirty frames to show that the game stands still behind the
        // notice.
        double now = Time.Now;
        Frames(30);
        Assert.Equal(now, Time.Now);

        AntiAddictionManager.Instance.QuitGame();
        Frames(20);
        Assert.True(Loop.HasQuit);
        ComeBack(daysLater: 0);
        Assert.Equal(coins + 77, EconomyManager.Instance.CurrentMoney);
        NothingWentWrong();
    }

    [Fact]
    public void A_race_that_may_not_begin_takes_no_ticket()
    {
        EnterAsAChild("12:52:00");
        AntiAddictionManager.Instance.PopupNextAntiAddictionUI();
        var races = PVPManager.Instance;
        // The race data needs an id and a season before IsEnable can be awaited, and matching is
        // only tried once races are enabled.
        races.data.CreateID();
        races.GetSeasonConfig(null);
        PlayUntil(races.IsEnable, atMost: 5);
        Ride();
        Pass(TimeSpan.FromMinutes(9));
        Frames(30);
        // Tickets are counted just before matching, when the time is already over. The notice must
        // come before a ticket is taken and before a race begins.
        int tickets = races.data.PlayTimesLeft;
        races.StartMatching();
        PlayUntil(static () => Notice is { QuitButton.On: true }, atMost: 40);
        Frames(30);
        Assert.Equal((tickets, false), (races.data.PlayTimesLeft, PVPManager.IsRacing));
    }

    /// <summary>He buys them half an hour before the end of his Sunday, and may come again on Friday.</summary>
    [Fact]
    public void What_a_child_has_for_a_while_does_not_run_out_while_he_is_shut_out()
    {
        string folder = NewFolder();
        Open("XIAOMI", "late", new(2026, 6, 7, 12, 30, 0, DateTimeKind.Utc), folder);
        GoIn(age: 12);
        AdToIAP_DoubleCoins.Instance.OnIapCallBack();
        BuffManager.Instance.AddBuff(BuffType.MoreGold, 2 * SecondsIn.Hour, 50);
        PVPManager.Instance.data.ActiveUnlimitTime(PVPDataController.PVP_PLAY_UNLIMIT_DAY);
        TryManager.Instance.SetStandaloneRewardTarget("jurassic", 3, isSubscribe: false);
        Loop.Quit();

        Open("XIAOMI", at: new(2026, 6, 12, 12, 5, 0, DateTimeKind.Utc), folder: folder);
        GoIn(age: 12);
        // He plays 30 minutes on Sunday up to 13:00 UTC and 5 on Friday from 12:00, which makes
        // 35. Goods counted in days lose the rest of Sunday from 20:30 Beijing time, about 3
        // hours, and the 20 hours of Friday up to 20:05. So 72 hours become about 49, and the days
        // between cost nothing.
        const int minutesPlayed = 35, hoursOfHisDays = 72 - 3 - 20;
        Assert.True(AdToIAP_DoubleCoins.Instance.IsDoubleTime);
        Assert.InRange(BuffManager.Instance.GetBuffData(BuffType.MoreGold)!.SecondsLeft / 60, 120 - minutesPlayed - 2, 120 - minutesPlayed);
        Assert.InRange(PVPManager.Instance.data.PlayUnlimitTime / SecondsIn.Hour, hoursOfHisDays - 1, hoursOfHisDays);
        Assert.InRange(TryManager.Instance.GetTimeLeft("jurassic") / SecondsIn.Hour, hoursOfHisDays - 1, hoursOfHisDays);
    }

    /// <summary>Otherwise a player who goes home instead of riding again could play on.</summary>
    [Fact]
    public void At_home_he_hears_what_waited_for_the_end_of_his_ride()
    {
        EnterAsAChild("12:45:00");
        Ride();
        // At 12:51 the warning is due, but he is riding. It is held back until Retry ends the
        // ride.
        Pass(TimeSpan.FromMinutes(6));
        Frames(30);
        Assert.Null(Notice);
        GM.Instance.Retry();
        Frames(30);
        // The new ride must not have begun to load behind the warning. Only after it is dismissed
        // does the change of place start and, in the next wait, finish.
        Assert.True(Notice is { BackButton.On: true } && !GM.Instance.IsBetweenPlaces);
        double now = Time.Now;
        Frames(30);
        Assert.Equal(now, Time.Now);
        AntiAddictionManager.Instance.PopupNextAntiAddictionUI();
        PlayUntil(static () => GM.Instance.IsBetweenPlaces, atMost: 2);
        PlayUntil(static () => !GM.Instance.IsBetweenPlaces, atMost: 20);

        // Twelve more minutes lead past 13:00 within the second ride. This time he goes home, and
        // the final notice has to meet him there.
        Pass(TimeSpan.FromMinutes(12));
        Frames(30);
        Assert.Null(Notice);
        GM.Instance.TransitionGameToZoo();
        PlayUntil(static () => Notice is not null, atMost: 30);
        Assert.True(GM.Instance.gameState == GameState.Zoo && Notice is { QuitButton.On: true, BackButton.On: false });
        NothingWentWrong();
    }

    /// <summary>During the first lesson the player has no zoo yet in which the notice could wait for him.</summary>
    [Fact]
    public void In_the_first_lesson_he_reads_it_and_goes_on_where_he_was()
    {
        Open("CT", at: new(2026, 6, 5, 12, 45, 0, DateTimeKind.Utc), lesson: true);
        GoIn(age: 12);
        Frames(60);
        TapButton("CharacterSelect/Done");
        PlayUntil(static () => TutorialController.Instance.activeState == eTutorialState.Active, atMost: 3);
        Frames(60);
        Hold(seconds: 0.5f);
        Pass(TimeSpan.FromMinutes(6));
        PlayUntil(static () => Notice is { BackButton.Shown: true }, atMost: 3);
        Frames(60);
        // The position is kept while the notice is open. Moving more than 1 forward after it
        // closes proves that the lesson reacts to touch again.
        var at = Player.Instance.Position;
        Tap(MiddleOf(Notice!.BackButton));
        Frames(30);
        Assert.Null(Notice);
        Hold(seconds: 1);
        Assert.True(Player.Instance.Position.Z > at.Z + 1);
        NothingWentWrong();
    }

    /// <summary>
    /// Presses at the middle of the width and 0.3 of the height, and lets go after 60 frames for
    /// each second, so half a second is 30 frames.
    /// </summary>
    static void Hold(float seconds)
    {
        Input.Feed(0, new(Screen.Width / 2, Screen.Height * 0.3f), down: true);
        Frames((int)(60 * seconds));
        Input.Feed(0, new(Screen.Width / 2, Screen.Height * 0.3f), down: false);
    }

    /// <summary>
    /// Returns only when the game state is Game, so that minutes passed afterwards count as part of
    /// the ride.
    /// </summary>
    static void Ride()
    {
        GM.Instance.TransitionToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 20);
    }

    /// <summary>The register asks only for an age. Nothing else about a player may be asked, saved or sent.</summary>
    [Fact]
    public void What_a_childs_game_leaves_says_nothing_of_a_person()
    {
        var log = new System.Text.StringBuilder();
        void Hear(string line) => log.AppendLine(line);
        Log.Written += Hear;
        string folder = NewFolder();
        try
        {
            Open("OPPO", "zoo", new(2026, 6, 5, 12, 10, 0, DateTimeKind.Utc), folder);
            Assert.Contains("age", GoIn(age: 12));
            Frames(120);
            Loop.Quit();
            // The quotes and colons belong to the patterns: they match keys and text values as
            // JSON writes them, so a nickname that is null passes. The last pattern looks for the
            // name of the account under which the test runs.
            string[] words = ["birth", "idcard", "realname", "surname", "phone\":", "mail\":", "nickname\": \"", System.Environment.UserName + "\""];
            foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
                foreach (string word in words)
                    Assert.False(File.ReadAllText(file).Contains(word, StringComparison.OrdinalIgnoreCase), $"{file} tells \"{word}\"");
            Assert.DoesNotContain(words, word => log.ToString().Contains(word, StringComparison.OrdinalIgnoreCase));
            // The age must be in the saved file. This also shows that the search above had real
            // player data to look through.
            Assert.Contains("\"age\": 12", File.ReadAllText(Path.Combine(folder, "publisher", "players.json")));
        }
        finally
        {
            // The handler is taken off even when an assertion fails, or it would go on collecting
            // lines from later tests.
            Log.Written -= Hear;
        }
    }
}
