namespace Trovano;

/// <summary>Every tab of the panel over the pens: in English, in a language of long words, and in one that is read from right to left.</summary>
sealed class InspectorScenes : GameScenes
{
    static readonly string[] tabs = ["Pen", "Learned", "Animal", "Baby", "Hats", "Nests",
        "NoNests", "Park", "NewPark", "Epic", "Unicorn", "Pets", "Decorations", "NoDecorations"],
        languages = ["en", "de", "ar"];

    static string[] Tabs => [.. from tab in tabs from language in languages select $"{tab} {language}"];

    static ZooAirshipBase Ship => ZooAirshipManager.Instance.GetAirship()!;
    static AnimalInfoViewer Panel => UIController.Instance.zooAnimalInfoPanel!;

    [Scene]
    void Wide()
    {
        Tab("Pen en");
        Size = (1600, 900);
    }

    /// <summary>The baby comes to where the player can see it.</summary>
    [Scene]
    void BabyComes()
    {
        Tab("Baby en");
        (Size, Seconds, Moments) = ((360, 640), 19, (12, 0.6f));
    }

    /// <summary>A helper with wide wings: all of it has to be in the picture, whichever way it turns.</summary>
    [Scene] void Helper() => Tab("Helper en");

    [Scene(ForEach = nameof(Tabs))]
    void Tab(string which)
    {
        string[] words = which.Split(' ');
        Texts.Language = words[1];
        bool isPark = words[0].EndsWith("Park", StringComparison.Ordinal);
        OpenZoo(isPark ? 24 : 4, only: isPark ? [GenusName.buffalo, GenusName.zebra] : null);
        Prepare(words[0]);
        OnBoard((words[0] == "Baby" ? 7 : 4, () => Open(words[0])), (2, () => OpenNext(words[0])));
        // A baby first has to come out from behind the others.
        Seconds = words[0] == "Baby" ? 16 : 13;
    }

    static void Prepare(string tab)
    {
        if (tab == "Baby")
            foreach (string baby in (string[])["zebra0", "zebra1"]) AnimalManager.Instance.GetAnimalVariant(baby)!.hasBeenBred.Value = true;
        while (tab == "Learned" && ZooManager.Instance.UpgradeGenus(GenusName.zebra, prepaidUpgrade: true)) { }
        if (tab == "Nests") BreedingManager.Instance.breedingData.Breeding(AnimalManager.Instance.GetAnimalVariant("ostrich1"));
        if (tab == "Park")
            for (int i = 0; i < 4; i++) ParkManager.Instance.UpgradeParkLevel(Area.Savannah);
        if (tab is "Epic" or "Helper") ZooManager.Instance.AddDatabaseAnimal("reviveBird");
        if (tab == "Unicorn")
        {
            // The player owns this animal, so the button offers the membership with all else that it brings.
            PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA,
                """{"subscribe": {"open": "on"}, "subscribeNewUi": {"open": "on"}}""");
            ZooManager.Instance.AddDatabaseAnimal("unicorn");
        }
    }

    static void Open(string tab)
    {
        EconomyManager.Instance.EarnMoney(48_250, "practice", "");
        if (tab == "Pets")
        {
            ZooManager.Instance.AddDatabaseAnimal("petfox");
            EvolutionManager.Instance.data.GetAnimalEvolutionData("petfox")!.Evolve(ignoreLimit: true);
            EvolutionManager.Instance.DelayShowEnclouse(0, "petfox", hideUI: true);
            return;
        }
        Ship.SelectEnclosure(tab switch
        {
            "Nests" or "NoNests" => Ship.breedingEnclosure,
            "Park" or "NewPark" => Pens().First(static pen => pen.IsPark()),
            "Epic" or "Helper" or "Unicorn" => (Ship as ZooAirshipRegular)?.epicEnclosure,
            _ => Pens().First(static pen => pen.genus == GenusName.zebra),
        });
        if (tab == "Hats") Panel.OnTabPressed_Hats();
        if (tab is "Animal" or "Helper" or "Unicorn") Panel.OnTabPressed_Animal();
        if (tab == "Decorations") DecorationManager.Instance.UnlockAllDecoration();
        if (tab.EndsWith("Decorations", StringComparison.Ordinal)) Panel.OnTabPressed_Decorations();
    }

    /// <summary>Babies and pets only exist a moment after the pen is selected, so their tabs are opened later.</summary>
    static void OpenNext(string tab)
    {
        if (tab == "Baby") Panel.OnTabPressed_BabyAnimal();
        if (tab == "Pets") Panel.OnTabPressed_Enclosure();
    }

    static ZooEnclosureSection[] Pens() => [.. Ship.PenChain];
}
