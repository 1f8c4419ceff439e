/*
 * Opens the pack window over the running game scene with packs made up on the spot, so no sale has
 * to be active. Sell sets language and preferences before it builds the scene, and opens the
 * window only in the callback of the visit to the zoo.
 */
namespace Trovano;

/// <summary>The window in which packs are sold, over the zoo of a player who has come some way.</summary>
sealed class PackScenes : Scenes
{
    void Sell(string language, params (string Product, string Title, string[] Goods)[] packs)
    {
        Texts.Language = language;
        Camera.Enabled = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = () => new GameWindow("PackWindow").Open<PackWindow>()!.Show([.. packs.Select(static pack => Pack(pack.Product, pack.Title, pack.Goods))])));
        Seconds = 6;
    }

    /// <summary>
    /// The time left is a constant, 70 seconds short of two days, so the clock stands still and the
    /// window does not close by itself.
    /// </summary>
    static PackForSale Pack(string product, string title, string[] goods) => new(product, title, RewardManager.Instance.GetRewards(goods), static () => 2 * SecondsIn.Day - 70);

    /// <summary>
    /// Two packs, so that the arrow to the next one shows.
    /// </summary>
    [Scene] void AnimalPack() => Sell("en", ("iap_sale_newuser_gift1", "homeStarterGift", ["llama8", "hat_safaridirector", "rewardcoinx20"]), ("iap_boost_smallpack", "homeBoostPack", ["iap_few_coins"]));
    [Scene] void CoinPack() => Sell("de", ("iap_expansion_pack1", "homeZooPack", ["iap_pile_coins", "badgex200", "diamondx150"]));
}
