namespace Trovano;

public partial class Animal
{
    /// <summary>Seconds on its back until it is caught, by how many of its species live in the zoo already.</summary>
    [Filled] public float[] captureLengthArray = [3, 4, 5, 6, 7, 8];

    /// <summary>The celebration plays in real time; afterwards it runs with the game again.</summary>
    public virtual void Capture()
    {
        anim?.RealTime = false;
    }

    public float captureLengthFromArray
    {
        get
        {
            int owned = ZooManager.Instance.GetGenusAnimalCount(Genus, ignoreSubscribeAnimal: false, ignoreIapAnimal: true);
            float length = captureLengthArray[Math.Min(owned, captureLengthArray.Length - 1)];
            return isBreedingMatch
                ? length * UpgradeManager.Companion(UpgradeKeys.babyBreedCaptureLengthMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalBreedCaptureLengthMultiplier)
                : length * Helpers() * UpgradeManager.Companion(UpgradeKeys.babyCaptureLengthMultiplier) * UpgradeManager.Global(UpgradeKeys.babyGlobalCaptureLengthMultiplier);
        }
    }

    static float Helpers()
    {
        float share = 1;
        if (SubscribeManager.Instance.IsSupportAddValueByType(SubscribePlusType.CatureAnimalTime))
            share = SubscribeManager.Instance.GetSubscribeAddValueByType(SubscribePlusType.CatureAnimalTime) / 100f + 1;
        if (LuckyDrawManager.Instance.IsSetBuffValue(LuckyDrawBuffType.TamingTime)) share *= (100 - LuckyDrawManager.Instance.GetLuckydrawBuffValue()) / 100f;
        if (BuffManager.Instance.GetBuffData(BuffType.TameTime) is { } calming) share *= (100 - calming.param) / 100f;
        return share;
    }
}
