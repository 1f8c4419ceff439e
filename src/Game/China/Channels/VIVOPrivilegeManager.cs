namespace Trovano;

/// <summary>
/// The store called vivo gives coins every day to who starts the game from its game centre. Another day begins without them, and without
/// that start.
/// </summary>
public sealed class VIVOPrivilegeManager : OstrixSingleton<VIVOPrivilegeManager>
{
    /// <summary>The store leaves this word with the phone as it starts the game.</summary>
    const string LaunchMark = "gameCenter";

    const int Coins = 500;
    const float SecondsBetweenLooks = 0.5f;

    readonly CloudString _currentDay = new("VIVOPrivilege_CurrentDay", PersistenceType.HighestAndLatest);
    readonly CloudBool _isCurrentDayGet = new("VIVOPrivilege_IsCurrentDayGet", false, PersistenceType.HighestAndLatest),
        _isCurrentDayFormGameCenter = new("VIVOPrivilege_IsCurrentDayFormGameCenter", false, PersistenceType.HighestAndLatest);

    public readonly GameWindow Window = new("China/VIVO/VIVOPrivilegeMainUI");

    public bool IsLaunch() => !_isCurrentDayFormGameCenter.Value && !IsGot;
    public bool IsGet() => _isCurrentDayFormGameCenter.Value && !IsGot;
    public bool IsGot => _isCurrentDayGet.Value;

    bool IsNewDay() => OstrixNumbersUtils.ToInt(_currentDay.Value) != EventTimer.Instance.GetCurrentDays();

    public override void OnStart() => Run(Watch());

    Steps Watch()
    {
        while (true)
        {
            if (IsNewDay()) BeginDay();
            UpfateIsFormGameCenterLaunch();
            yield return Seconds(SecondsBetweenLooks);
        }
    }

    void BeginDay()
    {
        _currentDay.Value = $"{EventTimer.Instance.GetCurrentDays()}";
        _isCurrentDayGet.Value = _isCurrentDayFormGameCenter.Value = false;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>The word is taken away: it tells of one start, and the first start of a day counts for that day.</summary>
    void UpfateIsFormGameCenterLaunch()
    {
        if (_isCurrentDayFormGameCenter.Value || !bool.TryParse(OstrixPackage.GetNativeValue(LaunchMark), out bool launched) || !launched) return;
        _isCurrentDayFormGameCenter.Value = true;
        OstrixPackage.SaveNativeValue(LaunchMark, "");
        Cloud.Provider.Storage.Save();
    }

    public void Take()
    {
        if (!IsGet()) return;
        _isCurrentDayGet.Value = true;
        EconomyManager.Instance.EarnMoney(Coins, "VIVOPrivilege", "FreeGet");
    }
}
