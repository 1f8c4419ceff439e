/*
 * Checks that a player who gets an animal is led to it and sees it uncovered, whatever page was
 * open and whichever ship it lives on. StandOn brings the game to a known ship at rest, a test
 * opens a page and gives an animal that NextMissing picked, and Fault plays on and reports in
 * words what went wrong, or null. Settle and Fault run the frames themselves and close the reward
 * stage whenever it appears, as a player would.
 */
namespace Game.Tests.Rewards;

/// <summary>Every page that gives an animal has to close, so that the player sees the animal in its pen with nothing over it.</summary>
public sealed class PresentTests : FreshGame
{
    static ZooAirshipManager Ships => ZooAirshipManager.Instance;
    static UIController Hud => UIController.Instance;
    static UIBackController Pages => UIControllerManager.Instance.uIBackController;

    /// <summary>Pages that are not opened by a feature's button.</summary>
    static readonly (string Name, Action Open)[] others =
    [
        ("Shop", static () => Hud.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true)),
        ("Offers", static () => Hud.ShowShopAtPage(ShopUI.PageTarget.Sales, ignoreSales: false)),
        ("Map", static () => Hud.ShowLevelSelect()),
        ("Shop over the map", static () =>
        {
            // The shop is opened on top of the map, so both have to make way and not just the
            // upper page.
            Hud.ShowLevelSelect();
            Hud.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
        }),
        ("Menu", static () => Hud.ShowMenu()),
        ("Vip", static () => VipManager.Instance.vipUIMgr.ShowMainUI()),
        ("Pets", static () => EvolutionManager.Instance.ui.ShowMenuUI()),
    ];

    /// <summary>
    /// The place of a page in the list picks the home of its animal: 0 is the ocean, 1 the regular
    /// ship, 2 space, and 3 the ocean again.
    /// </summary>
    static readonly ZooAirshipType[] homes = [ZooAirshipType.OCEAN, ZooAirshipType.REGULAR, ZooAirshipType.SPACE];

    /// <summary>Also for animals that live on another ship: each page gives one for the next ship.</summary>
    [Theory, InlineData(ZooAirshipType.REGULAR), InlineData(ZooAirshipType.OCEAN), InlineData(ZooAirshipType.SPACE)]
    public void Every_page_makes_way_for_the_animal_that_it_gave(ZooAirshipType ship)
    {
        EnterTheZoo("late");
        AnswerGreetings();
        // Without these pens the animals from space would have nowhere to be met.
        BuildPensAmongTheStars();
        // Clans can be used only by a player with a name.
        PVPManager.Instance.net.UpdatePlayerName("[en]Hanna", null);
        // Faults are gathered and asserted at the end, so that one run names all the pages that
        // fail.
        var faults = new List<string>();
        // ToArray settles which buttons are shown before the first page is opened, since opening
        // pages and giving animals could change that on the way.
        foreach (var (place, (name, open)) in HomeButtons.All.Where(static button => button.Shown())
            .Select(static button => (button.Name, button.Click)).Concat(others).ToArray().Index())
        {
            StandOn(ship);
            open();
            Settle();
            // The calendar closes by itself after it has given today's present.
            if (Covering() == "") open();
            Settle();
            if (Covering() == "") faults.Add($"{name} opens nothing");
            // Each animal given is owned from then on, so every page gets a different one.
            string animal = NextMissing(homes[place % homes.Length]);
            RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("animal_" + animal), null);
            if (Fault(animal) is { } fault) faults.Add($"{name}: {animal} {fault}");
        }
        Assert.True(faults.Count == 0, string.Join('\n', faults));
        NothingWentWrong();
    }

    /// <summary>The badge shop, the codes and the chessboard stay open, because the player may want more from them.</summary>
    [Fact]
    public void An_animal_from_a_page_that_stays_open_is_met_when_the_player_leaves_that()
    {
        EnterTheZoo("late");
        AnswerGreetings();
        StandOn(ZooAirshipType.OCEAN);
        HomeButtons.All.First(static button => button.Name == "Missions").Click();
        Settle();
        // The page's name is kept, to prove below that the same page is still on top after the
        // present.
        string page = Covering(), animal = NextMissing(ZooAirshipType.REGULAR);
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("animal_" + animal, "coinx100"),
            useRewardUI: true, showAni: false, null);
        Settle();
        Assert.Equal(page, Covering());
        // Stands for the player leaving the page. Only now may the animal be visited.
        Pages.CloseAll();
        Assert.Null(Fault(animal));
        NothingWentWrong();
    }

    /// <summary>The pet's pen is on the regular ship, so the player is led there.</summary>
    [Fact]
    public void A_pet_that_hatches_while_the_player_is_on_another_ship_is_met_in_its_pen()
    {
        EnterTheZoo("late");
        StandOn(ZooAirshipType.SPACE);
        string pet = EvolutionDataController.freeAnimals.First();
        ZooManager.Instance.AddDatabaseAnimal(pet);
        EvolutionManager.Instance.CurrentAnimalId = pet;
        EvolutionManager.Instance.ui.ShowMenuUI();
        Frames(10);
        // Progress is raised to just what the next star asks for, because Evolve is told to
        // respect its limits. The pet then hatches while the player stands on the space ship.
        var egg = EvolutionManager.Instance.data.GetAnimalEvolutionData(pet)!;
        egg.UpdateMission(egg.GetNextStarTarget());
        egg.Evolve(ignoreLimit: false);
        Assert.Null(Fault(pet));
        NothingWentWrong();
    }

    /// <summary>A present for another ship used to change the ships during the ride, so the player came home to the wrong one.</summary>
    [Fact]
    public void Who_sits_in_the_cannon_already_is_led_to_nobody()
    {
        EnterTheZoo("late");
        AnswerGreetings();
        string animal = NextMissing(ZooAirshipType.OCEAN);
        ZooManager.Instance.AddAnimalByAnimalId(animal);
        // The ride is started first and the visit asked for ten frames later, while the rider
        // waits in the cannon. The request must neither change the ship nor load one during the
        // ride.
        GM.Instance.StartGame();
        Frames(10);
        Ships.ShowAnimalInAirship(animal, hideUI: true, showBabyAnimal: false, callback: null);
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Player.Instance.state == PlayerState.riding, atMost: 20);
        Frames(120);
        Assert.Equal((ZooAirshipType.REGULAR, GameState.Game, false), (Ships.lastAirshipLoaded, GM.Instance.gameState, Ships.IsAirshipLoaded()));
        NothingWentWrong();
    }

    [Fact]
    public void In_a_full_pen_nobody_stands_before_the_newcomer()
    {
        EnterTheZoo("late");
        AnswerGreetings();
        var herd = AnimalManager.Instance.GetAnimalMeta(GenusName.buffalo)!.animalVariantsMeta;
        // The whole herd but its last member moves in first, so that the newcomer meets a pen as
        // full as it can be.
        foreach (var skin in herd.SkipLast(1)) ZooManager.Instance.AddAnimalByAnimalId(skin.id);
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("animal_" + herd[^1].id), null);
        Assert.Null(Fault(herd[^1].id));
        // Can be read only after Fault has returned null, because it is that visit which selects
        // the animal.
        var star = Ships.GetAirship()!.selectedAdultAnimal!;
        // The direction from the animal towards the camera, laid flat on the ground so that
        // heights play no part.
        var toCamera = -Vector3.Normalize(ZooView.WayOverPanel with { Y = 0 });
        Assert.Empty(star.parentEnclosure!.animalList.Where(IsBefore).Select(static other => other.animalVariantMeta?.id));

        bool IsBefore(Animal other)
        {
            var way = (other.Position - star.Position) with { Y = 0 };
            // Splits the way to the other animal into a part towards the camera and a part
            // sideways. With a girth of 1, one that is 2 nearer and 0.5 aside hides the star,
            // while one that is 1.5 aside does not. The star itself is left out.
            float before = Vector3.Dot(way, toCamera);
            return other.zooAnimal != star && before > 0 && (way - toCamera * before).Length() < star.Girth;
        }
    }

    static void BuildPensAmongTheStars()
    {
        const int someLevels = 3;
        var levels = ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.SPACE)!;
        // The level has to rise before the loop, which gives a slot only to species that this
        // level unlocks.
        levels.UpdateAreaLevel(0, someLevels);
        foreach (var species in AnimalManager.Instance.SpeciesOf(Area.jurassic)) species.hasZooSlot.Value = levels.IsAnimalUnlocked(species.genusName);
    }

    /// <summary>
    /// Clears away what the last page left behind, moves to the ship and returns once it is at
    /// rest. The first wait is needed because a visit or welcome may still be running when the
    /// change is asked for. Greetings are answered again at the end, as arriving can bring new
    /// ones.
    /// </summary>
    static void StandOn(ZooAirshipType ship)
    {
        Pages.CloseAll();
        Ships.GetAirship()!.DeselectAll();
        AnswerGreetings();
        PlayUntil(static () => Ships.IsAtRest && !Ships.IsWelcoming, atMost: 10);
        GM.Instance.TransitionZooToZoo(ship);
        PlayUntil(() => Ships.IsAtRest && Ships.lastAirshipLoaded == ship && !GM.Instance.IsBetweenPlaces, atMost: 20);
        AnswerGreetings();
    }

    static void Settle()
    {
        // 120 frames let a page finish opening or closing. Presents are taken before every frame,
        // so that their stage is not mistaken for the page.
        for (int i = 0; i < 120; i++, Loop.Frame()) TakePresents();
    }

    static void TakePresents()
    {
        if (Scene.First<RewardUI>() is { Object.Shown: true } stage) stage.ButtonClose();
    }

    /// <summary>
    /// Takes the first animal in the order of the meta data that lives on this ship, is not owned
    /// and is not locked. First throws if there is none left.
    /// </summary>
    static string NextMissing(ZooAirshipType home) => AnimalManager.Instance.GetAnimalsMeta()
        .Where(species => !species.genusName.IsGroup && ZooAirshipUpgradeManager.Instance.GetZooAirshipTypeByArea(species.area) == home)
        .SelectMany(static species => species.animalVariantsMeta)
        .First(static skin => !ZooManager.Instance.HasAnimalById(skin.id) && !AnimalManager.Instance.IsAnimalLocked(skin.id, true)).id;

    /// <summary>The name of whatever covers the zoo; empty if nothing does.</summary>
    static string Covering() => Pages.Top?.Object.Name ?? (HudState() is "UI_zooOpen" or "UI_zooAnimalSelected" ? "" : HudState()!);

    /// <summary>
    /// Plays for at most 25 * 60 = 1,500 frames and stops early once the animal has been selected
    /// with nothing over it for 3 * 60 = 180 frames in a row.
    /// </summary>
    static string? Fault(string animal)
    {
        const int secondsToCome = 25, secondsToBeSeen = 3, frames = 60;
        int seen = 0;
        for (int i = 0; i < secondsToCome * frames && seen < secondsToBeSeen * frames; i++, Loop.Frame())
        {
            TakePresents();
            bool isMet = Ships.GetAirship()?.selectedAdultAnimal?.Get<Animal>()?.animalVariantMeta?.id == animal;
            // A page that comes back over the zoo wipes out the count: 100 good frames become 0,
            // so a short glimpse does not end the loop.
            seen = isMet && Covering() == "" ? seen + 1 : 0;
        }
        // A failure names the page in the way if there is one, and otherwise says that the animal
        // was not visited.
        return seen > 0 ? null : Covering() is { Length: > 0 } page ? "is behind " + page : "is not met";
    }
}
