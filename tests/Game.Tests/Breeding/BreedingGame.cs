using Game.Tests.Airship;

namespace Game.Tests.Breeding;

/// <summary>A ship with a breeding pen and some animals that can have babies.</summary>
public abstract class BreedingGame : ShipGame
{
    protected BreedingGame() =>
        Board(BreedingManager.unlockShipLevel, ["buffalo0", "zebra0", "zebra1", "ostrich0"], GenusName.buffalo, GenusName.zebra, GenusName.ostrich);

    protected static BreedingManager Breeding => BreedingManager.Instance;
    protected static BreedingData Nests => Breeding.breedingData;
    protected static BreedingItemData Nest => Nests.activeBreedList[0];
}
