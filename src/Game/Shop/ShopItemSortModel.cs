namespace Trovano;

/// <summary>A card that stands in the shop, and its place among the others.</summary>
public sealed class ShopItemSortModel
{
    public int sortIndex;
    public string purchaseId = "";
    public ShopItemData data = null!;
    public ShopPanelItemUI itemObj = null!;
}
