namespace Trovano;

/// <summary>Moves its object round a closed path for ever, facing forwards, with an optional rest at each point.</summary>
public sealed class PathMover : Component
{
    public EaseType moveEase, stopEase;

    /// <summary>In seconds: the way from one point to the next, the rest at a point, and the change of size with which the rest begins.</summary>
    public float moveDuration = 1, stopDuration, stopTweenDuration;

    /// <summary>The object's scale while it rests at a point.</summary>
    public Vector3 stopScale = Vector3.One;

    /// <summary>The points of the path, in the space of the parent.</summary>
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
            // Without this a path that takes no time would never let the frame end.
            if (moveDuration <= 0 && stopDuration <= 0) yield return NextFrame;
        }
    }
}
