namespace Trovano;

/// <summary>The map as players see it on their way.</summary>
sealed class UpgradeMapScenes : Scenes
{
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

    /// <summary>One world among the stars is open, and the shop has the others.</summary>
    [Scene]
    void Stars()
    {
        Camera.Object.On = false;
        ReadyZoo.OpenFarther(ZooAirshipType.SPACE, 8, [2]);
        Show(new GameObject("guest").And<ZooGuest>(static g => (g.ship, g.plan) = (ZooAirshipType.SPACE, [(1, static () =>
        {
            UIController.Instance.ShowLevelSelect();
            ZooAirshipUpgradeManager.Instance.ActiveUpgradeMap!.srs.SetPos(1);
        })])));
        (Size, Seconds) = ((720, 1280), 14);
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
        Camera.Enabled = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("visit").And<ZooVisit>(v => v.then = then));
        Seconds = 3;
    }
}
