namespace Game.Tests.Zoo;

/// <summary>A zoo with all its managers, as a player has it whose first lesson is over.</summary>
public abstract class ZooGame : FreshGame
{
    protected ZooGame() => EnterTheZoo();

    /// <summary>The player closes the game and comes back another day.</summary>
    protected static void ComeBack(int daysLater = 1)
    {
        Frames(2);
        Restart(daysLater);
        Scene.Open("GameScene", Resources.Build("Scenes/GameScene")!);
        for (int frame = 0; Scene.First<StartScreenManager>()?.status != StartStatus.COMPLETE; frame++)
        {
            Assert.True(frame < 1200, "The zoo does not open again: " + string.Join('\n', Log.FirstErrors));
            Loop.Frame();
        }
    }

    protected static ZooManager Owned => ZooManager.Instance;
    protected static ZooAirshipUpgradeManager Airships => ZooAirshipUpgradeManager.Instance;
    protected static ZooAirshipUpgradeControllerRegular Regular => Airships.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR)!;

    protected static AnimalVariantMeta Skin(string id) => AnimalManager.Instance.GetAnimalVariant(id)!;
    protected static AnimalMeta Species(GenusName genus) => AnimalManager.Instance.GetAnimalMeta(genus)!;
    protected static void Own(params string[] ids) => Array.ForEach(ids, Owned.AddDatabaseAnimal);

    /// <summary>The regular airship as it stands after so many purchases; -1 is the farm.</summary>
    protected static void Grow(int airshipLevel) => PracticeZoo.GrowTo(airshipLevel);
}
