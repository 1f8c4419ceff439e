namespace Trovano;

/// <summary>The progression chain: another order in which worlds, animals and airships open.</summary>
public sealed class npsManager : Singleton<npsManager>
{
    public bool IsActive => false;
    public int UnlockLevel => 0;
    public bool IsAtLevelMax => false;
    public float crateValueMultiplier => 1;

    /// <summary>The record of the online parameters, made on first use.</summary>
    public static OnlineNpsData onlineNpsData => record.Value;
    static readonly PerGame<OnlineNpsData> record = new(OnlineNpsData.Create);

    public void Initialise() { }
    public void OnTutorialComplete() { }
    public bool IsAreaUnlocked(Area area) => false;
    public bool IsAirshipUnlocked(ZooAirshipType type) => false;
    public bool IsAnimalUnlocked(GenusName genus) => false;
    public bool IsAnimalVariantUnlocked(AnimalVariantMetaBase variant) => false;
    public int GetAnimalUnlockNumber(AnimalMeta species) => -1;
    public int GetAreaLevel(Area area) => 0;
    public bool UnlockRequirementsMet(bool checkCost) => false;
}
