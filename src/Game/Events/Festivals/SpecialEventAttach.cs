namespace Trovano;

/// <summary>Something festive that an animal wears, only while its event is open, in ordinary rides and on the event's own map.</summary>
public sealed class SpecialEventAttach : Component
{
    public string eventId = "";

    /// <summary>Tokens for the rider who takes it, in addition to the ride's own token.</summary>
    public int earnTokenValue;
    public EffectsEvent? leaveEffect;

    SpecialEventBase? Event => SpecialEventManager.Instance.GetActiveEvent(eventId, true);

    public void Refresh() => Object.On = Event is { } special && special.IsEventUnlocked() && GM.Instance.gameState != GameState.Zoo
        && (GM.Instance.activeWorldState == ActiveWorldState.Normal || GM.Instance.activeWorldState == ActiveWorldState.Special_Event && special.IsRunning);

    /// <summary>Called when the rider takes it.</summary>
    public void Dispear()
    {
        if (!Object.Shown) return;
        leaveEffect.Live?.AppearAt(Position);
        if (earnTokenValue > 0) Event?.EarnTokens(earnTokenValue);
        Object.On = false;
    }
}
