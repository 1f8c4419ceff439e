/*
 * Tests the pets that hatch from eggs, grow with the metres ridden and help the rider with their
 * skills. Each test starts in a zoo from a late saved game; most then call Own, which makes the
 * fox the current pet, at level 0. Metres go in through UpdateMissionData, which applies the day's
 * limit; Evolve takes the pet to its next level, and the pages and the results screen are checked
 * against that state.
 */
namespace Game.Tests.Pets;

public class PetTests : FreshGame
{
    const string Fox = "petfox";

    static EvolutionManager Pets => EvolutionManager.Instance;
    /// <summary>
    /// Looked up anew each time, so it follows the manager that is running now.
    /// </summary>
    static AnimalEvolutionData Pet => Pets.data.GetAnimalEvolutionData(Fox)!;

    public PetTests() => EnterTheZoo("late");

    static void Own()
    {
        ZooManager.Instance.AddDatabaseAnimal(Fox);
        // Metres are credited to the current pet, so owning the fox alone would not be enough.
        Pets.CurrentAnimalId = Fox;
    }

    [Fact]
    public void A_row_tells_stars_and_skills()
    {
        // The unknown skill is dropped and takes no values with it. Two stars mean three values
        // for each skill, from star 0 to star 2, so star 1 of lassoSize is the value at 1 * 3 + 1
        // = 4, which is 6.
        var row = AnimalEvolutionLevelData.Create("petfox,2,100|200|300,rideLength|nonsense|lassoSize,1|1.1|1.2|5|6|7")!;
        Assert.Equal((2, 2), (row.GetMaxStars(), row.skillCount));
        Assert.Equal([1f, 1.1f, 1.2f, 5f, 6f, 7f], Enumerable.Range(0, 2)
            .SelectMany(skill => Enumerable.Range(0, 3).Select(star => row.GetSkill(skill, star)!.value)));
        // A star beyond the last one gives nothing, rather than the first value of the next skill.
        Assert.Null(row.GetSkill(0, 3));
        // Without stars each skill has a single value. A row that breaks off early gives no data
        // at all.
        var egg = AnimalEvolutionLevelData.Create("petfox,0,100,rideLength|lassoSize,3|4")!;
        Assert.Equal((0, 3f, 4f), (egg.GetMaxStars(), egg.GetSkill(0, 0)!.value, egg.GetSkill(1, 0)!.value));
        Assert.Null(AnimalEvolutionLevelData.Create("petfox,2"));
    }

    [Fact]
    public void Every_pet_has_five_stages_with_skills_that_can_be_read()
    {
        Assert.True(EvolutionDataController.freeAnimals.Count() >= 6);
        foreach (string id in EvolutionDataController.freeAnimals)
        {
            var stages = Pets.data.GetAnimalEvolutionData(id)!.levelData;
            Assert.Equal(5, stages.Count);
            foreach (var skill in stages.SelectMany(static s => s.skills))
            {
                Assert.NotNull(UpgradeManager.Instance.GetIcon(skill.key));
                Assert.DoesNotContain("upgrade", skill.GetDesc(Area.None));
            }
        }
    }

    [Fact]
    public void Metres_count_up_to_the_day_s_limit_and_the_next_star()
    {
        Own();
        Pets.data.DailyMissionValue = 49_990;
        Pets.UpdateMissionData(EventMissionType.RunDistance, 100);
        // Only 10 of the 100 metres fit under the limit of 50,000.
        Assert.Equal((10, 50_000), (Pet.MissionProgress, Pets.data.DailyMissionValue));
        // A new day frees the limit again; otherwise the next metres would not count.
        Pass(TimeSpan.FromDays(1));
        Frames(2);
        Pets.UpdateMissionData(EventMissionType.RunDistance, 1_000_000);
        // What goes beyond the target is lost, so the pet starts its next level at 0.
        Assert.Equal(Pet.GetNextStarTarget(), Pet.MissionProgress);
        Assert.True(Pet.Evolve(ignoreLimit: false));
        Assert.Equal((1, 0), (Pet.Level, Pet.MissionProgress));
    }

    [Fact]
    public void The_limit_grows_five_times_a_day_for_diamonds()
    {
        Pets.Diamond = 49;
        Assert.False(Pets.PayDimaond(50));
        Assert.Equal(49, Pets.Diamond);
        Pets.Diamond = 300;
        // Five purchases cost 250 diamonds together and raise the limit from 50,000 to 300,000.
        // The sixth is refused although 50 diamonds are left.
        for (int i = 0; i < 5; i++) Assert.True(Pets.data.BuyLimit());
        Assert.False(Pets.data.BuyLimit());
        Assert.Equal((50, 300_000), (Pets.Diamond, Pets.data.DailyMissionLimit));
    }

    [Fact]
    public void More_metres_are_sold_only_for_a_pet_that_can_still_grow()
    {
        Own();
        Assert.True(AreSold());
        while (!Pet.IsMaxLevel) Assert.True(Pet.Upgrade(ignoreLimit: true) || Pet.Evolve(ignoreLimit: true));
        Assert.False(AreSold());

        // Opens the menu and looks for the button. The 40 frames at the end let the page go away,
        // so that the next call looks at a new one.
        static bool AreSold()
        {
            Pets.ui.ShowMenuUI();
            Frames(10);
            bool sold = Scene.First<EvolutionMainUI>()!.Object.FindDescendant("Add")!.Shown;
            Pets.ui.HideAll();
            Frames(40);
            return sold;
        }
    }

    [Fact]
    public void Meals_add_up_and_a_pet_helps_only_in_a_good_mood()
    {
        Own();
        Pet.Evolve(ignoreLimit: true);
        // Reads the strength of the pet's first skill as the game applies it now, so it changes
        // with the mood.
        float Help() => UpgradeManager.Instance.GetGlobalUpgrade(Pet.GetSkill(0)!.key)!.Value;
        float helped = Help();
        Pass(TimeSpan.FromHours(22));
        Pets.FeedAnimal(Fox, 12);
        // A meal is added to what is left: 24 hours less 22, plus 12, makes 14. The 5 seconds
        // allow for time that passes meanwhile.
        Assert.InRange(Pet.GoodStatusTimeLeft, 14 * 3600 - 5, 14 * 3600);
        Assert.Equal(helped, Help());
        // One hour more than the mood lasts.
        Pass(TimeSpan.FromHours(15));
        Frames(2);
        Assert.True(Help() < helped);
    }

    [Fact]
    public void The_results_tell_of_a_pet_that_got_on_or_is_ready()
    {
        Own();
        Pet.Evolve(ignoreLimit: true);
        Pets.UpdateMissionData(EventMissionType.RunDistance, 100);
        Assert.Equal((100, true), (Pet.missionDeltaValue, EvolutionGameIconUI.HasNews));
        // With the limit used up the ride adds nothing, so there is no news.
        Pets.data.DailyMissionValue = Pets.data.DailyMissionLimit;
        Pets.UpdateMissionData(EventMissionType.RunDistance, 100);
        Assert.Equal((0, false), (Pet.missionDeltaValue, EvolutionGameIconUI.HasNews));
        // Fills the pet's progress directly, past the day's limit. Being ready to grow is news
        // even when the last ride added nothing.
        Pet.UpdateMission(Pet.GetNextStarTarget());
        Pets.UpdateMissionData(EventMissionType.RunDistance, 100);
        Assert.Equal((0, true), (Pet.missionDeltaValue, EvolutionGameIconUI.HasNews));
    }

    [Theory]
    [InlineData(WeeklyBuffEffectType.PettingZooExpMultiplier, 50, 1500)]
    [InlineData(WeeklyBuffEffectType.None, 50, 1000)]
    public void A_week_may_make_metres_count_for_more(WeeklyBuffEffectType buff, float percent, int counted) =>
        Assert.Equal(counted, EvolutionManager.WithBonus(1000, buff, percent));

    [Fact]
    public void The_diamonds_on_the_screen_run_after_the_real_ones()
    {
        // The step shrinks as the gap closes: 7.5 with 100 to go, 0.15 with 1 to go. When less
        // than that is left, the counter lands exactly on the target.
        Assert.Equal(7.5f, DiamondCounterUI.Next(0, 100), 0.001f);
        Assert.Equal(99.15f, DiamondCounterUI.Next(99, 100), 0.001f);
        Assert.Equal(100, DiamondCounterUI.Next(99.9f, 100));
    }

    [Fact]
    public void The_purse_leads_to_more_diamonds_and_with_them_a_meal_can_be_paid()
    {
        Own();
        Pets.Diamond = 9;
        Pets.ui.ShowFeedUI(Fox);
        Frames(2);
        var page = Scene.First<EvolutionFeedUI>()!.Object;
        var meal = page.Find("Panel/Meals/bowl/Buy")!.Get<ButtonLook>()!;
        Assert.Equal(Hue.Grey, meal.Hue);
        page.Find("Panel/Diamonds")!.Get<Button>()!.Click.Invoke();
        Frames(2);
        Assert.NotNull(Scene.First<BuyDiamondUI>());
        // The feeding page stays open, so its button has to notice the new diamonds by itself.
        Pets.Diamond += 150;
        Frames(2);
        Assert.Equal(Hue.Green, meal.Hue);
    }

    [Fact]
    public void The_animal_is_there_when_the_shell_falls_apart_and_no_touch_disturbs_it()
    {
        Own();
        // Built while the pet is still at level 0, so that the stage starts with the egg.
        var stage = Scene.Add(
            EvolutionUpgradeContainer.Of(AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.GetVariant(Fox)!).Object).Get<EvolutionUpgradeContainer>()!;
        Frames(2);
        var egg = stage.Object.GetInChildren<EvolutionEgg>()!.Get<Animator>()!;
        Pet.Evolve(ignoreLimit: true);
        stage.Evolve();
        Frames(3);
        // Stands for a touch in the middle of the hatching, which must neither stop it nor cause
        // an error.
        stage.DoSomething();
        PlayUntil(() => egg.State().Clip == "Break2", atMost: 4);
        Frames(2);
        // The animal must already be there while the shell is still breaking, so that the stage is
        // not empty in between.
        Assert.NotNull(stage.Object.Find("Ctrl_MAIN"));
        PlayUntil(() => !egg.Alive, atMost: 2);
        NothingWentWrong();
    }

    [Fact]
    public void The_first_egg_comes_after_the_badge_guide_and_the_next_one_when_the_pet_has_grown_up()
    {
        // Takes the owl and the finished badge guide out of the late game, so that the player has
        // no pet yet.
        foreach (string key in (string[])["BadgeManager_tutorial", "petowl", "petowl_evo_level", "petowl_evo_star"]) DataManager.CloudPrefs[key].Reset();
        Pets.data.CurrentAnimal = "";
        AnswerGreetings();
        Pets.OnZooTransition();
        Frames(5);
        Assert.False(Pets.IsOpenEvoSystem());
        BadgeManager.Instance.Debug_SkipTutorial();
        // The player begins another ride before he has looked at what he caught.
        var caught = AnimalCaptureController.Instance.recentlyCapturedAnimals;
        caught.Add(AnimalManager.Instance.GetAnimalVariant("buffalo0")!);
        for (int rides = 0; rides < 2; rides++)
        {
            Pets.OnZooTransition();
            Frames(2);
        }
        // Each return with animals still waiting put the egg off. Once the list is empty,
        // CheckRefresh lets it come.
        caught.Clear();
        Pets.CheckRefresh();
        PlayUntil(static () => Scene.First<EvolutionRewardUI>() is not null, atMost: 5);
        Assert.True(Pets.IsOpenEvoSystem());
        // The first pet is not grown up yet, so no second egg is given.
        Pets.CheckFreeAnimal();
        Frames(5);
        Assert.Equal(1, Count());
        var first = Pets.GetCurrentAnimalData()!;
        // Stars and levels take turns, so both are tried until neither goes any further.
        while (first.Evolve(ignoreLimit: true) || first.Upgrade(ignoreLimit: true)) { }
        // The next egg waits until the player has looked at this one.
        Pets.CheckFreeAnimal();
        Frames(5);
        Assert.Equal(1, Count());
        Scene.First<EvolutionRewardUI>()!.Close();
        PlayUntil(static () => Count() == 2, atMost: 5);
        NothingWentWrong();

        static int Count() => EvolutionDataController.freeAnimals.Count(ZooManager.Instance.HasAnimalById);
    }

    /// <summary>He closes the game when he has read the results. Without a pet there are no races either, and no clans.</summary>
    [Fact]
    public void Whoever_never_comes_home_from_a_ride_gets_his_egg_when_the_game_starts()
    {
        foreach (string key in (string[])["petowl", "petowl_evo_level", "petowl_evo_star"]) DataManager.CloudPrefs[key].Reset();
        Pets.data.CurrentAnimal = "";
        BadgeManager.Instance.Debug_SkipTutorial();
        GM.Instance.TransitionToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 10);
        ComeBack();
        Assert.False(Pets.IsOpenEvoSystem());
        TouchToStart();
        // CloseOne clears away a dialog at each check, and the false after it keeps that from
        // ending the wait.
        PlayUntil(static () => Scene.First<EvolutionRewardUI>() is not null || CloseOne() && false, atMost: 20);
        Assert.True(Pets.IsOpenEvoSystem());
        NothingWentWrong();
    }

    [Fact]
    public void All_pages_open()
    {
        Own();
        Pet.Evolve(ignoreLimit: true);
        var ui = Pets.ui;
        // The pages are opened on top of each other, without closing the one before.
        foreach (var open in (Action[])[() => ui.ShowMenuUI(), () => ui.ShowInfoUI(AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.GetVariant(Fox)!),
            () => ui.ShowFeedUI(Fox), ui.ShowLimitUI, ui.ShowDescUI, ui.ShowBuyUI, () => ui.ShowRewardUI(Fox)])
        {
            open();
            Frames(10);
            NothingWentWrong();
        }
        ui.HideAll();
        Frames(40);
        Assert.Null(Scene.First<EvolutionPageUI>());
    }

    /// <summary>
    /// Each device saves what it has earned and spent. In earlier versions all devices shared one number, which each of them would now count as its
    /// own.
    /// </summary>
    [Fact]
    public void Diamonds_of_earlier_versions_are_taken_over_once()
    {
        const string key = "EvolutionDataController_dimaond";
        DataManager.InitDataManager();
        // Saves the number in the old way, under the key that the new purse also reads.
        DataManager.InitializeInt(key, 300, 0, PersistenceType.HighestAndLatest);
        var purse = new CloudCurrencyInt(key);
        Assert.Equal(300, purse.Value);
        purse.Value -= 100;
        purse.Flush();
        // Loading again must find the purse's own 200 and not take over the old 300 a second time.
        purse.Load(true);
        Assert.Equal(200, purse.Value);
    }
}
