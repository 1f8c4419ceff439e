using static Engine.Anchor;

namespace Trovano;

/// <summary>The shop for clans that came far in the tournament. It sells one helper at a lower price, each week another one.</summary>
public sealed class ClanTournamentShop : WindowScreen
{
    Text title = null!, about = null!;
    Image picture = null!;
    GameObject price = null!, owned = null!;

    [Template("Ostrix/Prefabs/UI/Clan/ClanTournamentShop")]
    static GameObject Build() => Panel<ClanTournamentShop>("clanShop", Hue.Gold, 600, 760, static ui =>
    [
        Kit.Panel("Light", Look.Rays, Hue.Gold).At(Top, 0, -50, 380, 380),
        Kit.Icon("Picture", "gift", 300).At(Top, 0, -80).Is(out ui.picture),
        Kit.Text("Title", "", Theme.Head.At(34)).BestFit().Wide(Top, -396, 46, 40, 40).Is(out ui.title),
        Kit.Text("About", "", Theme.Body.At(25), wraps: true).BestFit().Wide(Top, -446, 70, 48, 48).Is(out ui.about),
        PriceButton.Build(isMain: true).At(Bottom, 56, 56, 280, 108).Is(out ui.price).Hidden(),
        Kit.Tick("Bought", 100).At(Bottom, 0, 56).Is(out ui.owned).Hidden(),
    ]);

    /// <summary>Shows the product that the server names. It is sold in place of a pack that the game already knows.</summary>
    public void Show(LiveOpsResponseShopData shopData)
    {
        if (shopData.package_list is not [var package, ..]
            || SpecialOfferManager.Instance.offerPacks.GetOfferPackInfo(package.client_iap_id, allOffer: true) is not { } pack)
        {
            Close();
            return;
        }
        (pack.purchaseId, pack.beReplacedPurchaseId) = (package.item_series_id, package.client_iap_id);
        title.Value = pack.Title;
        about.Value = Texts.Get(pack.descKey);
        picture.Sprite = Resources.Load<Sprite>(pack.iconPath);
        price.Sells(pack.purchaseId);
        ShowWhetherItIsSold();
    }

    void ShowWhetherItIsSold()
    {
        bool isSold = ShopManager.GetPurchaseStatus(price.Get<ShopRefresh>()!.purchaseId);
        (price.On, owned.On) = (!isSold, isSold);
    }

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, ShowWhetherItIsSold);
}
