namespace Trovano;

/// <summary>One form of the daily deal: a product, and what it gives on each day.</summary>
public sealed class NewUserDailyOfferContainerData
{
    internal const string File = "Offers/DailyDeal";

    [Filled] public required string ProductId;
    [Filled] public required NewUserDailyOfferData[] OfferData;

    public bool AllRewardsRedeemed()
    {
        foreach (var day in OfferData)
            if (!day.RewardRedeemed) return false;
        return true;
    }

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        var deals = Content.Read<NewUserDailyOfferContainerData[]>(path);
        Content.RequireOnce(deals.SelectMany(static deal => deal.OfferData), static day => day.SubProductId);
        foreach (var deal in deals)
        {
            Content.Require("product", deal.ProductId, ProductData.Ids, deal);
            foreach (var day in deal.OfferData)
                foreach (string reward in day.All) RewardChecks.Require(reward, day);
        }
    }
}

public sealed class NewUserDailyOfferData
{
    CloudBool? redeemed;

    /// <summary>The saved value that tells whether this day was paid has this in its name.</summary>
    [Filled] public required string SubProductId;

    /// <summary>Given when this many midnights have passed since the purchase.</summary>
    [Between(0, 30)] public required int DaySincePurchaseRequirement;
    [Filled] public required string[] RewardInfos;

    /// <summary>Given in addition to the rewards above.</summary>
    public string[] BonusRewardInfos = [];

    public IEnumerable<string> All => RewardInfos.Concat(BonusRewardInfos);

    public bool RewardRedeemed { get => Redeemed.Value; set => Redeemed.Value = value; }

    CloudBool Redeemed => redeemed ??= new("RewardRedeemed_iap_newbie_offer" + SubProductId, false, PersistenceType.HighestAndLatest);
}
