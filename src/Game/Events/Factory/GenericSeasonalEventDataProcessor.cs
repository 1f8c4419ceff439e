/*
 * Builds a festival from what its record describes. Loading picks the controller, the step before
 * initialisation sets icon, screens, theme and map, and the step after it fills the shop. All
 * three get their data through GetRuntimeData, so they share one object for each event id. The
 * screens do not go into the event itself but into the registry, as overrides under the event's
 * id.
 */
using System.Collections.Frozen;

namespace Trovano;

/// <summary>Makes a festival from its record alone: its screens, its theme and its shop.</summary>
public sealed class GenericSeasonalEventDataProcessor : ISpecialEventDataProcessor
{
    const string ConfigId = "GenericSeasonalEvent", Home = "Events/GenericSeasonalEvent/", Screens = Home + "UI/";

    /// <summary>
    /// The lookup uses the exact type of the layout, so a class derived from one of these needs an
    /// entry of its own.
    /// </summary>
    static readonly FrozenDictionary<Type, string> MenuUILayoutTypeToPrefabPath = new Dictionary<Type, string>
    {
        [typeof(BannerHeaderTabsBottomMenuUILayout)] = Screens + "MenuUIBannerHeaderTabsBottom",
        [typeof(ImageHeaderTabsTopMenuUILayout)] = Screens + "MenuUIImageHeaderTabsTop",
        [typeof(PicturesMenuUILayout)] = Screens + "MenuUIPictures",
    }.ToFrozenDictionary();

    static readonly FrozenDictionary<Type, string> InfoUILayoutTypeToPrefabPath = new Dictionary<Type, string>
    {
        [typeof(DefaultInfoUILayout)] = Screens + "SpecialEventRuleDescUI",
        [typeof(GenericOnboardingInfoUILayout)] = Screens + "SpecialEventRuleDescUIGenericOnboarding",
    }.ToFrozenDictionary();

    /// <summary>The first record of an event counts as long as the game is open, even if the publisher sends another one.</summary>
    static readonly PerGame<Dictionary<string, GenericSeasonalEventRuntimeOnlineSpecialEventData>> RuntimeDataCache = new(static () => []);

    readonly SpecialEventBaseSettingsFactory settingsFactory = new();

    static GenericSeasonalEventRegistrySystem Registry => GenericSeasonalEventRegistrySystem.Instance;

    public bool CanProcess(OnlineSpecialEventData record) => record is GenericSeasonalOnlineSpecialEventData;
    public string GetRelevantSpecialEventConfigId(OnlineSpecialEventData record) => ConfigId;

    /// <summary>
    /// The key is the event's id alone: a second record with the same id gets the data made from
    /// the first, whatever else it contains.
    /// </summary>
    public static GenericSeasonalEventRuntimeOnlineSpecialEventData GetRuntimeData(GenericSeasonalOnlineSpecialEventData record)
    {
        var known = RuntimeDataCache.Value;
        if (!known.TryGetValue(record.eventId, out var data)) known[record.eventId] = data = new(record);
        return data;
    }

    /// <summary>
    /// If the record asks for a controller of its own that does not exist, there is no festival: under other
    /// rules it would be a different one.
    /// </summary>
    public SpecialEventBase? LoadSpecialEventBasePrefab(OnlineSpecialEventData record, SpecialEventConfig config)
    {
        var about = GetRuntimeData((GenericSeasonalOnlineSpecialEventData)record).BaseData;
        // Settings in the record win over its EventType, which is then not looked at.
        if (about.SpecialEventBaseSettings is { } settings) return settingsFactory.LoadPrefabAndApplySettings(settings);
        // With the EventType "X", "SpecialEventControllerX" is tried first and the plain
        // "SpecialEventController" after it. The result is null if neither exists, or if the one
        // found has no event component.
        return (Resources.Template($"{Home}SpecialEventController{about.EventType}")
            ?? Resources.Template(Home + "SpecialEventController"))?.Get<SpecialEventBase>();
    }

    public void ProcessEventDataPreInitialization(OnlineSpecialEventData record, SpecialEventBase created)
    {
        if (record is not GenericSeasonalOnlineSpecialEventData seasonal) return;
        var data = GetRuntimeData(seasonal);
        // Comes before ChooseScreens, which registers overrides for this same event.
        Registry.RegisterGenericSeasonalEvent(data);
        // The first icon that is there counts: the one for tokens, then the one for the currency,
        // then what the template brought along.
        created.tokensCollectedIcon = data.TokensCollectedIcon ?? data.EventCurrencyIcon ?? created.tokensCollectedIcon;
        ChooseScreens(data.BaseData);

        // Only an explicit false turns this off; a record that says nothing counts as yes.
        bool pays = data.BaseData.InjectEventIdIntoMapObjectReplacements != false;
        if (data.WorldThemeConfig is { } theme)
        {
            if (pays) ThemeTokens.PayTo(record.eventId, theme);
            created.zoneGameobjectConfig = theme;
        }
        // Independent of the theme above: a record may bring both, one or neither, and whatever is
        // missing leaves the template's value in place.
        if (data.StandaloneZoneConfig is { } map)
        {
            if (pays) ThemeTokens.PayTo(record.eventId, map.zoneGameOjbectConfig);
            created.zoneConfig = map;
        }
        if (data.BaseData.TokensNotEnoughKey is { Length: > 0 } refusal) created.tokensNotEnoughKey = refusal;
    }

    static void ChooseScreens(GenericSeasonalOnlineSpecialEventData about)
    {
        // A record without a layout gets the banner with its tabs at the bottom.
        var menu = (about.MenuUILayout ?? new BannerHeaderTabsBottomMenuUILayout()).GetType();
        // Only an unknown type is logged. If the type is known but its template or page is
        // missing, no override is registered and nothing is reported.
        if (!MenuUILayoutTypeToPrefabPath.TryGetValue(menu, out string? menuPath)) LogMissing("MenuUILayout", menu);
        else if (Resources.Template(menuPath)?.Get<SpecialEventMenuUI_Mission>() is { } page) Registry.RegisterMenuUIPrefabOverride(about.eventId, page);

        var info = (about.InfoUILayout ?? new DefaultInfoUILayout()).GetType();
        // A path in the record goes before the table, so a layout type that the table lacks still
        // works if it names its own path.
        string? infoPath = about.InfoUILayout?.PrefabPath is { Length: > 0 } own ? own : InfoUILayoutTypeToPrefabPath.GetValueOrDefault(info);
        if (infoPath is null) LogMissing("InfoUILayout", info);
        else if (Resources.Template(infoPath)?.Get<SpecialEventPageUI>() is { } rules) Registry.RegisterInfoUIPrefabOverride(about.eventId, rules);
    }

    static void LogMissing(string what, Type type) =>
        Log.Info($"@{nameof(GenericSeasonalEventDataProcessor)}: {what} type {type.Name} not found in dictionary");

    public void ProcessEventDataPostInitialization(OnlineSpecialEventData record, SpecialEventBase created)
    {
        // An event without an exchange shop is left as it is, since both injectors write to that
        // component.
        if (record is not GenericSeasonalOnlineSpecialEventData seasonal || created.Get<SpecialEventExchangeGiftCtr>() is not { } shop) return;
        var data = GetRuntimeData(seasonal);
        // Goods and gifts are separate: each is injected only if the record configures it.
        if (data.BaseData.ExchangeDataConfig is not null) GenericSeasonalExchangeDataInjector.InjectExchangeData(data, shop);
        if (data.BaseData.GiftDataConfig is not null) GenericSeasonalGiftDataInjector.InjectGiftData(data, shop);
    }
}
