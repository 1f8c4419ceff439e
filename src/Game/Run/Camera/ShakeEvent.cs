namespace Trovano;

/// <summary>How the camera shakes after a blow: from point to point, weaker and weaker, and at last back to rest.</summary>
public sealed class ShakeEvent : IShared
{
    /// <summary>The farthest that the camera moves to the side and up, in metres.</summary>
    public Vector2 amplitude = new(0, 1);

    /// <summary>frequency: moves from one point to the next per second. duration: in seconds.</summary>
    public float frequency = 1, duration = 2;
    public Curve dampening = new((0, 1), (1, 0));
    public EaseType shakeEasing = EaseType.SineInOut;

    /// <summary>When set, a blow far from the rider shakes less, and one beyond maxDistance not at all.</summary>
    public bool relativeToCamera;
    public float maxDistance;

    Vector2 lerpStart, lerpTarget;
    Easer? ease;
    float t, totalT;
    GameObject? transform;

    public Vector2 offset { get; private set; }
    public bool started { get; private set; }
    public bool shakeFinished { get; private set; }

    /// <summary>Copies the values of a template. Templates never shake themselves.</summary>
    public void TakeAfter(ShakeEvent template)
    {
        (amplitude, frequency, duration, dampening) = (template.amplitude, template.frequency, template.duration, template.dampening);
        (shakeEasing, relativeToCamera, maxDistance) = (template.shakeEasing, template.relativeToCamera, template.maxDistance);
        lerpStart = Vector2.Zero;
    }

    public void Start(GameObject? source)
    {
        (shakeFinished, started) = (false, true);
        lerpTarget = Direction(World.Dice.InsideCircle) * amplitude;
        ease = Ease.FromType(shakeEasing);
        t = totalT = 0;
        transform = source;
    }

    static Vector2 Direction(Vector2 way) => way.Length() > 0.00001f ? Vector2.Normalize(way) : Vector2.Zero;

    public void Step()
    {
        if (shakeFinished || !started) return;
        t += Time.Step * frequency;
        totalT += Time.Step;
        offset = Vector2.Lerp(lerpStart, lerpTarget, Math.Clamp(ease!(t), 0, 1)) * dampening.At(MathF.Min(totalT / duration, 1));
        if (relativeToCamera && maxDistance > 0 && transform.Live is { } source)
            offset *= 1 - MathF.Min(Vector3.Distance(source.Position, Player.Instance.Position), maxDistance) / maxDistance;
        if (t >= 1) NextLeg();
    }

    void NextLeg()
    {
        var before = lerpTarget;
        lerpStart = lerpTarget;
        t = 0;
        if (totalT >= duration)
        {
            (started, shakeFinished, offset, transform) = (false, true, Vector2.Zero, null);
            return;
        }
        bool isLast = duration <= totalT + 1 / frequency;
        lerpTarget = isLast ? Vector2.Zero : amplitude * (World.Dice.InsideCircle - Direction(before));
    }
}
