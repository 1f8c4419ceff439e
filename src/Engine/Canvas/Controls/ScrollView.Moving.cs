namespace Engine;

public sealed partial class ScrollView : IInitialiseDrag, IBeginDrag, IDrag, IEndDrag, IWheel
{
    /// <summary>How quickly a thrown list slows down, and how quickly one that was pulled past its end returns. Both per second.</summary>
    const float Friction = 2.6f, Return = 14;

    /// <summary>Past its end the content follows the finger by only this part.</summary>
    const float Resistance = 0.4f;

    const float SlowestSpeed = 8, Close = 0.3f, WheelSpeed = 500;

    bool held;
    Vector2 grip;

    /// <summary>The scroll view round this one. It moves instead when the player drags in a direction that this one does not scroll in.</summary>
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

    /// <summary>A notch of the wheel pushes the content on, or turns one page. Touchpads report parts of a notch.</summary>
    public void OnWheel(float notches)
    {
        if (MathF.Abs(notches) >= 1 && Get<IRestsOnPages>() is { } pages) pages.Turn(MathF.Sign(notches) * (Horizontal ? -1 : 1));
        else Velocity = Allowed(new Vector2(notches, -notches) * WheelSpeed);
    }

    /// <summary>Scrolls until the whole row is seen, together with the beginning of the next one on each side.</summary>
    public void Reveal(GameObject row)
    {
        if (Get<IRestsOnPages>() is { } pages)
        {
            pages.ComeTo(row);
            return;
        }
        const float next = 0.4f;
        Span<Vector3> corners = stackalloc Vector3[4];
        row.Rect.Corners(corners);
        Vector3 least = Viewport.Object.ToLocal(corners[0]), most = Viewport.Object.ToLocal(corners[2]);
        var seen = Viewport.Rect;
        Velocity = Friction * Allowed(new(
            Missing(least.X, most.X, seen.X, seen.X + seen.Width, HorizontalPosition * Range.X, Range.X),
            Missing(least.Y, most.Y, seen.Y, seen.Y + seen.Height, VerticalPosition * Range.Y, Range.Y)));

        // How far the content has to move up so that the row is seen, or down if negative, but never past its end.
        static float Missing(float least, float most, float from, float to, float below, float range)
        {
            // While the list springs back from past its end, this can be less than 0.
            below = Math.Clamp(below, 0, range);
            float edge = Math.Clamp((to - from - most + least) / 2, 0, next * (most - least));
            float way = least - edge < from ? Math.Clamp(from - least + edge, 0, below) : -Math.Clamp(most + edge - to, 0, range - below);
            // The swing stops below the slowest speed, a little before its goal, so it is given that much more.
            return way + MathF.Sign(way) * SlowestSpeed / Friction;
        }
    }

    Vector2 Allowed(Vector2 by) => new(Horizontal ? by.X : 0, Vertical ? by.Y : 0);

    public override void OnCreate() => Bar?.Changed.Add(this, static (view, value) => view.Follow(value));

    // The bar reports what this view has just told it. That must not stop the content on its way back from past its end.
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
