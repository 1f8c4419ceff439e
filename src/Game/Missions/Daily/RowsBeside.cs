/*
 * Looks at the canvas in each frame and, when it turns wide or narrow, takes Rows out of the
 * column's layout or puts them back. While it is wide, scale, place and margin follow the window's
 * size.
 */
namespace Trovano;

/// <summary>In a wide window the missions stand beside the steed, as large as they fit, and not in small rows above him.</summary>
sealed class RowsBeside : Component
{
    const float Width = 620, Largest = 1.6f, Air = 40;

    public GameObject Rows = null!;

    bool isBeside;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        bool isWide = Canvas.Of(Object) is { IsWide: true };
        if (isWide != isBeside) Change(isBeside = isWide);
        if (!isBeside) return;
        float half = Object.Rect.Width / 2;
        // The tighter side decides: in 1400 by 800 with rows 600 high, 660 / 620 is less than 760
        // / 600, so the scale is about 1.06.
        Rows.LocalScale = new(Math.Clamp(MathF.Min((half - Air) / Width, (Object.Rect.Height - Air) / MathF.Max(Rows.Rect.Height, 1)), 0.5f, Largest));
        Rows.Rect.AnchoredPosition = new(half / 2, 0);
        Get<Column>()!.Margin = new(0, 0, half, 0);
    }

    void Change(bool beside)
    {
        Rows.GetOrAdd<LayoutElement>().Ignored = beside;
        Rows.Get<Column>()!.Narrowest = beside ? 0 : Pages.NarrowestRow;
        if (beside)
        {
            Rows.At(Anchor.Centre, 0, 0, Width);
            return;
        }
        Rows.LocalScale = Vector3.One;
        Rows.Sized(0, 0);
        Get<Column>()!.Margin = 0;
    }
}
