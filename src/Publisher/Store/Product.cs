namespace Publisher;

/// <summary>What the test store sells. The id alone tells the game what it gives for it.</summary>
public sealed record Product(string Id, string Name, string Description, string PriceText, double Price, string Currency, ProductKind Kind, int Coins);

public enum ProductKind { Once, AgainAndAgain, Subscription, FixedTerm }
