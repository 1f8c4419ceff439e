/*
 * Each scene opens the game or a zoo and hands over an action that brings the map to the state to
 * be shown. Most go through Open, which sets level and coins, and Visit, which starts the game.
 */
namespace Trovano;

/// <summary>The map with different levels and coins.</summary>
sealed class UpgradeMapScenes : GameScenes
{
    /// <summary>
    /// Levels count from 0, five to a world: 4 is the last of the first world, 24 the last of all.
    /// </summary>
    [Scene] void Beginning() => Open(level: 0, coins: 300);
    [Scene] void ThreeNeeds() => Open(level: 3, coins: 900);
    [Scene] void BeforeTheJungle() => Open(level: 4, coins: 900);
    [Scene] void Jungle() => Open(level: 6, coins: 12_480);
    [Scene] void Mountains() => Open(level: 11, coins: 12_480);
    [Scene] void Outback() => Open(level: 18, coins: 12_480);
    [Scene] void Complete() => Open(level: 24, coins: 1_250_000);

    [Scene]
    void JungleWide()
    {
        Size = (1600, 900);
        Jungle();
    }

    /// <summary>One world of the space airship is unlocked, and the others are for sale.</summary>
    [Scene]
    void Stars()
    {
        OpenZoo(ZooAirshipType.SPACE, 8, [2]);
        OnBoard(ZooAirshipType.SPACE, (1, static () =>
        {
            UIController.Instance.ShowLevelSelect();
            // The map has to be open before this. SetPos only sets the goal, and the map glides to
            // its second screen in later frames.
            ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap!.srs.SetPos(1);
        }));
        Seconds = 14;
    }

    [Scene] void OtherShips() => Visit(static () => UIController.Instance.UIResponse_SwapZoo());

    void Open(int level, int coins) => Visit(() =>
    {
        PracticeZoo.GrowTo(level);
        EconomyManager.Instance.EarnMoney(coins, "practice", "");
        BadgeManager.Instance.Debug_SkipTutorial();
        UIController.Instance.ShowLevelSelect();
    });

    void Visit(Action then)
    {
        OpenGame();
        OnArrival(then);
        Seconds = 3;
    }
}
