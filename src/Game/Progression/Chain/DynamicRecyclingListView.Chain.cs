namespace Trovano;

public sealed partial class DynamicRecyclingListView
{
    /// <summary>The page of a node of the progression chain, whose last node is on top; -1 for one that is not in it.</summary>
    public static int GetFocusedIndex(ProgressionNode? node)
    {
        var nodes = npsManager.Instance.nodes;
        int index = Array.IndexOf(nodes, node);
        return index < 0 ? -1 : nodes.Length - 1 - index;
    }
}
