namespace Engine;

/// <summary>Calls its listeners when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public readonly ClickList Click = new();

    public ByKeys ByKeys;

    /// <summary>Whether it ignores presses until the player has had time to see it, because it ends its screen for good.</summary>
    public bool OnlyOnceSeen;

    /// <summary>How long the hand must have rested when it comes to a button that needs reading.</summary>
    public double RestSeconds = QuickPresses.UsualRest;

    /// <summary>Whether a press may take something from the player, so that he must have had time to see the button.</summary>
    public bool NeedsReading => OnlyOnceSeen || Costs;

    /// <summary>Whether a press spends something or gives it up.</summary>
    internal bool Costs => ByKeys is ByKeys.Spends or ByKeys.Leaves;

    /// <summary>Called when the button is touched while it is switched off, so that a screen can say what is missing.</summary>
    public readonly ClickList ClickWhenOff = new();

    public virtual void OnPointerClick(PointerEvent e)
    {
        (Usable ? Click : ClickWhenOff).Invoke();
    }
}
