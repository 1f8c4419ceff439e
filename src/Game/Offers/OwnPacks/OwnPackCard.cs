/*
 * Builds the card from the state that CustomPackageManager holds at that moment: the fixed reward
 * first, then a box for each place, with the clock, the count of purchases and the button around
 * them. A touch on a box goes to the manager's Choose with the number of that place. The card
 * keeps no state and does not change itself, so after a choice or a purchase it has to be built
 * again.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The card of a pack with places to fill: one thing is always in it, and the player chooses the others.</summary>
static class OwnPackCard
{
    public const float Height = 300;
    const float Place = 126;

    static CustomPackageManager Packs => CustomPackageManager.Instance;

    public static GameObject Build(CustomPackageItemOnlineData pack)
    {
        var data = Packs.GetItemData(pack.productId)!;
        bool isSoldOut = !Packs.IsAvailable(pack.productId);
        var places = Kit.Row("Places", 12).Wide(Top, -64, Place, 22, 22);
        places.Add(Slot(pack.fixedReward, isSoldOut).And<Panel>(static p => p.Hue = Hue.Gold));
        for (int i = 0; i < pack.slotCount; i++)
        {
            // The click runs long after the loop. Without this copy each box would share the
            // loop's variable and pass its last value, 3 for a pack with three places.
            int slot = i;
            var box = Slot(Packs.Chosen(pack, slot), isSoldOut);
            places.Add(isSoldOut ? box : box.OnClick(() => Packs.Choose(pack, slot)));
        }
        return Kit.Panel(pack.productId, Look.Card, isSoldOut ? Hue.Grey : null).AsRow(Height).With(
            Kit.Text("Title", "", Theme.Head.At(32), Left).Term(pack.productId).Wide(Top, -14, 44, 26, 140), places,
            Marks.Clock(Packs.GetRemindSeconds).At(TopRight, -20, -18),
            Kit.Text("Limit", Texts.Format("limitedPurchaseTimes", data.times, pack.purchaseLimit), Theme.Small.At(24), Left).At(BottomLeft, 28, 40, 300, 34),
            isSoldOut ? Kit.Text("SoldOut", "", Theme.Head.At(30).In(Theme.QuietInk)).Term("soldOut").At(BottomRight, -20, 18, 210, 80) : Button(pack));
    }

    static GameObject Slot(string id, bool isDisabled)
    {
        var slot = Kit.Panel("Place", Look.Well, radius: 22).Sized(Place, Place);
        // An empty id is a free place and must not reach GetReward. The plus invites a choice; the
        // lock stands in a sold-out pack, whose boxes take no touch.
        if (id == "") return slot.With(Kit.Icon("Free", isDisabled ? "lock" : "plus", 62).At(Centre));
        var reward = RewardManager.Instance.GetReward(id)!;
        return slot.With(RewardPicture.WithAmount(reward).At(Centre));
    }

    static GameObject Button(CustomPackageItemOnlineData pack)
    {
        // Until each place is filled, this button leads to the first free one instead of selling.
        // First throws if it finds none, so IsFilled and Chosen have to agree on what is free.
        if (!Packs.IsFilled(pack))
            return Kit.Button("Choose", Hue.Green, "", style: Theme.Label.At(30)).Term("growthFundChoose").At(BottomRight, -20, 18, 210, 80)
                .OnClick(() => Packs.Choose(pack, Enumerable.Range(0, pack.slotCount).First(slot => Packs.Chosen(pack, slot) == "")));
        return PriceButton.Build(refresh => Packs.Buy(pack, refresh)).Sells(pack.productId).At(BottomRight, -20, 18, 210, 80);
    }
}
