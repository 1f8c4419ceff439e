namespace Trovano;

/// <summary>
/// All decorations for one place: for a spot of the ship, or for the pens of a world. It remembers which of them is up; for pens, on each species.
/// </summary>
public sealed partial class DecorationWholeData
{
    public string id { get; private set; } = "";
    public Area area { get; private set; } = Area.None;
    public DecorationType decorationType { get; private set; }
    public readonly List<DecorationData> decorationDatas = [];

    DecorationWholeData() { }

    /// <summary>None for a name that is neither a world nor a place of the ship.</summary>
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

    /// <summary>Only sets of pens have one.</summary>
    public ZooAirshipType Ship => area >= Area.ocean ? ZooAirshipType.OCEAN : area >= Area.jurassic ? ZooAirshipType.SPACE : ZooAirshipType.REGULAR;

    public void AddConfig(DecorationConfig config) => decorationDatas.Add(DecorationData.Create(this, config));

    public List<DecorationData> GetDecorationDatas() => decorationDatas;
    public DecorationData? GetDefaultDecoration() => decorationDatas.Find(static d => d.IsDefault());
    public string GetDefaultId() => GetDefaultDecoration()?.config.decorationConfigId ?? "";

    /// <summary>By a text that names it somewhere.</summary>
    public DecorationData? GetDecorationData(string id) => decorationDatas.Find(d => id.Contains(d.config.decorationConfigId, StringComparison.Ordinal));
    public bool IsContainDecoration(string id) => decorationDatas.Exists(d => d.config.decorationConfigId == id);

    public bool IsOnlyDefaultDecoration() => !decorationDatas.Exists(static d => !d.IsDefault() && d.IsUnlock());

    public void UnlockAllDecoration()
    {
        foreach (var decoration in decorationDatas) decoration.SetIsUnlock(true);
    }
}
