namespace Engine;

public enum ControlState : byte { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>A control that can be used, pressed and switched off.</summary>
public abstract class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, ISelect, IDeselect
{
    static readonly List<Selectable> below = [];

    bool interactable = true, pressed, over, selected;

    /// <summary>Where a screen has no main button, keys begin here.</summary>
    public bool IsFirst;

    public bool Interactable
    {
        get => interactable;
        set { interactable = value; Refresh(); }
    }

    /// <summary>Usable itself, and no group further up forbids it.</summary>
    public bool Usable => interactable && CanvasGroups.Interactable(Object);

    public ControlState State { get; private set; }

    void Refresh(bool instant = false)
    {
        if (Object is not { Shown: true }) return;
        var now = !Usable ? ControlState.Disabled
            : pressed ? ControlState.Pressed
            : selected ? ControlState.Selected
            : over ? ControlState.Highlighted
            : ControlState.Normal;
        if (now == State && !instant) return;
        State = now;
        OnState(now, instant);
    }

    /// <summary>By keys: where the arrows to the sides mean something else than the next control, they do it here.</summary>
    public virtual bool StepsAside(bool right) => false;

    internal static void RefreshAll(GameObject o)
    {
        below.Clear();
        o.GetAll(below);
        foreach (var control in below) control.Refresh();
    }

    /// <summary>Shows the state, with the help of what lies beside the control.</summary>
    protected virtual void OnState(ControlState state, bool instant) => Get<IShowsState>()?.Show(state, instant);

    public override void OnEnable() => Refresh(instant: true);

    public override void OnDisable() => (pressed, over, selected) = (false, false, false);

    public virtual void OnPointerDown(PointerEvent e) { pressed = true; Refresh(); }
    public virtual void OnPointerUp(PointerEvent e) { pressed = false; Refresh(); }
    public virtual void OnPointerEnter(PointerEvent e) { over = true; Refresh(); }
    public virtual void OnPointerExit(PointerEvent e) { over = false; Refresh(); }
    public virtual void OnSelect() { selected = true; Refresh(); }
    public virtual void OnDeselect() { selected = false; Refresh(); }
}
