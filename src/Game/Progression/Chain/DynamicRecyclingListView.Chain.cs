namespace Trovano;

public sealed partial class DynamicRecyclingListView
{
    /// <summary>The index of a node's page in the list, which begins with the last node; -1 for a node that is not in the chain.</summary>
    public static int GetFocusedIndex(ProgressionNode? node)
    {
        var nodes = npsManager.Instance.nodes;
        int index = Array.IndexOf(nodes, node);
        return index < 0 ? -1 : nodes.Length - 1 - index;
    }
}
