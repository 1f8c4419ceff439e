namespace Trovano;

// What animals eat, and what happens to the eaten one.
public partial class Animal
{
    /// <summary>A collider before the mouth of species that eat while they run.</summary>
    public Collider? eatCollider;

    /// <summary>Seconds for which the animal chews after a bite and cannot eat again, and how many of them are left.</summary>
    public float eatCooldown = 0.25f, eatTimer;

    /// <summary>False for species that open their mouth only at certain moments.</summary>
    protected virtual bool JawsOpenByThemselves => true;

    protected void OpenJaws(bool open)
    {
        if (eatCollider is { } jaws && jaws.Enabled != open) jaws.Enabled = open;
    }

    protected void FillMouth()
    {
        OpenJaws(false);
        eatTimer = eatCooldown;
    }

    void Chew()
    {
        if (eatTimer > 0) eatTimer -= Time.Step;
        if (eatTimer <= 0 && JawsOpenByThemselves) OpenJaws(true);
    }

    protected virtual bool IsKin(Animal other) => other.animalVariantMeta?.genusName == Genus;

    public bool Eats(Animal prey)
    {
        if (LearnedByVip(UpgradeKeys.canEatEverything) > 0 || this is AnimalTrex) return true;
        // Lions cannot be eaten by others, but a lion that has learned it eats lions.
        return IsKin(prey) ? Learned(UpgradeKeys.allowCannibalism) > 0 : prey.edible;
    }

    /// <summary>
    /// Seconds of patience in a meal. Each has less than the one before, down to a limit. That limit is the same for animals that have learned
    /// to stay calm for longer, so that they never get less out of a meal than others.
    /// </summary>
    protected float WorthOfAMeal(float first, float lost, float lostAtMost) =>
        MathF.Max(first + LearnedByVip(UpgradeKeys.rideLength) / 10 - lost, first - lostAtMost);

    /// <summary>Lets the animal stay calm for longer, because it has eaten.</summary>
    protected void Digest(Animal prey, float seconds) =>
        StayLonger(seconds * TasteFor(prey) * UpgradeManager.Companion(UpgradeKeys.babyPredatorEfficiencyMultiplier));

    /// <summary>Tigers that have learned it get more out of a boar.</summary>
    float TasteFor(Animal prey) =>
        Genus == GenusName.tiger && prey.Genus == GenusName.boar && Learned(UpgradeKeys.special) is > 0 and var taste ? taste : 1;

    /// <summary>Does nothing if the eating animal was removed from the track in this very frame.</summary>
    protected void EatAnimal(Animal prey)
    {
        if (Enabled && Object.Shown) Run(EatAnimalSequence(prey));
    }

    Steps EatAnimalSequence(Animal prey)
    {
        bool isTheRiders = state == AnimalState.ridden;
        yield return All(Swallow(prey));
        // Only meals of the ridden animal count for missions, not those of wild predators.
        if (!isTheRiders) yield break;
        Player.Instance.lastAnimalEaten = prey;
        Deeds.AteAnAnimal();
    }

    /// <summary>
    /// For predators that attack the rider. If he is safe just now, nothing happens; otherwise his steed is eaten and the ride ends.
    /// </summary>
    protected Steps AttackSuccessSequence(Animal prey)
    {
        if (!Player.Instance.IsStoppedBy(Object, Player.Instance.EatenCrash)) yield break;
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
