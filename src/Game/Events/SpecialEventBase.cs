namespace Trovano;

/// <summary>
/// An event that comes and goes with the calendar: a festival or a pass. It has tokens and screens of its own, and often a shop, missions,
/// a theme for the worlds or a whole map. Events with special rules override what they do differently.
/// </summary>
public partial class SpecialEventBase : Component
{
    /// <summary>The theme that the worlds wear in rides while the event is open.</summary>
    public WorldThemeConfig? zoneGameobjectConfig;

    /// <summary>The event's own map, if it has one.</summary>
    public StandaloneZoneConfig? zoneConfig;

    public SpecialEventRootUI? speicalEventUIPrefab;
    public SpecialEvent_MissionCtr? MissionCtr;
    public SpecialEvent_GiftCtr? GiftCtr;

    public SpecialEventRootUI? eventUI { get; private set; }

    /// <summary>The publisher's record of the event.</summary>
    public OnlineSpecialEventData onlineData { get; private set; } = new();

    public string eventId => onlineData.eventId;
    public int remindSeconds => onlineData.GetRemindSeconds();

    /// <summary>Events end at midnight, so this is true for the last 24 hours.</summary>
    public bool IsLastDay => remindSeconds is > 0 and <= SecondsIn.Day;

    CloudInt? _eventDays;

    /// <summary>The day on which the event's daily gifts and missions last began anew.</summary>
    public CloudInt eventDays => _eventDays ??= new($"SpecialEventBase_{eventId}_eventDays", 0, PersistenceType.HighestAndLatest);

    public virtual void Initialise(OnlineSpecialEventData record)
    {
        onlineData = record;
        Object.Name = "Event_" + eventId;
        if (speicalEventUIPrefab is { } screens && eventUI is null)
        {
            eventUI = screens.Object.Copy(parent: UIController.Instance.uiAnim?.Object.Find("SpecialEventUI")).Get<SpecialEventRootUI>()!;
            eventUI.Initialise(this);
        }
        (GiftCtr ??= Get<SpecialEvent_GiftCtr>())?.Init(this);
        (MissionCtr ??= Get<SpecialEvent_MissionCtr>())?.Init(this);
        // This comes before a new day gives anything: what was paid after an earlier end is marked as taken here.
        if (AtItsEnd() is { } ending) EventEnds.Instance.Watch(ending);
        AddHomeButton();
        if (eventDays.Value != EventTimer.Instance.GetCurrentLocalDays()) SetNewDay();
    }

    /// <summary>What the player would lose when the event ends, so that he can be paid for it. Null if there is nothing to lose.</summary>
    protected virtual EndingEvent? AtItsEnd() => null;

    /// <summary>Code that asks for an event without naming one means a festival.</summary>
    public virtual bool IsFestival => true;

    public virtual bool IsEventUnlocked() => onlineData.IsEnable();
    public virtual bool IsEventStarted() => onlineData.IsEnable();

    /// <summary>If the saved day lies in the future, the clock was turned back. Then today is saved, but there are no gifts of a new day.</summary>
    public virtual void SetNewDay()
    {
        int today = EventTimer.Instance.GetCurrentLocalDays(), last = eventDays.Value;
        if (EventTimer.IsStill(last, today)) return;
        eventDays.Value = today;
        if (last > today) return;
        GiftCtr?.SetNewDay();
        MissionCtr?.SetNewDay();
    }

    /// <summary>Whether the event sells this reward or pays with it.</summary>
    public virtual bool ContainItem(string rewardId) => FindExchangeWithReward(rewardId) is not null || ContainReward(rewardId);

    /// <summary>Null if the event's shop doesn't sell this reward.</summary>
    public SpecialEventExchangeData? FindExchangeWithReward(string rewardId) => (GiftCtr as SpecialEventExchangeGiftCtr)?.FindExchangeWithReward(rewardId);

    /// <summary>Whether one of the event's missions pays with this reward.</summary>
    public bool ContainReward(string rewardId) => MissionCtr?.ContainReward(rewardId) == true;

    public void UpdateMissionData(int value, bool save, string target, EventMissionType type) => MissionCtr?.UpdateMissionData(value, save, target, type);

    public virtual void OnPurchaseCallback(string productId, string sourceType) => GiftCtr?.OnPurchaseCallback(productId, sourceType);

    public virtual void OnCapture(Animal animal) { }
    public virtual void OnSpawnAnimal(Animal animal) { }
    public virtual void OnRecycleAnimal(Animal animal) { }
    public virtual void OnPickupCollected(Pickup pickup) { }
    public virtual void UpdateAnimalChance() { }
    public virtual void SpawnToken(int value, Vector3 position) { }
    public virtual bool IsCanSpawnFollower(Animal animal) => true;
    public virtual IReadOnlyList<OfferBarProposal> GetOfferBarProposals() => [];
    public virtual void RewardVideoDoubleTokens(UIMissionViewOfferPage offerPage) { }
}
