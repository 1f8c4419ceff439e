namespace Engine;

/// <summary>All canvases that do not lie inside another one, in drawing order.</summary>
static class Canvases
{
    static readonly List<Canvas> sorted = [];

    /// <summary>Returns the same list each time, and the next call fills it anew.</summary>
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
