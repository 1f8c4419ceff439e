using static Engine.Anchor;

namespace Trovano;

/// <summary>A chest out of which the visitors' coins fly to the player's purse. It appears as soon as the purse can be seen again.</summary>
public sealed class PayChest : Component
{
    const float Size = 200, Height = 176, OpenSeconds = 0.3f, StaysSeconds = 0.9f;
    const int MostInTheAir = 18;

    CoinCounterUI? purse;
    int coins;

    public static void Pour(int coins)
    {
        if (coins > 0 && UIController.Instance.zoo?.barTop is { } screen)
            screen.Add(Kit.Icon("PayChest", "chest", Size).At(Bottom, 0, Height).And<Entrance>().And<PayChest>(c => c.coins = coins));
    }

    public override void OnStart()
    {
        purse = Object.Parent!.GetInChildren<CoinCounterUI>();
        purse?.WaitFor(coins);
        Run(Pour());
    }

    Steps Pour()
    {
        yield return RealSeconds(OpenSeconds);
        if (purse?.Object.Find("Icon") is { } opening)
            Kit.FlyCoins(Object.Parent!, Object.Rect, opening.Rect, count: Math.Min(coins, MostInTheAir)).Landed.Add(purse, static p => p.TakeThemIn());
        yield return RealSeconds(StaysSeconds);
        Object.Leave();
    }

    /// <summary>If the player leaves at once, the purse is still brought up to date.</summary>
    public override void OnDisable()
    {
        purse?.TakeThemIn();
        Object.Destroy();
    }
}
