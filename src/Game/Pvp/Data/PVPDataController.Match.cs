namespace Trovano;

// Where the next race is ridden.
public sealed partial class PVPDataController
{
    readonly CloudString startingArea = new("PVPDataController_startingArea", PersistenceType.Latest);

    public List<PVPSceneData> sceneData { get; } = PVPSceneData.ReadAll();

    /// <summary>None while no race was prepared, or if the land has none.</summary>
    public PVPSceneData? activeSceneData { get; private set; }

    /// <summary>The lane on which the player starts, from 0 to 3.</summary>
    public int track { get; private set; }

    public string StartingArea
    {
        get
        {
            var open = GetAvalibaleAreas();
            if (open.Count > 0 && !open.Contains(startingArea.Value)) Choose(startingArea, open[0]);
            return startingArea.Value;
        }
        set => Choose(startingArea, value);
    }

    /// <summary>Lands that are open to the player on this ship, and have races.</summary>
    public List<string> GetAvalibaleAreas() => [.. Enum.GetValues<Area>()
        .Where(area => area is not (Area.None or Area.Tutorial) && ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()?.IsAreaUnlocked(area) == true)
        .Select(static area => area.ToString())];

    public void InitPVPMatch()
    {
        (track, lentSteed) = (World.Dice.Range(0, RivalBook.Lanes), null);
        SelectSceneData();
    }

    public void SelectSceneData()
    {
        var area = Enum.TryParse<Area>(StartingArea, ignoreCase: true, out var chosen) ? chosen : WorldManager.Instance.GetSelectedWorld()?.area ?? Area.None;
        activeSceneData = sceneData.FindAll(scene => scene.targetArea == area) is { Count: > 0 } scenes ? World.Dice.Pick(scenes) : null;
    }

    /// <summary>For who rides a track without a match: the program that rides the rivals, scenes and tests.</summary>
    /// <param name="steed">For this race, whatever the player owns and has chosen.</param>
    internal void Prepare(PVPSceneData? scene, int lane, string? steed = null) => (activeSceneData, track, lentSteed) = (scene, lane, steed);

    string? lentSteed;
}
