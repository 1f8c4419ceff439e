namespace Trovano;

/// <summary>A long list that is filled from the top, or from the bottom as a chat is.</summary>
public sealed class ListView : OptimizeScrollView
{
    public VerticalFillOrder _verticalFill;

    protected override bool FillsFromBottom => _verticalFill == VerticalFillOrder.BOTTOM_UP;

    public override void SetDataSource(ScrollDataSource source)
    {
        if (source is ListViewDataSource list) list.FillOrder = _verticalFill;
        base.SetDataSource(source);
    }
}
