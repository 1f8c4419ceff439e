namespace Engine;

/// <summary>Remembers where the player was by keys: when a window closes, the frame goes back there.</summary>
sealed class KeyTrail
{
    readonly List<(Selectable Control, Selectable? Main)> left = [];

    /// <summary>What else can be pressed where the player stands.</summary>
    readonly List<Selectable> around = [];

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

    /// <summary>
    /// Only this one button is gone from its page, like that of a gift which is taken: the nearest of the same name, else the nearest
    /// that costs nothing. The main button waits until somebody goes there: a second Enter shall not begin a ride.
    /// </summary>
    public Pressable? NextOfItsKind(List<Pressable> all, Selectable? mainButton)
    {
        const float otherKind = 1e4f;
        if (mainButton != main || here.Control == main || !all.Exists(one => around.Contains(one.Control))) return null;
        Pressable? best = null;
        float least = float.MaxValue;
        foreach (var one in all)
        {
            if (one.Control == mainButton || one.FillsTheWindow || KeyFocus.MeaningOf(one) != ByKeys.Freely) continue;
            float distance = Vector2.Distance(one.Box.Centre, here.Box.Centre) + (one.Control.Object.Name == here.Control.Object.Name ? 0 : otherKind);
            if (distance >= least) continue;
            (best, least) = (one, distance);
        }
        return best;
    }
}
