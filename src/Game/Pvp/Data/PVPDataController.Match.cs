namespace Trovano;

// The track of the next race.
public sealed partial class PVPDataController
{
    readonly CloudString startingArea = new("PVPDataController_startingArea", PersistenceType.Latest);

    public List<PVPSceneData> sceneData { get; } = PVPSceneData.ReadAll();

    /// <summary>Null until a race was prepared, and if the world has no tracks.</summary>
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

    /// <summary>The worlds that are open to the player on this ship.</summary>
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

    /// <summary>Chooses a track without a matching, for the program that rides the rivals, for scenes and for tests.</summary>
    /// <param name="steed">The animal for this race, whatever the player owns and has chosen.</param>
    internal void Prepare(PVPSceneData? scene, int lane, string? steed = null) => (activeSceneData, track, lentSteed) = (scene, lane, steed);

    string? lentSteed;
}
