namespace Engine;

public enum ControlState : byte { Normal, Highlighted, Pressed, Selected, Disabled }

/// <summary>A control that can be used, pressed and switched off.</summary>
public abstract class Selectable : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, ISelect, IDeselect
{
    static readonly List<Selectable> below = [];

    bool interactable = true, pressed, over, selected;

    /// <summary>On a screen without a main button, Enter presses this one first.</summary>
    public bool IsFirst;

    public bool Interactable
    {
        get => interactable;
        set { interactable = value; Refresh(); }
    }

    /// <summary>Whether the player can use it: it is switched on itself, and so is every group that it lies in.</summary>
    public bool Usable => interactable && CanvasGroups.Interactable(Object);

    public ControlState State { get; private set; }

    double shownAt;

    /// <summary>The control that the player believes this one to be: itself, or the one that stood here before a list was built anew.</summary>
    internal Selectable LooksLike { get => field ?? this; private set; }

    /// <summary>
    /// Call this after a list was built anew. The player has already seen the old control, so the new one need not ignore his first presses.
    /// </summary>
    public void TakeThePlaceOf(Selectable old) => LooksLike = old.LooksLike;

    /// <summary>Since when the player can see the control. If its window opens after a delay, the time counts from then on.</summary>
    internal double SeenSince
    {
        get
        {
            if (LooksLike != this) return LooksLike.shownAt;
            double seen = shownAt;
            for (var o = Object; o is not null; o = o.Parent)
                if (o.Get<Entrance>() is { } entrance) seen = Math.Max(seen, entrance.OpensAt);
            return seen;
        }
    }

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

    /// <summary>Called for the left and right keys. A control in which they change a value, as in a slider, does so here and returns true.</summary>
    public virtual bool StepsAside(bool right) => false;

    internal static void RefreshAll(GameObject o)
    {
        below.Clear();
        o.GetAll(below);
        foreach (var control in below) control.Refresh();
    }

    /// <summary>Called when the state changes. Normally a component beside the control shows it.</summary>
    protected virtual void OnState(ControlState state, bool instant) => Get<IShowsState>()?.Show(state, instant);

    public override void OnEnable()
    {
        (shownAt, LooksLike) = (Time.Real, this);
        Refresh(instant: true);
    }

    public override void OnDisable() => (pressed, over, selected) = (false, false, false);

    public virtual void OnPointerDown(PointerEvent e) { pressed = true; Refresh(); }
    public virtual void OnPointerUp(PointerEvent e) { pressed = false; Refresh(); }
    public virtual void OnPointerEnter(PointerEvent e) { over = true; Refresh(); }
    public virtual void OnPointerExit(PointerEvent e) { over = false; Refresh(); }
    public virtual void OnSelect() { selected = true; Refresh(); }
    public virtual void OnDeselect() { selected = false; Refresh(); }
}
