namespace Engine;

/// <summary>Calls its listeners when it is clicked while usable.</summary>
public class Button : Selectable, IPointerClick
{
    public readonly ClickList Click = new();

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (Usable) Click.Invoke();
    }
}
