namespace Trovano;

// The visitors of the zoo, its gates, and the bus that brings them.
public sealed partial class AudioGlobal
{
    /// <summary>From this number of visitors on they sound like a crowd.</summary>
    const int Crowd = 50;

    public static void StartCrowds()
    {
        if (ZooAirshipManager.Instance.GetAirship().Live is not { } airship) return;
        foreach (var pen in airship.PenChain) Sounds.Post("AmbPunterCrowd", pen.Object);
        StartMusicExtras();
    }

    public static void StopCrowds()
    {
        if (ZooAirshipManager.Instance.GetAirship().Live is { } airship)
            foreach (var pen in airship.PenChain) Sounds.Stop("AmbPunterCrowd", pen.Object);
        StopLoudPunters();
        StopMusicExtras();
    }

    public static void StartLoudPunter(Punter punter) => Sounds.Post("AmbPunterCrowd", punter.Object);

    public static void StopLoudPunters()
    {
        if (VisitorPathManager.Existing is not { } visitors) return;
        foreach (var punter in visitors.loudPunters)
            if (punter.Alive) Sounds.Stop("AmbPunterCrowd", punter.Object);
    }

    public static void UpdatePunters(float numPunters)
    {
        Sounds.SetSwitch("AmbPunterCrowd", numPunters >= Crowd ? "Medium" : "Small");
        if (ZooAirshipManager.Instance.currentPunterCount.Value < 1) Sounds.Stop("AmbPunterCrowd");
    }

    public static void UpdatePunterBus(float xoffset)
    {
        Sounds.SetParameter("AmbPropellerBus", "EngineSpeed", xoffset);
        Sounds.SetParameter("AmbLimoPropeller", "EngineSpeed", xoffset);
    }

    /// <summary>The gates of the ocean ship are made of water and open silently, but music for the visitors begins there too.</summary>
    public static void ZooGatesOpen(ZooAirshipType zooType)
    {
        PostAtGates("ZooGatesOpen", zooType);
        StartMusicExtras();
    }

    public static void ZooGatesClose(ZooAirshipType zooType) => PostAtGates("ZooGatesClose", zooType);

    static void PostAtGates(string ev, ZooAirshipType zooType)
    {
        if (zooType == ZooAirshipType.REGULAR) Sounds.Post(ev);
        else if (zooType == ZooAirshipType.SPACE) Sounds.Post(ev == "ZooGatesOpen" ? "ZooGatesOpenSpace" : "ZooGatesCloseSpace");
    }
}
