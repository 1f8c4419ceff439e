namespace Engine;

/// <summary>All canvases that stand for themselves, in the order in which they are drawn.</summary>
static class Canvases
{
    static readonly List<Canvas> sorted = [];

    /// <summary>The same list each time: the next call fills it anew.</summary>
    public static List<Canvas> InOrder()
    {
        sorted.Clear();
        foreach (var component in Scene.Running<Canvas>())
        {
            if (component is not Canvas canvas || canvas.IsNested) continue;
            int place = sorted.Count;
            while (place > 0 && sorted[place - 1].SortingOrder > canvas.SortingOrder) place--;
            sorted.Insert(place, canvas);
        }
        return sorted;
    }
}
