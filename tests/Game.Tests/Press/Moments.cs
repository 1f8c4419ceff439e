/*
 * Brings the game to a moment at which a careless press could cost something. Begin enters a new
 * game as a rich player, plays up to the named moment, and returns how long it lasts and a test of
 * whether it is still there. The caller takes Belongings after Begin, so that what the preparation
 * costs is not counted, and again after pressing. Its numbers are such that less means a loss,
 * which is why orders in the store and strangers already added are entered as negative counts.
 */
using Publisher;

namespace Game.Tests.Press;

/// <summary>Moments in which something appears by itself or after a press, for a player who has much to lose.</summary>
public abstract class Moments : Run.RunGame
{
    /// <param name="Seconds">How long it lasts if nobody presses anything, or until whoever presses on in vain is heard after all.</param>
    protected sealed record Moment(double Seconds, Func<bool> IsStillThere);

    static LocalPublisher Shop => PublisherLink.Publisher;
    static UIController Hud => UIController.Instance;

    protected static Moment Begin(string name)
    {
        // The ending chooses the edition and is then cut off, so "fall in China" enters the
        // Chinese edition and goes on as "fall".
        const string china = " in China";
        Enter(inChina: name.EndsWith(china));
        return name.Replace(china, "") switch
        {
            "fall" => SetOutAndFall(),
            "stored revive" => StoredRevive(),
            "results" => Results(),
            "race" => Race(),
            "photo" => Photo(),
            "match" => Match(),
            "present" => Present(),
            "badges" => Badges(),
            "price" => Price(),
            "visitors" => Visitors(),
            "wheel" => Wheel(),
            _ => throw new ArgumentException(name),
        };
    }

    protected static void Enter(bool inChina = false)
    {
        Log.On = false;
        // One test may enter dozens of games in a row, and each has to begin afresh on the same
        // day.
        Loop.Reset(FirstDay);
        EnterAsOwner(inChina);
    }

    /// <summary>All that a press could cost.</summary>
    protected static Dictionary<string, int> Belongings() => new()
    {
        ["coins"] = EconomyManager.Instance.CurrentMoney,
        ["badges"] = BadgeManager.Instance.Badges,
        ["diamonds"] = EvolutionManager.Instance.Diamond,
        ["race tickets"] = PVPManager.Instance.data.PlayTimesLeft,
        ["dives"] = EnergyManager.Instance.OceanGameCharges,
        ["goldfish"] = EnergyManager.Instance.GoldfishCharges,
        ["energy"] = EnergyManager.Instance.Energy,
        ["revives"] = AdToIAP_Revive.Instance.ReviveResidualCount.Value,
        ["play money"] = -Shop.Store.Orders.Count,
        ["strangers left alone"] = -Scene.Root.All<Button>().Count(static button => button is { Interactable: false, Object.Name: "Add" }),
    };

    protected static void EnterAsOwner(bool inChina = false)
    {
        if (inChina)
        {
            Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Channel = "XIAOMI", Start = "late", Calendar = FirstDay });
            PlayUntil(static () => Scene.First<ChinaStartMenuConroller>() is not null, atMost: 20);
            Frames(20);
            Scene.First<ChinaStartMenuConroller>()!.EnterGame();
            PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 20);
        }
        else EnterTheZoo("late");
        (Shop.Rules.Videos, Shop.Rules.Promotions, Shop.Rules.PlayMoneyAMonth) = (false, [], 100_000);
        PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy = true;
        BadgeManager.Instance.Debug_SkipTutorial();
        // Greetings are answered here, so that they do not cover the moment that a test is about.
        AnswerGreetings();
        EconomyManager.Instance.EarnMoney(50_000, "", "");
        BadgeManager.Instance.EarnBadge(2_000, "");
    }

    protected static void SetOutUnharmed()
    {
        GM.Instance.TransitionToGame();
        Sit();
        Rider.startImmunityTimer = Rider.startImmunityTimerMax;
        // Keeps the rider from falling by accident before the test wants it. FallAfter takes this
        // back.
        CheatOptions.Current.IsInvincible = true;
        Play(1);
    }

    /// <summary>
    /// The condition also acts: on each check during the ride it holds the finger down, until the
    /// rider sits on an animal.
    /// </summary>
    static void Sit() => PlayUntil(static () =>
    {
        if (GM.Instance.gameState == GameState.Game) Hold();
        return GM.Instance.gameState == GameState.Game && Rider.state == PlayerState.riding;
    }, atMost: 60);

    static void FallAfter(float metres)
    {
        Release();
        // Has to come before FallCrash, as SetOutUnharmed has made the rider invincible. The
        // distance is also set first, so that the fall finds it instead of the few metres really
        // ridden.
        CheatOptions.Current.IsInvincible = false;
        GM.Instance.finalRunDist = metres;
        Rider.FallCrash();
    }

    static Moment SetOutAndFall()
    {
        SetOutUnharmed();
        return Fall();
    }

    /// <summary>The offer to ride on stays for five seconds.</summary>
    protected static Moment Fall()
    {
        FallAfter(1_300);
        return new(5.4, static () => Hud.reviveOfferBar is { Shown: true });
    }

    static Moment StoredRevive()
    {
        // Set before the fall, so that the offer already finds two stored revives.
        AdToIAP_Revive.Instance.ReviveResidualCount.Value = 2;
        return SetOutAndFall();
    }

    static Moment Results()
    {
        SetOutUnharmed();
        FallAfter(1_300);
        PlayUntil(static () => Hud.reviveOfferBar is { Shown: true }, atMost: 2);
        // The offer must be on the screen before it can be declined, and declining it leads on to
        // the results.
        Hud.ReviveOfferBarResponse(UIController.OfferBarResponse.ReviveCanceled);
        return new(6, static () => HudState() == "UI_gameOver" && GM.Instance is { gameState: GameState.Game, IsBetweenPlaces: false });
    }

    static Moment Race()
    {
        var races = PVPManager.Instance;
        races.data.CreateID();
        races.GetSeasonConfig(null);
        // Matching can start only when races are enabled, which takes some frames after the season
        // has been asked for.
        PlayUntil(races.IsEnable, atMost: 5);
        races.StartMatching();
        PlayUntil(static () => PVPManager.IsRacing, atMost: 60);
        Sit();
        Play(1);
        // With the revive already used, the fall leads to the result of the race and not to an
        // offer to ride on.
        GM.Instance.Ride.reviveUsed = true;
        FallAfter(900);
        // The moment is over if the result is closing, or if the search for the next race, which
        // would cost a ticket, has opened.
        return new(5.8, static () => Scene.First<PVPResultUI>() is { IsClosing: false } && Scene.First<PVPMatchingUI>() is null);
    }

    static Moment Photo()
    {
        SetOutUnharmed();
        SendHerdAway();
        // The late save may already hold this zebra. It is taken out so that the catch is a new
        // one.
        ZooManager.Instance.RemoveAnimalDatabase("zebra1");
        var zebra = Place("zebra1", ahead: 6);
        // The rider leaves his steed without a crash and is put straight onto the zebra, so the
        // catch does not depend on a jump.
        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        Rider.Ride(zebra, startingAnimal: false);
        PlayUntil(static () => AnimalCaptureController.Instance.currentState == CaptureState.captured, atMost: 14);
        Release();
        return new(7, static () => HudState() is "UI_selfieMode" or "UI_selfieTaken");
    }

    /// <summary>The rider has brought a partner for one of his animals home, and is asked whether the two may have a nest.</summary>
    static Moment Match()
    {
        var breeding = BreedingManager.Instance;
        breeding.breedingData.capturedBreedVariant = AnimalManager.Instance.GetAnimalVariant("zebra0");
        // Runs the sequence that follows a ride directly, with the partner set above as if it had
        // just been caught.
        breeding.Run(breeding.EndGameBreedSequence());
        return new(4, () => breeding.endGameBreedingState == BreedingManager.EndGameBreedingState.WaitingForResponse);
    }

    /// <summary>On the ship in the sea, where a ride costs a dive.</summary>
    static Moment Present()
    {
        GM.Instance.TransitionZooToZoo(ZooAirshipType.OCEAN);
        PlayUntil(static () => ZooAirshipManager.Instance is { lastAirshipLoaded: ZooAirshipType.OCEAN, IsAtRest: true } && HudState() == "UI_zooOpen", atMost: 30);
        // The other ship may have greetings of its own, after those that were answered on
        // entering.
        AnswerGreetings();
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("coinx500|badgex5"), null);
        return new(5, static () => GM.Instance is { gameState: GameState.Zoo, IsBetweenPlaces: false });
    }

    /// <summary>The visitors are counted. Then a film is offered that brings more of them, until the gates are opened.</summary>
    static Moment Visitors()
    {
        // Needed first, because EnterAsOwner has switched films off and without them none would be
        // offered.
        OfferVideos();
        Hud.zoo!.StartCruise();
        PlayUntil(static () => HudState() == HudStates.ZooCruisePassengerCount, atMost: 60);
        // The moment begins during the count but must end at the offer of a film, so a press may
        // shorten the count but not open the gates.
        return new(5, static () => HudState() == HudStates.ZooCruiseOptionsAds);
    }

    /// <summary>The ride has brought many coins, and a film is offered that multiplies them.</summary>
    static Moment Wheel()
    {
        OfferVideos();
        SetOutUnharmed();
        // Set before the fall, so that the ride's earnings are large when the rewards are shown.
        AdManager.Instance.EachRunMoney = 100_000;
        FallAfter(100);
        PlayUntil(static () => Hud.missionRewardScreen is { Object.Shown: true }, atMost: 20);
        return new(4, static () => Scene.First<MultiCoins>() is not null);
    }

    /// <summary>An animal was bought, and its present is about to cover the page.</summary>
    static Moment Badges()
    {
        Hud.ShowShopAtPage(ShopUI.PageTarget.Badge, ignoreSales: true);
        Frames(60);
        var buy = RandomHand.Hand.Look().Where(static button => button.Key.Name == "Buy").MaxBy(static button => button.Value.Y);
        Tap(buy.Value);
        PlayUntil(static () => Scene.First<RewardUI>() is not null, atMost: 5);
        // Read after the purchase made here, so that only a further purchase changes the list.
        string others = OnSale;
        return new(5, () => OnSale == others);
    }

    static string OnSale => string.Join(' ', BadgeManager.Instance.Offers.Of(BadgeKind.animal).Select(static goods => goods.Goods));

    /// <summary>The first press on a price is meant. It opens the store's counter, where one pays.</summary>
    static Moment Price()
    {
        Hud.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
        Frames(60);
        // A press is allowed to open the counter, so the page itself proves nothing. A loss shows
        // only in Belongings, for example as an order in the store.
        return new(5, static () => true);
    }
}
