namespace Trovano;

// The welcome pack, for which there is a page with four seasons: coins, badges and two animals, once in a life.
public sealed partial class NewUserManager
{
    const string WelcomePack = "iap_sale_newuser_new", Otherwise = "|badgex120";

    /// <summary>The animals that can be had for the tokens of the four seasons, in their order.</summary>
    readonly string[] rewardIds = [.. Content.Read<SavannahSeason[]>(SavannahSeason.File).Select(static season => season.RewardId)];

    readonly CloudBool newUserBought = new("newUserBought", false, PersistenceType.Latest);

    /// <summary>Bought before there was a page for it: both animals keep standing in it.</summary>
    readonly CloudBool oldUserBuyNewUserIAP = new("oldUserBuyNewUserIAP", false, PersistenceType.Latest);

    /// <summary>What came with the pack keeps standing in it; what the player had before stands there as badges.</summary>
    readonly (string Animal, CloudBool CameWithIt)[] animals =
        [("buffalo7", new("buffaloBuyThroughIAP", false, PersistenceType.Latest)), ("zebra5", new("isZebraBuyThroughIAP", false, PersistenceType.Latest))];

    internal static bool IsWelcomePack(string? productId) => productId == WelcomePack;

    public bool IsIAPPurchased() => newUserBought.Value;
    public bool IsExchangePurchased() => Array.TrueForAll(rewardIds, static id => RewardManager.Instance.GetReward(id)?.IsOwn() == true);
    public bool IsAvailable() => !IsIAPPurchased() || !IsExchangePurchased();

    List<RewardInfo> WelcomeGoods => RewardManager.Instance.GetRewards(["coinx3000", "badgex120", .. animals.Select(static animal => animal.Animal + Otherwise)]);

    public PackForSale GetNewUserGiftData() => new(WelcomePack, Texts.Get("welcomePack"),
        RewardManager.Instance.GetRewards(["coinx3000", "badgex120", .. animals.Select(animal => oldUserBuyNewUserIAP.Value || animal.CameWithIt.Value ? animal.Animal : animal.Animal + Otherwise)]))
    {
        State = IsIAPPurchased() ? PackState.Owned : PackState.ForSale,
    };

    /// <summary>Another order is paid for as well: it brings badges in place of the animals.</summary>
    bool GiveWelcomePack(string source)
    {
        newUserBought.Value = true;
        var goods = WelcomeGoods;
        foreach (var (animal, cameWithIt) in animals)
            if (!ZooManager.Instance.HasAnimalById(animal)) cameWithIt.Value = true;
        RewardManager.Instance.HandleRewards(source, goods, useRewardUI: true, showAni: false, null);
        Report.Advertisers(UserBuyLevelIAPConstants.APPFLYER_BUY_NEWER_BOUNDLE);
        specialEvent?.AddHomeButton();
        specialEvent?.HideMenuUI();
        return true;
    }
}
