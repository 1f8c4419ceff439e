namespace Trovano;

/// <summary>Gift codes. The publisher says what a code contains, and is told that it is used once the gift is saved.</summary>
public sealed class RedeemCodeManager : OstrixSingleton<RedeemCodeManager>
{
    internal const string Source = "Exchange";

    /// <summary>Codes whose gift was given, but which the publisher does not know as used yet. He would still say that they are valid.</summary>
    readonly CloudString given = new("RedeemCodeManager_given", PersistenceType.Latest);

    bool isAsking;

    RedeemoCodeOnlineData? _redeemoCodeOnlineData;

    public GameWindow window { get; } = new("RedeemCode");

    public bool IsAvailable() => (_redeemoCodeOnlineData ??= OnlineParameter.Record<RedeemoCodeOnlineData>(OnlineParameConstants.REDEEM_CODE_DATA)).IsEnable();

    /// <summary>The game may have been closed before the publisher could be told. He is told now, before anyone can enter the code again.</summary>
    public override void OnCreate()
    {
        base.OnCreate();
        if (given.Value != "") TellUsed();
    }

    /// <summary>Asks what a code contains. Only one question at a time, because an answer does not say to which code it belongs.</summary>
    public void Ask(string code, Action<OstrixPackage.ActivationCodeRewards> then)
    {
        if (isAsking) return;
        isAsking = true;
        OstrixPackage.VerifyActivationCode(code, answer =>
        {
            isAsking = false;
            then(answer);
        });
    }

    public bool IsGiven(string code) => given.Value.Split('|').Contains(code, StringComparer.OrdinalIgnoreCase);

    /// <summary>Gives the gift, and saves it together with the code that still has to be reported.</summary>
    /// <returns>False if nothing has changed for the player, because the goods are unknown or he has all of them. Then the code stays valid.</returns>
    public bool Give(string code, Dictionary<string, string> goods)
    {
        bool isChina = FeatureDifferencesManager.Instance.IsChina;
        string before = DataManager.Contents(), brings = isChina ? ExchangeGoods.Describe(goods) : "";
        if (isChina) ExchangeGoods.Give(goods);
        else HandOut(goods);
        if (DataManager.Contents() == before) return false;
        given.Value = given.Value == "" ? code : $"{given.Value}|{code}";
        Cloud.Provider.Storage.Save();
        if (isChina) OstrixPackage.ShowAlert(Texts.Format("exchangeDone", code), brings, Texts.Get("ok"));
        Run(TellOnceKept());
        return true;
    }

    static void HandOut(Dictionary<string, string> goods)
    {
        var rewards = new List<RewardInfo>();
        foreach (var (id, amount) in goods)
        {
            int count = Math.Max(OstrixNumbersUtils.ToInt(amount), 1);
            if (IsProduct(id)) Buy(id, count);
            else if (RewardInfo.Create(id, id, count) is { } reward) rewards.Add(reward);
        }
        RewardManager.Instance.HandleRewards(Source, rewards, useRewardUI: true, showAni: false, null);
    }

    static bool IsProduct(string id) => id.Contains("iap", StringComparison.Ordinal);

    internal static void Buy(string product, int count)
    {
        for (int i = 0; i < count; i++) PaymentManager.Instance.PurchaseSuccess(product, OfferPackType.None, Source, "");
    }

    /// <summary>Whether there are such goods at all. If a gift has changed nothing, the player must own them already.</summary>
    internal static bool IsKnown(string id) => FeatureDifferencesManager.Instance.IsChina ? ExchangeGoods.Knows(id)
        : IsProduct(id) ? PaymentManager.Instance.IsExistProductData(id) : RewardInfo.Create(id, id, 1) is not null;

    Steps TellOnceKept()
    {
        yield return All(Cloud.Kept());
        TellUsed();
    }

    void TellUsed()
    {
        foreach (string code in given.Value.Split('|', StringSplitOptions.RemoveEmptyEntries)) OstrixDravUtils.ActivationCodeUsed(code);
        given.Value = "";
        Cloud.Provider.Storage.Save();
    }
}
