namespace Engine;

public sealed partial class ScrollView : IInitialiseDrag, IBeginDrag, IDrag, IEndDrag, IWheel
{
    /// <summary>How fast a thrown list loses its speed, and how fast one that was pulled too far comes back.</summary>
    const float Friction = 2.6f, Return = 14;

    /// <summary>Past the end the finger moves it by this part only.</summary>
    const float Resistance = 0.4f;

    const float SlowestSpeed = 8, Close = 0.3f, WheelSpeed = 500;

    bool held;
    Vector2 grip;

    /// <summary>Moved instead, for a drag across the way that this one goes.</summary>
    ScrollView? outer;

    public void OnInitialiseDrag(PointerEvent e) => StopMovement();

    public void OnBeginDrag(PointerEvent e)
    {
        var way = Vector2.Abs(e.Position - e.PressPosition);
        outer = (way.X > way.Y ? Horizontal : Vertical) ? null : Object.Parent?.GetInParents<ScrollView>();
        if (outer is not null)
        {
            outer.OnBeginDrag(e);
            return;
        }
        held = true;
        grip = Viewport.ToLocal(e.Position);
    }

    public void OnDrag(PointerEvent e)
    {
        if (outer.Alive)
        {
            outer.OnDrag(e);
            return;
        }
        var at = Viewport.ToLocal(e.Position);
        var by = Allowed(at - grip);
        grip = at;
        var beyond = Beyond;
        Move(new(by.X * (beyond.X != 0 ? Resistance : 1), by.Y * (beyond.Y != 0 ? Resistance : 1)));
        if (Time.RealStep > 0) Velocity = Vector2.Lerp(Velocity, by / Time.RealStep, 0.5f);
    }

    public void OnEndDrag(PointerEvent e)
    {
        outer?.OnEndDrag(e);
        outer = null;
        held = false;
    }

    /// <summary>A notch of the wheel pushes the content on.</summary>
    public void OnWheel(float notches) => Velocity = Allowed(new Vector2(notches, -notches) * WheelSpeed);

    Vector2 Allowed(Vector2 by) => new(Horizontal ? by.X : 0, Vertical ? by.Y : 0);

    public override void OnCreate() => Bar?.Changed.Add(this, static (view, value) => view.Follow(value));

    // What the bar was told by this view itself must not stop the swing past the end.
    void Follow(float barValue)
    {
        if (MathF.Abs(Math.Clamp(VerticalPosition, 0, 1) - barValue) > 0.0001f) VerticalPosition = barValue;
    }

    public override void OnDisable()
    {
        held = false;
        StopMovement();
    }

    public override void OnAfterUpdate()
    {
        if (!held) Swing(Time.RealStep);
        Bar?.Show(VerticalPosition, Content.Height > 0 ? Viewport.Height / Content.Height : 1);
    }

    void Swing(float seconds)
    {
        var beyond = Allowed(Beyond);
        if (beyond != Vector2.Zero)
        {
            StopMovement();
            float part = 1 - MathF.Exp(-seconds * Return);
            Move(-(beyond.Length() < Close ? beyond : beyond * part));
        }
        else if (Velocity != Vector2.Zero)
        {
            Move(Allowed(Velocity) * seconds);
            Velocity *= MathF.Exp(-seconds * Friction);
            if (Velocity.Length() < SlowestSpeed) StopMovement();
        }
    }
}
