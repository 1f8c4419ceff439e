namespace Trovano;

/// <summary>What a product is, told by its id.</summary>
public static class PaymentUtils
{
    public static bool IsAnimal(string? id) => Has(id, "animal");
    public static bool IsSmallTour(string? id) => Has(id, "few_coins");
    public static bool IsMediumTour(string? id) => Has(id, "pile_coins");
    public static bool IsLargeTour(string? id) => Has(id, "mountain_coins");
    public static bool IsCashCow(string? id) => Has(id, "cash_cow");
    public static bool IsLuckyLamb(string? id) => Has(id, "lucky_lamb");
    public static bool IsReviveBird(string? id) => Has(id, "revive_bird");
    public static bool IsGoldFish(string? id) => Has(id, "goldfish");
    public static bool IsMissionMule(string? id) => Has(id, "mission_mule");

    static bool Has(string? id, string part) => id?.Contains(part, StringComparison.Ordinal) == true;
}
