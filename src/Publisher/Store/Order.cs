namespace Publisher;

/// <summary>A paid purchase. It stays open until the game says that the goods arrived.</summary>
public sealed class Order
{
    public string Id = "";
    public string ProductId = "";
    public string Extra = "";
    public double Price;
    public DateTime Paid;
    public DateTime? Delivered;
}

/// <summary>The numbers are those of the answer that the game reads.</summary>
public enum PayResult { Failed = 0, Paid = 1, Cancelled = 2 }
