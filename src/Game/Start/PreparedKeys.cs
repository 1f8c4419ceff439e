namespace Trovano;

/// <summary>The saved values that a prepared save may set. To set another one, add its key here.</summary>
static class PreparedKeys
{
    const int FarthestRide = 100_000;

    public static readonly string[] Currencies = ["money", "energy", "cannisters"];

    static readonly string[] announced =
        ["OceanAirshipPopupShown", "SpaceAirshipPopupShown", "OlympusPopupShown", "InsectPopupShown", "GreatWallPopupShown", "BreedingPenPopupShown"];

    static IEnumerable<string> Won =>
        [.. Enumerable.Range(0, HatEntry.ReadAll().Length).Select(static hat => $"hat{hat}Unlocked"),
            .. LassoLook.All.Select(static lasso => lasso + "IsUnlock")];

    public static IEnumerable<string> Flags => ["BadgeManager_tutorial", .. announced, .. Won,
        .. AnimalLook.All.SelectMany(static species => (string[])[species + "HasZooSlot", species + "EnclosureBuilt"]),
        .. AnimalLook.AllSkins.Select(static skin => skin + "Bred")];

    /// <summary>The saved values of each pet: whether the player has it, its stage, its stars, and its metres towards the next one.</summary>
    static IEnumerable<string> Growth => NamedSkins.Of(GenusName.evolution)
        .SelectMany(static pet => (string[])[pet.Name, pet.Name + "_evo_level", pet.Name + "_evo_star", pet.Name + "_evo_missionProgress"]);

    public static IEnumerable<string> Texts => ["EvolutionDataController_currentAnimal", .. AnimalLook.AllSkins.Select(static skin => skin + "Name")];

    /// <summary>The persistence type of a key, which has to be the same as in its feature: copies of different types are never merged.</summary>
    public static PersistenceType PolicyOf(string key) => key switch
    {
        "selectedWorld" or "npsTestGroup" => PersistenceType.Latest,
        "cruiseCount" or "lassoTutorialState" => PersistenceType.HighestAndLatest,
        _ when announced.Contains(key) => PersistenceType.Latest,
        _ when key.EndsWith("IsUnlock", StringComparison.Ordinal) || key.Contains("_evo_", StringComparison.Ordinal) => PersistenceType.HighestAndLatest,
        _ => PersistenceType.Highest,
    };

    /// <summary>The saved numbers with the greatest value that each can have.</summary>
    public static Dictionary<string, double> Numbers()
    {
        Area[] worlds = [.. SpeciesBook.WorldsOf(ZooAirshipType.REGULAR).Except([Area.Tutorial])];
        var most = new Dictionary<string, double>
        {
            ["worldsUnlocked"] = worlds.Length, ["selectedWorld"] = worlds.Length, ["missionCount"] = Written.Usual, ["cruiseCount"] = Written.Usual,
            ["lassoTutorialState"] = 5, ["npsTestGroup"] = 1, ["PVPDataController_tutorialStep"] = 2,
        };
        foreach (var world in worlds)
            (most["shipUpgrade" + world], most["missionsInWorld" + world], most["bestDistance" + world]) =
                (WorldBook.LevelsOf(world), Written.Usual, FarthestRide);
        int penLevels = SpeciesBook.PenLevels;
        int ranks = Content.Read<HatRanks>("Hats/Ranks").Steps.Length;
        foreach (string species in AnimalLook.All)
            (most[species + "UpgradeLevels"], most[species + "HatExperience"], most[species + "hatRewardCount"]) = (penLevels, Written.Usual, ranks);
        foreach (string skin in AnimalLook.AllSkins) most[skin] = Written.Usual;
        foreach (string growth in Growth) most[growth] = Written.Usual;
        return most;
    }
}
