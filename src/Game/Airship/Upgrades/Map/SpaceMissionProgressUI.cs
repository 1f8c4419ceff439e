using static Engine.Anchor;

namespace Trovano;

/// <summary>Seven improvements of a world in a row: those that were made, the next one, and those to come. Every few of them is a level of the world itself.</summary>
public sealed class SpaceMissionProgressUI : Component
{
    const int Shown = 7, Behind = 3, SetSize = 3;
    const float Apart = 88;

    public GameObject strip = null!;
    public Text nodeLabel = null!, progressText = null!;

    /// <summary>One for each mission of the set.</summary>
    public Stars progressFlasks = null!;

    public readonly List<SpaceMissionProgressNode> nodes = [];
    public Area area = Area.None;

    static ZooAirshipUpgradeControllerSpace? Levels => ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerSpace>(ZooAirshipType.SPACE);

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
            // All fit on the card, so the next one need not be scrolled into its middle.
            strip.Add(node.Object.At(Centre, (i - Shown / 2) * Apart, 0));
            nodes.Add(node);
        }
        Tell(levels, isOver: first + Shown <= 0, isWorldNext: worldLevels.Contains(0));
    }

    /// <summary>Positions count from the next improvement, which is 0.</summary>
    public static int FirstPosition(int made, int most) => made >= most - Behind ? most - made - Shown : Math.Max(-Behind, -made);

    /// <summary>The positions at which the world itself gains a level.</summary>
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
        // A world that was never chosen has drawn none yet: nothing is left there, and nothing is done.
        int open = MissionManager.Instance.GetActiveMissionController() is { } missions && missions.HasDrawnMissions(area) ? missions.GetTrackedMissionCountForArea(area) : SetSize, done = Math.Clamp(SetSize - open, 0, SetSize);
        bool complete = levels.IsAreaAtMaxUpgrade(area), possible = levels.IsUpgradePossible(area);
        nodeLabel.Value = isOver ? "" : Texts.Get(isWorldNext ? "spaceUpgradeShip" : "spaceUpgradeEnclosure");
        progressText.Value = Texts.Format(complete ? "spaceUpgradeProgressMax" : possible ? "spaceUpgradeProgress" : "spaceUpgradeProgressNotPossible",
            complete || !possible ? [world] : [done, SetSize, world]);
        progressFlasks.Won = complete ? SetSize : possible ? done : 0;
    }
}
