namespace Engine;

/// <summary>
/// Builders for all styled parts of the interface. Each makes one object that is not placed yet: <see cref="Placing"/> says where it
/// stands, and `With` puts it into its parent.
/// </summary>
public static partial class Kit
{
    /// <summary>An empty box that holds other parts. It shows nothing and lets touches through.</summary>
    public static GameObject Box(string name)
    {
        var o = new GameObject(name) { Layer = Layers.UI };
        o.Add<UIRect>(r => r.SizeDelta = Vector2.Zero);
        return o;
    }

    public static GameObject Panel(string name, Look look = Look.Cloth, Hue? hue = null, float? radius = null) =>
        Box(name).And<Panel>(p => (p.Look, p.Hue, p.Radius) = (look, hue, radius));

    /// <summary>An invisible box that takes touches.</summary>
    public static GameObject TouchArea(string name) => Box(name).And<Image>();

    public static GameObject Text(string name, string value, TextStyle? style = null, Anchor align = Anchor.Centre, bool wraps = false)
    {
        var o = Box(name);
        o.Add<Text>(t => (t.Style, t.Value, t.Align, t.Wraps) = (style ?? Theme.Body, value, align, wraps));
        return o;
    }

    /// <summary>
    /// Shows a term of the text tables, in the player's language, in the first text of an object: `Kit.Button("Yes", Hue.Green, "").Term("ok")`.
    /// </summary>
    public static GameObject Term(this GameObject o, string term)
    {
        var text = o.GetInChildren<Text>(hidden: true) ?? throw new InvalidOperationException($"{o} has no text");
        text.Term = term;
        return o;
    }

    /// <summary>Makes the letters of a text smaller when they do not fit their box.</summary>
    public static GameObject BestFit(this GameObject text) => text.Set<Text>(static t => t.BestFit = true);

    /// <summary>An icon. It is as large as its box.</summary>
    public static GameObject Icon(string name, string icon, float size = 64) =>
        Box(name).Sized(size, size).And<Image>(i => (i.Sprite, i.TakesTouches) = (icon, false));

    /// <param name="inOrder">For things that follow each other, such as days: in Arabic the first one is on the right.</param>
    public static GameObject Row(string name, float gap = 16, Anchor align = Anchor.Left, bool inOrder = false) =>
        Box(name).And<Row>(r => (r.Gap, r.Align, r.InOrder) = (gap, align, inOrder));

    public static GameObject Column(string name, float gap = 16, Anchor align = Anchor.Top) =>
        Box(name).And<Column>(c => (c.Gap, c.Align) = (gap, align));

    /// <summary>A grid. If the cell width is 0, the columns share the whole width.</summary>
    public static GameObject Grid(string name, int columns, float cellHeight, float gap = 18, float cellWidth = 0) =>
        Box(name).And<Grid>(g => (g.Columns, g.Cell, g.Gap, g.RowGap) = (columns, new(cellWidth, cellHeight), gap, gap));

    /// <summary>A list that scrolls up and down. Add its rows to `Rows`.</summary>
    /// <param name="narrowest">The least width of a row. Where two of this width fit, they stand side by side.</param>
    public static GameObject List(string name, float gap = 16, float narrowest = 0)
    {
        var content = Column("Content", gap).Set<Column>(c => c.Narrowest = narrowest).Wide(Anchor.Top, 0, 0).And<FitSize>();
        if (narrowest > 0) content.Add<Magnified>();
        var viewport = TouchArea("Viewport").Fill().And<ClipBox>(c => c.Radius = 24).With(content);
        return Box(name).With(viewport).And<ScrollView>(s => (s.Viewport, s.Content) = (viewport.Rect, content.Rect));
    }

    /// <summary>A list that scrolls sideways.</summary>
    public static GameObject Shelf(string name, float gap = 16)
    {
        var content = Row("Content", gap).Tall(Anchor.Left, 0, 0).And<FitSize>(static f => (f.Width, f.Height) = (true, false));
        var viewport = TouchArea("Viewport").Fill().And<ClipBox>(static c => c.Radius = 24).With(content);
        return Box(name).With(viewport).And<ScrollView>(s => (s.Viewport, s.Content, s.Horizontal, s.Vertical) = (viewport.Rect, content.Rect, true, false));
    }

    extension(GameObject list)
    {
        public GameObject Rows => list.Get<ScrollView>()!.Content.Object;
    }
}
