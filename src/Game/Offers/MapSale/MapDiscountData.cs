namespace Trovano;

/// <summary>A world that can cost less for a day.</summary>
public sealed class MapDiscountData
{
    const string Table = "Ostrix/Config/MapDiscountData";

    public string purchaseId = "", mapNameKey = "", mapImagePath = "", originalPurchaseId = "";
    public Area mapType;

    /// <summary>Lower numbers come first.</summary>
    public int priority;

    /// <summary>Whether it may be offered. A world that the player has asked for always may.</summary>
    public bool isEnableShow;

    public static MapDiscountData[] LoadConfig() => [.. ConfigTable.Rows(Table).Select(Create).OfType<MapDiscountData>()];

    /// <summary>Null for a line with too few fields, or without a world.</summary>
    public static MapDiscountData? Create(string line) =>
        Content.Row<Row>(line) is { } row && bool.TryParse(row.IsEnableShow, out bool shown) && Enum.TryParse(row.MapType, out Area area) && area != Area.None
            ? new()
            {
                purchaseId = row.PurchaseId,
                isEnableShow = shown,
                mapType = area,
                priority = row.Priority,
                mapNameKey = row.MapNameKey,
                mapImagePath = row.MapImagePath,
                originalPurchaseId = row.OriginalPurchaseId
            }
            : null;

    sealed record Row([Filled] string PurchaseId, string IsEnableShow, string MapType,
        int Priority, string MapNameKey, string MapImagePath, string OriginalPurchaseId);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.PurchaseId);
        foreach (var row in rows)
        {
            foreach (string id in (string[])[row.PurchaseId, row.OriginalPurchaseId]) Content.Require("product", id, ProductData.Ids, row);
            Content.Require("world", row.MapType, Enum.GetNames<Area>(), row);
            Content.Require("text", row.MapNameKey, Texts.Terms, row);
            Content.Require("flag", row.IsEnableShow, ["True", "False"], row);
        }
    }
}
