namespace Trovano;

// The event's screens.
public partial class SpecialEventBase
{
    public virtual SpecialEventPageUI? ShowMenuUI(string tab, int reminSeconds) => eventUI?.ShowMenuUI(tab, reminSeconds);
    public virtual void HideMenuUI() => eventUI?.HideMenuUI();

    /// <summary>Whether this ride brings tokens: on the event's own map if it has one, otherwise wherever its theme is used.</summary>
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
