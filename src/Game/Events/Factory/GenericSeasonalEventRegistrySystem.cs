/*
 * Holds three tables keyed by event id: the festivals' data, and the pages that take the place of
 * the usual menu and info pages. Callers fill them through the Register methods of the shared
 * Instance and read them back through the getters, so registration has to come before the lookup.
 */
namespace Trovano;

/// <summary>Tells the screens what is known of a festival, by its id.</summary>
public sealed class GenericSeasonalEventRegistrySystem
{
    static readonly PerGame<GenericSeasonalEventRegistrySystem> instance = new(static () => new());

    public static GenericSeasonalEventRegistrySystem Instance => instance.Value;

    /// <summary>
    /// Ids are compared exactly, case included, so "Halloween2027" and "halloween2027" would be two
    /// entries.
    /// </summary>
    readonly Dictionary<string, GenericSeasonalEventRuntimeOnlineSpecialEventData> genericSeasonalEvents = [];
    readonly Dictionary<string, SpecialEventPageUI> menuUIPrefabOverride = [], infoUIPrefabOverride = [];

    /// <summary>
    /// The key comes from the data itself, and a later registration under the same id replaces the
    /// earlier one.
    /// </summary>
    public void RegisterGenericSeasonalEvent(GenericSeasonalEventRuntimeOnlineSpecialEventData data) => genericSeasonalEvents[data.BaseData.eventId] = data;
    public void RegisterMenuUIPrefabOverride(string eventId, SpecialEventPageUI menuPrefab) => menuUIPrefabOverride[eventId] = menuPrefab;
    public void RegisterInfoUIPrefabOverride(string eventId, SpecialEventPageUI infoPrefab) => infoUIPrefabOverride[eventId] = infoPrefab;

    /// <summary>
    /// An unknown id gives null and no exception, so callers have to allow for a festival that was
    /// not registered.
    /// </summary>
    public GenericSeasonalEventRuntimeOnlineSpecialEventData? GetGenericSeasonalEventData(string eventId) => genericSeasonalEvents.GetValueOrDefault(eventId);
    public SpecialEventPageUI? GetMenuUIPrefabOverride(string eventId) => menuUIPrefabOverride.GetValueOrDefault(eventId);
    public SpecialEventPageUI? GetInfoUIPrefabOverride(string eventId) => infoUIPrefabOverride.GetValueOrDefault(eventId);
}
