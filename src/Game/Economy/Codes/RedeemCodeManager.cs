namespace Trovano;

/// <summary>Gift codes. The publisher says what a code is worth, and hears that it is used once its gift is saved.</summary>
public sealed class RedeemCodeManager : OstrixSingleton<RedeemCodeManager>
{
    /// <summary>Codes whose gift was given, and of which the publisher has not heard yet. He would say that they are still good.</summary>
    readonly CloudString given = new("RedeemCodeManager_given", PersistenceType.Latest);

    bool isAsking;

    RedeemoCodeOnlineData? _redeemoCodeOnlineData;

    public GameWindow window { get; } = new("RedeemCode");

    public bool IsAvailable() => (_redeemoCodeOnlineData ??= OnlineParameter.Record<RedeemoCodeOnlineData>(OnlineParameConstants.REDEEM_CODE_DATA)).IsEnable();

    /// <summary>The game was closed before the publisher could hear it: he does now, before anyone can enter the code again.</summary>
    public override void OnCreate()
    {
        base.OnCreate();
        if (given.Value != "") TellUsed();
    }

    /// <summary>Asks what a code is worth. One at a time: an answer does not say to which code it belongs, and a second question waits for it.</summary>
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

    /// <summary>The gift, in the same save as the code that still has to be reported.</summary>
    /// <returns>False when the code holds nothing that this game knows.</returns>
    public bool Give(string code, Dictionary<string, string> goods)
    {
        var rewards = new List<RewardInfo>();
        bool delivered = FeatureDifferencesManager.Instance.IsChina;
        if (delivered)
        {
            foreach (var (id, amount) in goods) ExchangeGoods.Give(id, OstrixNumbersUtils.ToInt(amount));
            OstrixPackage.ShowAlert(Texts.Format("exchangeDone", code), "", Texts.Get("ok"));
        }
        else foreach (var (id, amount) in goods)
        {
            int count = Math.Max(OstrixNumbersUtils.ToInt(amount), 1);
            if (id.Contains("iap", StringComparison.Ordinal))
            {
                for (int i = 0; i < count; i++) delivered |= PaymentManager.Instance.PurchaseSuccess(id, OfferPackType.None, "Exchange", "");
            }
            else if (RewardInfo.Create(id, id, count) is { } reward) rewards.Add(reward);
        }
        if (!delivered && rewards.Count == 0) return false;
        given.Value = given.Value == "" ? code : $"{given.Value}|{code}";
        var manager = RewardManager.Instance;
        if (rewards.Count > 0) manager.Run(manager.ProcessHandleRewards("Exchange", rewards, true, false, null));
        else Cloud.Provider.Storage.Save();
        Run(TellOnceKept());
        return true;
    }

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
