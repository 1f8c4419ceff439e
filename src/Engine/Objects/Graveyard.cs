namespace Engine;

/// <summary>What was destroyed during a frame goes when the frame is over.</summary>
static class Graveyard
{
    static readonly List<Node> waiting = [];

    public static void Add(Node node) => waiting.Add(node);

    public static void Clear()
    {
        // Hooks of the leaving may destroy more: those go in the same round.
        for (int i = 0; i < waiting.Count; i++)
        {
            if (waiting[i] is GameObject o) o.DestroyNow();
            else ((Component)waiting[i]).DestroyNow();
        }
        waiting.Clear();
    }
}
