namespace Engine;

/// <summary>
/// Turns the touches of one finger into events for controls. Each event goes to the touched object or to the nearest parent that handles
/// it.
/// </summary>
sealed class PointerChain
{
    const double DoubleClickSeconds = 0.3;

    /// <summary>How far a finger may move before a drag begins, in canvas units.</summary>
    const float DragThreshold = 12;

    /// <summary>How far apart the two halves of a double tap can be, in canvas units.</summary>
    const float SamePlace = 48;

    readonly PointerEvent e = new();
    readonly List<GameObject> under = [];
    readonly QuickPresses quick = new();
    GameObject? entered, lastPressed;
    double clickTime, tapTime;
    Vector2 tapPlace;

    static float Unit => CanvasLayout.Window.Y / 1280;

    public bool IsDown { get; private set; }

    /// <summary>Called for a press that steers the ride and reaches no control.</summary>
    public void Miss() => quick.Steer();

    public void Press(Vector2 at) => Press(at, quick);

    /// <param name="quick">Keys have their own, because they have no place on the screen.</param>
    public void Press(Vector2 at, QuickPresses quick)
    {
        IsDown = true;
        (e.Position, e.PressPosition, e.Delta) = (at, at, Vector2.Zero);
        (e.MayClick, e.Dragging, e.UsesDragThreshold) = (true, false, true);
        Look();
        var meets = Nearest<IPointerClick>(e.Over);
        e.QuickPresses = quick;
        if (quick == this.quick) quick.Add(at, meets);
        if (IsMeantForWhatIsGone || e.Over is { } over && !CanvasGroups.Hear(over) || meets is not null && !quick.Give(meets)) return;

        e.Pressed = Tell<IPointerDown>(e.Over, static (c, e) => c.OnPointerDown(e)) ?? meets;
        e.ClickCount = e.Pressed == lastPressed && Time.Real - clickTime < DoubleClickSeconds ? e.ClickCount + 1 : 1;
        (lastPressed, clickTime) = (e.Pressed, Time.Real);

        e.Dragged = Nearest<IDrag>(e.Over);
        Tell<IInitialiseDrag>(e.Dragged, static (c, e) => c.OnInitialiseDrag(e));
        UIEvents.Select(Nearest<ISelect>(e.Over));
    }

    /// <summary>
    /// Whether this is the second half of a double tap whose first half closed or opened a window. It must not press what has come up there
    /// instead.
    /// </summary>
    bool IsMeantForWhatIsGone =>
        lastPressed is not null && Time.Real - tapTime < DoubleClickSeconds && Vector2.Distance(tapPlace, e.Position) < SamePlace * Unit
        && (Nearest<IPointerDown>(e.Over) ?? Nearest<IPointerClick>(e.Over)) != lastPressed;

    public void Hold(Vector2 at)
    {
        (e.Delta, e.Position) = (at - e.Position, at);
        if (e.Delta == Vector2.Zero) return;
        Look();
        if (!e.Dragged.Alive) return;
        if (!e.Dragging)
        {
            if (e.UsesDragThreshold && Vector2.Distance(at, e.PressPosition) < DragThreshold * Unit) return;
            e.Dragging = true;
            quick.GoElsewhere();
            Tell<IBeginDrag>(e.Dragged, static (c, e) => c.OnBeginDrag(e));
        }
        if (e.Pressed != e.Dragged) LetGo();
        Tell<IDrag>(e.Dragged, static (c, e) => c.OnDrag(e));
    }

    public void Release(Vector2 at, bool cancelled)
    {
        IsDown = false;
        (e.Delta, e.Position) = (at - e.Position, at);
        Look();
        var pressed = e.Pressed.Live;
        if (pressed is not null && !e.Dragging && !cancelled) (tapTime, tapPlace) = (Time.Real, at);
        bool clicks = pressed is not null && e.MayClick && !cancelled && Nearest<IPointerClick>(e.Over) == pressed;
        Tell<IPointerUp>(pressed, static (c, e) => c.OnPointerUp(e));
        if (clicks) Tell<IPointerClick>(pressed, static (c, e) => c.OnPointerClick(e));
        else if (e.Dragged.Alive && !cancelled) Tell<IDrop>(e.Over, static (c, e) => c.OnDrop(e));
        Tell<IEndDrag>(e.Dragged.Live, static (c, e) => c.OnEndDrag(e));
        (e.Pressed, e.Dragged, e.Dragging, e.MayClick) = (null, null, false, false);
        Enter(null);
    }

    public void Hover(Vector2 at)
    {
        e.Position = at;
        Look();
    }

    public void Wheel(Vector2 at, float notches)
    {
        under.Clear();
        UIEvents.Under(at, under);
        if (under.Count > 0) Nearest<IWheel>(under[0])?.Get<IWheel>()!.OnWheel(notches);
    }

    /// <summary>Takes the touch away from a pressed button, because the list that it lies in is being dragged.</summary>
    void LetGo()
    {
        Tell<IPointerUp>(e.Pressed.Live, static (c, e) => c.OnPointerUp(e));
        (e.Pressed, e.MayClick) = (null, false);
    }

    void Look()
    {
        under.Clear();
        UIEvents.Under(e.Position, under);
        e.Over = under.Count > 0 ? under[0] : null;
        Enter(e.Over);
    }

    void Enter(GameObject? over)
    {
        if (entered == over) return;
        GameObject? before = Nearest<IPointerExit>(entered.Live), now = Nearest<IPointerEnter>(over);
        entered = over;
        if (before == now) return;
        Tell<IPointerExit>(before, static (c, e) => c.OnPointerExit(e));
        Tell<IPointerEnter>(now, static (c, e) => c.OnPointerEnter(e));
    }

    static GameObject? Nearest<T>(GameObject? from) where T : class
    {
        for (var o = from; o is not null; o = o.Parent)
            foreach (var component in o.components)
                if (component is T && component is { Enabled: true, Gone: false }) return o;
        return null;
    }

    GameObject? Tell<T>(GameObject? from, Action<T, PointerEvent> message) where T : class
    {
        var to = Nearest<T>(from);
        if (to is null) return null;
        for (int i = 0; i < to.components.Length; i++)
        {
            if (to.components[i] is not T listener || to.components[i] is not { Enabled: true, Gone: false }) continue;
            try { message(listener, e); }
            catch (Exception error) { Log.Error($"{listener.GetType().Name} on {to}", error); }
        }
        return to;
    }
}
