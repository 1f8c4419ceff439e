namespace Trovano;

/// <summary>
/// Decorations for six places on the regular airship, and for the pens of every species. The player wins or buys each once, and can change them as
/// often as he likes.
/// </summary>
public sealed partial class DecorationManager : Singleton<DecorationManager>
{
    /// <summary>The rows of the table, in their order.</summary>
    public readonly List<DecorationConfig> decorationConfigDatas = [];

    /// <summary>The sets of decorations: one for each of the ten worlds, and then one for each of the six places on the ship.</summary>
    public readonly List<DecorationWholeData> decorationWholeDatas = [];

    /// <summary>True until the player has seen the guide to his first decoration.</summary>
    readonly CloudBool needGuide = new("Christmas_DEcoration_Need_Guide", true, PersistenceType.HighestAndLatest);

    public bool isNeedGuide => needGuide.Value;

    static DecorationManager() => Resources.Register(DecorationPictures.Find);

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();

    public override void OnCreate() => InitData(ConfigTable.Text(DecorationConstants.Table));

    /// <summary>Reads the table and leaves out invalid rows.</summary>
    internal void InitData(string table)
    {
        decorationConfigDatas.Clear();
        decorationWholeDatas.Clear();
        decorationConfigDatas.AddRange(table.Split('\n').Skip(1).Select(DecorationConfig.Create).OfType<DecorationConfig>());
        InitEnclosureDerocations();
    }

    void InitEnclosureDerocations()
    {
        string[] names = [.. Enum.GetValues<Area>().Order().Select(static a => a.ToString()), .. Enum.GetNames<DecorationType>()];
        decorationWholeDatas.AddRange(names.Select(DecorationWholeData.Create).OfType<DecorationWholeData>());
        foreach (var row in decorationConfigDatas)
            foreach (var set in decorationWholeDatas)
                if (set.decorationType == row.decorationType && (set.area == Area.None || row.IsShipSupport(set.Ship))) set.AddConfig(row);
        foreach (var set in decorationWholeDatas) set.InitDefault();
    }

    /// <summary>Finds a decoration by a text that contains its id.</summary>
    public DecorationConfig? GetDecorationConfig(string id) => decorationConfigDatas.Find(row => id.Contains(row.decorationConfigId, StringComparison.Ordinal));

    public DecorationWholeData? GetDecorationWholeData(string id) =>
        id.ToLowerInvariant() is var text ? decorationWholeDatas.Find(set => text.Contains(set.id, StringComparison.Ordinal)) : null;

    public DecorationWholeData? GetDecorationWholeData(DecorationType type) => decorationWholeDatas.Find(set => set.decorationType == type);
    public DecorationWholeData? GetDecorationWholeData(Area area) => area == Area.None ? null : decorationWholeDatas.Find(set => set.area == area);

    /// <summary>The decoration of this species' pen.</summary>
    public DecorationData? GetDecoration(GenusName genus) =>
        decorationWholeDatas.Select(set => set.GetCurrentEquipedDecoration(genus)).FirstOrDefault(static d => d is not null);

    /// <param name="lockedOnly">Only for decorations that are won for each world: finds the next one that the player lacks.</param>
    public DecorationData? GetDecoration(string ids, bool lockedOnly) => GetDecorationConfig(ids) is { } row
        ? SetsFor(row, ids).Select(set => set.GetDecorationData(ids)).FirstOrDefault(d => d is not null && !(lockedOnly && d.IsUnlock()))
        : null;

    IEnumerable<DecorationWholeData> SetsFor(DecorationConfig row, string ids)
    {
        if (GetDecorationWholeData(ids) is { } named) return [named];
        return row.decorationType == DecorationType.Enclosure
            ? row.zooAirshipType.SelectMany(ship => decorationWholeDatas.Where(set => set.area != Area.None && set.Ship == ship))
            : decorationWholeDatas.Where(set => set.decorationType == row.decorationType);
    }

    public bool IsDecorationUnlock(string ids) => GetDecoration(ids, false)?.IsUnlock() == true;

    public bool IsDecorationAvailable(string ids) => IsDecorationAvailable(GetDecoration(ids, false));

    /// <summary>False if the player has no pen yet that could use the decoration.</summary>
    public bool IsDecorationAvailable(DecorationData? decoration) => decoration is null || decoration.IsShip()
        || Array.Exists(AnimalManager.Instance.GetAnimalsMeta(),
            species => species.area == decoration.decorationWholeData.area && species.enclosureBuilt.Value);

    /// <summary>True for a decoration that the player has, or that a festival offers now.</summary>
    public bool IsShowDecotationItems(DecorationData decoration)
    {
        if (decoration.IsDefault() || decoration.IsUnlock()) return true;
        string id = decoration.config.decorationConfigId;
        (decoration.specialEvent, decoration.exchange) = (null, null);
        return SpecialEventManager.Instance.FindEvent(festival =>
        {
            if (festival.ContainReward(id)) decoration.specialEvent = festival;
            else if (festival.FindExchangeWithReward(id) is { } row) (decoration.specialEvent, decoration.exchange) = (festival, row);
            return decoration.specialEvent is not null;
        }, "", ignoreLock: false);
    }
}
