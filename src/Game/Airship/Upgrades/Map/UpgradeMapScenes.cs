using static Engine.Waits;

namespace Trovano;

/// <summary>The map as players see it on their way.</summary>
sealed class UpgradeMapScenes : Scenes
{
    [Scene] void Beginning() => Open(level: 0, coins: 300);
    [Scene] void Jungle() => Open(level: 6, coins: 12_480);
    [Scene] void Mountains() => Open(level: 11, coins: 12_480);
    [Scene] void Outback() => Open(level: 18, coins: 12_480);
    [Scene] void Complete() => Open(level: 24, coins: 1_250_000);

    void Open(int level, int coins)
    {
        Camera.Object.On = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("visit").And<MapVisit>(v => (v.level, v.coins) = (level, coins)));
        Seconds = 3;
    }

    /// <summary>Opens the map as soon as the zoo stands.</summary>
    sealed class MapVisit : Component
    {
        public int level, coins;

        public override void OnStart() => Run(Visit());

        Steps Visit()
        {
            yield return Until(static () => Scene.First<OstrixGameTouchStart>() is not null);
            Scene.First<OstrixGameTouchStart>()!.OnTriggerGameStart();
            yield return Until(static () => UIController.Instance.uiAnim!.State().Is("UI_zooOpen"));
            PracticeZoo.GrowTo(level);
            EconomyManager.Instance.EarnMoney(coins, "practice", "");
            UIController.Instance.ShowLevelSelect();
        }
    }
}
