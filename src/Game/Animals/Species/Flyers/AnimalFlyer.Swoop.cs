namespace Trovano;

public partial class AnimalFlyer
{
    /// <summary>Where in a swoop it is, from 0 to 1; how many swoops it makes in a second now, and how many at most.</summary>
    public float oscilateT, oscilateSpeed, oscilateMax = 0.7f;

    /// <summary>By how much the swoops get faster each second, before and after the upgrade.</summary>
    public float oscilateAccel = 0.09f, oscilateAccelUpgrade = 0.05f;

    /// <summary>The height over a swoop, as a factor for the height at which it is ridden; and the moment at which it touches the ground.</summary>
    public Curve regularSwoop = new((0, 1), (0.25f, 1.25f), (0.62f, 0), (1, 1));
    public float bottomTimeRegular = 0.62f;

    public float swoopHeight;
    public bool hasSwooped;
    public float heightMultiplier = 1, heightMultiplierMinimum = 1, heightMultiplierDecayRate, heightMultiplierDecayRateUpgrade;

    void Swoop()
    {
        const float sounds = 0.33f, lowest = 0.5f;
        float coins = isPvpAnimal ? 0 : LearnedByVip(UpgradeKeys.specialCoins);
        bool learned = !isPvpAnimal && Learned(UpgradeKeys.special) > 0;
        float period = isPvpAnimal ? 1 : UpgradeManager.Companion(UpgradeKeys.babySwoopPeriodMultiplier);
        oscilateT += oscilateSpeed * Time.Step;
        if (oscilateT > 1)
        {
            hasSwooped = false;
            oscilateT--;
            SetAnimTrigger("isBucking");
            if (!CatchesForCoins && Genus != GenusName.phoenix) PerhapsDropCoins(coins, Player.Instance.Position);
        }
        if (oscilateT > sounds && !hasSwooped)
        {
            AudioGlobal.AnimalSwoop(Object);
            hasSwooped = true;
        }
        swoopHeight = regularSwoop.At(oscilateT);
        bool touchesDown = oscilateT > bottomTimeRegular && bottomTimeRegular >= oscilateT - oscilateSpeed * Time.Step;
        if (touchesDown && !CheckAndStartFall()) SetAnimTrigger("isGoingWild");
        currentHeight = riddenHeight * swoopHeight * heightMultiplier + lowest;
        if (oscilateSpeed < oscilateMax * period) oscilateSpeed += (learned ? oscilateAccelUpgrade : oscilateAccel) * Time.Step * period;
        if (heightMultiplier > heightMultiplierMinimum)
            heightMultiplier -= (learned ? heightMultiplierDecayRateUpgrade : heightMultiplierDecayRate) * Time.Step;
    }

    /// <summary>Owls drop coins for the animals that they catch, and not for swooping.</summary>
    bool CatchesForCoins => Genus == GenusName.owl || animalVariantMeta?.id == "owlVIP0";

    public override void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        if (CatchesForCoins) DropCoins(LearnedByVip(UpgradeKeys.specialCoins), otherAnimal.Position + Vector3.UnitY);
        base.SmashAnimal(otherAnimal, wasSmashedByPlayer);
    }
}
