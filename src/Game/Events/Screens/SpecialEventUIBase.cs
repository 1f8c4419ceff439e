namespace Trovano;

/// <summary>A piece of an event's screens. It knows whose it is, and shows what that event is paid in.</summary>
public abstract class SpecialEventUIBase : Component
{
    public Image? tokenCostIconUI;

    public SpecialEventBase specialEvent { get; private set; } = null!;

    public virtual void Initialise(SpecialEventBase owner)
    {
        specialEvent = owner;
        UpdateTokenCostIconUI();
    }

    public virtual void UpdateTokenCostIconUI()
    {
        if (tokenCostIconUI.Alive && specialEvent.tokensCollectedIcon is { } icon) tokenCostIconUI.Sprite = icon;
    }
}
