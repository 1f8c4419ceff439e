/*
 * Turns the player's body about its upright axis by the sideways part of a drag, then lets the
 * drag's smoothed speed run out in OnUpdate.
 */
namespace Trovano;

/// <summary>The player turns the rider with a finger. He turns on a little when it is lifted.</summary>
public sealed class TurnsTheRider : Component, IBeginDrag, IDrag, IEndDrag
{
    const float DegreesAUnit = 0.55f, Friction = 3.5f, SlowestSpeed = 2;

    float at, speed;
    bool held;

    public void OnBeginDrag(PointerEvent e) => (held, speed, at) = (true, 0, Along(e));

    public void OnDrag(PointerEvent e)
    {
        // A finger that moves right turns him the negative way: 100 units give -55 degrees.
        float now = Along(e), by = (at - now) * DegreesAUnit;
        at = now;
        Turn(by);
        if (Time.RealStep > 0) speed = float.Lerp(speed, by / Time.RealStep, 0.5f);
    }

    public void OnEndDrag(PointerEvent e) => held = false;
    public override void OnDisable() => (held, speed) = (false, 0);

    public override void OnUpdate()
    {
        if (held || speed == 0) return;
        Turn(speed * Time.RealStep);
        // The decay goes by time and not by frames: from 100 degrees per second he stops after
        // about 1.1 seconds.
        speed *= MathF.Exp(-Friction * Time.RealStep);
        if (MathF.Abs(speed) < SlowestSpeed) speed = 0;
    }

    float Along(PointerEvent e) => Object.Rect.ToLocal(e.Position).X;

    static void Turn(float degrees)
    {
        if (Player.Instance.offset.Live is { } body) body.LocalEuler = body.LocalEuler with { Y = body.LocalEuler.Y + degrees };
    }
}
