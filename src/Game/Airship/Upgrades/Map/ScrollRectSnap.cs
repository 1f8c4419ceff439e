namespace Trovano;

/// <summary>
/// Lets a scrolled map come to rest on whole screens. It keeps moving while the game is paused, because maps are looked at then.
/// </summary>
public sealed class ScrollRectSnap : Component, IBeginDrag, IEndDrag
{
    float[] points = [0];
    float? goal;
    int startedAt;
    bool dragging;

    public ScrollView scroll = null!;

    /// <summary>Part of the way that is left, a second.</summary>
    public float snapSpeed = 9;

    /// <summary>Below this speed the map looks for its place.</summary>
    public float inertiaCutoffMagnitude = 500;

    public bool snappingPaused;
    public int screens { get; private set; } = 1;

    public void SetScreens(int count)
    {
        screens = count;
        points = [.. Enumerable.Range(0, count).Select(i => count > 1 ? i / (count - 1f) : 0)];
    }

    public int FindNearest(float position)
    {
        int nearest = 0;
        for (int i = 1; i < points.Length; i++)
            if (MathF.Abs(points[i] - position) < MathF.Abs(points[nearest] - position)) nearest = i;
        return nearest;
    }

    /// <summary>-1 stands for the nearest. A flick leads to the next screen, however short it was.</summary>
    public void SetPos(int target)
    {
        if (target < 0)
        {
            target = FindNearest(scroll.VerticalPosition);
            if (target == startedAt && MathF.Abs(scroll.Velocity.Y) > 1) target -= MathF.Sign(scroll.Velocity.Y);
        }
        goal = points[Math.Clamp(target, 0, points.Length - 1)];
    }

    public void OnBeginDrag(PointerEvent e)
    {
        (dragging, goal) = (true, null);
        startedAt = FindNearest(scroll.VerticalPosition);
    }

    public void OnEndDrag(PointerEvent e) => dragging = false;

    public override void OnDisable() => (dragging, goal) = (false, null);

    public override void OnUpdate()
    {
        if (snappingPaused || dragging) return;
        if (MathF.Abs(scroll.Velocity.Y) > inertiaCutoffMagnitude)
        {
            SetPos(-1);
            return;
        }
        if (goal is not { } to) return;
        scroll.StopMovement();
        float left = to - scroll.VerticalPosition;
        scroll.VerticalPosition = MathF.Abs(left) < 0.0005f ? to : scroll.VerticalPosition + left * Math.Clamp(snapSpeed * Time.RealStep, 0, 1);
        if (scroll.VerticalPosition == to) goal = null;
    }
}
