/*
 * Adds species and skins to a copy of the content and plays the game with them, from the herd and
 * the catch to the pen, the save and the portrait. Each test writes its file first and only then
 * opens the zoo, a scene or the checks, so that these find it. The helpers ride, catch and come
 * back by way of the game's singletons. The last theories hand faulty files to ContentChecks
 * instead and compare the messages.
 */
using Game.Tests.Road;

namespace Game.Tests.ContentFiles;

/// <summary>The README promises that adding an animal takes a single file.</summary>
public sealed class OneFileTests : RoadGame
{
    /// <summary>
    /// Inside this class the name File means this path and hides System.IO.File.
    /// </summary>
    const string File = "Animals/quagga.json";
    /// <summary>
    /// The text does not contain the species' name, which comes from the file's name. The same text
    /// in addax.json therefore gives another species, with the skin "addax0".
    /// </summary>
    const string Quagga = """{ "like": "zebra", "home": { "world": "Savannah", "share": 20 }, "colours": { "main": "#a06a3e" } }""";

    /// <summary>
    /// Field initializers run before the constructor of the base class, so the game already finds
    /// the copy when the base class sets it up.
    /// </summary>
    readonly CopiedContent content = new();

    public override void Dispose()
    {
        content.Dispose();
        base.Dispose();
    }

    static GenusName Genus => GenusName.Parse("quagga");
    /// <summary>
    /// Looked up again at each use, because the tests come back to the game and change the files in
    /// between.
    /// </summary>
    static AnimalMeta Meta => AnimalManager.Instance.GetAnimalMeta(Genus)!;
    static ZooManager Owned => ZooManager.Instance;
    static ZooEnclosureSection? Pen => ZooAirshipManager.Instance.GetAirship()!.GetEnclosureForAnimalMeta(Meta);

    [Fact]
    public void A_new_species_runs_in_the_herd_is_caught_earns_in_its_pen_and_is_still_there_tomorrow()
    {
        content.Write(File, Quagga);
        var heard = new List<string>();
        OpenTheZoo("zoo");
        Sounds.Diary = heard.Add;
        // The price before the catch, to which the new species has to add exactly its income for
        // one skin.
        int ticket = Owned.GetTotalTicketCost(ignoreCashCow: true);

        Ride();
        CatchOneOfTheHerd();
        FallAndSeeTheResults();
        Touch("Results/bar_bot/Button_Zoo");
        Travel(static () => HudState() == "UI_zooOpen" && IsUncovered);
        // The file names no voice, so the new species has to sound like the zebra it is modelled
        // on.
        Assert.Contains(heard, static sound => sound.StartsWith("BarkZebra"));

        // Two upgrades are needed: together they leave a built enclosure at level 1, which is what
        // the check after the return expects.
        Assert.True(Owned.UpgradeGenus(Genus, prepaidUpgrade: false) && Owned.UpgradeGenus(Genus, prepaidUpgrade: false));
        Assert.Equal(ticket + Meta.incomePerSkin, Owned.GetTotalTicketCost(ignoreCashCow: true));
        NothingWentWrong();

        // Another new species that comes first in the alphabet must not take its place.
        content.Write("Animals/addax.json", Quagga);
        ComeBackOnDeck();
        Assert.Equal((true, 1), (Meta.enclosureBuilt.Value, Owned.GetGenusUpgradeLevel(Genus)));
        Assert.False(Owned.HasAnimalById("addax0"));
        // The animal may be in the pen without being visible, so hidden ones count too.
        PlayUntil(static () => Pen!.Object.All<Animal>(hidden: true).Any(static animal => animal.animalVariantMeta?.id == "quagga0"), atMost: 10);
        NothingWentWrong();
    }

    static void ComeBackOnDeck()
    {
        ComeBack();
        TouchToStart();
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship()?.currentState == ZooAirshipState.INTERACTABLE, atMost: 10);
    }

    /// <summary>
    /// Changes over to a quagga of the herd and holds the finger down until it is caught. The rider
    /// cannot be hurt meanwhile, so a crash does not end the ride before the catch. The finger is
    /// lifted only when time runs again after the capture, and invincibility is switched off last,
    /// because the caller wants the rider to fall next.
    /// </summary>
    static void CatchOneOfTheHerd()
    {
        CheatOptions.Current.IsInvincible = true;
        var herd = new List<Animal>();
        PlayUntil(() => Ahead() is not null, atMost: 20);
        Rider.steed!.LeaveAnimal(crashed: false, playCrashAnim: false);
        // The herd is searched again instead of keeping the animal from the wait, whose condition
        // only tells that there is one.
        Rider.Ride(Ahead()!, startingAnimal: false);
        var capture = AnimalCaptureController.Instance;
        Input.Feed(0, new(Screen.Width / 2, Screen.Height / 2), down: true);
        PlayUntil(() => capture.currentState == CaptureState.captured && capture.inputTimer < 0, atMost: 15);
        capture.FinishCapture();
        PlayUntil(static () => !TimeManager.Instance.Paused, atMost: 5);
        Input.Feed(0, default, down: false);
        CheatOptions.Current.IsInvincible = false;

        // Finds a quagga with a greater Z than the rider, or null while there is none.
        Animal? Ahead()
        {
            Scene.GetAll(herd);
            return herd.Find(static animal => animal.animalVariantMeta?.id == "quagga0" && animal.Position.Z > Rider.Position.Z);
        }
    }

    [Fact]
    public void A_saved_game_does_without_a_species_whose_file_is_gone_and_has_it_again_when_it_returns()
    {
        content.Write(File, Quagga);
        OpenTheZoo("zoo");
        Owned.AddDatabaseAnimal("quagga0");
        Owned.UpgradeGenus(Genus, prepaidUpgrade: true);
        // The quagga becomes the animal to start on, so that the next ride has to cope with its
        // absence.
        Owned.SetStartingAnimal(Meta.animalVariantsMeta[0], isRandom: false);

        content.Remove(File);
        ComeBackOnDeck();
        Ride();
        // With the chosen species gone, the ride starts on a buffalo.
        Assert.Equal(GenusName.buffalo, Rider.steed!.animalVariantMeta!.genusName);
        FallAndSeeTheResults();
        NothingWentWrong();

        content.Write(File, Quagga);
        ComeBack();
        // The save was loaded and played without the species in between, and must not have dropped
        // the skin or the enclosure.
        Assert.True(Owned.HasAnimalById("quagga0") && Meta.enclosureBuilt.Value);
    }

    [Fact]
    public void A_new_species_comes_with_the_level_and_in_the_zones_that_it_names()
    {
        // The file counts levels from 1 and the code from 0, so "level": 2 is looked up below as
        // level 1. The canyon is the second of the savannah's five zones, hence the share of 0.5
        // in second place and 0 in the others.
        content.Write(File, """{ "like": "zebra", "home": { "world": "Savannah", "level": 2, "zones": ["canyon"], "share": 0.5 } }""");
        EnterTheZoo();
        var levels = ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)!;
        Assert.DoesNotContain(Genus, levels.GetAnimalsUnlockedAtLevel(0));
        Assert.Superset(new HashSet<GenusName> { GenusName.giraffe, Genus }, levels.GetAnimalsUnlockedAtLevel(1).ToHashSet());
        Assert.Equal([0, 0.5f, 0, 0, 0], Herds.Of(Area.Savannah)
            .Select(static herd => herd.Where(static row => row.Genus == Genus).Sum(static row => row.Share)));
        // The cost follows the level and not the model: it equals that of the giraffe, which comes
        // at the same level, although the species is like a zebra.
        Assert.Equal(AnimalManager.Instance.GetAnimalMeta(GenusName.giraffe)!.enclosureCost, Meta.enclosureCost);
    }

    /// <summary>
    /// The four expected names are the species' name, singular, plural and first skin. Without
    /// texts they are made from the file's name, even in Japanese. With English alone, German shows
    /// the English name, in small letters for singular and plural and with an added "s". A German
    /// name keeps its capital, and its plural is taken as written.
    /// </summary>
    [Theory]
    [InlineData("{}", "ja", "Quagga, quagga, quaggas, Quagga")]
    [InlineData("""{ "en": { "name": "Cape Horse" } }""", "de", "Cape Horse, cape horse, cape horses, Cape Horse")]
    [InlineData("""{ "de": { "name": "Kap-Pferd", "plural": "Kap-Pferde" } }""", "de", "Kap-Pferd, Kap-Pferd, Kap-Pferde, Kap-Pferd")]
    public void A_new_species_has_a_name_of_its_own_and_tells_what_it_learns(string texts, string language, string called)
    {
        // With two dollar signs only doubled braces insert a value, so the single braces stay part
        // of the JSON.
        content.Write(File, $$"""{ "like": "elephant", "home": { "world": "jungle" }, "texts": {{texts}} }""");
        EnterTheZoo();
        Texts.Language = language;
        string[] terms =
            [Meta.LocalizationTermName, Meta.LocalizationTermSingular, Meta.LocalizationTermPlural, Meta.animalVariantsMeta[0].LocalizationTermName];
        Assert.Equal(called, string.Join(", ", terms.Select(static term => Texts.Get(term))));
        Assert.All(Enumerable.Range(0, Meta.upgradeModifiers.Count), static level => Assert.NotEqual("", Meta.GetLocalisedUpgradeString(level)));
        Assert.Null(Meta.GetAnimalUpgradeModifier(UpgradeKeys.additionalRareSkins));
        // The file tells nothing about the skin, so a general text stands in for its flavour.
        Assert.Equal(Texts.Get("untoldFlavour"), Meta.animalVariantsMeta[0].Flavour);
    }

    [Fact]
    public void A_new_species_has_its_scene()
    {
        content.Write(File, Quagga);
        var stage = Assert.Single(Gallery.Find(), static scene => scene.Name == "Animal/Portrait quagga").Open();
        Frames(5);
        // The size of the mesh shows that a whole animal is drawn, and the skin's name that it is
        // not just the zebra.
        Assert.Contains(stage.Root.All<MeshRenderer>(), static part => part is { Skin.Name: "quagga0", Mesh.Triangles: > 500 });
        Assert.DoesNotContain(stage.Root.All<Text>(), static caption => caption.Value.Contains("Zebra"));
        Assert.Contains(stage.Root.All<Text>(), static caption => caption.Value == "Quagga");
        NothingWentWrong();
    }

    /// <summary>
    /// Words are expected in quotation marks and numbers without them, as the message shows them. A
    /// number out of range is answered with the nearest allowed one: level 6 with 5, a share of 0
    /// with 0.01.
    /// </summary>
    [Theory]
    [InlineData(""" "home": { "world": "Savanna" } """, "\"Savannah\"")]
    [InlineData(""" "home": { "world": "jungle", "level": 6 } """, "5")]
    [InlineData(""" "home": { "world": "jungle", "zones": ["plain", "tempel"] } """, "\"temple\"")]
    [InlineData(""" "home": { "world": "jungle", "share": 0 } """, "0.01")]
    [InlineData(""" "home": { "world": "jungle" }, "habitat": "stepe" """, "\"steppe\"")]
    [InlineData(""" "home": { "world": "jungle" }, "voice": "BarkZebr 1.2" """, "\"BarkZebra\"")]
    [InlineData(""" "home": { "world": "jungle" }, "texts": { "pt_BR": { "name": "Quaga" } } """, "\"pt-BR\"")]
    [InlineData(""" "home": { "world": "jungle" }, "colors": {} """, "\"colours\"")]
    public void What_is_wrong_in_a_new_species_is_refused_with_its_line_and_what_was_meant(string wrong, string meant)
    {
        // The line break puts the mistake into the second line, which the message has to name.
        content.Write(File, $"{{ \"like\": \"zebra\",\n{wrong} }}");
        Assert.Contains(ContentChecks.Problems(typeof(GameInfo).Assembly, File),
            problem => problem.Contains("quagga.json:2: ") && problem.EndsWith($"did you mean {meant}?"));
    }

    [Theory]
    [InlineData("Animals/Plains_Quagga.json", Quagga, "did you mean \"plainsquagga.json\"?")]
    [InlineData("Animals/epic.json", Quagga, "keeps the name")]
    [InlineData("Animals/zebra/pink.json", "{}", "a skin is named as its species")]
    [InlineData("Animals/zebar/zebar1.json", "{}", "did you mean \"zebra\"?")]
    public void A_name_that_saved_games_could_not_keep_is_refused(string file, string text, string told)
    {
        content.Write(file, text);
        Assert.Contains(ContentChecks.Problems(typeof(GameInfo).Assembly, file), problem => problem.Contains(file + ":1: ") && problem.Contains(told));
    }

    [Fact]
    public void A_new_skin_can_be_caught()
    {
        // The file gives only a colour. Species, id and the name "Zebra 9" have to come from its
        // path.
        content.Write("Animals/zebra/zebra9.json", """{ "colours": { "main": "#ff00aa" } }""");
        EnterTheZoo();
        var skin = AnimalManager.Instance.GetAnimalVariant("zebra9")!;
        Assert.Equal((GenusName.zebra, "Zebra 9"), (skin.genusName, Texts.Get(skin.LocalizationTermName)));
        Assert.True(Owned.CanCaptureAnimal(skin));
        // If any step on the way to the skin is missing, the result is null and the comparison
        // fails with a clear message.
        Assert.Equal("zebra9", AnimalSpawner.Instance.LoadAnimalPrefab(skin)?.Object.GetInChildren<Rig>(hidden: true)?.Get<MeshRenderer>()?.Skin?.Name);
        NothingWentWrong();
    }
}
