namespace Trovano;

// How the results appear: the numbers count up, then the record is celebrated, and the coins fly into the purse.
public sealed partial class UIResults
{
    const float RollSeconds = 0.9f, TicksPerSecond = 12, BeforeCoins = 0.15f;

    /// <summary>In metres. After a shorter ride the title is a consolation.</summary>
    const int WorthPraising = 150;

    FlyingCoins? flight;

    public Text? title, distance, coins, coinsName, ridden, bestName, bestText, hatText;
    public LocalizeConcat? hatLabel;
    public Bar? best, hat;
    public GameObject? record, confetti, goal, nextHat, caughtRoot, retry, noEnergy;
    public CoinCounterUI? purse;

    /// <summary>How many coins are new. It stands beside the purse, which already contains them.</summary>
    public GameObject? brought;

    public Image? cup;
    public UIRect? coinSource;

    /// <summary>The number of metres that fills the bar: the record, or the shortest ride that would count as one.</summary>
    static int Goal => Math.Max(GM.BestMetres, GM.ShortestRecord);

    static string Unit => Texts.Get("Meter");

    static string Praise => Game switch
    {
        { Ride.RecordBeatenBy: > 0 } => "resultsRecord",
        { Ride.IsNearRecord: true } => "resultsSoClose",
        { RunMetres: < WorthPraising } => "resultsTumble",
        _ => "resultsRide",
    };

    Steps Celebrate()
    {
        int earned = AdManager.Instance.EachRunMoney;
        SetTheStage();
        brought.Live?.On = earned == 0;
        yield return All(Roll(earned));
        if (Game.Ride.RecordBeatenBy > 0) CheerTheRecord();
        yield return RealSeconds(BeforeCoins);
        if (earned > 0) FillThePurse(earned);
    }

    void SetTheStage()
    {
        AudioGlobal.StartMusicResults();
        flight.Live?.Object.Destroy();
        title.Live?.Write(Texts.Get(Praise));
        bestText.Live?.Write($"{Goal:n0} {Unit}");
        // If there is no record yet, the row shows from where on there can be one.
        bool isFirst = GM.BestMetres < GM.ShortestRecord;
        cup.Live?.Sprite = isFirst ? "flag" : "trophy";
        goal.Live?.Sized(0, isFirst ? ResultsScreen.FirstGoalHeight : ResultsScreen.GoalHeight);
        bestName.Live?.Value = Texts.Get(isFirst ? "resultsFirstRecord" : "resultsBestRide");
        // A ride without coins gets another text, because many players wonder why metres and animals bring none.
        coinsName.Live?.Term = AdManager.Instance.EachRunMoney > 0 ? "resultsCoins" : "resultsNoCoins";
        // Most bosses have no crates on their tracks, so the advice to smash some would be of no use.
        coinSource.Live?.Object.Parent!.On = !BossMissionManager.IsBossAbout || AdManager.Instance.EachRunMoney > 0;
        ShowHonours(false);
        // A new record is in the title, and has a bar of its own.
        goal.Live?.On = Game is { IsForTheRecord: true, Ride.RecordBeatenBy: 0 };
        retry.Live?.On = !UIController.IsOutOfPlays;
        noEnergy.Live?.On = UIController.IsOutOfPlays;
        ShowCaught();
    }

    void ShowHonours(bool shown)
    {
        record.Live?.On = shown;
        confetti.Live?.On = shown;
    }

    /// <summary>Shows the caught animals, new species first. If there are too many, the last card shows how many more.</summary>
    void ShowCaught()
    {
        const int most = 4, fillTheRow = 3;
        if (caughtRoot?.Find("Animals") is not { } row) return;
        foreach (var old in row.Children) old.Destroy();
        var caught = Game.Ride.Caught.OrderByDescending(IsNewSpecies).ToArray();
        int shown = caught.Length > most ? most - 1 : caught.Length;
        for (int i = 0; i < shown; i++) row.Add(CaughtCard.Build(caught[i], i, wide: caught.Length < fillTheRow, IsNewSpecies(caught[i])));
        if (shown < caught.Length) row.Add(CaughtCard.More(caught.Length - shown, shown));
        caughtRoot.Live?.On = shown > 0;
        ShowNextHat(isWanted: shown == 0);
    }

    /// <summary>True if the zoo has no other animals of this species than those from this ride.</summary>
    static bool IsNewSpecies(AnimalVariantMetaBase animal) =>
        ZooManager.Instance.GetGenusAnimalCount(animal.genusName) <= Game.Ride.Caught.Count(other => other.genusName == animal.genusName);

    /// <summary>
    /// Shows how near the next hat is. That makes a ride worth something even if no animal was caught. Hidden when the player has all hats.
    /// </summary>
    void ShowNextHat(bool isWanted)
    {
        var hats = HatManager.Instance;
        var species = isWanted && hats.HasRandomHat() ? NearestToAHat(hats) : null;
        nextHat.Live?.On = species is not null;
        if (species is null) return;
        hatLabel.Live?.Say("resultsNextHat", species.LocalizationTermName);
        hatText.Live?.Write($"{hats.GetExperienceInCurrentLevel(species)} / {hats.GetExperienceRequiredForCurrentLevel(species)}");
        hat.Live?.Part = hats.CurrentLevelPercentageComplete(species);
    }

    /// <summary>Before the first landing in a world all species are equally far from it, and the player hears of the one that he rode.</summary>
    static AnimalMeta? NearestToAHat(HatManager hats)
    {
        var here = LevelSpawner.Instance.LoadedArea;
        var nearest = hats.GetMostProgressedAnimalInArea(here);
        if (nearest is null || hats.CurrentLevelPercentageComplete(nearest) > 0 || Player.Instance.steed.Live?.animalVariantMeta is not { } steed)
            return nearest;
        return AnimalManager.Instance.GetAnimalMeta(steed.genusName) is { } own && own.area == here && !hats.IsMaxLevel(own) ? own : nearest;
    }

    Steps Roll(int earned)
    {
        int ticks = 0;
        for (float time = 0; time < RollSeconds; time += Time.RealStep)
        {
            ShowNumbers(1 - MathF.Pow(1 - time / RollSeconds, 3), earned);
            if ((int)(time * TicksPerSecond) > ticks) AudioGlobal.UICounter(ticks++);
            yield return NextFrame;
        }
        ShowNumbers(1, earned);
    }

    void ShowNumbers(float rolled, int earned)
    {
        int metres = (int)(Game.RunMetres * rolled);
        distance.Live?.Write($"{metres:n0} {Unit}");
        coins.Live?.Write($"+{(int)(earned * rolled):n0}");
        ridden.Live?.Write($"{(int)MathF.Ceiling((Player.Instance.jumpCount + 1) * rolled)}");
        best.Live?.Part = (float)metres / Goal;
    }

    void CheerTheRecord()
    {
        const float swell = 1.25f, seconds = 0.35f;
        ShowHonours(true);
        AudioGlobal.UIPartyBurst();
        if (distance.Alive) Run(Auto.Pop(distance.Object, swell, seconds, Ease.BackOut, unscaled: true));
    }

    void FillThePurse(int earned)
    {
        const int mostInTheAir = 12;
        if (coinSource is null || purse?.Object.Find("Icon") is not { } opening) return;
        flight = Kit.FlyCoins(Object, coinSource, opening.Rect, count: Math.Min(earned, mostInTheAir));
        flight.Landed.Add(this, static r => r.brought.Live?.On = true);
    }
}
