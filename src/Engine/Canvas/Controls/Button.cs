namespace Engine;

/// <summary>Calls its listeners when it is clicked.</summary>
public class Button : Selectable, IPointerClick
{
    public readonly ClickList Click = new();

    public ByKeys ByKeys;

    /// <summary>Called when the button is touched while it is switched off, so that a screen can say what is missing.</summary>
    public readonly ClickList ClickWhenOff = new();

    public virtual void OnPointerClick(PointerEvent e)
    {
        (Usable ? Click : ClickWhenOff).Invoke();
    }
}
