using static Engine.Anchor;

namespace Trovano;

/// <summary>A row of things to try on. The rider wears the one in the middle; a touch moves another one there.</summary>
public sealed class WardrobeRow : Component
{
    const float Step = WardrobeCell.Width + 12, Smallest = 0.84f;

    /// <summary>The margin at both ends of the row in a wide window, where it lies on a sheet of its own.</summary>
    const float Hem = 30;

    readonly List<WardrobeCell> cells = [];
    ScrollRectSnap snap = null!;
    float wide;

    /// <summary>Called with the index of the thing that has come to the middle.</summary>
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
            // A cell takes its picture when it is first seen. If hundreds did that at once, the few in view would have to wait.
            cell.Object.On = false;
            Scroll.Content.Object.Add(cell.Object);
            cell.Object.OnClick(() => GoTo(cells.IndexOf(cell)));
        }
        snap.SetScreens(cells.Count);
        LayOut();
    }

    /// <summary>Puts the same cells into another order.</summary>
    public void Sort(Comparison<WardrobeCell> order)
    {
        cells.Sort(order);
        LayOut();
    }

    /// <summary>Moves to a cell at once, without calling <see cref="Centred"/>.</summary>
    public void Stand(int index)
    {
        Centre = Math.Clamp(index, 0, Math.Max(0, cells.Count - 1));
        LayOut();
    }

    /// <summary>True if all cells fit into the window. Then nothing scrolls, and the chosen one stays where it is.</summary>
    bool FitsTheWindow => Step * cells.Count <= wide;

    /// <summary>Moves to a cell, past all cells in between.</summary>
    public void GoTo(int index)
    {
        if (FitsTheWindow) Choose(index);
        else snap.SetPos(index);
    }

    /// <summary>The cell at a scroll position from 0 to 1; 0 for a single cell.</summary>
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

    /// <summary>The window can change its size at any time, so this checks it every frame.</summary>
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
