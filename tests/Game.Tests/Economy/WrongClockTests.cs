namespace Game.Tests.Economy;

/// <summary>
/// The player buys things, earns coins and starts everything that takes time at eight in the evening. Then the game is started once with a wrong
/// clock, and he comes back at one in the night.
/// </summary>
public sealed class WrongClockTests : Offers.DaysGame
{
    static readonly DateTime eight = new(2027, 10, 24, 20, 0, 0, DateTimeKind.Utc);

    static SubscribeManager Cards => SubscribeManager.Instance;
    static PVPDataController Races => PVPManager.Instance.data;
    static DailyCheckInManager Calendar => DailyCheckInManager.Instance;
    static DailyMissionDataController Challenges => DailyMissionManager.Instance.dataController;
    static BreedingItemData Nest => BreedingManager.Instance.breedingData.activeBreedList[0];

    void Begin()
    {
        // A player who has played before is recognised by his hours of play.
        Come(eight.AddMinutes(-10));
        Leave();
        Come(eight);
        AnswerGreetings();
        PlayUntil(Calendar.IsEnable, atMost: 5);
        Calendar.ShowMainUI();
        PlayUntil(static () => !Calendar.IsCanPush(), atMost: 10);
        AnswerGreetings();
        Cards.UnlockSubscribeById("iap_subscribe_unicorn");
        Cards.UnlockSubscribeById("iap_subscribe_weeklycard");
        AnswerGreetings();
        Races.ActiveUnlimitTime(3);
        SpecialEventManager.Instance.Festival!.EarnTokens(430);
        Challenges.GetUnselectedMissions()[0].AddProgress(100_000);
        Nest.Breeding(AnimalManager.Instance.GetAnimalVariant("zebra3"));
        Nest.ReduceTime(Nest.GetBreedingTime() - SecondsIn.Hour);
        foreach (string timer in (string[])["cruiseStarted", "dailyEventTimer"]) EventTimer.Instance.StartEventTimer(timer);
        Leave();
    }

    /// <summary>Starts the game once with a wrong clock. Trials and buffs that are given then also have to last as long as they should.</summary>
    void StartOnce(DateTime says, int hoursAhead)
    {
        Come(says, hoursAhead: hoursAhead);
        TryManager.Instance.SetStandaloneRewardTarget("crown", 3, isSubscribe: false);
        BuffManager.Instance.AddBuff("buff_moregold50", SecondsIn.Day);
        for (int second = 0; second < 10; second++) Loop.Frame(1);
        Leave();
    }

    /// <summary>
    /// What the player has at one in the night. A clock that is ahead may bring some things early, such as a baby. Coins that wait to be collected
    /// are included.
    /// </summary>
    string State()
    {
        static string Hours(int seconds) => $"{Math.Round(Math.Max(0, seconds) / 3600.0)} h";
        static string Days(int seconds) => $"{Math.Round(Math.Max(0, seconds) / 86400.0)} d";
        Come(eight.AddHours(5));
        PlayUntil(Calendar.IsEnable, atMost: 5);
        Calendar.ShowMainUI();
        PlayUntil(static () => !Calendar.IsCanPush(), atMost: 10);
        AnswerGreetings();
        int waiting = Challenges.GetUnselectedMissions().Where(static challenge => challenge is { IsFinish: true, IsGetReward: false })
            .Sum(static challenge => Challenges.GetMissionReward(ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel(), challenge.difficulty));
        Assert.InRange(DailyEventManager.Instance.GetTimeRemaining(), 1, 86_400);
        string state = string.Join(" | ", string.Join(' ', Cards.curentActiveList.Select(static card => Hours(Cards.SecondsLeft(card)))),
            Hours(Races.PlayUnlimitTime), Calendar.data.CumulativeDays,
            Hours(ZooManager.Instance.TimeLeftOnCruise), EconomyManager.Instance.CurrentMoney + waiting,
            SpecialEventManager.Instance.Festival!.tokensCollected.Value,
            Nest.activeBreedId.Value == "" ? "born" : "in the nest", Challenges.ToClaim, Days(TryManager.Instance.GetTimeLeft("crown")),
            Days(BuffManager.Instance.GetBuffData(BuffType.MoreGold)?.SecondsLeft ?? 0));
        NothingWentWrong();
        Leave();
        return state;
    }

    [Fact]
    public void One_start_with_a_wrong_clock_costs_nothing_and_wins_nothing()
    {
        (string Name, DateTime Says, int HoursAhead)[] clocks =
        [
            ("right", eight, 0), ("1970", new(1970, 1, 1, 0, 5, 0, DateTimeKind.Utc), 0), ("2020", eight.AddYears(-7), 0), ("2100", eight.AddYears(73), 0),
            ("an hour back", eight.AddHours(-1), 0), ("an hour ahead", eight.AddHours(1), 0),
            ("a day back", eight.AddDays(-1), 0), ("a day ahead", eight.AddDays(1), 0),
            ("a year back", eight.AddYears(-1), 0), ("a year ahead", eight.AddYears(1), 0),
            ("a leap day", new(2028, 2, 29, 10, 0, 0, DateTimeKind.Utc), 0), ("summer time", eight.AddMinutes(30), 1),
        ];
        Begin();
        string saved = NewFolder();
        CopyFolder(folder, saved);
        var table = new List<string>();
        foreach (var (name, says, hoursAhead) in clocks)
        {
            Directory.Delete(folder, recursive: true);
            CopyFolder(saved, folder);
            StartOnce(says, hoursAhead);
            table.Add(State());
        }
        Assert.Equal(string.Join('\n', clocks.Select(clock => $"{clock.Name}: {table[0]}")),
            string.Join('\n', clocks.Zip(table, static (clock, state) => $"{clock.Name}: {state}")));
    }
}
