namespace Trovano;

/// <summary>When a list of pages is let go, it moves on to the nearest page and stops there. Each child of its content is a page.</summary>
public class BrumoScrollRectSnap : Component, IBeginDrag, IEndDrag
{
    bool dragging;

    /// <summary>In canvas units a second. Below this speed the list moves to the nearest page.</summary>
    public float inertiaCutoff = 400;

    /// <summary>How fast it moves there: the part of the remaining way that it covers in a second.</summary>
    public float lerpSpeed = 9;

    public ScrollView ScrollRect => field ??= Get<ScrollView>()!;

    /// <summary>The number of pages without the first one.</summary>
    int pageCount => Math.Max(0, ScrollRect.Content.Object.ChildCount - 1);

    /// <summary>The scroll position of a page, from 0 to 1. If there is only one page it is 0.</summary>
    protected float PositionOf(int page) => pageCount > 0 ? page / (float)pageCount : 0;

    /// <summary><paramref name="lean"/> is added to the position, in pages, so that after a flick the next page counts as nearer.</summary>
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
