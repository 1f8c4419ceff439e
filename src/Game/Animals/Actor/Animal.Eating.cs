namespace Trovano;

// Whom hunters may have, and what is left of him.
public partial class Animal
{
    protected bool IsKin(Animal other) => other.animalVariantMeta?.genusName == Genus;

    public bool Eats(Animal prey)
    {
        if (LearnedByVip(UpgradeKeys.canEatEverything) > 0 || Genus.IsAnyOf(GenusName.trex, GenusName.spider)) return true;
        // No lion is on anybody's menu but a lion's.
        return IsKin(prey) ? Learned(UpgradeKeys.allowCannibalism) > 0 : prey.edible;
    }

    /// <summary>Taught tigers have a weakness for boars.</summary>
    protected float TasteFor(Animal prey) =>
        Genus == GenusName.tiger && prey.Genus == GenusName.boar && Learned(UpgradeKeys.special) is > 0 and var taste ? taste : 1;

    protected void EatAnimal(Animal prey) => Run(EatAnimalSequence(prey));

    Steps EatAnimalSequence(Animal prey)
    {
        yield return All(Swallow(prey));
        Player.Instance.lastAnimalEaten = prey;
        MissionManager.Instance.AddMissionProgress(MissionTask.animalEaten, 1);
        StatsManager.Instance.animalsEaten.Value++;
    }

    /// <summary>Those that come from below or behind take the steed away from under its rider.</summary>
    protected Steps AttackSuccessSequence(Animal prey)
    {
        Player.Instance.EatenCrash();
        AudioGlobal.AnimalBite(Object);
        yield return All(Swallow(prey));
    }

    static Steps Swallow(Animal prey)
    {
        prey.SetEaten();
        yield return Seconds(0.05f);
        prey.RecycleAnimal();
    }
}
