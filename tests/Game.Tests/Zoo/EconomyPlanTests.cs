using System.Text;

namespace Game.Tests.Zoo;

/// <summary>
/// Plays the economy of the first ten hours: two hours at first, then an hour a day in three visits. Runs are told by what
/// they bring; everything else is bought and earned in the real zoo.
/// </summary>
public sealed class EconomyPlanTests : ZooGame
{
    /// <summary>As measured on the bot when it was made to fall after some 800 metres. A "run" stands for all rides of these minutes.</summary>
    const int MinutesOfARun = 3, CratesOfARun = 13, RunsForASkin = 3;

    /// <summary>New animals draw more than larger pens: a level of a pen is bought when it costs little beside them.</summary>
    const int Patience = 3;

    static EconomyManager Purse => EconomyManager.Instance;
    static int Pens => AnimalManager.Instance.GetAnimalsMeta().Count(static s => s.enclosureBuilt.Value);

    int runs;

    public EconomyPlanTests()
    {
        Regular.UnlockWorld();
        Own("buffalo0", "zebra0");
    }

    [Fact]
    public void The_first_ten_hours_go_as_planned()
    {
        var diary = new StringBuilder();
        bool asPlanned = true;
        foreach (var planned in Milestone.All)
        {
            while (runs * MinutesOfARun < planned.Hours * 60) Play();
            var reached = new Milestone(planned.Hours, Regular.GetAirshipUpgradeLevel(), Pens, Owned.AnimalCountTotal_AlreadyGet());
            asPlanned &= Near(reached.AirshipLevel, planned.AirshipLevel) && Near(reached.Pens, planned.Pens) && Near(reached.Animals, planned.Animals);
            diary.AppendLine($"{reached}, {Purse.CurrentMoney} coins, a tour pays {Owned.GetAverageTourValue()}");
        }
        Assert.True(asPlanned, "content/Zoo/FirstTenHours.csv says otherwise:\n" + diary);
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

    /// <summary>By one, or by a tenth.</summary>
    static bool Near(int reached, int planned) => Math.Abs(reached - planned) <= Math.Max(1, planned / 10);

    void Play()
    {
        bool isNewVisit = runs * MinutesOfARun >= 120 && runs * MinutesOfARun % 20 < MinutesOfARun;
        Pass(TimeSpan.FromMinutes(isNewVisit ? 8 * 60 : MinutesOfARun));
        runs++;
        Purse.EarnMoney(CratesOfARun * new CoinBonuses().Apply(Purse.GetCrateValue(Regular.LastUnlockedAreaIdx)), "run", "");
        Catch();
        if (Owned.TimeLeftOnCruise < 1) Cruise();
        while (Buy()) { }
    }

    /// <summary>A new species is easily told from the herd; another skin takes some runs.</summary>
    void Catch()
    {
        var met = AnimalManager.Instance.GetAnimalsMeta().Where(static s => s.area != Area.Tutorial && Regular.IsAnimalUnlocked(s.genusName)).ToList();
        var next = met.Select(static s => s.animalVariantsMeta[0]).FirstOrDefault(static v => !Owned.HasAnimal(v));
        if (next is null && runs % RunsForASkin == 0)
            next = met.SelectMany(static s => s.animalVariantsMeta).Where(static v => v.ShouldBeCounted() && !Owned.HasAnimal(v)).MaxBy(static v => v.spawnChance);
        if (next is not null) Own(next.id);
    }

    static void Cruise()
    {
        Purse.EarnMoney(Owned.GetAverageTourValue(), "cruise", "");
        Owned.cruiseCount.Value++;
        EventTimer.Instance.StartEventTimer("cruiseStarted");
    }

    /// <summary>The cheapest step that leads on: a pen, the next level of the airship, or what that level still asks for.</summary>
    static bool Buy()
    {
        var steps = new List<(int Price, Action Take)>();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (Owned.GetGenusAnimalCount(species, false, true) > 0)
                if (!species.enclosureBuilt.Value) steps.Add((Owned.GetBuildCost(species), () => Owned.UpgradeGenus(species.genusName, false)));
                else if (!Owned.IsGenusMaxLevel(species)) steps.Add((Owned.GetGenusNextUpgradeCost(species.genusName) * Patience, () => Owned.UpgradeGenus(species.genusName, false)));
        if (Regular.IsCurrentUpgradeReady(false))
            steps.Add((LevelSpawner.Instance.GetNextUnlockCost(Regular.GetNextUpgrade(), Regular.CurrentWorld!.area), static () => Regular.UpgradeShip(false)));
        if (steps.Count == 0) return false;
        var best = steps.MinBy(static s => s.Price);
        if (!Purse.CheckIfCanMakePayment(best.Price)) return false;
        int before = Purse.CurrentMoney;
        best.Take();
        return Purse.CurrentMoney < before;
    }
}
