namespace Trovano;

/// <summary>What an event gives or sells, as a part of its controller.</summary>
public class SpecialEvent_GiftCtr : Component
{
    public SpecialEventBase specialEvent { get; private set; } = null!;

    public virtual void Init(SpecialEventBase owner) => specialEvent = owner;
    public virtual void SetNewDay() { }
    public virtual void OnPurchaseCallback(string productId, string sourceType) { }
    public virtual bool HasRewardAvailable() => ThingsToTake > 0;

    /// <summary>Without paying.</summary>
    public virtual int ThingsToTake => 0;
}
