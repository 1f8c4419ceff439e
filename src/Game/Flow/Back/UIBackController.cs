namespace Trovano;

/// <summary>Knows all open windows and closes the one on top.</summary>
public sealed class UIBackController
{
    readonly List<UIBack> hideUIs = [];

    internal static UIBackController? Here => UIControllerManager.Existing?.uIBackController;

    public void Push(UIBack uIBack) => hideUIs.Add(uIBack);
    public void Pop(UIBack uIBack) => hideUIs.Remove(uIBack);

    public bool HasWindow => hideUIs.Exists(static window => window is { Alive: true, Object.Shown: true });

    /// <summary>The window on top of all others, or null.</summary>
    public UIBack? Top
    {
        get
        {
            hideUIs.RemoveAll(static window => window is not { Alive: true, Object.Shown: true });
            return hideUIs.MaxBy(static window => DrawingPlace(window.Object), drawnLater);
        }
    }

    /// <summary>Closes the window on top. False if there was none, so that the key can do something else.</summary>
    public bool HideLatestUI()
    {
        if (Top is not { } top) return false;
        top.Hide();
        return true;
    }

    /// <summary>
    /// Closes all windows, so that the zoo can be seen. Each closes in its own way, the last one first, and with it those that waited
    /// behind it.
    /// </summary>
    public void CloseAll()
    {
        var asked = new HashSet<UIBack>();
        while (hideUIs.FindLast(window => window is { Alive: true, Object.Shown: true } && asked.Add(window)) is { } next) next.Hide();
    }

    /// <summary>Where a window is drawn: its place among its siblings, and the places of all its parents, beginning with the root.</summary>
    static int[] DrawingPlace(GameObject window)
    {
        var place = new List<int>();
        for (var o = window; o is not null; o = o.Parent) place.Add(o.SiblingIndex);
        place.Reverse();
        return [.. place];
    }

    static readonly Comparer<int[]> drawnLater = Comparer<int[]>.Create(static (a, b) => a.AsSpan().SequenceCompareTo(b.AsSpan()));
}
