/*
 * Puts the lesson's animals into the world, takes them out again and measures how far they are
 * from the rider. SpawnTutorialAnimals clears old ones, then makes the mount and the first animal,
 * and SpawnSecondAnimal later adds the second one relative to the first.
 */
namespace Trovano;

public sealed partial class TutorialController
{
    void SpawnTutorialAnimals()
    {
        RemoveTutorialAnimals();
        if (startMountMeta.Spawn() is not { } mount)
        {
            Log.Error("Failed to create tutorial starting mount");
            return;
        }
        if (animal1Meta.Spawn() is not { } first)
        {
            Log.Error("Failed to create tutorial animal 1");
            return;
        }
        // Both animals exist by now, so a failed spawn has returned before the rider's steed is
        // changed.
        first.Init(animal1SpawnPos, 0, false);
        first.randomSpeedModifier = first.hurlstormingSpeedModifier = 1;
        HurlstormTutorialAI.Teach(first, mount.Object, isSecond: false);

        // A steed from the lesson was already cleared by RemoveTutorialAnimals, so one still found
        // here came from elsewhere.
        var rider = Player.Instance;
        if (rider.steed.Live is { } old && old != mount)
        {
            // The rider is taken off first. If his animal were removed under him, it would count as a crash.
            rider.steed = null;
            old.RecycleAnimal();
        }
        mount.Init(Vector3.Zero, 0, true);
        rider.Ride(mount, true);
    }

    /// <summary>Lets the buffalo appear.</summary>
    void SpawnSecondAnimal()
    {
        if (animal2Meta.Spawn() is not { } second)
        {
            Log.Error("Failed to create tutorial animal 2");
            return;
        }
        // If the first animal is gone, the offset counts from the world's origin.
        second.Init((animal1Meta.animalInstance.Live?.Position ?? Vector3.Zero) + animal2SpawnPos, 0, false);
        second.randomSpeedModifier = second.hurlstormingSpeedModifier = 1;
        HurlstormTutorialAI.Teach(second, animal1Meta.animalInstance.Live?.Object, isSecond: true);
    }

    void RemoveTutorialAnimals()
    {
        foreach (var animal in (TutorialAnimalMeta[])[startMountMeta, animal1Meta, animal2Meta])
        {
            // The rider must let go of the animal before it is destroyed.
            if (animal.animalInstance is { } gone && gone == Player.Instance.steed) Player.Instance.steed = null;
            animal.Remove();
        }
    }

    /// <summary>How far an animal is from the rider, to the side and along the track.</summary>
    static (float Across, float Along) DistanceTo(TutorialAnimalMeta animal)
    {
        // A missing animal counts as endlessly far away, so it can't pass a test for being near.
        if (animal.animalInstance.Live is not { } instance) return (float.MaxValue, float.MaxValue);
        var way = instance.Position - Player.Instance.Position;
        return (MathF.Abs(way.X), MathF.Abs(way.Z));
    }
}
