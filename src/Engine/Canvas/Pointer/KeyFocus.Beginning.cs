namespace Engine;

// Where the key frame begins on a screen that has just come up.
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

    /// <summary>
    /// Whether the frame may go there by itself. A screen that is still opening often has only its close button yet, so the frame waits. And
    /// where something is for sale, it never goes to "no" or to another page by itself.
    /// </summary>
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
    /// The control at which the keys begin: the main button or, without one, the first control of the list that is nearest to where main
    /// buttons usually are. Buttons that decline come after all others. One that spends is taken only if nothing else can be pressed.
    /// </summary>
    /// <param name="looksForAll">The player has pressed an arrow to see the frame, so it may also go to a button that spends or leaves.</param>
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
        return best is { } found && MeaningOf(found) is ByKeys.Freely or ByKeys.Spends && !found.Control.IsFirst && !IsMain(found)
            ? FirstOfItsList(found, all) : best;
    }

    /// <summary>The uppermost control of the same list or column, if several of the same kind can be pressed there.</summary>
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
