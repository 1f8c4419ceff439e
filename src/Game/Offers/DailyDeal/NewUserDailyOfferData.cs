namespace Trovano;

/// <summary>One way to sell the daily deal: a product, and what it brings day by day.</summary>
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

    /// <summary>Under this the game remembers that the day was paid.</summary>
    [Filled] public required string SubProductId;

    /// <summary>It is given after so many midnights since the purchase.</summary>
    [Between(0, 30)] public required int DaySincePurchaseRequirement;
    [Filled] public required string[] RewardInfos;

    /// <summary>Given on top of those.</summary>
    public string[] BonusRewardInfos = [];

    public IEnumerable<string> All => RewardInfos.Concat(BonusRewardInfos);

    public bool RewardRedeemed { get => Redeemed.Value; set => Redeemed.Value = value; }

    CloudBool Redeemed => redeemed ??= new("RewardRedeemed_iap_newbie_offer" + SubProductId, false, PersistenceType.HighestAndLatest);
}
