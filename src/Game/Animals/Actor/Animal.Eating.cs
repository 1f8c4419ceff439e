namespace Trovano;

// Whom hunters may have, and what is left of him.
public partial class Animal
{
    /// <summary>Before its mouth, if it eats as it runs.</summary>
    public Collider? eatCollider;

    /// <summary>Seconds for which a bite fills its mouth, and how many of them are left.</summary>
    public float eatCooldown = 0.25f, eatTimer;

    /// <summary>Some only eat on occasions of their own.</summary>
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

    protected bool IsKin(Animal other) => other.animalVariantMeta?.genusName == Genus;

    public bool Eats(Animal prey)
    {
        if (LearnedByVip(UpgradeKeys.canEatEverything) > 0 || Genus.IsAnyOf(GenusName.trex, GenusName.spider)) return true;
        // No lion is on anybody's menu but a lion's.
        return IsKin(prey) ? Learned(UpgradeKeys.allowCannibalism) > 0 : prey.edible;
    }

    /// <summary>Whoever has eaten puts up with his rider for longer.</summary>
    protected void Digest(Animal prey, float seconds, float rideLength) => StayLonger(
        seconds * TasteFor(prey) * UpgradeManager.Companion(UpgradeKeys.babyPredatorEfficiencyMultiplier),
        (runLength - warningLength + rideLength) * UpgradeManager.Global(UpgradeKeys.animalAffinityRunLengthModifier));

    /// <summary>Taught tigers have a weakness for boars.</summary>
    float TasteFor(Animal prey) =>
        Genus == GenusName.tiger && prey.Genus == GenusName.boar && Learned(UpgradeKeys.special) is > 0 and var taste ? taste : 1;

    /// <summary>Whoever was put away in this very frame eats nobody any more.</summary>
    protected void EatAnimal(Animal prey)
    {
        if (Enabled && Object.Shown) Run(EatAnimalSequence(prey));
    }

    Steps EatAnimalSequence(Animal prey)
    {
        bool isTheRiders = state == AnimalState.ridden;
        yield return All(Swallow(prey));
        // "Feed 5 zebras to a hungry steed" filled up by itself while wild lions hunted behind a buffalo.
        if (!isTheRiders) yield break;
        Player.Instance.lastAnimalEaten = prey;
        Deeds.AteAnAnimal();
    }

    /// <summary>Those that come from below or behind take the steed away from under its rider, or snap at nothing.</summary>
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
