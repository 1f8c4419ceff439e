namespace Trovano;

/// <summary>A set of decorations for one place: a place on the ship, or the pens of a world. It remembers which one is put up, for pens by species.</summary>
public sealed partial class DecorationWholeData
{
    public string id { get; private set; } = "";
    public Area area { get; private set; } = Area.None;
    public DecorationType decorationType { get; private set; }
    public readonly List<DecorationData> decorationDatas = [];

    DecorationWholeData() { }

    /// <summary>Null for a name that is neither a world nor a place on the ship.</summary>
    public static DecorationWholeData? Create(string name)
    {
        var set = new DecorationWholeData();
        return set.Init(name) ? set : null;
    }

    bool Init(string name)
    {
        id = name.ToLowerInvariant();
        if (Enum.TryParse(name, ignoreCase: true, out Area world))
        {
            (area, decorationType) = (world, DecorationType.Enclosure);
            return world > Area.Tutorial;
        }
        if (!Enum.TryParse(name, ignoreCase: true, out DecorationType type)) return false;
        decorationType = type;
        return type != DecorationType.Enclosure;
    }

    /// <summary>The ship with these pens. Only sets for pens have one.</summary>
    public ZooAirshipType Ship => area >= Area.ocean ? ZooAirshipType.OCEAN : area >= Area.jurassic ? ZooAirshipType.SPACE : ZooAirshipType.REGULAR;

    public void AddConfig(DecorationConfig config) => decorationDatas.Add(DecorationData.Create(this, config));

    public List<DecorationData> GetDecorationDatas() => decorationDatas;
    public DecorationData? GetDefaultDecoration() => decorationDatas.Find(static d => d.IsDefault());
    public string GetDefaultId() => GetDefaultDecoration()?.config.decorationConfigId ?? "";

    /// <summary>Finds a decoration by a text that contains its id.</summary>
    public DecorationData? GetDecorationData(string id) => decorationDatas.Find(d => id.Contains(d.config.decorationConfigId, StringComparison.Ordinal));
    public bool IsContainDecoration(string id) => decorationDatas.Exists(d => d.config.decorationConfigId == id);

    public bool IsOnlyDefaultDecoration() => !decorationDatas.Exists(static d => !d.IsDefault() && d.IsUnlock());

    public void UnlockAllDecoration()
    {
        foreach (var decoration in decorationDatas) decoration.SetIsUnlock(true);
    }
}
