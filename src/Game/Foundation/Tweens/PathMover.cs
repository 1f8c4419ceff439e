namespace Trovano;

/// <summary>Walks round a closed way for ever, looks where it goes, and may rest at each point.</summary>
public sealed class PathMover : Component
{
    public EaseType moveEase, stopEase;

    /// <summary>Seconds from point to point, of the rest, and of the effect with which it begins.</summary>
    public float moveDuration = 1, stopDuration, stopTweenDuration;

    /// <summary>Taken for a moment at each point.</summary>
    public Vector3 stopScale = Vector3.One;

    /// <summary>In the space of the parent.</summary>
    public Vector3[] points = [];
    public int startIndex;

    public override void OnStart()
    {
        if (points.Length > 0) Run(Walk(Math.Clamp(startIndex, 0, points.Length - 1)));
    }

    Steps Walk(int index)
    {
        Object.LocalPosition = points[index];
        for (; ; )
        {
            var next = points[index = (index + 1) % points.Length];
            if (next != Object.LocalPosition) Object.LookAt(Object.Parent?.ToWorld(next) ?? next);
            yield return All(Auto.MoveTo(Object, next, moveDuration, moveEase));
            if (stopTweenDuration > 0) Run(Auto.ScaleFrom(Object, stopScale, stopTweenDuration, stopEase));
            if (stopDuration > 0) yield return All(Auto.Wait(stopDuration));
            // A way without any length must not hold the frame up.
            if (moveDuration <= 0 && stopDuration <= 0) yield return NextFrame;
        }
    }
}
