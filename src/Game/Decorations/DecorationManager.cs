namespace Trovano;

/// <summary>
/// What makes a zoo look like its owner: decorations for six places of the first airship, and for the pens of every species. They are won
/// and bought once, and changed as often as one likes.
/// </summary>
public sealed partial class DecorationManager : Singleton<DecorationManager>
{
    /// <summary>The rows of the table, as they stand there.</summary>
    public readonly List<DecorationConfig> decorationConfigDatas = [];

    /// <summary>Ten worlds, then the six places of the ship.</summary>
    public readonly List<DecorationWholeData> decorationWholeDatas = [];

    /// <summary>The guide to the first decoration is still to come.</summary>
    readonly CloudBool needGuide = new("Christmas_DEcoration_Need_Guide", true, PersistenceType.HighestAndLatest);

    public bool isNeedGuide => needGuide.Value;

    static DecorationManager() => Resources.Register(DecorationPictures.Find);

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();

    public override void OnCreate() => InitData(Resources.Load<string>(DecorationConstants.Table) ?? "");

    /// <summary>Rows that make no sense are left out.</summary>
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

    /// <summary>By a text that names it somewhere.</summary>
    public DecorationConfig? GetDecorationConfig(string id) => decorationConfigDatas.Find(row => id.Contains(row.decorationConfigId, StringComparison.Ordinal));

    public DecorationWholeData? GetDecorationWholeData(string id) =>
        id.ToLowerInvariant() is var text ? decorationWholeDatas.Find(set => text.Contains(set.id, StringComparison.Ordinal)) : null;

    public DecorationWholeData? GetDecorationWholeData(DecorationType type) => decorationWholeDatas.Find(set => set.decorationType == type);
    public DecorationWholeData? GetDecorationWholeData(Area area) => area == Area.None ? null : decorationWholeDatas.Find(set => set.area == area);

    /// <summary>That of a pen.</summary>
    public DecorationData? GetDecoration(GenusName genus) => decorationWholeDatas.Select(set => set.GetCurrentEquipedDecoration(genus)).FirstOrDefault(static d => d is not null);

    /// <param name="lockedOnly">For those that are won once in each world: the next that is missing.</param>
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

    /// <summary>A pen's decoration needs a pen.</summary>
    public bool IsDecorationAvailable(DecorationData? decoration) => decoration is null || decoration.IsShip()
        || Array.Exists(AnimalManager.Instance.GetAnimalsMeta(), species => species.area == decoration.decorationWholeData.area && species.enclosureBuilt.Value);

    /// <summary>What the player has, and what a festival offers him now.</summary>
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
