namespace Game.Tests.Zoo;

/// <summary>The zoo of a player who has finished the first lesson.</summary>
public abstract class ZooGame : FreshGame
{
    protected ZooGame() => EnterTheZoo();

    protected static ZooManager Owned => ZooManager.Instance;
    protected static ZooAirshipUpgradeManager Airships => ZooAirshipUpgradeManager.Instance;
    protected static ZooAirshipUpgradeControllerRegular Regular =>
        Airships.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR)!;

    protected static AnimalVariantMeta Skin(string id) => AnimalManager.Instance.GetAnimalVariant(id)!;
    protected static AnimalMeta Species(GenusName genus) => AnimalManager.Instance.GetAnimalMeta(genus)!;
    protected static void Own(params string[] ids) => Array.ForEach(ids, Owned.AddDatabaseAnimal);

    /// <summary>The regular airship after so many of its levels were bought; -1 is the farm.</summary>
    protected static void Grow(int airshipLevel) => PracticeZoo.GrowTo(airshipLevel);
}
