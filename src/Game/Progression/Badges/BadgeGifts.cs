/*
 * Reads two tables of badge amounts, one by area and level, one by product. BadgeManager takes the
 * first matching row, so a second row with the same key would never count; the Check methods
 * therefore hand that key to RequireOnce.
 */
namespace Trovano;

/// <summary>How many badges a level of the airship brings.</summary>
public sealed record BadgeLevel(Area Area, int Level, [Large(1)] int Badges)
{
    const string Table = "Ostrix/Config/BadgeMapConfig";

    public static BadgeLevel[] All => Content.Table<BadgeLevel>(Table);

    [ContentCheck(Table + ".csv")]
    static void Check(string path) => Content.RequireOnce(Content.Table<BadgeLevel>(path), static row => $"{row.Area} {row.Level}");
}

/// <summary>How many badges a product brings.</summary>
public sealed record BadgeProduct(string Product, [Large(1)] int Badges)
{
    const string Table = "Ostrix/Config/BadgeIapConfig";

    public static BadgeProduct[] All => Content.Table<BadgeProduct>(Table);

    [ContentCheck(Table + ".csv")]
    static void Check(string path) => Content.RequireOnce(Content.Table<BadgeProduct>(path), static row => row.Product);
}
