/*
 * Starts the register's service, checks one player at a time and keeps whether he is online.
 * OnStart runs StartService, which initialises the service once there is a network. IndentifyUser
 * waits for that if necessary, then Identify has the user id verified, VerifyCertificationDelegate
 * goes online, and Finish passes the verdict to the caller's callback. A refusal or a timeout on
 * the way also ends in Finish. Outside the China channel Identify, Online and Offline answer true
 * without asking the register.
 */
namespace Trovano;

/// <summary>Asks the register of players in China who may play now and how much he may pay. In the global edition everybody may.</summary>
public sealed partial class AntiAddictionManager : OstrixSingleton<AntiAddictionManager>
{
    const float InitWaitTimeoutSeconds = 10;

    /// <summary>
    /// Static, so it does not depend on one manager instance: StartService takes over a success
    /// noted here instead of initialising again.
    /// </summary>
    static readonly PerGame<bool> s_sdkInitSucceeded = new(static () => false);

    Action<bool>? indentifyUserCallback;
    bool _identifyUserInProgress;

    public bool IsAntiAddictionInit { get; private set; }
    public bool IsOnline { get; private set; }

    /// <summary>True if the last player who was checked may play.</summary>
    public bool IsIndentifyUserFinish { get; private set; }

    public bool IsGuest { get; private set; }

    bool IsReady => IsAntiAddictionInit || s_sdkInitSucceeded.Value;

    public bool IsChineseMainland() => OstrixLocalization.IsChinaChannel();

    public override void OnStart() => Run(StartService());

    /// <summary>
    /// Waits for a network without a time limit, whereas a player check started meanwhile gives up
    /// after InitWaitTimeoutSeconds.
    /// </summary>
    Steps StartService()
    {
        while (!Application.NetworkReachable) yield return NextFrame;
        if (s_sdkInitSucceeded.Value) IsAntiAddictionInit = true;
        if (IsAntiAddictionInit || !IsChineseMainland()) yield break;
        OstrixPackage.InitAntiAddiction(OnStarted, (ends, title, content) => Tell(AntiAddictionData.Create(title, content, ends)), (_, _) =>
        {
            ShowFailDialog(AntiAddictionFailCode.HeartbeatOffline);
            // Has to be cleared before Online, which otherwise answers true at once and does not
            // connect again.
            IsOnline = false;
            Online(null);
        });
    }

    void OnStarted(bool success)
    {
        IsAntiAddictionInit = success;
        // With |= a later failure does not erase an earlier success, so IsReady stays true.
        s_sdkInitSucceeded.Value |= success;
    }

    /// <summary>Checks a player. Only one can be checked at a time: a second call meanwhile is ignored, and its callback is never called.</summary>
    public void IndentifyUser(string userId, Action<bool>? callback, bool isOfflineLogin)
    {
        if (_identifyUserInProgress)
        {
            Log.Warning("AntiAddictionManager : IndentifyUser already in progress");
            return;
        }
        (indentifyUserCallback, _identifyUserInProgress) = (callback, true);
        if (!IsChineseMainland() || IsReady) Identify(userId);
        else Run(WaitForService(userId));
    }

    Steps WaitForService(string userId)
    {
        for (float waited = 0; !IsReady && waited < InitWaitTimeoutSeconds; waited += Time.RealStep) yield return NextFrame;
        if (IsReady)
        {
            Identify(userId);
            yield break;
        }
        OstrixDialogUI.ShowDialog(Texts.Get("antiIndulged_fail"));
        Log.Warning("AntiAddictionManager : Init wait timeout");
        Finish(false);
    }

    void Identify(string userId)
    {
        // Withdraws the previous player's permission until this check has its own result.
        IsIndentifyUserFinish = false;
        if (!IsChineseMainland()) Finish(true);
        else if (string.IsNullOrEmpty(userId))
        {
            // The login does not resume this check, which is refused right after; the player has
            // to be checked again with an id.
            LoginManager.Instance.Login(null);
            Refuse(AntiAddictionFailCode.LoginNoUserId, "SDK Login Failed");
        }
        else if (!OstrixSDKManager.HasNetwork()) Refuse(AntiAddictionFailCode.NoNetwork, "No Network");
        else OstrixPackage.VerifyCertificationInfo(userId, VerifyCertificationDelegate);
    }

    void Refuse(AntiAddictionFailCode code, string why)
    {
        ShowFailDialog(code);
        Log.Warning("AntiAddictionManager : " + why);
        Finish(false);
    }

    public void VerifyCertificationDelegate(bool success)
    {
        _identifyUserInProgress = IsGuest = false;
        if (!success)
        {
            ShowFailDialog(AntiAddictionFailCode.VerifyRejected);
            Finish(false);
            return;
        }
        (IsGuest, IsIndentifyUserFinish) = (OstrixPackage.IsGuestUser(), true);
        if (IsGuest) Report.Event(SwrveGuestConstants.EVENT_DEMO, (SwrveGuestConstants.PK_DEMO_USER, "1"));
        Online(accepted =>
        {
            // Without a waiting caller a failed connection shows no dialog.
            if (indentifyUserCallback is not null && !accepted)
                OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG,
                    new OstrixAny<string>(AppendFailCode(Texts.Get("noNetMessage"), AntiAddictionFailCode.OnlineFailed)));
            Finish(accepted);
        });
    }

    /// <summary>
    /// Ends a check. The callback is taken out of its field before it is called, so it can start
    /// another check with IndentifyUser without that one's callback being cleared here.
    /// </summary>
    void Finish(bool allowed)
    {
        (IsIndentifyUserFinish, _identifyUserInProgress) = (allowed, false);
        var asked = indentifyUserCallback;
        indentifyUserCallback = null;
        asked?.Invoke(allowed);
    }

    /// <summary>
    /// Answers true at once if already online, so repeated checks do not connect twice. Otherwise
    /// the register's answer becomes IsOnline, also when there is no callback.
    /// </summary>
    void Online(Action<bool>? onConnect)
    {
        if (IsOnline || !IsChineseMainland()) onConnect?.Invoke(true);
        else OstrixPackage.Online(accepted =>
        {
            IsOnline = accepted;
            onConnect?.Invoke(accepted);
        });
    }

    /// <summary>
    /// If the register refuses, IsOnline stays true, so a later call asks it again.
    /// </summary>
    void Offline(Action<bool>? onDisconnect)
    {
        if (!IsOnline || !IsChineseMainland()) onDisconnect?.Invoke(true);
        else OstrixPackage.Offline(accepted =>
        {
            if (accepted) IsOnline = false;
            onDisconnect?.Invoke(accepted);
        });
    }

    public static string FormatFailCode(AntiAddictionFailCode code) => $"AA-{(int)code}";
    public static string AppendFailCode(string message, AntiAddictionFailCode code) => $"{message}\n({FormatFailCode(code)})";

    public static void ShowFailDialog(AntiAddictionFailCode code)
    {
        Log.Warning("AntiAddictionManager ShowFailDialog : " + FormatFailCode(code));
        OstrixDialogUI.ShowDialog(AppendFailCode(Texts.Get("antiIndulged_fail"), code));
    }
}
