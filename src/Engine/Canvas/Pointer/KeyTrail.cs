namespace Engine;

/// <summary>Remembers which controls the player has used by keys, so that the frame returns there when a window closes.</summary>
sealed class KeyTrail
{
    readonly List<(Selectable Control, Selectable? Main)> left = [];

    /// <summary>The other controls that could be pressed when the player came to the current one.</summary>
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

    /// <summary>Called when another screen comes up. The player may come back from it to the current control.</summary>
    public void Leave() => left.Add((here.Control, main));

    /// <summary>The last control left that can be pressed again, because what was opened from it is closed. Null if there is none.</summary>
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

    /// <summary>Whether only the current button has gone from its page, like the button of a gift that was taken.</summary>
    public bool IsStillOnItsPage(List<Pressable> all, Selectable? mainButton) =>
        mainButton == main && here.Control != main && AreStillAround(all);

    bool AreStillAround(List<Pressable> all) => all.Exists(one => around.Contains(one.Control));

    /// <summary>Whether the player has pressed a tab, and it has opened another page.</summary>
    public bool HasTurned(List<Pressable> all) => KeyFocus.MeaningOf(here) == ByKeys.Turns && AreStillAround(all);

    /// <summary>
    /// After a tab was pressed: only the controls on its new page, without those that were there before. Otherwise all. The next call fills the
    /// same list anew.
    /// </summary>
    public List<Pressable> OnThePage(List<Pressable> all)
    {
        brought.Clear();
        if (HasTurned(all))
            foreach (var one in all)
                if (!around.Contains(one.Control)) brought.Add(one);
        return brought.Count > 0 ? brought : all;
    }

    /// <summary>The button that has come up in place of the current one, as "Play" does in place of "Saddle up".</summary>
    public Pressable? InItsPlace(List<Pressable> all)
    {
        const float near = 4;
        if (here.Control is not { Alive: true, Object: { Shown: false, Parent: { } row } }) return null;
        foreach (var one in all)
            if (one.Control.Object.Parent == row && Vector2.Distance(one.Box.Centre, here.Box.Centre) < near
                && KeyFocus.MeaningOf(one) == KeyFocus.MeaningOf(here)) return one;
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
