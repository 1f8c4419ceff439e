namespace Trovano;

/// <summary>Shows collected coins as a burst, and adds them to the player's coins a moment later.</summary>
public sealed class CoinEffectsManager : Singleton<CoinEffectsManager>
{
    /// <summary>Animals name their coins in parts of a crate: this many of them are worth a whole crate.</summary>
    const int CratePart = 15;

    /// <summary>The rider's speed in metres per second at which coins fly exactly as on their template.</summary>
    const float UsualSpeed = 25;

    /// <summary>The kinds of coins, the smallest first.</summary>
    public CurrencyEffectDef[] currencies = [];

    /// <summary>How many seconds after the burst the coins are added.</summary>
    public float addDelay = .5f;

    public override void OnCreate()
    {
        foreach (var coin in currencies) coin.defaultStartSpeed = coin.particle.Speed;
    }

    /// <param name="source">Where the coins come from, for reports.</param>
    /// <param name="isFromAnimal">True if an animal has thrown them. The value is then a part of a crate's.</param>
    public void SpawnCurrency(float unscaledValue, Vector3 position, string source, bool isFromAnimal)
    {
        if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is not { } airship) return;
        if (isFromAnimal)
            unscaledValue = MathF.Ceiling(EconomyManager.Instance.GetCrateValue(airship.LastUnlockedAreaIdx) * unscaledValue / CratePart);
        int coins = (int)unscaledValue;
        CustomAnalyticUtils.Instance.addIncomeBetweenOpenBusiness(coins);
        Run(AddCurrencyAfterDelay(coins, source));
        Position = position;
        Burst(coins);
    }

    /// <summary>Shows the value with as few coins as possible, the large ones first.</summary>
    void Burst(int coins)
    {
        var steed = Player.Existing?.steed.Live;
        for (int i = currencies.Length - 1; i >= 0 && coins >= 1; i--)
        {
            var coin = currencies[i];
            if (steed is not null) coin.particle.Speed = coin.defaultStartSpeed * steed.GetCurrentSpeed() / UsualSpeed;
            int count = coin.value == 0 ? 0 : coins / coin.value;
            coin.particle.Emit(count);
            coins -= coin.value * count;
        }
    }

    public Steps AddCurrencyAfterDelay(int value, string source)
    {
        yield return Seconds(addDelay);
        AudioGlobal.FXCurrency(value, false);
        value = Bonuses().Apply(value);
        EconomyManager.Instance.EarnMoney(value, "", source, save: false, sendAnalytics: false);
        Report.Basic(ThinkingDataBaseEventsConstants.PK_FREE_COIN, value);
        StartScreenManager.Instance.TotalFreeCoin.Value += value;
        AdManager.Instance.EachRunMoney += value;
    }

    static CoinBonuses Bonuses()
    {
        var draw = LuckyDrawManager.Instance;
        var week = WeeklyEventManager.Instance;
        return new CoinBonuses(
            draw.IsSetBuffValue(LuckyDrawBuffType.CollectGoldTimes) ? draw.GetLuckydrawBuffValue() : null,
            GM.Instance.Ride.isReviveAdMoreEffect,
            week.GetEffectBuffType() == WeeklyBuffEffectType.CollectGoldTimesMultiplier ? week.GetEffectBuffMultiplier() : 0,
            LassoBonus());
    }

    static float LassoBonus()
    {
        var lassos = LassoManager.Instance;
        if (!lassos.IsEnable() || lassos.GetSkillArea() is not (not Area.None and var area)) return 0;
        if (WorldManager.Instance.GetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded)?.area != area) return 0;
        return UpgradeManager.Global(UpgradeKeys.lassoCoinMultiplier, 0);
    }
}
