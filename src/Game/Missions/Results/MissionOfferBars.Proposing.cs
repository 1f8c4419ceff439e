using static Trovano.OfferBarType;

namespace Trovano;

// What can be proposed after a ride, and how important it is. Proposals that were made a moment ago become less important.
public sealed partial class MissionOfferBars
{
    internal const int Record = 9;
    const int Ready = 8, Worth = 3, Soon = 2, Hint = 1, None = 0, InTheLesson = 10;
    const int LevelsOfABeginner = 5;

    static ZooManager Zoo => ZooManager.Instance;

    public void OnEndGame()
    {
        UIController.Instance.IsDisplayIapOrVedioAd = offerBarProposals.Exists(static p => p.type == doubleCoins);
        offerBarProposals.AddRange(SpecialEventManager.Instance.GetOfferBarProposals());
        offerBarProposals.AddRange(SpecialBossManager.Instance.GetOfferBarProposals());
        ProposeLevel();
        ProposePen();
        ProposeCruise();
        ProposeHat();
        ProposeHint();
        ProposeBoss();
        if (TutorialController.Instance.activeState == eTutorialState.Savannah && Player.Instance.state == PlayerState.crashed) HelpWithTheLesson();
    }

    void Propose(OfferBarType type, int priority, string? text, Sprite? icon = null, AnimalVariantMetaBase? animal = null) =>
        offerBarProposals.Add(new() { type = type, priority = priority, offerText = text ?? "", buttonIcon = icon, animalVariantMeta = animal });

    void ProposeLevel()
    {
        bool isReady = npsManager.Instance is { IsActive: true } chain
            ? chain.UnlockRequirementsMet(checkCost: true)
            : ZooAirshipUpgradeManager.Instance.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>()
                ?.IsCurrentUpgradeReady(hasMoneyAsWell: true) == true;
        if (isReady) Propose(canUpgradeShip, Ready, Texts.Get("barUpgradeShip"), "map");
    }

    void ProposePen()
    {
        var ship = ZooAirshipManager.Instance.lastAirshipLoaded;
        bool chain = npsManager.Instance.IsActive, samePrices = chain && ABTesting.UnifiedUpgradeCost;
        if (ship != ZooAirshipType.REGULAR && !chain) return;
        if ((samePrices ? Zoo.GetUnifiedEnclosureBuilds() : Zoo.GetExpensiveRequiredHabitat()) is { } species && IsAboard(species))
            ProposeWork("barBuildAHabitat", species, species.LocalizationTermSingular, Zoo.GetBuildCost(species));
        else if ((samePrices ? Zoo.GetUnifiedEnclosureUpgrades() : Zoo.GetExpensiveAffordableUpgrade()) is { enclosureBuilt.Value: true } grown
            && IsAboard(grown))
            ProposeWork("barUpgradeAHabitat", grown, grown.LocalizationTermPlural, Zoo.GetGenusNextUpgradeCost(grown.genusName));

        bool IsAboard(AnimalMeta species) => AnimalManager.Instance.GetAnimalAirshipType(species) == ship;
    }

    void ProposeWork(string term, AnimalMeta species, string called, int cost) => Propose(
        canUpgradeAnimal, SecondsSince(canUpgradeAnimal) <= SecondsIn.Minute ? None : Worth,
        Texts.Format(term, Texts.Get(called), $"{cost:n0}"), "hammer", species.animalVariantsMeta[0]);

    void ProposeCruise()
    {
        if (!npsManager.Instance.IsActive
            && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is ZooAirshipUpgradeControllerMission { CanImprove: true }) return;
        var cruise = NextCruise();
        if (SecondsSince(cruise.type) <= (cruise.type == timeTillCruise ? 2 : 1) * SecondsIn.Minute) cruise.priority = None;
        offerBarProposals.Add(cruise);
    }

    /// <summary>Counts down while the player looks at it, and then becomes the offer to let the visitors in.</summary>
    static OfferBarProposal NextCruise() => Zoo.TimeLeftOnCruise is >= 1 and var left
        ? new() { type = timeTillCruise, priority = Soon, offerText = Texts.Format("barNextCruiseIn", OstrixGameUtils.GetDHM(left, 2)), Now = NextCruise }
        : new() { type = readyForNextCruise, priority = Ready, offerText = Texts.Get("barReadyForNextCruiseBar"), buttonIcon = CruiseScreen.Icon };

    void ProposeHat()
    {
        const float near = 0.95f, half = 0.5f;
        var hats = HatManager.Instance;
        // The results of a ride without a catch show the progress towards a hat themselves.
        if (!GM.Instance.Ride.Caught.Any() || !hats.HasRandomHat()) return;
        if (LevelSpawner.Instance.LoadedWorldMeta is not { } world || hats.GetMostProgressedAnimalInArea(world.area) is not { } species) return;
        float share = hats.CurrentLevelPercentageComplete(species);
        if (share <= near && (share <= half || SecondsSince(expTillHat) <= 5 * SecondsIn.Minute)) return;
        string words = Texts.Format("barExpTillHat",
            hats.GetHatRankString(species), hats.GetExperienceInCurrentLevel(species), hats.GetExperienceRequiredForCurrentLevel(species));
        Propose(expTillHat, SecondsSince(expTillHat) <= 150 ? None : Worth, words);
    }

    void ProposeHint()
    {
        bool early = ZooAirshipUpgradeManager.Instance.GetUserLevel() <= LevelsOfABeginner;
        if (SecondsSince(hint) > (early ? 100 : 200) && HintManager.Instance.GetHint() is { Length: > 0 } words) Propose(hint, Hint, words);
    }

    /// <summary>Only missions of the first ship bring the player nearer to a boss.</summary>
    void ProposeBoss()
    {
        var bosses = BossMissionManager.Instance;
        if (MissionManager.Instance.GetActiveMissionController() is not MissionControllerOfFirstShip { TrackedBossMission: null }
            || !bosses.BossMissionsAvailable()) return;
        if (bosses.MissionsTillNextBossMission() is >= 1 and var left)
            Propose(missionsTillBoss, SecondsSince(missionsTillBoss) > 5 * SecondsIn.Minute ? Soon : None, Texts.Format("barMissionsTillBoss", left + 1));
    }

    /// <summary>
    /// During the first lesson there are two proposals: what the coins are for, as there is no zoo yet, and an advice
    /// that the page has not just given.
    /// </summary>
    void HelpWithTheLesson()
    {
        offerBarProposals.Clear();
        // The page has just told the player to hold on, so "Let go in time" would only confuse him.
        offerBarProposals.Add(new() { type = custom, priority = InTheLesson, offerText = Texts.Get("barCoinsBuild"), picture = "coin" });
        Propose(hint, InTheLesson + 1, GM.Instance.Ride.Fall is { NeverHeldOn: true } fall ? (fall with { NeverHeldOn = false }).Advice
            : Texts.Get(GM.Instance.Ride.Fall is { Cause: FallCause.Thing or FallCause.Wall } ? "africaTutorialHint1" : "africaTutorialHint2"));
    }

    /// <summary>Lets the player share a new record, or tells him how close he came to the old one.</summary>
    /// <param name="difference">Metres beyond the old record; 0 or less if it still stands.</param>
    public void ProposeOffer_NewRecord(int difference)
    {
        if (!ChinaShareUIManager.Instance.ShareButtonIsAvailable()) return;
        if (difference >= 1)
            Propose(newDistRecord, Record, Texts.Format(GM.BestMetres == 0 ? "barFirstRecord" : "barNewDistanceRecord", $"{difference:n0}"), "share");
        else Propose(closeToRecord, Worth, difference == 0 ? Texts.Get("barEqualsRecord") : Texts.Format("barCloseToRecord", $"{-difference:n0}"));
    }

    /// <summary>Does nothing: on a computer there is no shop page to rate the game on.</summary>
    public void ProposeOffer_RateUs() { }

    public void ValidateProposal_EndGameDoubleCoinAd()
    {
        if (UIControllerManager.Instance.endRunDoubleCoinsAdBar() is { } offer) offerBarProposals.Add(offer);
    }
}
