namespace Trovano;

public sealed class ChinaUIManager : Singleton<ChinaUIManager>
{
    /// <summary>Its own menu is not built, so the China edition starts as the global one does.</summary>
    public void StartScreen(bool tutorialComplete) => Run(StartScreenManager.Instance.StartGlobal(tutorialComplete));

    public void ShowCredits() { }
}
