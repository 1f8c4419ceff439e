namespace Trovano;

/// <summary>Shows its object only while an event is open. Of an event that is not known it says nothing.</summary>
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
