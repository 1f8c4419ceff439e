namespace Trovano;

/// <summary>The progression chain: another order in which worlds, animals and airships open.</summary>
public sealed class npsManager : Singleton<npsManager>
{
    public bool IsActive => false;
    public int UnlockLevel => 0;
    public bool IsAtLevelMax => false;
    public Area LastNodeArea => Area.Savannah;
    public float crateValueMultiplier => 1;

    /// <summary>By the difficulty of a mission, as a share of what a cruise earns.</summary>
    public float[] missionValueMultipliers = [0.05f, 0.1f, 0.2f];

    // What upgrades cost: by the level of the airship, by the levels of pen and animal, or by all levels together.
    public int[] zooUpgradeCosts = [], enclosureCostsUnified = [];
    public int[][] enclosureCosts = [];
    public DayRangeCostScale[] dayRangeCostScales = [];
    public ProgressionNode[] nodes = [];
    public readonly CloudInt CloudUnlockRequirementMissionTarget = new("npsRequirementMissionTarget", -1, PersistenceType.Latest);

    /// <summary>The record of the online parameters, made on first use.</summary>
    public static OnlineNpsData onlineNpsData => record.Value;
    static readonly PerGame<OnlineNpsData> record = new(static () => OnlineParameter.Record<OnlineNpsData>(OnlineParameConstants.NPS_DATA));

    public void Initialise() { }
    public void OnTutorialComplete() { }
    public bool IsAreaUnlocked(Area area) => false;
    public bool IsAirshipUnlocked(ZooAirshipType type) => false;
    public bool IsAnimalUnlocked(GenusName genus) => false;
    public bool IsAnimalVariantUnlocked(AnimalVariantMetaBase variant) => false;
    public int GetAnimalUnlockNumber(AnimalMeta species) => -1;
    public int GetAreaLevel(Area area) => 0;
    public bool CheckRequirementsEnclosureUpgrades() => false;
    public bool CheckRequirementsMissions() => false;
    public bool UnlockRequirementsMet(bool checkCost) => false;
}
