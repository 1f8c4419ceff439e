namespace Trovano;

/// <summary>Lets a list of pages come to rest on the nearest one, however it was thrown. Each child of its content is a page.</summary>
public class BrumoScrollRectSnap : Component, IBeginDrag, IEndDrag
{
    bool dragging;

    /// <summary>Below this speed the list looks for its place.</summary>
    public float inertiaCutoff = 400;

    /// <summary>Part of the way that is left, a second.</summary>
    public float lerpSpeed = 9;

    public ScrollView ScrollRect => field ??= Get<ScrollView>()!;

    /// <summary>Steps from the first page to the last.</summary>
    int pageCount => Math.Max(0, ScrollRect.Content.Object.ChildCount - 1);

    /// <summary>A single page lies at the beginning.</summary>
    protected float PositionOf(int page) => pageCount > 0 ? page / (float)pageCount : 0;

    /// <summary>A flick leans towards the next page, by a part of one.</summary>
    protected int NearestPage(float lean = 0) => Math.Clamp((int)MathF.Round(ScrollRect.Scrolled * pageCount + lean), 0, pageCount);

    public virtual float GetClosestNormalizedPosition() => PositionOf(NearestPage());

    public override void OnAfterUpdate()
    {
        if (dragging || ScrollRect.Velocity.Length() > inertiaCutoff) return;
        float left = GetClosestNormalizedPosition() - ScrollRect.Scrolled;
        ScrollRect.Scrolled += left * Math.Clamp(lerpSpeed * Time.RealStep, 0, 1);
    }

    public void OnBeginDrag(PointerEvent e) => dragging = true;
    public void OnEndDrag(PointerEvent e) => dragging = false;
    public override void OnDisable() => dragging = false;
}
