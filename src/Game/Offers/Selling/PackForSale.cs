namespace Trovano;

/// <summary>Something for one price, as <see cref="PackWindow"/> shows it. What it costs at other times stands in the table "Discount".</summary>
/// <param name="ProductId">Empty where there is nothing to buy yet.</param>
public sealed record PackForSale(string ProductId, string Title, IReadOnlyList<RewardInfo> Goods)
{
    /// <summary>None for what stays.</summary>
    public Func<int>? SecondsLeft { get; init; }

    /// <summary>What it does, or a word about it. An animal brings its own.</summary>
    public string Words { get; init; } = "";

    /// <summary>On the podium, where that is none of the goods.</summary>
    public Func<GameObject>? Star { get; init; }

    public PackState State { get; init; }

    /// <summary>The way into the store, where it is another than that of all products.</summary>
    public Action<ShopRefresh> Buy { get; init; } = static price => price.Purchase();
    public OfferPackType Kind { get; init; }

    /// <summary>In place of a price: the text of a button, and what it does.</summary>
    public (string Term, Action Press)? Way { get; init; }

    /// <summary>The player looks at it.</summary>
    public Action? Seen { get; init; }
}

public enum PackState
{
    ForSale,

    /// <summary>The player has it.</summary>
    Owned,

    /// <summary>Another one has to be bought first.</summary>
    Locked,
}
