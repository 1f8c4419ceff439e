namespace Trovano;

// The player pulls the view along the ship, and lets it go.
public sealed partial class CameraTargetZoo
{
    const float SlowestFrame = 0.016666f, FramesPerSecond = 60;

    public bool dragging { get; set; }
    bool inputDown;
    Vector2 touchStart;

    /// <summary>In seconds. If the finger rests this long before it is lifted, the view stops instead of gliding on.</summary>
    const double Rest = 0.1;
    double draggedAt;

    public void OnTouchDown(PointerEvent e)
    {
        HoldTheDeck();
        touchStart = e.Position;
        dragging = false;
        inputDown = true;
        velocity = Vector3.Zero;
    }

    public void OnTouchUp(PointerEvent e) => inputDown = false;

    public void OnDrag(PointerEvent e)
    {
        AutoTuneManager.Instance.BeginAirshipMoving(dragging);
        (dragging, draggedAt) = (true, Time.Real);
        if (zooScrollingFrozen || Airship is not { currentState: ZooAirshipState.INTERACTABLE } ship) return;
        if (focusObject.Alive || ship.selectedEnclosure.Alive)
        {
            if (MathF.Abs(AlongShip(e.Position - touchStart)) > dragOutOfEnclosureThreshold) ship.DeselectAll();
            return;
        }
        velocity.Z = AlongShip(e.Delta) * movementMultiplier / MathF.Max(Time.RealStep, SlowestFrame) / FramesPerSecond;
        float z = Position.Z, over = MathF.Max(z - FrontBound, BackBound - z);
        if (over > 0) velocity *= Helper2D.Map(MathF.Min(over, limitOvershootBound), 0, limitOvershootBound, 1, 0);
        Position += velocity * Time.RealStep;
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (Airship is not { } ship) return;
        if (!ship.selectedEnclosure.Alive) velocity *= Time.Real - draggedAt < Rest ? releaseDamping : 0;
        AutoTuneManager.Instance.EndAirshipMoving();
    }

    /// <summary>Turning the wheel away from the player moves the view towards the bow.</summary>
    public void OnWheel(float notches)
    {
        const float windowsANotch = 0.12f;
        if (zooScrollingFrozen || Airship is not { currentState: ZooAirshipState.INTERACTABLE } ship || focusObject.Alive || ship.selectedEnclosure.Alive)
            return;
        velocity.Z += notches * windowsANotch * 2 * DeckInHalfTheWindow * resistance;
    }

    /// <summary>Whether there is more of the ship to see in this direction.</summary>
    public bool CanGoOn(bool toBow)
    {
        const float end = 1;
        return toBow ? Position.Z < FrontBound - end : Position.Z > BackBound + end;
    }

    /// <summary>Sets the speed of the view so that the deck stays under the finger, whatever the shape of the window.</summary>
    void HoldTheDeck() => movementMultiplier = -2 * DeckInHalfTheWindow * FramesPerSecond;

    /// <summary>The direction in which the bow lies in the picture: up in a tall window, to the left in a wide one.</summary>
    static Vector2 ToBow => Vector2.Normalize(new(-ZooView.Side, 1 - ZooView.Side));

    /// <summary>The share of the window that a finger has gone towards the bow.</summary>
    static float AlongShip(Vector2 way) => Vector2.Dot(way / new Vector2(Screen.Width, Screen.Height), ToBow);

    /// <summary>How many metres the view has to move until a place on the deck has crossed the middle half of the window.</summary>
    static float DeckInHalfTheWindow
    {
        get
        {
            const float quarter = 0.25f;
            if (Camera.Main is not { } eye) return 0;
            Vector3 Way(Vector2 at) => eye.RayAt((new Vector2(0.5f) + at) * new Vector2(eye.PixelWidth, eye.PixelHeight)).Way;
            Vector2 toBow = ToBow * quarter, across = new(toBow.Y, -toBow.X);
            var start = Way(-toBow);
            var place = eye.Position - start * (eye.Position.Y / start.Y);
            var end = Vector3.Cross(Way(toBow - across), Way(toBow + across));
            return Vector3.Dot(end, eye.Position - place) / end.Z;
        }
    }

    /// <summary>After a drag the view slows down; beyond an end of the ship it springs back.</summary>
    void Scroll()
    {
        // The first frame after a pause has all of its seconds, and in so many the view would leave the ship far behind.
        float step = MathF.Min(Time.RealStep, Time.LongestStep);
        elasticForce.Z = inputDown ? 0 : Elastic(Position.Z);
        float slower = MathF.Abs(velocity.Z * resistance * step);
        velocity.Z = MathF.Abs(velocity.Z) <= slower ? 0 : velocity.Z - MathF.CopySign(slower, velocity.Z);
        Position += Vector3.Transform(velocity + elasticForce, Object.Rotation) * step;
    }

    float Elastic(float z) =>
        z > FrontBound ? Helper2D.Map(z - FrontBound, 0, limitOvershootBound, 0, -overshootResistance)
        : z < BackBound ? Helper2D.Map(z - BackBound, 0, -limitOvershootBound, 0, overshootResistance)
        : 0;
}
