namespace Trovano;

/// <summary>Shows its object only while an event is open. If the event is not known, the object stays as it is.</summary>
public sealed class SpecialEventToggle : Component
{
    public string eventId = "";

    public override void OnEnable() => RefreshState();

    public void RefreshState()
    {
        if (eventId == "") Object.On = true;
        else if (SpecialEventManager.Instance.GetActiveEvent(eventId, true) is { } known) Object.On = known.IsEventUnlocked();
    }
}
