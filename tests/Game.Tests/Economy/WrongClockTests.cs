namespace Game.Tests.Economy;

/// <summary>A morning at ten: the player buys, earns and begins whatever takes time. One start with a wrong clock later it is eleven, and then the next day.</summary>
public sealed class WrongClockTests : Offers.DaysGame
{
    static readonly DateTime ten = new(2027, 10, 24, 10, 0, 0, DateTimeKind.Utc);

    static SubscribeManager Cards => SubscribeManager.Instance;
    static PVPDataController Races => PVPManager.Instance.data;
    static DailyCheckInManager Calendar => DailyCheckInManager.Instance;
    static DailyMissionDataController Challenges => DailyMissionManager.Instance.dataController;
    static BreedingItemData Nest => BreedingManager.Instance.breedingData.activeBreedList[0];

    void Begin()
    {
        Come(ten);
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
        foreach (string timer in (string[])["cruiseStarted", "dailyEventTimer"]) EventTimer.Instance.StartEventTimer(timer);
        Leave();
    }

    /// <summary>A clock that is ahead may bring early what would have come anyway: a baby, tomorrow's tokens. Coins count with those that wait.</summary>
    string State(bool isNextDay)
    {
        Come(ten.AddHours(isNextDay ? 25 : 1));
        PlayUntil(Calendar.IsEnable, atMost: 5);
        if (isNextDay)
        {
            Frames(600);
            Calendar.ShowMainUI();
            PlayUntil(static () => !Calendar.IsCanPush(), atMost: 10);
            AnswerGreetings();
        }
        static string Hours(int seconds) => $"{Math.Round(Math.Max(0, seconds) / 3600.0)} h";
        int waiting = Challenges.GetUnselectedMissions().Where(static challenge => challenge is { IsFinish: true, IsGetReward: false }).Sum(static challenge => Challenges.GetMissionReward(ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel(), challenge.difficulty));
        var state = new List<string>
        {
            string.Join(' ', Cards.curentActiveList.Select(static card => Hours(Cards.SecondsLeft(card)))), Hours(Races.PlayUnlimitTime), $"{Calendar.data.CumulativeDays}",
            Hours(ZooManager.Instance.TimeLeftOnCruise), $"{EconomyManager.Instance.CurrentMoney + waiting}",
        };
        if (isNextDay) state.AddRange($"{SpecialEventManager.Instance.Festival!.tokensCollected.Value}", Nest.activeBreedId.Value == "" ? "born" : "in the nest", $"{Challenges.ToClaim}");
        else Assert.InRange(DailyEventManager.Instance.GetTimeRemaining(), 1, 86_400);
        NothingWentWrong();
        Leave();
        return string.Join(" | ", state);
    }

    static void Copy(string from, string to)
    {
        foreach (string file in Directory.GetFiles(from, "*", SearchOption.AllDirectories))
        {
            string copy = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy, overwrite: true);
        }
    }

    [Fact]
    public void One_start_with_a_wrong_clock_costs_nothing_and_wins_nothing()
    {
        (string Name, DateTime Says, int HoursAhead)[] clocks =
        [
            ("1970", new(1970, 1, 1, 0, 5, 0, DateTimeKind.Utc), 0), ("2020", ten.AddYears(-7), 0), ("2100", ten.AddYears(73), 0),
            ("an hour back", ten.AddHours(-1), 0), ("an hour ahead", ten.AddHours(1), 0), ("a day back", ten.AddDays(-1), 0), ("a day ahead", ten.AddDays(1), 0),
            ("a year back", ten.AddYears(-1), 0), ("a year ahead", ten.AddYears(1), 0), ("a leap day", new(2028, 2, 29, 10, 0, 0, DateTimeKind.Utc), 0), ("summer time", ten.AddMinutes(30), 1),
        ];
        Begin();
        string saved = NewFolder();
        Copy(folder, saved);
        string[] right = [State(isNextDay: false), State(isNextDay: true)];
        var (table, expected) = (new List<string>(), new List<string>());
        foreach (var (name, says, hoursAhead) in clocks)
        {
            Directory.Delete(folder, recursive: true);
            Copy(saved, folder);
            Come(says, hoursAhead: hoursAhead);
            Frames(600);
            Leave();
            expected.Add($"{name}: {right[0]} / {right[1]}");
            table.Add($"{name}: {State(isNextDay: false)} / {State(isNextDay: true)}");
        }
        Assert.Equal(string.Join('\n', expected), string.Join('\n', table));
    }
}
