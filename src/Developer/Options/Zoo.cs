/*
 * Changes the state of the ocean zoo, hats, nests, evolving pets and decorations for testing. The
 * public getters read through Existing and give false or 0 without a manager, so showing an option
 * does not need one, while the commands use Instance. The hat category, the animal for the egg and
 * the pet are chosen in CheatOptions.Current and read anew at each call.
 */
namespace Trovano;

[Option("Ocean Zoo")]
static class OceanZoo
{
    static EnergyManager Energy => EnergyManager.Instance;

    /// <summary>Whether the sea is always calm.</summary>
    public static bool LockOceanCooldown
    {
        get => EnergyManager.Existing is { lockOceanCooldown: true };
        // Sets two flags of the manager to the same value. The getter looks at lockOceanCooldown
        // alone, so it tells the truth about both only as long as they change together.
        set => Energy.lockOceanCooldown = Energy.DebugSkipOceanCoolDown = value;
    }

    public static bool LockOxygen
    {
        get => OxygenManager.Existing is { lockOxygen: true };
        set => OxygenManager.Existing?.lockOxygen = value;
    }

    public static void SkipCooldown() => Energy.DEBUG_SkipOceanCooldown();
    public static void EarnCannisters() => Energy.EarnCannisters(1, cannisterCap: false);
    public static void ClearCannisters() => Energy.ClearCannisters();
}

[Option("Hat")]
static class Hats
{
    public static void UnlockAllHat() => HatManager.Instance.UnlockAllHat();
    public static void ResetAllHat() => HatManager.Instance.ResetAllHat();

    public static void UnlockSelectHat()
    {
        // Index gives each hat with its place in the list, since IsHatUnlocked takes the place but
        // UnlockHat the name of the hat's object. Hats that are already unlocked are passed over.
        foreach (var (index, hat) in HatManager.Instance.hatList.Index())
            if (hat.category == CheatOptions.Current.hatCategory && !HatManager.Instance.IsHatUnlocked(index)) HatManager.Instance.UnlockHat(hat.Object.Name);
    }
}

[Option("Breeding")]
static class Nests
{
    /// <summary>Adds an egg of the chosen animal. At home it goes into the next free nest, and on a ride it counts as found there.</summary>
    public static void AddBreedingEgg()
    {
        // Leaves without a change when no animal is chosen, when no variant is found for the id,
        // or when its area is None or Tutorial.
        if (CheatOptions.Current.BreedingAnimal is not { Length: > 0 } id
            || AnimalManager.Instance.GetAnimalVariant(id) is not { area: not (Area.None or Area.Tutorial) } variant)
            return;
        var nests = BreedingManager.Instance.GetBreedingDataByAirship(AnimalManager.Instance.GetAnimalAirshipType(variant));
        if (GM.Instance.gameState is GameState.Zoo or GameState.Transitioning) nests.Breeding(variant);
        else nests.capturedBreedVariant = variant;
    }
}

[Option("Evolution")]
static class Pets
{
    static EvolutionManager Manager => EvolutionManager.Instance;
    static AnimalEvolutionData? Pet => Manager.data.GetAnimalEvolutionData(CheatOptions.Current.EvolutionAnimal);

    public static int Diamond { get => EvolutionManager.Existing?.Diamond ?? 0; set => EvolutionManager.Existing?.Diamond = value; }

    public static void UpgradeEvolutionAnimal() => Pet?.Upgrade(ignoreLimit: true);
    public static void EvolveEvolutionAnimal() => Pet?.Evolve(ignoreLimit: true);

    public static void ComplteEvolutionMission()
    {
        // Adds just what is missing for the next star: with a target of 10 and a progress of 4,
        // the mission goes forward by 6.
        if (Pet is { } pet) pet.UpdateMission(pet.GetNextStarTarget() - pet.MissionProgress);
    }

    public static void ReduceEvolutionAnimalState() => ComplteEvolutionMission();

    public static void ClearAllEvolution()
    {
        // An animal without evolution data is still removed from the zoo. One save after the loop
        // covers them all.
        foreach (string pet in EvolutionDataController.freeAnimals)
        {
            Manager.data.GetAnimalEvolutionData(pet)?.Reset();
            ZooManager.Instance.RemoveAnimalDatabase(pet);
        }
        Cloud.Provider.Storage.Save();
    }
}

[Option("Decoration")]
static class Decorations
{
    public static void UnlockAllDecoration() => DecorationManager.Instance.UnlockAllDecoration();

    public static void ClearAllDecoration()
    {
        DecorationManager.Instance.ClearAllDecoration();
        Scene.Load("GameScene");
    }
}
