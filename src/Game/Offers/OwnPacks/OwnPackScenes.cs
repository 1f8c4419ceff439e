/*
 * Shows the packs in several languages, either on the shop's sales page or with one pack opened
 * for choosing. All scenes share OwnPack, which supplies a publisher's record with two packs and
 * fills places of the last one before anything is shown.
 */
namespace Trovano;

/// <summary>Packs that the player fills himself. In the large one, two of three places are filled.</summary>
sealed class OwnPackScenes : OfferScenes
{
    void OwnPack(string language, bool chooses) => AtHome(() =>
    {
        var packs = CustomPackageManager.Instance;
        var pack = packs.OnSale.Last();
        // Both ids must stand among the second pack's candidates, in the order of its places:
        // commas part the places, bars the candidates. The third place has no entry and shows as
        // free.
        packs.GetItemData(pack.productId)!.items = ["llama5", "hat_dragonhood"];
        // Places count from 0, so this is the one with the hat.
        if (chooses) packs.Choose(pack, 1);
        else UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Sales, ignoreSales: false);
    }, language, level: 22, records: (OnlineParameConstants.CUSTOM_PACKAGE_DATA, $$"""
        { {{ThisWeekend}}, "items": [
          { "product_id": "iap_custom_package_1", "limit": 1, "fixed_reward": "rewardcoinx5", "availables": "badgex30|diamondx100|rewardcoinx10,hat_safaridirector|hat_rainbow|hat_ufo" },
          { "product_id": "iap_custom_package_2", "limit": 1, "fixed_reward": "rewardcoinx10", "availables": "lion5|tiger5|llama5,hat_dragonhood|hat_luckylamb|hat_sparkletiara,badgex50|diamondx160|rewardcoinx15" }
        ] }
        """, static () => CustomPackageManager.Instance));

    [Scene] void OwnPacks() => OwnPack("en", chooses: false);
    [Scene] void OwnPacksGerman() => OwnPack("de", chooses: false);
    [Scene] void OwnPacksArabic() => OwnPack("ar", chooses: false);
    [Scene] void FillAPack() => OwnPack("en", chooses: true);
    [Scene] void FillAPackGerman() => OwnPack("de", chooses: true);
}
