namespace Trovano;

/// <summary>Shows the start page of the edition for China, and leads back to it. The global edition does not use it.</summary>
public sealed class ChinaUIManager : Singleton<ChinaUIManager>
{
    const float LongestWait = 30;

    readonly GameWindow start = new("China/ChinaStartScreen", static () => StartScreenManager.Instance.splashBacking?.Parent);

    public readonly GameWindow signIns = new("China/4399/ExchangeScreen4399");

    public override void OnStart()
    {
        if (FeatureDifferencesManager.Instance.IsChina) LeftMenu.AddButtons();
    }

    public void StartScreen() => ChannelLoginManager.Instance.StartScreen();

    public void AddStartScreen() => start.Open();

    /// <summary>Saves everything and restarts the game at its start page.</summary>
    public void backMainMenu()
    {
        OstrixLoading.ShowLoading(LongestWait, OstrixLocalization.GetStringWithKey("PLEASE_WAIT"));
        GM.Instance.KeepWhatTheRideHasEarned();
        Cloud.Provider.Storage.Save();
        Scene.Load("GameScene");
    }

    public void ShowCredits() => OstrixPackage.OpenWebPage("page:Makers");
}
