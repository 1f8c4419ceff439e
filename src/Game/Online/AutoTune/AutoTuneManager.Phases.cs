namespace Trovano;

// What the game is doing, in one word for performance measurements. The word also tells how large the zoo is and which settings are on.
public sealed partial class AutoTuneManager
{
    readonly HashSet<Area> worldsLoaded = [];

    /// <summary>Each of these is empty while its phase does not run.</summary>
    public string initialLoading { get; private set; } = "";
    public string airshipMoving { get; private set; } = "";
    public string worldLoading { get; private set; } = "";
    public string zooLoading { get; private set; } = "";
    public string gamePlaying { get; private set; } = "";

    static string Burden => (SettingsManager.Instance.shadows ? "ShadowsEnabled" : "ShadowsNotEnabled")
        + (SettingsManager.Instance.battery ? "_SaveBattery" : "_NotSaveBattery");

    static string SizeOfZoo => GetAnimalCountInGenusKey(ZooManager.Instance.GetInitialGenusCount());
    static bool HasZoo => ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= 2;

    public void BeginInitialLoading()
    {
        if (HasZoo) initialLoading = $"InitialLoading_{SizeOfZoo}_{Burden}";
    }

    public void EndInitialLoading() => initialLoading = "";

    public void BeginZooLoading()
    {
        if (!HasZoo) return;
        gamePlaying = "";
        zooLoading = $"GameToZoo_{SizeOfZoo}_{Burden}";
    }

    public void EndZooLoading() => zooLoading = "";

    public void BeginWorldLoading(string name, ZooAirshipType type, ActiveWorldState state)
    {
        if (WorldManager.Instance.GetWorldToLoad(type, state) is not { area: not (Area.None or Area.Tutorial) and var area }) return;
        // Building a world for the first time takes longer, so it is measured separately.
        string suffix = name != "ZooToGame" ? "" : worldsLoaded.Add(area) ? "_First" : "_NotFirst";
        worldLoading = $"{name}_{area}_{Burden}{suffix}";
    }

    public void EndWorldLoading() => worldLoading = "";

    public void BeginGamePlaying(Area area)
    {
        if (area is not (Area.None or Area.Tutorial)) gamePlaying = $"GamePlaying_{area}_{Burden}";
    }

    public void EndGamePlaying() => gamePlaying = "";

    public void BeginAirshipMoving(bool wasDragging)
    {
        if (!wasDragging && airshipMoving == "") airshipMoving = $"AirshipMoving_{SizeOfZoo}_{Burden}";
    }

    /// <summary>The ship still swings for a moment after it has stopped.</summary>
    public void EndAirshipMoving()
    {
        const float swingsOn = 1;
        this.Later(swingsOn, () => airshipMoving = "");
    }
}
