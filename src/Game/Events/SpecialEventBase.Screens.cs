namespace Trovano;

// Its pages.
public partial class SpecialEventBase
{
    public virtual SpecialEventPageUI? ShowMenuUI(string tab, int reminSeconds) => eventUI?.ShowMenuUI(tab, reminSeconds);
    public virtual void HideMenuUI() => eventUI?.HideMenuUI();

    /// <summary>An event with a map shows what it brings only there.</summary>
    public virtual SpecialEventPageUI? ShowGameUI() => zoneConfig is not null && !IsRunning ? null : eventUI?.ShowGameUI();
    public virtual void HideGameUI() => eventUI?.HideGameUI();

    public SpecialEventPageUI? ShowDescUI() => eventUI?.ShowDescUI();
    public void HideDescUI() => eventUI?.HideDescUI();

    public virtual void OnGameEnd() => eventUI?.OnGameEnd();
    public virtual void OnGameRetry()
    {
        BeginRun();
        eventUI?.OnGameRetry();
    }

    public virtual void OnGamePaused() => eventUI?.OnGamePaused();
    public virtual void OnGameResumed() => eventUI?.OnGameResumed();
}
