namespace Engine;

// Where the frame begins on a screen that has just come up.
static partial class KeyFocus
{
    static Pressable? BeginsOf(List<Pressable> all)
    {
        foreach (var one in all)
            if (one.Control.IsFirst) return one;
        return null;
    }

    static Selectable? MainOf(List<Pressable> all)
    {
        foreach (var one in all)
            if (IsMain(one)) return one.Control;
        return null;
    }

    /// <summary>While a screen still opens, its cross or the way home is often all that can be pressed. And where something is offered, nobody else says no for the player, or turns the page.</summary>
    static bool MayBegin(State now, in Pressable one)
    {
        if (now.Picked is not null || one.Control == now.Chosen || one.FillsTheWindow || IsMain(one)) return true;
        if (now.Alone != one.Control) (now.Alone, now.AloneSince) = (one.Control, Time.Real);
        bool saysNo = MeaningOf(one) is ByKeys.SaysNo or ByKeys.Turns;
        if (Time.Real < now.AloneSince + (saysNo ? OpenSeconds : SettleSeconds)) return false;
        if (!saysNo) return true;
        foreach (var other in Pressables.Find())
            if (MeaningOf(other) == ByKeys.Spends) return false;
        return true;
    }

    public static ByKeys MeaningOf(in Pressable one) => (one.Control as Button)?.ByKeys ?? ByKeys.Freely;

    /// <summary>
    /// The main button; without one, what is nearest to where main buttons are, or the first of the list that this belongs to. One that says
    /// no comes after all others, and one that spends only where nothing else can be pressed: then the game has led the player there.
    /// </summary>
    /// <param name="looksForAll">The player wants the frame, wherever it is: only a "no" and another page are not what he looks for.</param>
    internal static Pressable? First(List<Pressable> all, bool looksForAll = false)
    {
        const float far = 1e5f;
        Pressable? best = null;
        float least = float.MaxValue;
        foreach (var one in all)
        {
            float distance = Vector2.Distance(one.Box.Centre, new(Screen.Width / 2f, Screen.Height * 0.2f));
            if (IsMain(one)) distance -= 2 * far;
            if (one.Control.IsFirst) distance -= far;
            if (one.FillsTheWindow) distance += 3 * far;
            var meaning = MeaningOf(one);
            if (meaning == ByKeys.Leaves && !looksForAll) continue;
            distance += 4 * far * (looksForAll && meaning is ByKeys.SaysNo or ByKeys.Turns ? (int)ByKeys.Spends + (int)meaning / 4f : (int)meaning);
            if (distance >= least) continue;
            (best, least) = (one, distance);
        }
        return best is { } found && MeaningOf(found) is ByKeys.Freely or ByKeys.Spends && !found.Control.IsFirst && !IsMain(found) ? FirstOfItsList(found, all) : best;
    }

    /// <summary>Where several of a list or of a column can be pressed, one begins at its upper end.</summary>
    static Pressable FirstOfItsList(in Pressable found, List<Pressable> all)
    {
        for (var list = found.Control.Object.Parent; list is not null; list = list.Parent)
        {
            if (list.Get<ScrollView>() is null && list.Get<LayoutGroup>() is null or Row) continue;
            Pressable? first = null;
            foreach (var one in all)
            {
                if (MeaningOf(one) != MeaningOf(found) || !IsIn(list, one.Control.Object)) continue;
                if (first is { } upper) return upper;
                first = one;
            }
        }
        return found;
    }

    static bool IsIn(GameObject list, GameObject? o)
    {
        while (o is not null && o != list) o = o.Parent;
        return o is not null;
    }

    static bool IsMain(in Pressable one) => one.Control.Get<Panel>() is { Look: Look.MainButtonBody };
}
