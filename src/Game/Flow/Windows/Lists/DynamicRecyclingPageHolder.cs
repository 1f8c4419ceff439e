namespace Trovano;

/// <summary>The place of one page. When it leaves the view at one end, the list uses it again at the other.</summary>
public sealed class DynamicRecyclingPageHolder : Component
{
    public DynamicRecyclingListViewItem? page { get; internal set; }

    internal static DynamicRecyclingPageHolder Under(GameObject content)
    {
        var holder = Kit.Box("PageHolder").Wide(Anchor.Top, 0, 0).Hidden();
        holder.Rect.Pivot = new(0, 1);
        content.Add(holder);
        return holder.Add<DynamicRecyclingPageHolder>();
    }
}
