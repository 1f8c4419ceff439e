namespace Publisher;

/// <summary>A product of the test store. The game knows by its id alone what the player gets for it.</summary>
public sealed record Product(string Id, string Name, string Description, string PriceText, double Price, string Currency, ProductKind Kind, int Coins);

public enum ProductKind { Once, AgainAndAgain, Subscription, FixedTerm }
