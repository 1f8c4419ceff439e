/*
 * Drops coins beside visitors and pays the player for those that are tapped. OnUpdate counts down
 * to SpawnCoin, which puts a pooled coin on the airship and into spawnedCoins. CheckForCoinClicks
 * takes nearby coins out of that list and starts Collect for each, which flies the coin to the
 * counter, returns it to the pool and calls Pay. The list holds coins on the deck but not those in
 * flight, so a flying coin no longer counts towards maxCoins.
 */
namespace Trovano;

/// <summary>Visitors lose coins on the deck. The player collects a coin by tapping it.</summary>
public sealed class AirshipCoinSpawner : Singleton<AirshipCoinSpawner>
{
    /// <summary>With this many visitors coins appear at the normal rate.</summary>
    const float PlainCrowd = 30;
    const float BesideVisitor = 0.5f;
    const float MetresPerDuration = 60, RisesAtLeast = 2, PopSize = 1.3f, PopSeconds = 0.35f;

    public bool coinSpawningEnabled = true;
    public float coinTimerMin = 4, coinTimerMax = 12;
    public GameObject coinPrefab = null!;
    public int maxCoins = 10;
    public float coinClickDistance = 4;

    /// <summary>Where a collected coin flies to, seen from the camera, and how many seconds it takes for 60 metres.</summary>
    public Vector3 coinTarget = new(-18, 33, 100);
    public float coinTweenDuration = 0.45f;
    public EaseType coinTweenEasing = EaseType.CubeIn;

    float coinTimer;
    readonly List<GameObject> spawnedCoins = [];
    readonly List<Punter> onlookers = [];

    public IReadOnlyList<GameObject> CoinsOnDeck => spawnedCoins;

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();

    public override void OnStart() => coinTimer = World.Dice.Range(coinTimerMin, coinTimerMax);

    public override void OnUpdate()
    {
        // While one of these conditions holds, the countdown stands still and later goes on from
        // where it was.
        if (!coinSpawningEnabled || GM.Instance.gameState != GameState.Zoo
            || ZooManager.Instance.TimeLeftOnCruise < 1 || spawnedCoins.Count >= maxCoins || Airship is null)
            return;
        // The crowd sets the speed of the countdown: 30 visitors give (15 + 15) / 30 = 1, an empty
        // ship 0.5, and 90 visitors 2.
        coinTimer -= Time.Step * (ZooAirshipManager.Instance.currentPunterCount.Value * 0.5f + PlainCrowd / 2) / PlainCrowd;
        if (coinTimer < 0) SpawnCoin();
    }

    public void SpawnCoin()
    {
        if (Airship is not { } ship) return;
        // Set before the search for onlookers, so that a try without any waits a whole interval
        // instead of searching again in the next frame.
        coinTimer = World.Dice.Range(coinTimerMin, coinTimerMax);
        onlookers.Clear();
        foreach (var visitor in VisitorPathManager.Instance.punterList)
            if (visitor.currentState == punterState.looking) onlookers.Add(visitor);
        if (onlookers.Count == 0) return;
        var loser = World.Dice.Pick(onlookers);
        var way = World.Dice.InsideCircle;
        // Normalizing puts the coin exactly half a metre from the visitor. A vector of length zero
        // would become NaN, so a tiny one is left as it is.
        if (way.Length() > 1e-5f) way = Vector2.Normalize(way);
        var coin = Pools.Take(coinPrefab, loser.Position + new Vector3(way.X, 0, way.Y) * BesideVisitor);
        coin.SetParent(ship.Object);
        spawnedCoins.Add(coin);
        AudioGlobal.FXCoinDropped(loser.Object);
    }

    /// <summary>Collects all coins near this place. True if there was one.</summary>
    public bool CheckForCoinClicks(Vector3 position)
    {
        bool any = false;
        // Runs backwards because RemoveAt moves the later coins down, and a forward loop would
        // skip one.
        for (int i = spawnedCoins.Count - 1; i >= 0; i--)
        {
            var coin = spawnedCoins[i];
            if (Vector3.Distance(coin.Position, position) >= coinClickDistance) continue;
            // Taken out before the flight starts, so that a second tap cannot collect the same
            // coin again.
            spawnedCoins.RemoveAt(i);
            StatsManager.Instance.coinsCollected.Value++;
            Run(Collect(coin));
            any = true;
        }
        return any;
    }

    public void PackupCoins()
    {
        // Coins in flight are not in the list. Collect returns those itself.
        foreach (var coin in spawnedCoins) Pools.Return(coin);
        spawnedCoins.Clear();
    }

    /// <summary>The coin flies to the counter. The higher the levels of all airships, the more it is worth.</summary>
    Steps Collect(GameObject coin)
    {
        if (!coin.Alive) yield break;
        int levels = 0;
        foreach (var ship in ZooAirshipUpgradeManager.Instance.UpgradeControllers) levels += ship.GetAirshipUpgradeLevel();
        // From here on LocalPosition is measured from the camera, as coinTarget is. The goal and
        // the distance below depend on this.
        coin.SetParent(CameraController.Instance.mainCamera!.Object);
        coin.Get<Animator>()?.SetTrigger("collect");
        AudioGlobal.UICounter(1);
        // The coin must rise by at least 2: from a height of 32 it goes to 34, not to 33.
        var goal = coinTarget with { Y = MathF.Max(coinTarget.Y, coin.LocalPosition.Y + RisesAtLeast) };
        // The time grows with the distance: 120 metres take 0.45 * 120 / 60 = 0.9 seconds.
        yield return All(Auto.MoveTo(coin, goal, coinTweenDuration * Vector3.Distance(coin.LocalPosition, goal) / MetresPerDuration, coinTweenEasing));
        Pools.Return(coin);
        Pay(EconomyManager.Instance.cashCowPurchasedMultiplier.Value * Math.Max(levels, 1));
    }

    static void Pay(int coins)
    {
        EconomyManager.Instance.EarnMoney(coins, "zooCoin", "todo", save: false, sendAnalytics: false);
        StartScreenManager.Instance.TotalFreeCoin.Value += coins;
        var analytics = CustomAnalyticUtils.Instance;
        analytics.addIncomeBetweenOpenBusiness(1);
        string amount = analytics.getPunterDropOutCoinsValue(EconomyManager.Instance.cashCowPurchasedMultiplier.Value);
        Report.CoinsEarned(GameCoinRewardAnalyticConstants.INCOME_PICK, "zooCoin", amount);
        if (UIController.Instance.zoo?.barTop?.GetInChildren<CoinCounterUI>() is { } purse)
            Instance.Run(Auto.Pop(purse.Object, PopSize, PopSeconds, EaseType.SineIn));
    }
}
