using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Seven upgrades of a world in a row: some that are done, the next one, and some that follow. Every few upgrades the world itself gets a
/// level.
/// </summary>
public sealed class SpaceMissionProgressUI : Component
{
    const int Shown = 7, Behind = 3, SetSize = 3;
    const float Apart = 88;

    public GameObject strip = null!;
    public Text nodeLabel = null!, progressText = null!;

    /// <summary>One star for each mission of the set.</summary>
    public Stars progressFlasks = null!;

    public readonly List<SpaceMissionProgressNode> nodes = [];
    public Area area = Area.None;

    static ZooAirshipUpgradeControllerSpace? Levels =>
        ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerSpace>(ZooAirshipType.SPACE);

    public override void OnEnable() => SetupUI();
    public override void OnDisable() => DestroyUI();

    public void updateUI(Area newArea)
    {
        if (newArea == area || !WorldManager.Instance.IsAreaUnlockPrerequisiteComplete(newArea)) return;
        DestroyUI();
        area = newArea;
        SetupUI();
    }

    void DestroyUI()
    {
        foreach (var old in strip.Children) old.DestroyNow();
        nodes.Clear();
    }

    void SetupUI()
    {
        if (area == Area.None || Levels is not { } levels) return;
        int first = FirstPosition(levels.GetAreaTotalUpgradeLevel(area), levels.GetAreaTotalMaxUpgradeLevel(area));
        var worldLevels = GetExploreIndexes(levels, area);
        for (int i = 0; i < Shown; i++)
        {
            int position = first + i;
            var node = SpaceMissionProgressNode.Build(worldLevels.Contains(position), position, isLast: i == Shown - 1, Apart);
            // All points fit on the card, so the row needn't scroll.
            strip.Add(node.Object.At(Centre, (i - Shown / 2) * Apart, 0));
            nodes.Add(node);
        }
        Tell(levels, isOver: first + Shown <= 0, isWorldNext: worldLevels.Contains(0));
    }

    /// <summary>The position of the first point in the row. Positions count from the next upgrade, which is 0.</summary>
    public static int FirstPosition(int made, int most) => made >= most - Behind ? most - made - Shown : Math.Max(-Behind, -made);

    /// <summary>The positions of upgrades that are levels of the world itself.</summary>
    public static List<int> GetExploreIndexes(ZooAirshipUpgradeControllerSpace levels, Area area)
    {
        int every = levels.shipUpgradeFrequency;
        if (every < 1)
        {
            Log.Error("ship upgrade frequency <= 0!");
            return [];
        }
        int till = levels.GetAreaUpgradesTillShipUpgrade(area), since = levels.GetAreaUpgradesSinceShipUpgrade(area);
        int left = levels.GetAreaMaxUpgradeLevel(area) - levels.GetAreaUpgradeLevel(area);
        return [.. Enumerable.Range(0, left).Select(i => till + i * every), since, since - every, since - 2 * every];
    }

    void Tell(ZooAirshipUpgradeControllerSpace levels, bool isOver, bool isWorldNext)
    {
        string world = Texts.Get("area" + area);
        // A world that was never selected has no missions yet. Its set then counts as not begun.
        int open = MissionManager.Instance.GetActiveMissionController() is { } missions && missions.HasDrawnMissions(area)
            ? missions.GetTrackedMissionCountForArea(area) : SetSize,
            done = Math.Clamp(SetSize - open, 0, SetSize);
        bool complete = levels.IsAreaAtMaxUpgrade(area), possible = levels.IsUpgradePossible(area);
        nodeLabel.Value = isOver ? "" : Texts.Get(isWorldNext ? "spaceUpgradeShip" : "spaceUpgradeEnclosure");
        progressText.Value = Texts.Format(complete ? "spaceUpgradeProgressMax" : possible ? "spaceUpgradeProgress" : "spaceUpgradeProgressNotPossible",
            complete || !possible ? [world] : [done, SetSize, world]);
        progressFlasks.Won = complete ? SetSize : possible ? done : 0;
    }
}
