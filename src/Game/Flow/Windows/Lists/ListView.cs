/*
 * Adds a fill direction to OptimizeScrollView, which places and reuses the cells. Set
 * _verticalFill before SetDataSource, then call ReloadData to fill the list.
 */
namespace Trovano;

/// <summary>A long list that is filled from the top, or from the bottom like a chat.</summary>
public sealed class ListView : OptimizeScrollView
{
    public VerticalFillOrder _verticalFill;

    public static GameObject Build(string name)
    {
        var content = Kit.Box("Content").Wide(Anchor.Top, 0, 0);
        var viewport = Kit.TouchArea("Viewport").Fill().And<ClipBox>(static c => c.Radius = 24).With(content);
        var list = Kit.Box(name).With(viewport).And<ScrollView>(s => (s.Viewport, s.Content) = (viewport.Rect, content.Rect));
        return list.And<ListView>(l => l._scrollRect = list.Get<ScrollView>()!);
    }

    protected override bool FillsFromBottom => _verticalFill == VerticalFillOrder.BOTTOM_UP;

    public override void SetDataSource(ScrollDataSource source)
    {
        // The source gets a copy. If _verticalFill changes later, FillsFromBottom follows it but
        // the source's index steps don't.
        if (source is ListViewDataSource list) list.FillOrder = _verticalFill;
        base.SetDataSource(source);
    }
}
