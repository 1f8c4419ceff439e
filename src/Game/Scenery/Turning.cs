/*
 * Works out each rotation from the starting one and the total age, so rounding errors do not pile
 * up from frame to frame.
 */
namespace Trovano;

/// <summary>Turns its object for ever: propellers, windmills.</summary>
public sealed class Turning : Component
{
    public Vector3 DegreesPerSecond = new(0, 0, 360);

    Quaternion start;
    double age;

    public override void OnStart() => start = Object.LocalRotation;

    public override void OnUpdate()
    {
        age += Time.Step;
        Object.LocalRotation = start * Angles.FromEuler(Turned(DegreesPerSecond.X), Turned(DegreesPerSecond.Y), Turned(DegreesPerSecond.Z));
    }

    /// <summary>
    /// The remainder is taken in double before the cast, which keeps the angle precise at a great
    /// age: 360 * 1.25 gives 90.
    /// </summary>
    float Turned(float speed) => (float)(speed * age % 360);
}
