namespace Trovano;

/// <summary>A part of an event's screens. It knows its event, and shows the picture of that event's tokens.</summary>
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
