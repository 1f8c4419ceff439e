using static Engine.Anchor;

namespace Trovano;

/// <summary>Something that the player owns and spends, as it stands on the upper left of the zoo and of every full screen.</summary>
public sealed record Purse(string Icon, Func<long> Owned) : IShared
{
    const float Height = 48, IconSize = 60;

    public static readonly Purse Coins = new("coin", static () => EconomyManager.Instance.CurrentMoney);

    public static readonly Purse Energy = new("energy", static () => EnergyManager.Instance.EnergyCount);

    public static readonly Purse Badges = new("badge", static () => BadgeManager.Instance.Badges);

    /// <summary>At most four fit.</summary>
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

/// <summary>Rolls to what is owned now, and is always as wide as its number.</summary>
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

    // Room for the new number from the start, or the digits would shrink while they roll.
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
