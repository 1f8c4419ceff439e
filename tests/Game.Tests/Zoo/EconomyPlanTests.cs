using System.Text;

namespace Game.Tests.Zoo;

/// <summary>
/// Plays the economy of the first ten hours: two hours at first, then an hour a day in three visits. Runs are told by what
/// they bring; everything else is bought and earned in the real zoo.
/// </summary>
public sealed class EconomyPlanTests : ZooGame
{
    /// <summary>Measured with the bot, which was made to fall after some 800 metres. A "run" stands for all rides of three minutes.</summary>
    const int MinutesOfARun = 3, CratesOfARun = 40;
    const float ChanceMetInARun = 0.07f;

    static EconomyManager Purse => EconomyManager.Instance;
    static int Pens => AnimalManager.Instance.GetAnimalsMeta().Count(static s => s.enclosureBuilt.Value);

    readonly Errand[] errands = [.. Errand.All().Where(static errand => errand is OpenTheZoo or GrowTheShip or PenErrand)];
    int runs, runsSearched;

    public EconomyPlanTests()
    {
        Regular.UnlockWorld();
        Own("buffalo0", "zebra0");
        // Races stand beside the plan; a late level asks for some.
        (PVPManager.Instance.userData.gameUserId, PVPManager.Instance.data.PlayCount) = ("1", 10);
    }

    [Fact]
    public void The_first_ten_hours_go_as_planned()
    {
        StringBuilder rows = new(), diary = new();
        bool asPlanned = true;
        foreach (var planned in Milestone.All)
        {
            while (runs * MinutesOfARun < planned.Hours * 60) Play();
            var reached = new Milestone(planned.Hours, Regular.GetAirshipUpgradeLevel(), Pens, Owned.AnimalCountTotal_AlreadyGet());
            asPlanned &= Near(reached.AirshipLevel, planned.AirshipLevel) && Near(reached.Pens, planned.Pens) && Near(reached.Animals, planned.Animals);
            rows.AppendLine(FormattableString.Invariant($"{reached.Hours},{reached.AirshipLevel},{reached.Pens},{reached.Animals}"));
            diary.AppendLine($"After {reached.Hours} hours {Purse.CurrentMoney} coins, and a tour pays {Owned.GetAverageTourValue()}");
        }
        Assert.True(asPlanned,
            $"The pace has changed, as it does with a new species or price. If that is meant, write these rows into content/Zoo/FirstTenHours.csv:\n{rows}\n{diary}");
    }

    [Fact]
    public void No_level_is_a_dead_end_or_keeps_the_player_for_more_than_two_hours()
    {
        const int patience = 120 / MinutesOfARun;
        while (!Regular.IsAtMaxUpgrade())
        {
            var (level, reachedAt) = (Regular.GetAirshipUpgradeLevel(), runs);
            while (Regular.GetAirshipUpgradeLevel() == level && runs - reachedAt < patience) Play();
            Assert.True(Regular.GetAirshipUpgradeLevel() > level, $"Level {level} holds the player, with {Purse.CurrentMoney} coins");
        }
        NothingWentWrong();
    }

    /// <summary>The two numbers may differ by one, or by a tenth.</summary>
    static bool Near(int reached, int planned) => Math.Abs(reached - planned) <= Math.Max(1, planned / 10);

    void Play()
    {
        bool isNewVisit = runs * MinutesOfARun >= 120 && runs * MinutesOfARun % 20 < MinutesOfARun;
        Pass(TimeSpan.FromMinutes(isNewVisit ? 8 * 60 : MinutesOfARun));
        runs++;
        Purse.EarnMoney(CratesOfARun * new CoinBonuses().Apply(Purse.GetCrateValue(Regular.LastUnlockedAreaIdx)), "run", "");
        Catch();
        DoAMission();
        // Challenges, gifts and films bring ten gifts of coins an hour.
        Purse.EarnMoney(RewardManager.Instance.RewardCoin / 2, "gifts", "");
        while (RunErrand()) { }
    }

    /// <summary>In the newest world. A new species is easy to find in the herd, and another skin takes as long as it is rare.</summary>
    void Catch()
    {
        var missing = AnimalManager.Instance.GetAnimalsMeta()
            .Where(static s => s.area == Regular.CurrentWorld!.area && Regular.IsAnimalUnlocked(s.genusName))
            .SelectMany(static s => s.animalVariantsMeta)
            .Where(static v => v.ShouldBeCounted() && !Owned.HasAnimal(v))
            .ToLookup(static v => v.animalVariantRarity == AnimalVariantRarity.COMMON);
        if (missing[true].FirstOrDefault() is { } species) Own(species.id);
        if (missing[false].MaxBy(static v => v.spawnChance) is not { } skin || ++runsSearched * skin.spawnChance < ChanceMetInARun) return;
        Own(skin.id);
        runsSearched = 0;
    }

    /// <summary>One mission in each run, as long as there are any.</summary>
    static void DoAMission()
    {
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        missions.TrackRefreshMissions();
        if (missions.trackedMissions.Find(static slot => !slot.IsComplete) is not { } slot) return;
        slot.OnComplete();
        MissionManager.Instance.RewardMission(slot.slotIdx, resolveRewards: true);
    }

    static void Cruise()
    {
        Purse.EarnMoney(Owned.GetAverageTourValue(), "cruise", "");
        Owned.cruiseCount.Value++;
        EventTimer.Instance.StartEventTimer("cruiseStarted");
    }

    /// <summary>Spends coins on whatever the bot would go home for. False if there is nothing.</summary>
    bool RunErrand()
    {
        int before = Purse.CurrentMoney;
        switch (errands.FirstOrDefault(static errand => errand.IsDue))
        {
            case OpenTheZoo: Cruise(); break;
            case GrowTheShip: Regular.UpgradeShip(usePoint: false); break;
            case PenErrand { Pen: { } pen }: Owned.UpgradeGenus(pen.genusName, prepaidUpgrade: false); break;
        }
        return Purse.CurrentMoney != before;
    }
}
