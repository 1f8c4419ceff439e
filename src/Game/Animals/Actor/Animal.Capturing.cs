namespace Trovano;

public partial class Animal
{
    /// <summary>
    /// Seconds until a ridden animal is caught. The first value counts if the zoo has none of its species, the next one if it has one, and
    /// so on.
    /// </summary>
    [Filled] public float[] captureLengthArray = [3, 4, 5, 6, 7, 8];

    /// <summary>Called when the animal is caught. During the celebration it moves in real time; this sets it back to game time.</summary>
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
                ? length * UpgradeManager.Companion(UpgradeKeys.babyBreedCaptureLengthMultiplier)
                    * UpgradeManager.Global(UpgradeKeys.babyGlobalBreedCaptureLengthMultiplier)
                : length * Helpers() * UpgradeManager.Companion(UpgradeKeys.babyCaptureLengthMultiplier)
                    * UpgradeManager.Global(UpgradeKeys.babyGlobalCaptureLengthMultiplier);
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
