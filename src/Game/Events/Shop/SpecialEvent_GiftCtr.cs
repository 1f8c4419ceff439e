namespace Trovano;

/// <summary>What an event gives or sells. It is a part of the event's controller.</summary>
public class SpecialEvent_GiftCtr : Component
{
    public SpecialEventBase specialEvent { get; private set; } = null!;

    public virtual void Init(SpecialEventBase owner) => specialEvent = owner;
    public virtual void SetNewDay() { }
    public virtual void OnPurchaseCallback(string productId, string sourceType) { }
    public virtual bool HasRewardAvailable() => ThingsToTake > 0;

    /// <summary>How many things the player can take without paying.</summary>
    public virtual int ThingsToTake => 0;
}
