namespace Trovano;

/// <summary>A pack that a player can buy once. It is offered for two days, from the moment when he can first see its button.</summary>
public abstract class StarterPack<T>(StarterPackPlan plan) : Singleton<T>, IStarterPack where T : Component
{
    const int Lasts = 2 * SecondsIn.Day;

    readonly OwnTime time = new(plan.Time.Start + plan.Suffix, plan.Time.Length + plan.Suffix);
    readonly CloudBool purchased = new(plan.Key + "_isPurchased" + plan.Suffix, false, PersistenceType.Latest);

    /// <summary>How often the player has seen the window.</summary>
    readonly CloudInt shown = new(plan.Key + "_pushCount" + plan.Suffix, 0, PersistenceType.HighestAndLatest);
    readonly GameWindow window = new("PackWindow");

    StarterPackRecord record = new();

    public StarterPackPlan Plan => plan;

    /// <summary>Never longer than the publisher's record is open.</summary>
    int SecondsLeft => Math.Min(time.SecondsLeft, record.GetRemindSeconds());

    public override void OnCreate()
    {
        record = OnlineParameter.Record<StarterPackRecord>(plan.Record);
        HomeButtons.Add(new(plan.Name, HomePlace.HubWhile, 10, plan.Icon)
        {
            Shown = IsOnShow, IsNew = () => shown.Value == 0, SecondsLeft = () => SecondsLeft, Click = Show
        });
    }

    bool IsForThisPlayer =>
        record.IsEnable() && !purchased.Value && !npsManager.Instance.IsActive && !EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds);

    public bool IsAvailable() => IsForThisPlayer && SecondsLeft > 0;

    /// <summary>Called when the zoo shows its buttons. The first time that the player can see this one, its two days begin.</summary>
    bool IsOnShow()
    {
        if (IsForThisPlayer && !time.HasBegun) time.Begin(Lasts);
        return IsAvailable();
    }

    /// <summary>The window opens by itself as often as the publisher says, from the level on that he names.</summary>
    public bool IsCanPush() => IsAvailable() && shown.Value < record.PushCount && ZooAirshipUpgradeManager.Instance.GetUserLevel() >= record.Level;

    void Show()
    {
        shown.Value++;
        window.Open<PackWindow>()?.Show(ShopDetails.Of(plan.Product) with { SecondsLeft = () => SecondsLeft });
    }

    public Steps PopupQueue()
    {
        if (!IsAvailable()) yield break;
        Show();
        while (window.IsOpen) yield return NextFrame;
    }

    /// <summary>Gives what the player has paid for, also if the two days are over by now.</summary>
    public void Give(string source)
    {
        purchased.Value = true;
        RewardManager.Instance.HandleRewards(source, PackGoods.Of(plan.Product), null);
    }
}
