namespace Trovano;

/// <summary>
/// Holds all events of this game. Whoever wants something of them asks here: he need not know how many run, nor which of them it concerns.
/// </summary>
public sealed partial class SpecialEventManager : Singleton<SpecialEventManager>
{
    /// <summary>Of what events are made. Those of the passes come to it when the game starts.</summary>
    public List<SpecialEventConfig> eventConfigs = [new("GenericSeasonalEvent", ""), new(NewUserSaleSpecialEvent_SeasonEvent.Id, "NewUser/SeasonEvent")];

    /// <summary>Festivals first: whoever doesn't name an event means the first.</summary>
    public readonly List<SpecialEventBase> events = [];

    public List<OnlineSpecialEventData> specialEventData { get; private set; } = [];

    public readonly SpecialEventPersistentContent persistentContent = new();

    /// <summary>The events on whose maps the player rides.</summary>
    readonly Queue<string> currentIds = [];

    /// <summary>The festival that is open; never a pass, or the seasons of new keepers.</summary>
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

    /// <summary>Without an id the one whose map is being played, else the first. Not strictly, a part of its id is enough.</summary>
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

    /// <summary>Whether one of them answers yes. The others are not asked any more.</summary>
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
