namespace Trovano;

/// <summary>
/// The progression chain: another order in which worlds and animals are unlocked, one node after another. It is on for the players of a test group,
/// which is decided once. All others see nothing of it.
/// </summary>
public sealed partial class npsManager : Singleton<npsManager>
{
    const int Undecided = -1, Outside = 0, InTheGroup = 1;

    readonly CloudInt testGroup = new("npsTestGroup", Undecided, PersistenceType.Latest);
    readonly CloudInt unlocked = new("npsUnlockLevel", 0, PersistenceType.Highest);

    public readonly CloudInt CloudUnlockRequirementMissionTarget = new("npsRequirementMissionTarget", Undecided, PersistenceType.Latest);
    public readonly CloudInt CloudUnlockRequirementEnclosureTarget = new("npsRequirementEnclosureTarget", Undecided, PersistenceType.Latest);

    /// <summary>Decided once in each session, because the order of the worlds depends on it.</summary>
    bool? isActive;

    public float crateValueMultiplier;

    /// <summary>What a mission pays by its difficulty, as a share of a cruise's income.</summary>
    public float[] missionValueMultipliers = [0.05f, 0.1f, 0.2f];

    // What upgrades cost: by the level of the airship, by the levels of pen and animal, or by all levels together.
    public int[] zooUpgradeCosts = [], enclosureCostsUnified = [];
    public int[][] enclosureCosts = [];
    public DayRangeCostScale[] dayRangeCostScales = [new(0, 0, 1)];
    public ProgressionNode[] nodes = [];

    /// <summary>The publisher's record about the progression chain.</summary>
    public static OnlineNpsData onlineNpsData => record.Value;
    static readonly PerGame<OnlineNpsData> record = new(static () => OnlineParameter.Record<OnlineNpsData>(OnlineParameConstants.NPS_DATA));

    public bool IsActive => isActive ??= !OstrixLocalization.IsChinaChannel() && Group == InTheGroup;

    /// <summary>Drawn at the first start, and then saved.</summary>
    int Group
    {
        get
        {
            if (testGroup.Value != Undecided) return testGroup.Value;
            testGroup.Value = ABTesting.IsFunctionEnable(NpsAbtestConstants.TEST_NAME, NpsAbtestConstants.NPS) ? InTheGroup : Outside;
            Cloud.Provider.Storage.Save();
            return testGroup.Value;
        }
    }

    public override void OnCreate()
    {
        var plan = ChainPlan.Read();
        nodes = plan.Nodes;
        // In a public test there is no time for the rare skins at the very beginning.
        if (GlobalDebugOptions.PublicTestCloudEnabled) nodes = [nodes[0], .. nodes[2..]];
        (crateValueMultiplier, missionValueMultipliers) = (plan.Crate, plan.Mission);
        zooUpgradeCosts = [.. nodes.Skip(1).Select(static node => node.Price)];
    }

    /// <summary>A player who came into the group after his first lesson also begins with the first node.</summary>
    public void Initialise()
    {
        SetPenPrices();
        if (UnlockLevel == 0 && TutorialController.Instance.IsComplete) OnTutorialComplete();
    }

    public void OnTutorialComplete()
    {
        if (UnlockLevel == 0) OpenNode();
    }

    /// <summary>Sets the prices of pens. They are the same as usual, but follow the order of this chain.</summary>
    void SetPenPrices()
    {
        const float buildPart = 0.75f;
        AnimalMeta[] species = [.. nodes.Where(static node => node.BringsPens).SelectMany(static node => node.genusNames)
            .Select(static genus => AnimalManager.Instance.GetAnimalMeta(genus)!)];
        int levels = species.Max(static one => one.upgradeModifiers.Count);
        enclosureCosts =
        [
            [.. species.Select(static one => (int)(one.enclosureCost / buildPart))],
            .. Enumerable.Range(1, levels - 1)
                .Select(level => species.Select(one => one.upgradeModifiers[Math.Min(level, one.upgradeModifiers.Count - 1)].cost).ToArray()),
        ];
        enclosureCostsUnified = [.. enclosureCosts.SelectMany(static row => row).Order()];
    }

    public void Debug_OpenNps()
    {
        if (IsActive) return;
        testGroup.Value = InTheGroup;
        Cloud.Provider.Storage.Save();
        OstrixPackage.ShowAlert("", "Nps\u00a0已开启，需要重新启动游戏！", "OK");
    }
}
