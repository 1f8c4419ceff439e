using static Engine.Anchor;

namespace Trovano;

/// <summary>Things to try on, side by side. The one in the middle is on the rider; a touch brings another one there.</summary>
public sealed class WardrobeRow : Component
{
    const float Step = WardrobeCell.Width + 12, Smallest = 0.84f;

    /// <summary>In a wide window the row lies on a sheet of its own, and stays off its seam.</summary>
    const float Hem = 30;

    readonly List<WardrobeCell> cells = [];
    ScrollRectSnap snap = null!;
    float wide;

    /// <summary>Another one has come to the middle.</summary>
    public Action<int>? Centred;

    public ScrollView Scroll { get; private set; } = null!;
    public int Centre { get; private set; }
    public IReadOnlyList<WardrobeCell> Cells => cells;

    public static GameObject Build(float height)
    {
        var content = Kit.Box("Content").At(Left, 0, 0, 0, height);
        var viewport = Kit.TouchArea("Viewport").Fill().And<ClipBox>().With(content);
        var row = Kit.Box("Row").With(viewport);
        var scroll = row.Add<ScrollView>(s => (s.Viewport, s.Content, s.Horizontal, s.Vertical) = (viewport.Rect, content.Rect, true, false));
        var snap = row.Add<ScrollRectSnap>(s => (s.scroll, s.inertiaCutoffMagnitude, s.snapSpeed) = (scroll, 260, 14));
        row.Add<WardrobeRow>(r => (r.Scroll, r.snap) = (scroll, snap));
        scroll.Changed.Add(row.Get<WardrobeRow>()!, static (r, at) => r.Look(at.X));
        return row;
    }

    public void Fill(IEnumerable<WardrobeCell> things)
    {
        foreach (var old in cells) old.Object.DestroyNow();
        cells.Clear();
        cells.AddRange(things);
        foreach (var (i, cell) in cells.Index())
        {
            // Each asks for its picture when it is first seen, and hundreds at once would keep the few in sight waiting.
            cell.Object.On = false;
            Scroll.Content.Object.Add(cell.Object);
            cell.Object.OnClick(() => GoTo(cells.IndexOf(cell)));
        }
        snap.SetScreens(cells.Count);
        LayOut();
    }

    /// <summary>The same cells in another order.</summary>
    public void Sort(Comparison<WardrobeCell> order)
    {
        cells.Sort(order);
        LayOut();
    }

    /// <summary>At once, and without a word to anybody.</summary>
    public void Stand(int index)
    {
        Centre = Math.Clamp(index, 0, Math.Max(0, cells.Count - 1));
        LayOut();
    }

    /// <summary>A wide window has room for a short collection: then nothing slides, and the chosen one stands where it is.</summary>
    bool FitsTheWindow => Step * cells.Count <= wide;

    /// <summary>Slides there, past all that lie between.</summary>
    public void GoTo(int index)
    {
        if (FitsTheWindow) Choose(index);
        else snap.SetPos(index);
    }

    /// <summary>A single one has nowhere to go.</summary>
    static int Nearest(float position, int count) => (int)MathF.Round(Math.Clamp(position, 0, 1) * Math.Max(0, count - 1));

    void Look(float position)
    {
        if (!FitsTheWindow) Choose(Nearest(position, cells.Count));
    }

    void Choose(int index)
    {
        if (index == Centre) return;
        Centre = index;
        Centred?.Invoke(index);
    }

    public override void OnEnable() => LayOut();

    /// <summary>The window may change its shape at any time.</summary>
    public override void OnAfterUpdate()
    {
        Scroll.Viewport.SizeDelta = new(Canvas.Of(Object) is { IsWide: true } ? -2 * Hem : 0, 0);
        if (Scroll.Viewport.Width != wide) LayOut();
        float middle = FitsTheWindow ? Centre : Scroll.HorizontalPosition * (cells.Count - 1), seen = FitsTheWindow ? cells.Count : wide / 2 / Step + 1;
        for (int i = 0; i < cells.Count; i++)
        {
            float away = MathF.Abs(i - middle);
            cells[i].Object.On = away < seen;
            if (away >= seen) continue;
            cells[i].Object.LocalScale = new(float.Lerp(1, Smallest, MathF.Min(away, 1)));
            cells[i].IsPicked = i == Centre;
        }
    }

    void LayOut()
    {
        wide = Scroll.Viewport.Width;
        int centre = Centre;
        Scroll.StopMovement();
        float way = Step * Math.Max(0, cells.Count - 1), first = FitsTheWindow ? (wide - way) / 2 : wide / 2;
        Scroll.Content.SetSize(FitsTheWindow ? wide : wide + way);
        foreach (var (i, cell) in cells.Index())
        {
            var place = cell.Object.Rect;
            (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 0.5f), new(0, 0.5f), new(0.5f));
            place.AnchoredPosition = new(first + i * Step, 0);
        }
        Centre = centre;
        if (cells.Count > 1 && !FitsTheWindow) Scroll.HorizontalPosition = centre / (cells.Count - 1f);
        Centre = centre;
    }
}
