namespace Trovano;

/// <summary>
/// Holds all events of this game. Other features talk to the events through this class, and need not know how many there are or which one they concern.
/// </summary>
public sealed partial class SpecialEventManager : Singleton<SpecialEventManager>
{
    /// <summary>Which template each event is made from. Those of the passes are added when the game starts.</summary>
    public List<SpecialEventConfig> eventConfigs = [new("GenericSeasonalEvent", ""), new(NewUserSaleSpecialEvent_SeasonEvent.Id, "NewUser/SeasonEvent")];

    /// <summary>Festivals come first, because code that names no event means the first one.</summary>
    public readonly List<SpecialEventBase> events = [];

    public List<OnlineSpecialEventData> specialEventData { get; private set; } = [];

    public readonly SpecialEventPersistentContent persistentContent = new();

    /// <summary>The ids of the events on whose maps the player rides.</summary>
    readonly Queue<string> currentIds = [];

    /// <summary>The festival that is open now. Never a pass, nor the event for new players.</summary>
    public SpecialEventBase? Festival
    {
        get
        {
            foreach (var special in events)
                if (special.IsFestival && special.IsEventUnlocked()) return special;
            return null;
        }
    }

    public override void OnCreate() => specialEventData = OnlineSpecialEventData.CreateList();
    public override void OnStart() => LoadSpecialEvent();

    public void PushCurrentId(string eventId) => currentIds.Enqueue(eventId);
    public void PopCurrentId() => currentIds.TryDequeue(out _);
    public void ClearCurrentId() => currentIds.Clear();

    /// <summary>
    /// The event with this id. Without an id it is the one whose map is being played, or else the first. If not
    /// strict, a part of the id is enough.
    /// </summary>
    public SpecialEventBase? GetActiveEvent(string eventId, bool strict)
    {
        if (eventId == "") currentIds.TryPeek(out eventId!);
        foreach (var special in events)
            if (eventId is null or "" || (strict ? special.eventId == eventId : special.eventId.Contains(eventId, StringComparison.Ordinal))) return special;
        return null;
    }

    [Reported] static int FestivalTokens => Existing?.Festival?.tokensCollected.Value ?? 0;

    public T? GetEvent<T>() where T : SpecialEventBase
    {
        foreach (var special in events)
            if (special is T found) return found;
        return null;
    }

    public bool IsActiveEvent<T>() where T : SpecialEventBase => GetEvent<T>()?.IsEventUnlocked() == true;

    public bool IsEnable()
    {
        foreach (var special in events)
            if (special.IsEventUnlocked()) return true;
        return false;
    }

    public void ForEachEvent(Action<SpecialEventBase> action, bool ignoreLock)
    {
        foreach (var special in events)
            if (ignoreLock || special.IsEventUnlocked()) action(special);
    }

    /// <summary>Whether one of the events answers yes. The events after it are not asked any more.</summary>
    public bool FindEvent(Predicate<SpecialEventBase> test, string eventId, bool ignoreLock)
    {
        foreach (var special in events)
            if ((eventId == "" || special.eventId == eventId) && (ignoreLock || special.IsEventUnlocked()) && test(special)) return true;
        return false;
    }

    SpecialEventBase? FirstOpen(string eventId)
    {
        foreach (var special in events)
            if ((eventId == "" || special.eventId == eventId) && special.IsEventUnlocked()) return special;
        return null;
    }
}
