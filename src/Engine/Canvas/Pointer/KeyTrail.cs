namespace Engine;

/// <summary>Remembers where the player was by keys: when a window closes, the frame goes back there.</summary>
sealed class KeyTrail
{
    readonly List<(Selectable Control, Selectable? Main)> left = [];

    /// <summary>What else can be pressed where the player stands.</summary>
    readonly List<Selectable> around = [];

    readonly List<Pressable> brought = [];

    Pressable here;
    Selectable? main;

    public void Clear() => left.Clear();

    public void Stand(in Pressable one, List<Pressable> all, Selectable? mainButton)
    {
        (here, main) = (one, mainButton);
        around.Clear();
        foreach (var other in all)
            if (other.Control != one.Control) around.Add(other.Control);
    }

    /// <summary>Something else has come up, and may go away again.</summary>
    public void Leave() => left.Add((here.Control, main));

    /// <summary>The last place that can be pressed again: whatever was opened from there is closed.</summary>
    public Pressable? Back(List<Pressable> all, Selectable? mainButton)
    {
        for (int i = left.Count - 1; i >= 0; i--)
            foreach (var one in all)
            {
                if (one.Control != left[i].Control || mainButton != left[i].Main) continue;
                left.RemoveRange(i, left.Count - i);
                return one;
            }
        return null;
    }

    /// <summary>Only this one button is gone from its page, like that of a gift which is taken.</summary>
    public bool IsStillOnItsPage(List<Pressable> all, Selectable? mainButton) =>
        mainButton == main && here.Control != main && AreStillAround(all);

    bool AreStillAround(List<Pressable> all) => all.Exists(one => around.Contains(one.Control));

    /// <summary>He stood on a tab, and that has opened another page.</summary>
    public bool HasTurned(List<Pressable> all) => KeyFocus.MeaningOf(here) == ByKeys.Turns && AreStillAround(all);

    /// <summary>Whoever turns a page wants what stands on that, and not what has stood around it all the time. The same list each time.</summary>
    public List<Pressable> OnThePage(List<Pressable> all)
    {
        brought.Clear();
        if (HasTurned(all))
            foreach (var one in all)
                if (!around.Contains(one.Control)) brought.Add(one);
        return brought.Count > 0 ? brought : all;
    }

    /// <summary>"Saddle up" has turned into "Play", which comes where it stood.</summary>
    public Pressable? InItsPlace(List<Pressable> all)
    {
        const float near = 4;
        if (here.Control is not { Alive: true, Object: { Shown: false, Parent: { } row } }) return null;
        foreach (var one in all)
            if (one.Control.Object.Parent == row && Vector2.Distance(one.Box.Centre, here.Box.Centre) < near && KeyFocus.MeaningOf(one) == KeyFocus.MeaningOf(here)) return one;
        return null;
    }

    public Pressable? NextOfItsKind(List<Pressable> all) => Nearest(all, one => one.Control.Object.Name == here.Control.Object.Name);

    public Pressable? NearestIn(ScrollView list, List<Pressable> all) => Nearest(all, one => one.Control.Object.GetInParents<ScrollView>() == list);

    Pressable? Nearest(List<Pressable> all, Predicate<Pressable> fits)
    {
        Pressable? best = null;
        float least = float.MaxValue;
        foreach (var one in all)
        {
            float distance = Vector2.Distance(one.Box.Centre, here.Box.Centre);
            if (distance >= least || !fits(one)) continue;
            (best, least) = (one, distance);
        }
        return best;
    }
}
