using Game.Tests.Run;

namespace Game.Tests.Rides;

/// <summary>One animal at a time on an empty stretch of the savannah.</summary>
public abstract class RideGame : RunGame
{
    protected RideGame() => SetOut();

    protected static void SetOut()
    {
        BeginRun();
        SendHerdAway();
        // Nothing can end a run in its first moments.
        Play(1.2f);
    }

    protected static T Sit<T>(string species, params ReadOnlySpan<(UpgradeKeys Key, float Value)> learned) where T : Animal
    {
        Teach(species, learned);
        var animal = (T)Mount(species + "0");
        animal.immuneToAnimals = false;
        return animal;
    }

    protected static void Teach(string species, params ReadOnlySpan<(UpgradeKeys Key, float Value)> learned)
    {
        foreach (var (key, value) in learned) AnimalManager.Instance.GetAnimalVariant(species + "0")!.animalUpgrades!.GetUpgrade(key)!.Set(value);
    }

    /// <summary>Puts a thing of this strength before the animal.</summary>
    protected static Obstacle Thing(Animal before, int strength, string prop = "crate", float ahead = 3)
    {
        var thing = Resources.Template($"Worlds/Savannah/Obstacles/{prop}")!.Copy(before.Position with { Y = 0 } + new Vector3(0, 0, ahead)).Get<Obstacle>()!;
        thing.smashStrength = strength;
        return thing;
    }

    protected static void Bump(Animal animal, Obstacle thing) => animal.RidingCollision(thing.Get<Collider>()!);
    protected static void Bump(Animal animal, Animal other) => animal.RidingCollision(other.boxCollider!);

    protected static void Along(Animal animal, float seconds)
    {
        for (int frames = (int)(60 * seconds); frames > 0 && animal.state == AnimalState.ridden; frames--)
        {
            KeepToTheMiddle(animal);
            Hold();
            Loop.Frame();
        }
    }

    /// <summary>Makes everything ready for the next ride, however the last one has ended.</summary>
    protected static void Recover()
    {
        UIController.Instance.StopRoutines();
        TimeManager.Instance.Resume();
        TimeManager.Instance.ResetScales();
        Rider.state = PlayerState.riding;
        // The herd is switched off, so nobody else takes these animals away.
        var gone = new List<Animal>();
        Scene.GetAll(gone);
        foreach (var animal in gone)
            if (animal != Rider.steed) Pools.Return(animal.Object);
    }

    /// <summary>Makes the animal angry without the usual warning.</summary>
    protected static void Enrage(Animal animal, int stage = 3)
    {
        (animal.warningLength, animal.goingWildLength) = (0.02f, MathF.Min(animal.goingWildLength, 0.1f));
        for (int i = 0; i < 300 && animal.angerStage < stage && animal.state == AnimalState.ridden; i++)
        {
            Tire(animal);
            KeepToTheMiddle(animal);
            Loop.Frame();
        }
    }
}
