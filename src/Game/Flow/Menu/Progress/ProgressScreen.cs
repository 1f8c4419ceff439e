namespace Trovano;

/// <summary>Shows how much of the game the player has done: in all worlds together and in each world, with a few other numbers.</summary>
public sealed partial class ProgressScreen : Component
{
    /// <summary>How many parks the zoo can have.</summary>
    const int Parks = 5;

    static readonly (string Term, Func<StatsManager, CloudInt> Count)[] randomStatistics =
    [
        ("progressCoinsCollected", static s => s.coinsCollected),
        ("progressObstaclesJumped", static s => s.obstaclesJumped),
        ("progressObstaclesSmashed", static s => s.obstaclesSmashed),
        ("progressAnimalsSmashed", static s => s.animalsSmashed),
        ("progressAnimalsEaten", static s => s.animalsEaten),
        ("progressJumpsLanded", static s => s.jumpsLanded),
        ("progressCratesSmashed", static s => s.cratesSmashed),
    ];

    public ProgressScreenWorld[] worlds = [];

    public void UpdateProgress()
    {
        Collected all = default;
        foreach (var world in worlds)
        {
            world.UpdateProgress();
            all += world.Collected;
        }
        PutClosedWorldsLast();
        int hats = HatManager.Instance.numberOfUnlockedHats, hatTarget = Math.Max(all.HatTarget, hats);
        animalsFound.Show(all.Found, all.Animals);
        babiesFound.Show(all.Babies, all.PossibleBabies);
        enclosure.Show(all.Upgrades, all.UpgradeSlots);
        var (won, allHats) = HatManager.Instance.Collection;
        hatsUnlocked.Show(won, allHats);
        lassosUnlocked.Show(LassoManager.Instance.GetUnlockedLassoCount(), LassoManager.Instance.GetLassoCount());
        int bosses = BossMissionManager.Instance.bossMissions.Count, endangered = AOTDManager.Instance.GetAOTDAnimalCount();
        bossMission.Show(Math.Min(all.Bosses, bosses), bosses);
        endangeredAnimalsFound.Show(all.Endangered, endangered);
        endangeredBabiesFound.Show(all.EndangeredBabies, endangered);
        int built = ShowParks(out int parkTarget);

        // Parks count even before they can be built, so the player cannot reach 100 percent without them.
        int percent = Collected.Percent(all.Upgrades + all.Babies + all.Found + hats + built,
            all.PossibleBabies + all.UpgradeSlots + all.Animals + hatTarget + parkTarget);
        totalPercentageText.Value = Texts.Format("percent", percent);
        totalRing.Part = percent / 100f;
        ShowNumbers();
        FitTheCard();
    }

    /// <summary>Closed worlds are low cards. They stand behind the others, because between them they would leave holes in a wide window.</summary>
    void PutClosedWorldsLast()
    {
        int place = worlds.Min(static world => world.Object.SiblingIndex);
        foreach (var world in worlds.OrderBy(static world => !world.IsAreaUnlocked())) world.Object.SiblingIndex = place++;
    }

    public override void OnEnable() => Run(AlignWords());

    /// <summary>Gives the texts on all bars the same size, after their boxes are laid out.</summary>
    Steps AlignWords()
    {
        yield return NextFrame;
        TextGroupFit.Apply(Object.All<ProgressLine>().Select(static line => line.text));
    }

    /// <summary>Makes the card as high as its visible bars need.</summary>
    void FitTheCard()
    {
        var bars = animalsFound.Object.Parent!;
        int shown = 0;
        foreach (var bar in bars.Children) shown += bar.On ? 1 : 0;
        bars.Parent!.Rect.SetSize(height: MathF.Max(Ring + 40, shown * 44 + 24));
    }

    int ShowParks(out int target)
    {
        var parks = ParkManager.Instance;
        target = Parks * parks.parkLevelMax + Parks;
        bool open = parks.AreParksUnlocked();
        int built = open ? Enumerable.Range(1, Parks).Sum(park => parks.GetParkLevel(park) + 1) : 0;
        this.parks.Show(built, open ? target : 0);
        return built;
    }

    void ShowNumbers()
    {
        int metres = worlds.Sum(static world => world.BestMetres);
        if (metres > 0) Tell(totalLongestRunText, "progressHighScoreTotal", metres);
        else totalLongestRunText.Value = ProgressScreenWorld.FirstRecord;
        Tell(totalMoneyEarnedText, "progressEarned", StatsManager.Instance.moneyEarned.Value);
        Tell(totalZooValueText, "progressZooValue", ZooManager.Instance.GetTotalTicketCost(false));
        Tell(totalMissionsCompletedText, "progressMissionsCompleted", MissionManager.Instance.GetMissionControllers().Sum(static m => m.PaidOnAllItsWorlds));
        var drawn = randomStatistics.ToArray();
        World.Dice.Shuffle(drawn);
        foreach (var (i, text) in randomStatisticText.Index()) Tell(text, drawn[i].Term, drawn[i].Count(StatsManager.Instance).Value);
    }

    static void Tell(Text text, string term, int number) => text.Value = Texts.Format(term, $"{number:N0}");
}
