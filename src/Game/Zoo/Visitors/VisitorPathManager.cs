namespace Trovano;

/// <summary>Leads the visitors round the zoo: lays their way, sends carriages along it in both directions, and gives each visitor a carriage.</summary>
public sealed partial class VisitorPathManager : Singleton<VisitorPathManager>
{
    const int Nodes = 40, Carriages = 300, Visitors = 80, ToursSize = 10;
    const float FadeSeconds = 1;

    public GameObject pathNodePrefab = null!, carriagePrefab = null!, punterPrefab = null!, bodyGuardPrefab = null!, celebPrefab = null!;

    /// <summary>Metres between two carriages.</summary>
    public float carriageSpacing = 4;

    public List<PunterCarriage> availableCarriageList { get; } = [];
    public List<Punter> punterList { get; } = [];

    /// <summary>The visitors who can be heard.</summary>
    public List<Punter> loudPunters { get; } = [];

    readonly List<VisitorPathNode> pathList = [], reversePathList = [];

    GameObject[] PooledTemplates => [pathNodePrefab, carriagePrefab, punterPrefab, celebPrefab, bodyGuardPrefab];

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();

    public override void OnStart()
    {
        Pools.Create(pathNodePrefab, Nodes);
        Pools.Create(carriagePrefab, Carriages);
        Pools.Create(punterPrefab, Visitors);
        Pools.Create(celebPrefab, 1);
        Pools.Create(bodyGuardPrefab, 1);
    }

    /// <summary>Pools outlive a scene, but the visitors in them belong to this zoo.</summary>
    public override void OnDestroy()
    {
        base.OnDestroy();
        foreach (var template in PooledTemplates) Pools.DestroyAll(template);
    }

    /// <summary>Called when a cruise is under way already: its visitors are all over the ship at once.</summary>
    public void SetupPunters(int numberOfPunters)
    {
        LayTheWay();
        var ships = ZooAirshipManager.Instance;
        SpawnPunters(numberOfPunters, TourType.OpenBusiness);
        for (int i = 0; i < ships.IAPTourOneCount.Value; i++) SpawnPunters(numberOfPunters, TourType.IAPSmall);
        for (int i = 0; i < ships.IAPTourTwoCount.Value; i++) SpawnPunters(numberOfPunters, TourType.IAPMedium);
        for (int i = 0; i < ships.IAPTourThreeCount.Value; i++) SpawnPunters(numberOfPunters, TourType.IAPLarge);
    }

    public void SpawnPunters(int numberOfPunters, TourType tourtype)
    {
        if (tourtype == TourType.IAPLarge)
        {
            Enter(celebPrefab, tourtype);
            Enter(bodyGuardPrefab, tourtype);
            return;
        }
        int count = tourtype == TourType.OpenBusiness ? numberOfPunters : ToursSize;
        for (int i = 0; i < count; i++) Enter(punterPrefab, tourtype);
        if (tourtype != TourType.IAPMedium) AudioGlobal.StartCrowds();
    }

    Punter Enter(GameObject template, TourType tour, bool enterFromShip = false, bool extraSpeedBoost = false)
    {
        var visitor = Pools.Take(template, Vector3.Zero).Get<Punter>()!;
        visitor.Init(enterFromShip, extraSpeedBoost, tour);
        return visitor;
    }

    /// <summary>Sends all visitors home, and lays an empty way with carriages on it.</summary>
    void LayTheWay()
    {
        SendAllHome();
        ZooManager.Instance.puntersActive = true;
        RebuildPath();
        SpawnCarriages();
    }

    public void RebuildPath()
    {
        if (Airship is not { } ship) return;
        pathList.Clear();
        reversePathList.Clear();
        ship.RebuildPath(pathNodePrefab, pathList, reversePathList);
    }

    public void SpawnCarriages()
    {
        if (Airship is not { } ship) return;
        availableCarriageList.Clear();
        LayCarriages(ship, pathList);
        LayCarriages(ship, reversePathList);
    }

    /// <summary>Places carriages all along the closed way. The first one stands on the last node and stays empty.</summary>
    void LayCarriages(ZooAirshipBase ship, List<VisitorPathNode> path)
    {
        if (path.Count == 0) return;
        float carry = 0;
        bool isFirst = true;
        for (int i = 0; i < path.Count; i++)
        {
            int before = (i + path.Count - 1) % path.Count;
            Vector3 from = path[before].Position, to = path[i].Position;
            float length = Vector3.Distance(from, to);
            int k = 0;
            for (; carriageSpacing * k - carry < length; k++)
            {
                var carriage = Pools.Take(carriagePrefab, from, parent: ship.Object).Get<PunterCarriage>()!;
                carriage.Init(before, Vector3.Lerp(from, to, Math.Clamp((carriageSpacing * k - carry) / length, 0, 1)), path);
                if (!isFirst) availableCarriageList.Add(carriage);
                isFirst = false;
            }
            carry = length - (carriageSpacing * k - carry);
        }
    }

    public void PackupPunters(bool fadeOut)
    {
        ZooManager.Instance.puntersActive = false;
        AudioGlobal.StopCrowds();
        if (fadeOut) Later(FadeSeconds, LetGo);
        else SendAllHome();
    }

    /// <summary>Sends the visitors home, unless those of the next cruise have come meanwhile.</summary>
    void LetGo()
    {
        if (!ZooManager.Instance.puntersActive) SendAllHome();
    }

    void SendAllHome()
    {
        foreach (var template in PooledTemplates) Pools.ReturnAll(template);
        punterList.Clear();
        loudPunters.Clear();
        availableCarriageList.Clear();
    }

    /// <summary>Whether a bought tour is on board.</summary>
    public bool GetSpecialTourActive()
    {
        var ships = ZooAirshipManager.Instance;
        return ships.IAPTourOneCount.Value + ships.IAPTourTwoCount.Value + ships.IAPTourThreeCount.Value > 0;
    }

    /// <summary>If no carriage is free, another visitor goes home and leaves his.</summary>
    public PunterCarriage? TakeCarriage()
    {
        PunterCarriage? carriage;
        if (availableCarriageList.Count > 0)
        {
            carriage = World.Dice.Pick(availableCarriageList);
            availableCarriageList.Remove(carriage);
        }
        else
        {
            if (punterList.Count == 0) return null;
            var leaving = World.Dice.Pick(punterList);
            carriage = leaving.targetCarriage;
            punterList.Remove(leaving);
            Pools.Return(leaving.Object);
        }
        carriage?.currentlyVacant = false;
        return carriage;
    }
}
