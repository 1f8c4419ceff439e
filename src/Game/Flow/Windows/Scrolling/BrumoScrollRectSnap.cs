namespace Trovano;

/// <summary>Lets a list come to rest on the page that is nearest, however it was thrown. Each child of its content but the last is one step.</summary>
public sealed class BrumoScrollRectSnap : Component, IDrag, IEndDrag
{
    bool dragging;
    int pageCount;

    /// <summary>Below this speed the list looks for its place.</summary>
    public float inertiaCutoff = 300;

    /// <summary>Part of the way that is left, a second.</summary>
    public float lerpSpeed = 10;

    public ScrollView ScrollRect => field ??= Get<ScrollView>()!;

    public override void OnStart() => pageCount = ScrollRect.Content.Object.ChildCount - 1;

    /// <summary>A single page lies at the beginning.</summary>
    public float GetClosestNormalizedPosition()
    {
        float position = ScrollRect.Horizontal ? ScrollRect.HorizontalPosition : ScrollRect.VerticalPosition;
        return pageCount < 1 ? 0 : MathF.Round(position * pageCount) / pageCount;
    }

    public override void OnAfterUpdate()
    {
        var view = ScrollRect;
        if (dragging || view.Velocity.Length() > inertiaCutoff) return;
        float goal = GetClosestNormalizedPosition(), part = Math.Clamp(lerpSpeed * Time.RealStep, 0, 1);
        if (view.Horizontal) view.HorizontalPosition += (goal - view.HorizontalPosition) * part;
        else view.VerticalPosition += (goal - view.VerticalPosition) * part;
    }

    public void OnDrag(PointerEvent e) => dragging = true;
    public void OnEndDrag(PointerEvent e) => dragging = false;
    public override void OnDisable() => dragging = false;
}
