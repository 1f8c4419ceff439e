namespace Trovano;

/// <summary>Leads through the first pages of the edition for China, and back to them. In the other edition nobody calls it.</summary>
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

    /// <summary>All is saved, and the game begins anew at its start page.</summary>
    public void backMainMenu()
    {
        OstrixLoading.ShowLoading(LongestWait, OstrixLocalization.GetStringWithKey("PLEASE_WAIT"));
        Cloud.Provider.Storage.Save();
        Scene.Load("GameScene");
    }

    public void ShowCredits() => OstrixPackage.OpenWebPage("page:Makers");
}
