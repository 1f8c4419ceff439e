namespace Trovano;

/// <summary>A place for one page. It leaves the list at one end and comes back at the other.</summary>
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
