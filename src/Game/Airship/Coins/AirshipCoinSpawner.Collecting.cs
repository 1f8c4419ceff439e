/*
 * Flies one tapped coin to the counter and then pays for it. Collect attaches the coin to the
 * camera, waits for the flight, returns the coin to the pool and only then calls Pay. Pay credits
 * the money, raises the free coin total, reports the income and makes the counter's icon pop if it
 * is found.
 */
namespace Trovano;

// A coin flies to the counter, and is worth more on a greater ship.
public sealed partial class AirshipCoinSpawner
{
    const float MetresPerDuration = 60, RisesAtLeast = 2, PopSize = 1.3f, PopSeconds = 0.35f;

    Steps Collect(GameObject coin)
    {
        if (!coin.Alive) yield break;
        int levels = 0;
        foreach (var ship in ZooAirshipUpgradeManager.Instance.UpgradeControllers) levels += ship.GetAirshipUpgradeLevel();
        coin.SetParent(CameraController.Instance.mainCamera!.Object);
        coin.Get<Animator>()?.SetTrigger("collect");
        AudioGlobal.UICounter(1);
        var goal = coinTarget with { Y = MathF.Max(coinTarget.Y, coin.LocalPosition.Y + RisesAtLeast) };
        yield return All(Auto.MoveTo(coin, goal, coinTweenDuration * Vector3.Distance(coin.LocalPosition, goal) / MetresPerDuration, coinTweenEasing));
        Pools.Return(coin);
        // With ship levels 2 and 3 and a multiplier of 4 this pays 4 * 5 = 20. If the levels add
        // up to 0, Math.Max still pays the multiplier once.
        Pay(EconomyManager.Instance.cashCowPurchasedMultiplier.Value * Math.Max(levels, 1));
    }

    static void Pay(int coins)
    {
        EconomyManager.Instance.EarnMoney(coins, "zooCoin", "todo", save: false, sendAnalytics: false);
        StartScreenManager.Instance.TotalFreeCoin.Value += coins;
        var analytics = CustomAnalyticUtils.Instance;
        analytics.addIncomeBetweenOpenBusiness(1);
        string amount = analytics.getPunterDropOutCoinsValue(EconomyManager.Instance.cashCowPurchasedMultiplier.Value);
        Report.CoinsEarned("Income_Pick", "zooCoin", amount);
        if (UIController.Instance.uiAnim?.Object.Find("Zoo/bar_top/Counters/Coins") is { } icon) Instance.Run(Auto.ScaleFrom(icon, new(PopSize), PopSeconds, EaseType.SineIn));
    }
}
