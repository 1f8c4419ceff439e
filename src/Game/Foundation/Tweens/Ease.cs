/*
 * Supplies the curves that Easing applies to the elapsed part of a tween. Most families start from
 * one formula, which Out runs backwards and InOut joins with its counterpart. Static fields are
 * set from top to bottom, so a curve must stand below those it is made from, and the table below
 * them all.
 */
namespace Trovano;

/// <summary>Converts the part of the time that has passed into the part of the change that is done, both from 0 to 1.</summary>
public delegate float Easer(float t);

/// <summary>The curves by which a change can speed up and slow down.</summary>
public static class Ease
{
    public static readonly Easer Linear = static t => t;

    public static readonly Easer QuadIn = static t => t * t;
    public static readonly Easer QuadOut = Out(QuadIn);
    public static readonly Easer QuadInOut = InOut(QuadIn, QuadOut);

    public static readonly Easer CubeIn = static t => t * t * t;
    public static readonly Easer CubeOut = Out(CubeIn);
    public static readonly Easer CubeInOut = InOut(CubeIn, CubeOut);

    /// <summary>
    /// Dips below 0 first: at t = 0.5 it gives about -0.088.
    /// </summary>
    public static readonly Easer BackIn = static t => t * t * (2.70158f * t - 1.70158f);
    public static readonly Easer BackOut = Out(BackIn);
    public static readonly Easer BackInOut = InOut(BackIn, BackOut);

    /// <summary>
    /// Starts at 2^-10, about 0.001, and not at exactly 0.
    /// </summary>
    public static readonly Easer ExpoIn = static t => MathF.Pow(2, 10 * (t - 1));
    public static readonly Easer ExpoOut = Out(ExpoIn);
    public static readonly Easer ExpoInOut = InOut(ExpoIn, ExpoOut);

    public static readonly Easer SineIn = static t => 1 - MathF.Cos(t * MathF.PI / 2);
    public static readonly Easer SineOut = static t => MathF.Sin(t * MathF.PI / 2);
    public static readonly Easer SineInOut = static t => 0.5f - 0.5f * MathF.Cos(t * MathF.PI);

    public static readonly Easer ElasticOut = static t => MathF.Pow(2, -10 * t) * MathF.Sin((t - 0.075f) * MathF.Tau / 0.3f) + 1;
    public static readonly Easer ElasticIn = Out(ElasticOut);
    public static readonly Easer ElasticInOut = InOut(ElasticIn, ElasticOut);

    public static readonly Easer Snap = static t => t < 1 ? 0 : 1;

    /// <summary>
    /// The order must match EaseType, whose values are the indexes here.
    /// </summary>
    static readonly Easer[] byType =
    [
        Linear, QuadIn, QuadOut, QuadInOut, CubeIn, CubeOut, CubeInOut, BackIn, BackOut, BackInOut,
        ExpoIn, ExpoOut, ExpoInOut, SineIn, SineOut, SineInOut, ElasticIn, ElasticOut, ElasticInOut, Snap,
    ];

    /// <summary>
    /// As uint a negative value becomes huge, so one comparison rejects both ends.
    /// </summary>
    public static Easer FromType(EaseType type) => (uint)type < byType.Length ? byType[(int)type] : Linear;

    // The same curve, run backwards.
    static Easer Out(Easer curve) => t => 1 - curve(1 - t);

    /// <summary>
    /// Each half runs at double speed and half height: QuadInOut gives 0.125 at 0.25 and 0.875 at
    /// 0.75.
    /// </summary>
    static Easer InOut(Easer first, Easer second) =>
        t => t <= 0.5f ? first(t * 2) * 0.5f : second(t * 2 - 1) * 0.5f + 0.5f;
}
