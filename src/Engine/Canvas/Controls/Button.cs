namespace Engine;

/// <summary>Calls its listeners when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public readonly ClickList Click = new();

    public ByKeys ByKeys;

    /// <summary>Whether it ignores presses until the player has had time to see it, because it ends its screen for good.</summary>
    public bool OnlyOnceSeen;

    /// <summary>Whether a press may take something from the player, so that he must have had time to see the button.</summary>
    public bool NeedsReading => OnlyOnceSeen || ByKeys is ByKeys.Spends or ByKeys.Leaves;

    /// <summary>Called when the button is touched while it is switched off, so that a screen can say what is missing.</summary>
    public readonly ClickList ClickWhenOff = new();

    public virtual void OnPointerClick(PointerEvent e)
    {
        (Usable ? Click : ClickWhenOff).Invoke();
    }
}
