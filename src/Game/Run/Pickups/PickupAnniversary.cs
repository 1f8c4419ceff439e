namespace Trovano;

/// <summary>A crate of a festival. Beside its coins it holds a token. It only lies there while the festival is on.</summary>
public sealed class PickupAnniversary : Pickup
{
    /// <summary>Empty if the festival only decorates the run. Then this is a crate like any other.</summary>
    public string eventId = "";

    SpecialEventBase? Festival => eventId == "" ? null : SpecialEventManager.Instance.GetActiveEvent(eventId, true);

    public override bool Available() => eventId == "" || Festival?.IsEventUnlocked() == true;

    public override void Collect()
    {
        base.Collect();
        if (pickedUp) Festival?.EarnTokens(1);
    }
}
