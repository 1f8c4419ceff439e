namespace Trovano;

// The welcome pack on the page with the four seasons: coins, badges and two animals. Each player can buy it once.
public sealed partial class NewUserManager
{
    const string WelcomePack = "iap_sale_newuser_new", Otherwise = "|badgex120";

    /// <summary>The animals that cost tokens of the four seasons, in the order of the seasons.</summary>
    readonly string[] rewardIds = [.. Content.Read<SavannahSeason[]>(SavannahSeason.File).Select(static season => season.RewardId)];

    readonly CloudBool newUserBought = new("newUserBought", false, PersistenceType.Latest);

    /// <summary>True if the pack was bought before it had this page. Then both animals are shown in it.</summary>
    readonly CloudBool oldUserBuyNewUserIAP = new("oldUserBuyNewUserIAP", false, PersistenceType.Latest);

    /// <summary>Animals that came with the pack are shown in it for ever. Those that the player owned before are shown as badges.</summary>
    readonly (string Animal, CloudBool CameWithIt)[] animals =
        [("buffalo7", new("buffaloBuyThroughIAP", false, PersistenceType.Latest)), ("zebra5", new("isZebraBuyThroughIAP", false, PersistenceType.Latest))];

    internal static bool IsWelcomePack(string? productId) => productId == WelcomePack;

    public bool IsIAPPurchased() => newUserBought.Value;
    public bool IsExchangePurchased() => Array.TrueForAll(rewardIds, static id => RewardManager.Instance.GetReward(id)?.IsOwn() == true);
    public bool IsAvailable() => !IsIAPPurchased() || !IsExchangePurchased();

    List<RewardInfo> WelcomeGoods =>
        RewardManager.Instance.GetRewards(["coinx3000", "badgex120", .. animals.Select(static animal => animal.Animal + Otherwise)]);

    public PackForSale GetNewUserGiftData() => new(WelcomePack, Texts.Get("welcomePack"),
        RewardInfo.Heaped(RewardManager.Instance.GetRewards(["coinx3000", "badgex120",
            .. animals.Select(animal => oldUserBuyNewUserIAP.Value || animal.CameWithIt.Value ? animal.Animal : animal.Animal + Otherwise)])))
    {
        State = IsIAPPurchased() ? PackState.Owned : PackState.ForSale,
    };

    /// <summary>If the player pays for the pack a second time, he gets badges instead of the animals.</summary>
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
