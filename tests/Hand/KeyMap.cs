namespace RandomHand;

/// <summary>Where the keys lead on a page, as far as one can tell without pressing any.</summary>
static class KeyMap
{
    static readonly Vector2[] ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    /// <summary>What these buttons do is regretted, and so is paying. Whoever takes coins is glad of them.</summary>
    static readonly string[] regretted = ["Delete", "Refuse", "Remove", "Leave", "SignOut"],
        money = ["coin", "badge", "diamond", "token"], taken = ["Take", "Claim"];

    /// <summary>Nobody who presses Enter by habit may lose anything, and whoever looks for a button finds it. None when all is well.</summary>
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

    /// <summary>Where nothing else can be pressed the game has led the player to what he pays for, and that button says so.</summary>
    static bool IsRegretted(in Pressable one) => KeyFocus.MeaningOf(one) != ByKeys.Spends && one.Control.Object is var button
        && (regretted.Contains(button.Name)
            || !taken.Contains(button.Name) && button.Find("Face/Icon")?.Get<Image>()?.Sprite is { } icon && money.Contains(icon.Name));
}
