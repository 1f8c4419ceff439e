using Game.Tests.Run;

namespace Game.Tests.Rides;

/// <summary>One animal at a time on an empty stretch of the savannah.</summary>
public abstract class RideGame : RunGame
{
    protected RideGame()
    {
        BeginRun();
        SendHerdAway();
        // For its first moments a run cannot end.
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

    /// <summary>Something of a given strength, right before it or far away.</summary>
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
        for (double end = Time.Now + seconds; Time.Now < end && animal.state == AnimalState.ridden;)
        {
            KeepToTheMiddle(animal);
            Hold();
            Loop.Frame();
        }
    }

    /// <summary>Through its warning at once; those with strength instead of patience lose it.</summary>
    protected static void Enrage(Animal animal, int stage = 3)
    {
        (animal.warningLength, animal.goingWildLength) = (0.02f, MathF.Min(animal.goingWildLength, 0.1f));
        for (int i = 0; i < 300 && animal.angerStage < stage && animal.state == AnimalState.ridden; i++)
        {
            if (animal is AnimalStopper stopper) stopper.energy = 0;
            else if (animal is AnimalTurtle turtle) turtle.energy = 0;
            else if (animal is AnimalSmallVaulter vaulter) vaulter.energy = 0;
            else animal.angerTimer = MathF.Min(animal.angerTimer, 0);
            KeepToTheMiddle(animal);
            Loop.Frame();
        }
    }
}
