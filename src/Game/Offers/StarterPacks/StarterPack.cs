namespace Trovano;

/// <summary>A pack that a player can have once, for two days from the moment when he could first have seen its button.</summary>
public abstract class StarterPack<T>(StarterPackPlan plan) : Singleton<T>, IStarterPack where T : Component
{
    const int Lasts = 2 * SecondsIn.Day;

    readonly OwnTime time = new("NewUserTimeStart_" + plan.Keys.Time, "NewUserTimeToShow_" + plan.Keys.Time);
    readonly CloudBool purchased = new(plan.Keys.Pack + "_isPurchased", false, PersistenceType.Latest);
    readonly CloudInt shown = new(plan.Keys.Pack + "_pushCount", 0, PersistenceType.HighestAndLatest);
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

    public bool IsAvailable() => record.IsEnable() && !purchased.Value && !npsManager.Instance.IsActive
        && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds) && SecondsLeft > 0;

    /// <summary>The zoo asks for it: from now on the player can see the button, and the time runs.</summary>
    bool IsOnShow()
    {
        if (record.IsEnable() && !time.HasBegun) time.Begin(Lasts);
        return IsAvailable();
    }

    /// <summary>By itself it opens after an upgrade, as often as the publisher says.</summary>
    public bool WantsToBeSeen() => IsAvailable() && shown.Value < record.PushCount && ZooAirshipUpgradeManager.Instance.GetUserLevel() >= record.Level;

    void Show() => window.Open<PackWindow>()?.Show([new(plan.Product, "home" + plan.Name, RewardManager.Instance.GetRewards(plan.Goods), () => SecondsLeft)]);

    public Steps PopupQueue()
    {
        if (!IsAvailable()) yield break;
        Show();
        shown.Value++;
        while (window.IsOpen) yield return NextFrame;
    }

    /// <summary>Whoever paid gets it, also when its two days are over by now.</summary>
    public bool Give(string source)
    {
        purchased.Value = true;
        if (plan.Boosts > 0) BoostEventManager.Instance.AddBuffCountByBoostPackage(plan.Boosts);
        RewardManager.Instance.HandleRewards(source, RewardManager.Instance.GetRewards(plan.Goods), null);
        return true;
    }
}
