namespace Engine;

/// <summary>Keeps what was destroyed during a frame, and removes it when the frame is over.</summary>
static class Graveyard
{
    static readonly List<Node> waiting = [];

    public static void Add(Node node) => waiting.Add(node);

    public static void Clear()
    {
        // Hooks that run here may destroy more objects. These are added to the list and removed in the same round.
        for (int i = 0; i < waiting.Count; i++)
        {
            if (waiting[i] is GameObject o) o.DestroyNow();
            else ((Component)waiting[i]).DestroyNow();
        }
        waiting.Clear();
    }
}
