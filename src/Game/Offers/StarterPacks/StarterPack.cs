namespace Trovano;

/// <summary>A pack that a player can have once, for two days from the moment when he could first have seen its button.</summary>
public abstract class StarterPack<T>(StarterPackPlan plan) : Singleton<T>, IStarterPack where T : Component
{
    const int Lasts = 2 * SecondsIn.Day;

    readonly OwnTime time = new(plan.Time.Start + plan.Suffix, plan.Time.Length + plan.Suffix);
    readonly CloudBool purchased = new(plan.Key + "_isPurchased" + plan.Suffix, false, PersistenceType.Latest);
    readonly CloudInt shown = new(plan.Key + "_pushCount" + plan.Suffix, 0, PersistenceType.HighestAndLatest);
    readonly GameWindow window = new("PackWindow");

    StarterPackRecord record = new();

    public StarterPackPlan Plan => plan;

    /// <summary>Never more than the publisher leaves it open.</summary>
    int SecondsLeft => Math.Min(time.SecondsLeft, record.GetRemindSeconds());

    public override void OnCreate()
    {
        record = OnlineParameter.Record<StarterPackRecord>(plan.Record);
        HomeButtons.Add(new(plan.Name, HomePlace.HubWhile, 10, plan.Icon) { Shown = IsOnShow, SecondsLeft = () => SecondsLeft, Click = Show });
    }

    bool IsForThisPlayer => record.IsEnable() && !purchased.Value && !npsManager.Instance.IsActive && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    public bool IsAvailable() => IsForThisPlayer && SecondsLeft > 0;

    /// <summary>The zoo asks for it: from now on the player can see the button, and the time runs.</summary>
    bool IsOnShow()
    {
        if (IsForThisPlayer && !time.HasBegun) time.Begin(Lasts);
        return IsAvailable();
    }

    /// <summary>By itself it opens as often as the publisher says, from the level on that he names.</summary>
    public bool IsCanPush() => IsAvailable() && shown.Value < record.PushCount && ZooAirshipUpgradeManager.Instance.GetUserLevel() >= record.Level;

    void Show() => window.Open<PackWindow>()?.Show(ShopDetails.Of(plan.Product) with { SecondsLeft = () => SecondsLeft });

    public Steps PopupQueue()
    {
        if (!IsAvailable()) yield break;
        shown.Value++;
        Show();
        while (window.IsOpen) yield return NextFrame;
    }

    /// <summary>Whoever paid gets it, also when its two days are over by now.</summary>
    public void Give(string source)
    {
        purchased.Value = true;
        RewardManager.Instance.HandleRewards(source, PackGoods.Of(plan.Product), null);
    }
}
