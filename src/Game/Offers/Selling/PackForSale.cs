namespace Trovano;

/// <summary>Something for one price, as <see cref="PackWindow"/> shows it. Its usual price is in the table "Discount".</summary>
/// <param name="ProductId">Empty if there is nothing to buy yet.</param>
public sealed record PackForSale(string ProductId, string Title, IReadOnlyList<RewardInfo> Goods)
{
    /// <summary>Null for an offer without an end.</summary>
    public Func<int>? SecondsLeft { get; init; }

    /// <summary>The name of the sale that it belongs to. The window is then called after the sale, and tells the pack's own name below the podium.</summary>
    public string Sale { get; init; } = "";

    /// <summary>What it does, or a short text about it. Animals have their own text.</summary>
    public string Words { get; init; } = "";

    /// <summary>What stands on the podium, if that is none of the goods.</summary>
    public Func<GameObject>? Star { get; init; }

    public PackState State { get; init; }

    /// <summary>How to go to the store, if it is not in the usual way.</summary>
    public Action<ShopRefresh> Buy { get; init; } = static price => price.Purchase();
    public OfferPackType Kind { get; init; }

    /// <summary>Replaces the price: the text of a button, and what the button does.</summary>
    public (string Term, Action Press)? Way { get; init; }

    /// <summary>Called when the player looks at it.</summary>
    public Action? Seen { get; init; }
}

public enum PackState
{
    ForSale,

    /// <summary>The player owns it.</summary>
    Owned,

    /// <summary>Another pack has to be bought first.</summary>
    Locked,
}
