namespace Trovano;

/// <summary>Knows the open windows, and closes the one that lies on top.</summary>
public sealed class UIBackController
{
    readonly List<UIBack> hideUIs = [];

    internal static UIBackController? Here => UIControllerManager.Existing?.uIBackController;

    public void Push(UIBack uIBack) => hideUIs.Add(uIBack);
    public void Pop(UIBack uIBack) => hideUIs.Remove(uIBack);

    public bool HasWindow => hideUIs.Exists(static window => window is { Alive: true, Object.Shown: true });

    /// <summary>The one that lies on all others.</summary>
    public UIBack? Top
    {
        get
        {
            hideUIs.RemoveAll(static window => window is not { Alive: true, Object.Shown: true });
            return hideUIs.MaxBy(static window => DrawingPlace(window.Object), drawnLater);
        }
    }

    /// <summary>False when there was none to close, so that the key can mean something else.</summary>
    public bool HideLatestUI()
    {
        if (Top is not { } top) return false;
        top.Hide();
        return true;
    }

    /// <summary>The zoo is to be seen. Each page goes in its own manner, the last that came first, and those that waited behind it.</summary>
    public void CloseAll()
    {
        var asked = new HashSet<UIBack>();
        while (hideUIs.FindLast(window => window is { Alive: true, Object.Shown: true } && asked.Add(window)) is { } next) next.Hide();
    }

    /// <summary>The window's place among its siblings, and those of all above it, the root first.</summary>
    static int[] DrawingPlace(GameObject window)
    {
        var place = new List<int>();
        for (var o = window; o is not null; o = o.Parent) place.Add(o.SiblingIndex);
        place.Reverse();
        return [.. place];
    }

    static readonly Comparer<int[]> drawnLater = Comparer<int[]>.Create(static (a, b) => a.AsSpan().SequenceCompareTo(b.AsSpan()));
}
