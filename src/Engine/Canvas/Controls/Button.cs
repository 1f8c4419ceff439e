namespace Engine;

/// <summary>Calls its listeners when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public readonly ClickList Click = new();

    public ByKeys ByKeys;

    /// <summary>Whether it hears only presses of players who can have seen it: nothing brings back the screen that it ends.</summary>
    public bool OnlyOnceSeen;

    /// <summary>Whether a press may take something from the player, so that he must have seen the button.</summary>
    public bool NeedsReading => OnlyOnceSeen || ByKeys is ByKeys.Spends or ByKeys.Leaves;

    /// <summary>Called when the button is touched while it is switched off, so that a screen can say what is missing.</summary>
    public readonly ClickList ClickWhenOff = new();

    public virtual void OnPointerClick(PointerEvent e)
    {
        (Usable ? Click : ClickWhenOff).Invoke();
    }
}
