/*
 * Holds the shared table of hops, each made of a height curve, a squeeze curve and a rate.
 */
namespace Trovano;

/// <summary>The ways in which young animals hop.</summary>
public sealed class HopManager : Singleton<HopManager>
{
    /// <summary>
    /// Each pair is a part of the hop, from 0 to 1, and the value there. First and last values are
    /// equal, so that one hop runs into the next without a jump.
    /// </summary>
    static readonly Curve
        stretch = new((0, 0.8f), (0.15f, 1.14f), (0.5f, 1), (0.85f, 1.1f), (1, 0.8f)),
        wobble = new((0, 0.9f), (0.2f, 1.05f), (0.5f, 1), (0.8f, 1.05f), (1, 0.9f)),
        breath = new((0, 1), (0.5f, 1.05f), (1, 1));

    /// <summary>In the order of <see cref="HopType"/>.</summary>
    public Hop[] hop =
    [
        new("gallop", Arc(0.95f), stretch, 2.9f, 6),
        new("bounce", Arc(0.8f), stretch, 1.9f, 8),
        new("rumble", Arc(0.6f), wobble, 2.3f, 4),
        new("waddle", Arc(0.4f), wobble, 1.5f, 6),
        new("flutter", new((0, 1.5f), (0.4f, 2.1f), (1, 1.5f)), breath, 1.3f, 7, neverStopMoving: true),
        new("peck", Arc(0.45f), stretch, 3.2f, 8),
        new("glide", new((0, 1), (0.5f, 1.5f), (1, 1)), breath, 0.8f, 7, neverStopMoving: true),
        new("drift", new((0, 0), (0.5f, 0.6f), (1, 0)), breath, 0.5f, 5, neverStopMoving: true),
    ];

    /// <summary>
    /// Arc(0.95f) climbs from 0 to 0.95 halfway and is back at 0 at the end.
    /// </summary>
    static Curve Arc(float metres) => new((0, 0), (0.5f, metres), (1, 0));
}
