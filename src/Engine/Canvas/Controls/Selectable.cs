namespace Engine;

public enum ControlState : byte { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>A control that can be used, pressed and switched off.</summary>
public abstract class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, ISelect, IDeselect
{
    bool interactable = true, pressed, over, selected;
    ControlState state;

    public bool Interactable
    {
        get => interactable;
        set { interactable = value; Refresh(); }
    }

    /// <summary>Usable itself, and no group further up forbids it.</summary>
    public bool Usable => interactable && CanvasGroups.Interactable(Object);

    public ControlState State => state;

    void Refresh(bool instant = false)
    {
        var now = !Usable ? ControlState.Disabled
            : pressed ? ControlState.Pressed
            : selected ? ControlState.Selected
            : over ? ControlState.Highlighted
            : ControlState.Normal;
        if (now == state && !instant) return;
        state = now;
        if (Object is { Shown: true }) OnState(now, instant);
    }

    /// <summary>Shows the state. Instant when the control has just come into view.</summary>
    protected virtual void OnState(ControlState state, bool instant) { }

    public override void OnEnable() => Refresh(instant: true);

    public override void OnDisable() => (pressed, over, selected) = (false, false, false);

    public virtual void OnPointerDown(PointerEvent e) { pressed = true; Refresh(); }
    public virtual void OnPointerUp(PointerEvent e) { pressed = false; Refresh(); }
    public virtual void OnPointerEnter(PointerEvent e) { over = true; Refresh(); }
    public virtual void OnPointerExit(PointerEvent e) { over = false; Refresh(); }
    public virtual void OnSelect() { selected = true; Refresh(); }
    public virtual void OnDeselect() { selected = false; Refresh(); }
}
