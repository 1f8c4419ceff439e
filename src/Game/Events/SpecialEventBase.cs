namespace Trovano;

/// <summary>
/// An event that comes and goes with the calendar: a festival or a pass. It has tokens of its own, screens, and often a shop, tasks, a
/// dress for the worlds or a whole map. One kind of event overrides what it does otherwise.
/// </summary>
public partial class SpecialEventBase : Component
{
    /// <summary>Worn while its runs last.</summary>
    public WorldThemeConfig? zoneGameobjectConfig;

    /// <summary>Its own map, if it has one.</summary>
    public StandaloneZoneConfig? zoneConfig;

    public SpecialEventRootUI? speicalEventUIPrefab;
    public SpecialEvent_MissionCtr? MissionCtr;
    public SpecialEvent_GiftCtr? GiftCtr;

    public SpecialEventRootUI? eventUI { get; private set; }

    /// <summary>What the publisher says about it.</summary>
    public OnlineSpecialEventData onlineData { get; private set; } = new();

    public string eventId => onlineData.eventId;
    public int remindSeconds => onlineData.GetRemindSeconds();

    /// <summary>Events end at midnight.</summary>
    public bool IsLastDay => remindSeconds is > 0 and <= SecondsIn.Day;

    CloudInt? _eventDays;

    /// <summary>The day on which its daily things last began anew.</summary>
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
        // Before a new day pays anything: what was paid after the end counts as taken.
        if (AtItsEnd() is { } ending) EventEnds.Instance.Watch(ending);
        AddHomeButton();
        if (eventDays.Value != EventTimer.Instance.GetCurrentLocalDays()) SetNewDay();
    }

    /// <summary>What its end would take from the player, for the debts that are paid then.</summary>
    protected virtual EndingEvent? AtItsEnd() => null;

    /// <summary>Whoever doesn't say which event he means, means a festival.</summary>
    public virtual bool IsFestival => true;

    public virtual bool IsEventUnlocked() => onlineData.IsEnable();
    public virtual bool IsEventStarted() => onlineData.IsEnable();

    /// <summary>A day that lies ahead means that the clock was turned back: today is taken, without the gifts of a new day.</summary>
    public virtual void SetNewDay()
    {
        int today = EventTimer.Instance.GetCurrentLocalDays(), last = eventDays.Value;
        if (EventTimer.IsStill(last, today)) return;
        eventDays.Value = today;
        if (last > today) return;
        GiftCtr?.SetNewDay();
        MissionCtr?.SetNewDay();
    }

    /// <summary>Whether it sells or pays this.</summary>
    public virtual bool ContainItem(string rewardId) => FindExchangeWithReward(rewardId) is not null || ContainReward(rewardId);

    /// <summary>None when its shop doesn't sell it.</summary>
    public SpecialEventExchangeData? FindExchangeWithReward(string rewardId) => (GiftCtr as SpecialEventExchangeGiftCtr)?.FindExchangeWithReward(rewardId);

    /// <summary>One of its missions pays with it.</summary>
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
