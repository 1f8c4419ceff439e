namespace Trovano;

/// <summary>
/// When a list or map is let go, it moves on to the nearest screen and stops there. It also moves while the game is paused, because maps
/// are opened then.
/// </summary>
public sealed class ScrollRectSnap : Component, IBeginDrag, IEndDrag, IRestsOnPages
{
    float[] points = [0];
    float? goal;
    int startedAt;
    bool dragging;

    public ScrollView scroll = null!;

    /// <summary>How fast it moves there: the part of the remaining way that it covers in a second.</summary>
    public float snapSpeed = 9;

    /// <summary>In canvas units a second. Below this speed the list moves to the nearest screen.</summary>
    public float inertiaCutoffMagnitude = 500;

    public bool snappingPaused;
    public int screens { get; private set; } = 1;

    float Speed => scroll.Horizontal ? scroll.Velocity.X : scroll.Velocity.Y;

    /// <summary>Sets how many screens there are. If there is only one, its position is 0.</summary>
    public void SetScreens(int count)
    {
        screens = count;
        points = [.. Enumerable.Range(0, Math.Max(count, 1)).Select(i => count > 1 ? i / (count - 1f) : 0)];
    }

    public int FindNearest() => FindNearest(scroll.Scrolled);
    public int FindNearest(float position) => FindNearest(position, points);

    /// <summary>The index of the nearest point. If two are equally near, the first one.</summary>
    public static int FindNearest(float position, float[] points)
    {
        int nearest = 0;
        for (int i = 1; i < points.Length; i++)
            if (MathF.Abs(points[i] - position) < MathF.Abs(points[nearest] - position)) nearest = i;
        return nearest;
    }

    /// <summary>Moves to a screen. -1 means the nearest one; after a flick it means the next one, however short the flick was.</summary>
    public void SetPos(int target)
    {
        if (target < 0)
        {
            target = FindNearest();
            if (target == startedAt && MathF.Abs(Speed) > 1) target -= MathF.Sign(Speed);
        }
        goal = points[Math.Clamp(target, 0, points.Length - 1)];
    }

    public void Turn(int by)
    {
        if (!snappingPaused) SetPos(Math.Clamp(FindNearest(goal ?? scroll.Scrolled) + by, 0, points.Length - 1));
    }

    public void ComeTo(GameObject one)
    {
        if (snappingPaused || scroll.Range == Vector2.Zero) return;
        Span<Vector3> corners = stackalloc Vector3[4];
        one.Rect.Corners(corners);
        Vector3 from = scroll.Viewport.Object.ToLocal((corners[0] + corners[2]) / 2);
        var middle = scroll.Viewport.Rect.Centre;
        SetPos(FindNearest(scroll.Scrolled + (scroll.Horizontal ? (from.X - middle.X) / scroll.Range.X : (from.Y - middle.Y) / scroll.Range.Y)));
    }

    public void OnBeginDrag(PointerEvent e)
    {
        (dragging, goal) = (true, null);
        startedAt = FindNearest();
    }

    public void OnEndDrag(PointerEvent e) => dragging = false;

    public override void OnDisable() => (dragging, goal) = (false, null);

    public override void OnUpdate()
    {
        if (snappingPaused || dragging) return;
        if (MathF.Abs(Speed) > inertiaCutoffMagnitude)
        {
            SetPos(-1);
            return;
        }
        if (goal is not { } to) return;
        scroll.StopMovement();
        float left = to - scroll.Scrolled;
        scroll.Scrolled = MathF.Abs(left) < 0.0005f ? to : scroll.Scrolled + left * Math.Clamp(snapSpeed * Time.RealStep, 0, 1);
        if (scroll.Scrolled == to) goal = null;
    }
}
