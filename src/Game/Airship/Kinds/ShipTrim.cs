namespace Trovano;

/// <summary>
/// Parts of a ship that appear with its levels: stalls, flags, more engines. The trigger "lvl7" shows those that it has at level 7.
/// </summary>
public sealed class ShipTrim : Component
{
    const int Levels = 25;

    /// <summary>The new parts of each level.</summary>
    public ShipLevelUpgradeItems[] gains = [];

    int shownLevel = -1;

    /// <summary>Like <see cref="gains"/>, for the code that flashes new parts. It counts levels from 1, so the first entry is empty.</summary>
    public ShipLevelUpgradeItems[] Flashing => [new(), .. gains];

    /// <summary>The parts must be children of the object already. <paramref name="moves"/> may have other layers for the same animator.</summary>
    public static ShipTrim AddTo(GameObject on, (int Level, GameObject Part)[] parts, AnimatorController? moves = null)
    {
        foreach (var (_, part) in parts) part.On = false;
        moves ??= new();
        var layer = moves.Layer("Level");
        layer.State("bare", new("bare", 1, true));
        foreach (int level in Enumerable.Range(0, Levels))
        {
            string name = "lvl" + level;
            layer.State(name, new(name, 1, true) { Pose = (animator, _, _) => animator.Get<ShipTrim>()!.Show(level) });
            layer.On(name, name, 0);
        }
        on.Add<Animator>(a => a.Controller = moves);
        return on.Add<ShipTrim>(trim => trim.gains =
            [.. Enumerable.Range(0, Levels).Select(level => new ShipLevelUpgradeItems([.. parts.Where(p => p.Level == level).Select(p => p.Part)]))]);
    }

    void Show(int level)
    {
        if (level == shownLevel) return;
        shownLevel = level;
        for (int i = 0; i < gains.Length; i++)
            foreach (var part in gains[i].items) part.On = i <= level;
    }
}
