namespace Trovano;

// The player pulls the view along the ship, and lets it go.
public sealed partial class CameraTargetZoo
{
    const float SlowestFrame = 0.016666f, FramesPerSecond = 60;

    public bool dragging { get; private set; }
    bool inputDown;
    Vector2 touchStart;

    public void OnTouchDown(PointerEvent e)
    {
        touchStart = e.Position;
        dragging = false;
        inputDown = true;
        velocity = Vector3.Zero;
    }

    public void OnTouchUp(PointerEvent e) => inputDown = false;

    public void OnDrag(PointerEvent e)
    {
        AutoTuneManager.Instance.BeginAirshipMoving(dragging);
        dragging = true;
        if (zooScrollingFrozen || Airship is not { currentState: ZooAirshipState.INTERACTABLE } ship) return;
        if (focusObject.Alive || ship.selectedEnclosure.Alive)
        {
            if (MathF.Abs(e.Position.Y - touchStart.Y) > dragOutOfEnclosureThreshold * Screen.Height) ship.DeselectAll();
            return;
        }
        velocity.Z = e.Delta.Y * movementMultiplier / Screen.Height / MathF.Max(Time.RealStep, SlowestFrame) / FramesPerSecond;
        float z = Position.Z, over = MathF.Max(z - FrontBound, BackBound - z);
        if (over > 0) velocity *= Helper2D.Map(MathF.Min(over, limitOvershootBound), 0, limitOvershootBound, 1, 0);
        Position += velocity * Time.RealStep;
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (Airship is not { } ship) return;
        if (!ship.selectedEnclosure.Alive) velocity *= releaseDamping;
        AutoTuneManager.Instance.EndAirshipMoving();
    }

    /// <summary>After a swing the view runs out; past an end of the ship it springs back.</summary>
    void Scroll()
    {
        elasticForce.Z = inputDown ? 0 : Elastic(Position.Z);
        float slower = MathF.Abs(velocity.Z * resistance * Time.RealStep);
        velocity.Z = MathF.Abs(velocity.Z) <= slower ? 0 : velocity.Z - MathF.CopySign(slower, velocity.Z);
        Position += Vector3.Transform(velocity + elasticForce, Object.Rotation) * Time.RealStep;
    }

    float Elastic(float z) =>
        z > FrontBound ? Helper2D.Map(z - FrontBound, 0, limitOvershootBound, 0, -overshootResistance)
        : z < BackBound ? Helper2D.Map(z - BackBound, 0, -limitOvershootBound, 0, overshootResistance)
        : 0;
}
