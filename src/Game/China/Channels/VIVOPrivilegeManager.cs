namespace Trovano;

/// <summary>The store vivo gives coins once a day to players who start the game from its game centre. Every day begins without such a start.</summary>
public sealed class VIVOPrivilegeManager : OstrixSingleton<VIVOPrivilegeManager>
{
    /// <summary>The store sets this value on the phone when it starts the game from its game centre.</summary>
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

    /// <summary>Notices a start from the game centre and deletes the mark, because it stands for one start only. The first one of a day counts.</summary>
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
