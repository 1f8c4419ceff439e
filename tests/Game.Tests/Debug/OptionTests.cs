/*
 * Tries the options of the developers' console, the panels for bosses and the camera, and the
 * preview of skins. An option is found by name through Named; Take sets it from text and Do runs
 * it, and both return null on success. Press runs an action and also checks that the following
 * frames log no error. Chosen values are kept in CheatOptions.Current, where the actions find
 * them, so a test sets them before it presses.
 */
using Game.Tests.Road;

namespace Game.Tests.Debug;

/// <summary>The developers' console.</summary>
public class OptionTests : RoadGame
{
    static CheatOptions Cheats => CheatOptions.Current;

    /// <summary>These are tried last, because each ends what the others need: it opens a new scene, deletes the save or moves the player.</summary>
    static readonly string[] last =
    [
        "SkipTutorial", "ClearPlayerPrefs", "UpdateProgressLevel", "UnlockAllEnclosureUpgrades",
        "UnlockShipToMaxLevel", "UnlockAnimals", "UnlockVipAnimals", "UnlockEpicAnimals",
        "RemoveAnimals", "ClearAllDecoration", "OpenNps", "PVPDebugServer", "UnlockPVPTutorial", "ForceCommonBP", "ResetNewPlayerBP",
        "UnlockNoAdsIAP", "OpenParameter",
    ];

    /// <summary>
    /// Single throws when the name is missing or occurs twice, so a misspelt option fails the test
    /// instead of being passed over.
    /// </summary>
    static Option Named(string name) => Option.All.Single(option => option.Name == name);

    /// <summary>
    /// Fails if the action returns a message. The two frames give errors that only show in a later
    /// update the chance to appear before the check.
    /// </summary>
    static void Press(string name)
    {
        Assert.Null(Named(name).Do());
        Frames(2);
        NothingWentWrong();
    }

    [Theory]
    [InlineData("zoo", false), InlineData("late", false), InlineData("zoo", true), InlineData("late", true)]
    public void Every_option_can_be_tried_without_an_error(string start, bool onARide)
    {
        OpenTheZoo(start);
        if (onARide) Ride();
        // All options run one after the other in the same game, so each also meets what the
        // earlier ones have left behind.
        foreach (var option in Option.All.Where(static option => !last.Contains(option.Name)))
        {
            // An option that can be set gets its own current text back, which runs the setter with
            // a value that should be valid.
            if (option.IsAction) option.Do();
            else if (option.CanSet) option.Take(option.Text);
            Frames(2);
            // Checked after each option, so that the message names the one that caused the error.
            Assert.True(Log.Errors == 0, $"{option.Name}: {string.Join('\n', Log.FirstErrors)}");
        }
    }

    /// <summary>
    /// Keeps only the names that exist as actions. Each becomes a test of its own and so starts
    /// from a newly opened zoo.
    /// </summary>
    public static TheoryData<string> Last => [.. last.Where(static name => Option.All.Any(option => option.Name == name && option.IsAction))];

    [Theory, MemberData(nameof(Last))]
    public void Those_that_begin_anew_open_the_zoo_again(string name)
    {
        OpenTheZoo("zoo");
        Press(name);
        Frames(60);
        NothingWentWrong();
    }

    [Fact]
    public void Half_the_time_scale_is_half_the_speed_from_the_next_pause_on()
    {
        EnterTheZoo();
        var scale = Named("TimeScale");
        Assert.Null(scale.Take("0.5"));
        // NaN needs refusing as much as a word does, since it can be parsed as a number. Here a
        // result that is not null is the refusal.
        foreach (string word in (string[])["fast", "NaN"]) Assert.NotNull(scale.Take(word));
        // Setting the option alone is not relied on; the new scale is expected once the game has
        // been paused and resumed.
        TimeManager.Instance.Pause();
        TimeManager.Instance.Resume();
        Assert.Equal(0.5f, Time.Scale);
    }

    [Fact]
    public void A_slip_learns_the_nearest_name_and_a_number_stays_in_its_range()
    {
        EnterTheZoo();
        Assert.Contains("did you mean \"zebra\"", Named("Animal").Take("zebbra"));
        // A number that is too high is accepted and brought down to the end of the range, here
        // from 99 to 15.
        Assert.Null(Named("AnimalId").Take("99"));
        Assert.Equal(15, Cheats.AnimalId);
        Named("Animal").Step(1);
        Assert.NotEqual(GenusName.horse, Cheats.Animal);
    }

    [Fact]
    public void All_that_the_publisher_leaves_closed_can_be_opened()
    {
        OpenTheZoo("late");
        var parameter = Named("Parameter");
        // The choices are opened one after the other without a restart, so what they open has to
        // get along together.
        foreach (string name in parameter.Choices)
        {
            Assert.Null(parameter.Take(name));
            Press("OpenParameter");
        }
        // Opening them may lead through other states, so the test waits up to 30 seconds for the
        // zoo to be open and the epic animals enabled.
        PlayUntil(static () => HudState() == "UI_zooOpen" && EpicAnimalManager.Existing?.IsEnable() == true, atMost: 30);
        NothingWentWrong();
        Assert.True(HomeButtons.All.Single(static button => button.Name == "OtherGame").Shown());
    }

    [Fact]
    public void A_skin_that_is_to_run_everywhere_is_put_back()
    {
        EnterTheZoo();
        (Cheats.Animal, Cheats.AnimalId) = (GenusName.zebra, 15);
        var skins = AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!.animalVariantsMeta;
        float before = skins[^1].minDistToSpawn;
        Press("Apply");
        // Applying twice must not lose the first value: if the second press stored -200 as the one
        // to put back, Restore would bring back the wrong distance.
        Press("Apply");
        // The chosen 15 is replaced by the index of the last skin, and that skin is the one
        // changed.
        Assert.Equal((skins.Count - 1, -200), (Cheats.AnimalId, skins[^1].minDistToSpawn));
        Press("Restore");
        Assert.Equal(before, skins[^1].minDistToSpawn);
    }

    [Fact]
    public void Who_removes_all_animals_keeps_those_with_whom_everybody_begins()
    {
        OpenTheZoo("zoo");
        foreach (string id in (string[])["lion0", "lion1"]) ZooManager.Instance.AddDatabaseAnimal(id);
        Cheats.BaseAnimal = false;
        Press("RemoveAnimals");
        // Without BaseAnimal lion0 stays and lion1 goes.
        Assert.Equal((true, false), (ZooManager.Instance.HasAnimalById("lion0"), ZooManager.Instance.HasAnimalById("lion1")));
        Cheats.BaseAnimal = true;
        Press("RemoveAnimals");
        // With BaseAnimal only these two are left, lion0 being gone as well. Sorting makes the
        // comparison independent of the order in which they are kept.
        Assert.Equal(["buffalo0", "zebra0"], ZooManager.Instance.AllGetAnimals().Order());
    }

    [Fact]
    public void The_wheel_has_more_turns_and_its_luck_an_end()
    {
        EnterTheZoo();
        var luck = LuckyDrawManager.Instance;
        int turns = luck.onlineLuckyDrawData.everyDayCount;
        // Each entry adds to the turns instead of replacing them, so 5 taken twice gives 10 more.
        for (int i = 0; i < 2; i++) Assert.Null(Named("EveryDayNumber").Take("5"));
        Assert.Null(Named("DurationSeconds").Take("10"));
        Assert.Equal((turns + 10, 10), (luck.onlineLuckyDrawData.everyDayCount, luck.GameData.BuffSecondsLeft));
    }

    [Fact]
    public void In_a_public_test_nobody_waits_long_for_visitors()
    {
        EnterTheZoo();
        ByName.Write(ZooManager.Instance, "cruiseDurationArray", (int[])[7200, 120, 1]);
        // The public test caps long waits: the first entry, 7200, becomes 300, while the second,
        // 120, is below the cap and stays. The cruise count picks the entry.
        GlobalDebugOptions.PublicTestCloudEnabled = true;
        ZooManager.Instance.cruiseCount.Value = 0;
        int first = ZooManager.Instance.GetCruiseLength();
        ZooManager.Instance.cruiseCount.Value = 1;
        Assert.Equal((300, 120), (first, ZooManager.Instance.GetCruiseLength()));
    }

    /// <summary>A developer looks for "boss", chooses one, and meets it on the next ride.</summary>
    [Fact]
    public void A_boss_that_is_appointed_comes_next()
    {
        OpenTheZoo("late");
        BossMissionDebugUI.ShowBossMissionUI();
        var panel = Scene.First<BossMissionDebugUI>()!;
        // Four clicks to the right lead from the first boss to index 4, which belongs to mission
        // 10004.
        for (int i = 0; i < 4; i++) panel.OnRightClick();
        panel.OnActiveClick();
        Assert.Equal((4, 10_004), (Cheats.AppointBossion, BossMissionManager.Instance.ChooseRandomBossMission()));
        // 99 is accepted but brought down to the highest index, so the value remains 4.
        Assert.Null(Named("AppointBossion").Take("99"));
        Assert.Equal(4, Cheats.AppointBossion);

        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        BossMissionDebugUI.ShowBossMissionUI();
        panel = Scene.First<BossMissionDebugUI>()!;
        // The selection moves to another boss, but with the ocean airship activating it only shows
        // a message, and the earlier appointment stays.
        panel.OnLeftClick();
        panel.OnActiveClick();
        Assert.Equal(("Need Nimbarium", 4), (Scene.First<UIToast>()!.toast.Value, Cheats.AppointBossion));

        // Back on the regular airship, the ride must take both its level and its first animal from
        // the appointed mission.
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.REGULAR;
        GM.Instance.StartGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game && Player.Instance.steed is not null, atMost: 30);
        var hunted = BossMissionManager.Instance.bossMissions[4];
        Assert.Equal((hunted.levelID, hunted.startingAnimalId), (BossMissionManager.Instance.bossMissionLevelID, Player.Instance.steed!.animalVariantMeta!.id));
    }

    [Fact]
    public void The_cameras_node_is_moved_by_the_step_and_put_back()
    {
        OpenTheZoo();
        CameraDebugUI.ShowCameraDebugUI();
        var panel = Scene.First<CameraDebugUI>()!;
        // An empty step counts as 1: the field then shows "1" and the node moves up by 1.
        panel.moveEdit.SetSilently("");
        panel.OnUpMoveClick();
        panel.OnUpRotateClick();
        Assert.Equal(("1", 1f), (panel.moveEdit.Value, panel.selfieOffsetX!.LocalPosition.Y));
        // A step that is no number must not stop the panel from working; the reset afterwards
        // clears both position and rotation.
        panel.rotateEdit.SetSilently("far");
        panel.OnUpRotateClick();
        panel.OnResetClick();
        Assert.Equal((Vector3.Zero, Quaternion.Identity), (panel.selfieOffsetX.LocalPosition, panel.selfieOffsetX.LocalRotation));
    }

    [Fact]
    public void A_copied_account_lets_nobody_in()
    {
        EnterTheZoo();
        // Leaving out the first letter catches "token" as well as "thirdpartyToken", whose T is a
        // capital.
        Assert.DoesNotContain("oken", OstrixAccount.WithoutSecrets(new OstrixDravUser { userId = "ann", token = "x", thirdpartyToken = "y" }.toJson()));
        Press("CopyAccountDetail");
        Assert.DoesNotContain("\"token\"", Application.Clipboard);
    }

    [Fact]
    public void Skins_of_a_species_stand_side_by_side()
    {
        OpenTheZoo();
        // The species is set while the preview is being added, so it is known by the time the
        // skins are laid out, 5 apart unless told otherwise.
        var preview = Scene.Add<AnimalDevPreview>("preview", static p => p.genusToPreview = GenusName.zebra);
        Frames(2);
        Assert.Equal([0, 5, 10, 15], preview.Shown.Take(4).Select(static animal => animal.Object.LocalPosition.X));
        // Changing the distance moves the skins that already stand there, within one frame.
        preview.animalSpacing = 2;
        Frames(1);
        Assert.Equal([0, 2, 4, 6], preview.Shown.Take(4).Select(static animal => animal.Object.LocalPosition.X));
    }

    /// <summary>The console goes on showing the current values while somebody types a new one, and thinks about it.</summary>
    [Fact]
    public void A_number_can_be_typed_at_leisure()
    {
        OpenTheZoo();
        DeveloperConsole.Instance.Toggle();
        DeveloperConsole.Instance.Search("AddBadgeCount");
        Frames(2);
        // The text field lies two levels below the object that bears the option's name.
        var field = DeveloperConsole.Instance.Object.All<TextField>().Single(static f => f.Object.Parent?.Parent?.Name == "AddBadgeCount");
        UIEvents.Select(field.Object);
        // The backspace removes what stands before the cursor, then the digits are typed one by
        // one.
        foreach (char letter in "\b300") Input.Feed(letter);
        // Two seconds' worth of frames at 60 per second give the console time to write the current
        // value over the text, which it must not do while the field is selected.
        Frames(120);
        Assert.Equal("300", field.Value);
        // Leaving the field hands the typed number to the option.
        UIEvents.Select(null);
        Assert.Equal("300", Named("AddBadgeCount").Text);
    }

    /// <summary>After the console was opened and closed, the game has to run as without it.</summary>
    [Fact]
    public void A_closed_console_costs_no_garbage()
    {
        OpenTheZoo();
        DeveloperConsole.Instance.Toggle();
        Frames(30);
        // The search fills the console with results before it closes, so it has something to leave
        // behind.
        DeveloperConsole.Instance.Search("boss");
        DeveloperConsole.Instance.Toggle();
        // The frames in between let the work of closing finish, so that only the idle update is
        // measured.
        Frames(300);
        Assert.Equal(0, Garbage(static () => DeveloperConsole.Instance.OnUpdate()));
    }
}
