namespace Trovano;

// How the ride is told: the numbers roll up, then comes the record, and the coins fly into the purse.
public sealed partial class UIResults
{
    const float RollSeconds = 0.9f, TicksPerSecond = 12, BeforeCoins = 0.15f;

    /// <summary>Metres.</summary>
    const int WorthPraising = 150;

    FlyingCoins? flight;

    public Text? title, distance, coins, coinsName, ridden, bestName, bestText, hatText;
    public LocalizeConcat? hatLabel;
    public Bar? best, hat;
    public GameObject? record, confetti, goal, nextHat, caughtRoot, retry, noEnergy, share;
    public CoinCounterUI? purse;

    /// <summary>Beside the purse, which has counted them since they were found: how many of its coins are new.</summary>
    public GameObject? brought;

    public Image? cup;
    public UIRect? coinSource;

    /// <summary>What the bar measures the ride by: the best one, or the shortest that would count as a record.</summary>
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
        // Nobody holds a record yet: it is where the first one begins.
        bool isFirst = GM.BestMetres < GM.ShortestRecord;
        cup.Live?.Sprite = isFirst ? "flag" : "trophy";
        goal.Live?.Sized(0, isFirst ? ResultsScreen.FirstGoalHeight : ResultsScreen.GoalHeight);
        bestName.Live?.Value = Texts.Get(isFirst ? "resultsFirstRecord" : "resultsBestRide");
        // Metres and animals bring none, and many wonder why.
        coinsName.Live?.Term = AdManager.Instance.EachRunMoney > 0 ? "resultsCoins" : "resultsNoCoins";
        ShowHonours(false);
        // A record is told by the title and by its own bar, which has the button to share it.
        goal.Live?.On = Game is { IsForTheRecord: true, Ride.RecordBeatenBy: 0 };
        share.Live?.On = Game.Ride.RecordBeatenBy == 0;
        retry.Live?.On = !UIController.IsOutOfPlays;
        noEnergy.Live?.On = UIController.IsOutOfPlays;
        ShowCaught();
    }

    void ShowHonours(bool shown)
    {
        record.Live?.On = shown;
        confetti.Live?.On = shown;
    }

    /// <summary>New species come first; for whom the row has no room, a card counts.</summary>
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

    /// <summary>All that the zoo has of it came along on this ride.</summary>
    static bool IsNewSpecies(AnimalVariantMetaBase animal) =>
        ZooManager.Instance.GetGenusAnimalCount(animal.genusName) <= Game.Ride.Caught.Count(other => other.genusName == animal.genusName);

    /// <summary>Every landing brings a hat nearer, even on a ride that brought nobody home, until the player has them all.</summary>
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
        if (nearest is null || hats.CurrentLevelPercentageComplete(nearest) > 0 || Player.Instance.steed.Live?.animalVariantMeta is not { } steed) return nearest;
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
        if (distance.Alive) Run(Auto.ScaleFrom(distance.Object, new(swell), seconds, Ease.BackOut, unscaled: true));
    }

    void FillThePurse(int earned)
    {
        const int mostInTheAir = 12;
        if (coinSource is null || purse?.Object.Find("Icon") is not { } opening) return;
        flight = Kit.FlyCoins(Object, coinSource, opening.Rect, count: Math.Min(earned, mostInTheAir));
        flight.Landed.Add(this, static r => r.brought.Live?.On = true);
    }
}
