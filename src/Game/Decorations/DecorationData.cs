namespace Trovano;

/// <summary>
/// A decoration within one set, which is a place of the ship or a world. The same decoration can be part of several sets, and the player has to win
/// it for each.
/// </summary>
public sealed class DecorationData
{
    readonly CloudBool isUnlock;

    public DecorationWholeData decorationWholeData { get; }
    public DecorationConfig config { get; }
    public string DecorationDataId { get; }

    /// <summary>The festival that offers the decoration now, and its price there. Both are set when a list is filled.</summary>
    public SpecialEventBase? specialEvent;
    public SpecialEventExchangeData? exchange;

    DecorationData(DecorationWholeData set, DecorationConfig config)
    {
        (decorationWholeData, this.config, DecorationDataId) = (set, config, $"{set.id}_{config.decorationConfigId}");
        isUnlock = new($"Decoration_{DecorationDataId}_isUnlock", false, PersistenceType.HighestAndLatest);
        if (config.isDefault) isUnlock.Value = true;
    }

    public static DecorationData Create(DecorationWholeData set, DecorationConfig config) => new(set, config);

    public bool IsUnlock() => isUnlock.Value;
    public void SetIsUnlock(bool unlock) => isUnlock.Value = unlock;

    public bool IsDefault() => config.isDefault;
    public bool IsEnclosure() => config.decorationType == DecorationType.Enclosure;
    public bool IsShip() => !IsEnclosure();
    public bool IsDecorationShipFront() => config.decorationType <= DecorationType.FrontRailSide;

    bool IsOfOneArea => IsEnclosure() && config.singleArea;

    public string GetHomePath() => $"Decoration/{config.decorationConfigId}{(IsOfOneArea ? $"_{decorationWholeData.area}" : "")}";
    public string GetGround() => $"Decoration/{config.decorationConfigId}_ground";

    public string GetFence()
    {
        string[] own = config.customFence;
        return $"Decoration/{config.decorationConfigId}_{(own.Length > 0 ? own[PlaceOnShip(decorationWholeData.area) % own.Length] : "fence")}";
    }

    /// <summary>The index of a world among those of its ship.</summary>
    static int PlaceOnShip(Area area) => (int)area - (int)(area >= Area.ocean ? Area.ocean : area >= Area.jurassic ? Area.jurassic : Area.Savannah);

    /// <param name="level">The level of the pen. The pen's original home looks different at each level.</param>
    public string GetIconSprite(int level, DecorationSelectType facing)
    {
        string id = config.decorationConfigId;
        if (IsEnclosure())
            return IsDefault() ? $"{id}_lvl{level}" : config.singleArea ? $"{id}_{decorationWholeData.area.ToString().ToLowerInvariant()}" : id;
        bool isPair = config.decorationType is DecorationType.FrontSide
            or DecorationType.FrontPlatformSide or DecorationType.FrontRailSide or DecorationType.BackSide;
        return IsDefault() && isPair ? $"{id}_{facing.ToString().ToLowerInvariant()}" : id;
    }

    public Sprite? GetShipLocationSprite() => IsShip() ? Resources.Load<Sprite>(DecorationConstants.ShipLocationSpritePath + decorationWholeData.id) : null;

    /// <summary>The name. Decorations of pens are named after their style, and things on the ship have their own names.</summary>
    public string Name => Texts.Get(IsDefault() || DecorationStyle.Of(config.decorationConfigId) is not { } thing ? "originalDecoration"
        : IsShip() ? "decor" + thing.Prop : "style" + thing.Name);

    /// <summary>The name for lists that show neither ship nor pen. It says what is meant for a pen, and for the pens of which world.</summary>
    public string FullName => IsOfOneArea ? $"{Name} ({AreaName})" : IsEnclosure() ? $"{Name} ({Texts.Get("tabEnclosure")})" : Name;

    public string GetUnlockedDesc() => Texts.Format("Decoration_UnlockDesc", AreaName);

    string AreaName => Texts.Get("area" + decorationWholeData.area);
}
