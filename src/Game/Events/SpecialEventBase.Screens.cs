namespace Trovano;

// Its pages.
public partial class SpecialEventBase
{
    public virtual SpecialEventPageUI? ShowMenuUI(string tab, int reminSeconds) => eventUI?.ShowMenuUI(tab, reminSeconds);
    public virtual void HideMenuUI() => eventUI?.HideMenuUI();

    /// <summary>An event with a map shows what it brings only there; all others wherever their dress is worn.</summary>
    protected virtual bool PaysInThisRide => zoneConfig is null ? !ThemeManager.Instance.isNewUserSaleEvent : IsRunning;

    public virtual SpecialEventPageUI? ShowGameUI() => PaysInThisRide ? eventUI?.ShowGameUI() : null;
    public virtual void HideGameUI() => eventUI?.HideGameUI();

    public SpecialEventPageUI? ShowDescUI() => eventUI?.ShowDescUI();
    public void HideDescUI() => eventUI?.HideDescUI();

    public virtual void OnGameEnd() => eventUI?.OnGameEnd();

    public virtual void OnGameRetry()
    {
        BeginRun();
        if (PaysInThisRide) eventUI?.OnGameRetry();
    }

    public virtual void OnGamePaused() => eventUI?.OnGamePaused();

    public virtual void OnGameResumed()
    {
        if (PaysInThisRide) eventUI?.OnGameResumed();
    }
}
