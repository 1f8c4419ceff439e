namespace Publisher;

/// <summary>A paid purchase. It stays open until the game reports that the player has got the goods.</summary>
public sealed class Order
{
    public string Id = "";
    public string ProductId = "";

    /// <summary>Who has paid. Empty if nobody was signed in, and for orders from earlier versions: whoever plays gets their goods.</summary>
    public string Account = "";
    public string Extra = "";
    public double Price;
    public DateTime Paid;
    public DateTime? Delivered;
}

/// <summary>The results of a payment. The game reads these numbers.</summary>
public enum PayResult { Failed = 0, Paid = 1, Cancelled = 2 }
