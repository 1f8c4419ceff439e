using static Engine.Anchor;

namespace Trovano;

/// <summary>Something that the player owns and spends. Its amount is shown on the upper left of the zoo and of every full screen.</summary>
public sealed record Purse(string Icon, Func<long> Owned) : IShared
{
    const float Height = 48, IconSize = 60;

    public static readonly Purse Coins = new("coin", static () => EconomyManager.Instance.CurrentMoney);

    public static readonly Purse Energy = new("energy", static () => EnergyManager.Instance.EnergyCount);

    public static readonly Purse Badges = new("badge", static () => BadgeManager.Instance.Badges);

    /// <summary>There is room for at most four.</summary>
    public static GameObject Row(params ReadOnlySpan<Purse> purses)
    {
        var row = Kit.Row("Counters", 22).At(TopLeft, 28, -24, 600, Height).Outermost();
        foreach (var purse in purses) row.Add(purse.Build());
        return row;
    }

    GameObject Build()
    {
        var counter = Kit.Counter(Icon, Icon);
        counter.Find("Icon")!.Sized(IconSize, IconSize);
        return counter.Sized(0, Height).And<PurseCounter>(c => c.Purse = this);
    }
}

/// <summary>Counts up or down to the amount that the player owns now, and is always as wide as its number.</summary>
sealed class PurseCounter : Component
{
    const float Left = 50, Right = 16, Narrowest = 44;

    public Purse Purse = null!;
    long shown = -1;

    public override void OnEnable()
    {
        Get<RollingNumber>()!.Set(Purse.Owned());
        Follow();
    }

    public override void OnUpdate() => Follow();

    void Follow()
    {
        long owned = Purse.Owned();
        if (owned == shown) return;
        shown = owned;
        Get<RollingNumber>()!.Value = owned;
        Object.Find("Text")!.Fill(Left, 0, Right, 0);
        Object.Sized(Left + MathF.Max(Narrowest, Widest(owned)) + Right, Object.Rect.Height);
    }

    // The width that the new amount needs. It is used from the start, because the digits would otherwise shrink while they roll.
    float Widest(long owned)
    {
        var text = Object.Find("Text")!.Get<Text>()!;
        string now = text.Value;
        text.Write($"{owned:N0}");
        float width = text.PreferredWidth;
        text.Value = now;
        return width;
    }
}
