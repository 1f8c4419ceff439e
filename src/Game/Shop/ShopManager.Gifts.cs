namespace Trovano;

// The page of the gift packs, which only the edition for China has.
public sealed partial class ShopManager
{
    void ShowGifts()
    {
        if (GiftManager.Existing?.GetShowList() is not { } shown) return;
        foreach (var item in allItems)
        {
            if (item.data.type != ShopUI.PageTarget.Gifts) continue;
            int place = shown.FindIndex(gift => gift.GiftId == item.purchaseId);
            item.itemObj.Object.On = place >= 0;
            if (place < 0) continue;
            item.itemObj.Object.SiblingIndex = place;
            item.itemObj.SetLocked(shown[place].WhyLocked);
        }
    }
}
