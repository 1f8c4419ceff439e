namespace RandomHand;

/// <summary>Checks where the arrow keys lead on a page, without pressing any.</summary>
static class KeyMap
{
    static readonly Vector2[] ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    /// <summary>Buttons that players regret to have pressed, and the signs of what they pay with.</summary>
    static readonly string[] regretted = ["Delete", "Refuse", "Remove", "Leave", "SignOut"],
        money = ["coin", "badge", "diamond", "token"], taken = ["Take", "Claim"];

    /// <summary>Keys must not begin at a button that loses something, and must reach every other button. None when all is well.</summary>
    public static string? Trouble()
    {
        var all = Pressables.Find().FindAll(static one => !one.FillsTheWindow);
        if (all.Count == 0 || KeyFocus.First(all, looksForAll: true) is not { } first) return null;
        if (KeyFocus.First(all) is { } begin && IsRegretted(begin)) return $"Keys begin at {Hand.NameOf(begin.Control.Object)}";
        HashSet<Selectable> reached = [first.Control];
        Queue<Pressable> next = new([first]);
        while (next.TryDequeue(out var from))
            foreach (var way in ways)
            {
                var list = from.Control.Object.GetInParents<ScrollView>();
                if (((list is null ? null : KeyFocus.Next(all, from, way, list)) ?? KeyFocus.Next(all, from, way, null)) is { } to && reached.Add(to.Control))
                    next.Enqueue(to);
            }
        var lost = all.Find(one => !reached.Contains(one.Control));
        return lost.Control is null ? null : $"No arrow leads to {Hand.NameOf(lost.Control.Object)}";
    }

    /// <summary>A button that is meant for spending says so. The game frames it only when nothing else can be pressed.</summary>
    static bool IsRegretted(in Pressable one) => KeyFocus.MeaningOf(one) != ByKeys.Spends && one.Control.Object is var button
        && (regretted.Contains(button.Name)
            || !taken.Contains(button.Name) && button.Find("Face/Icon")?.Get<Image>()?.Sprite is { } icon && money.Contains(icon.Name));
}
