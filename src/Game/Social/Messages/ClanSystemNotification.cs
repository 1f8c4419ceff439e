namespace Trovano;

/// <summary>
/// Asks now and then what other members have to say, and shows it on cards. It asks only while the player looks at his zoo: what the server
/// has told once it does not tell again.
/// </summary>
public sealed partial class ClanSystemNotification : Component
{
    const int MostCards = 5, SecondsBetweenMessages = 8;

    public int notification_get_beginTime = 30, notification_get_interval = 90;

    /// <summary>Cards on the screen that must not come a second time.</summary>
    readonly Dictionary<int, ClanNotificationItemData> notiDic = [];

    float interval_timer = SecondsBetweenMessages;
    bool isbegin;

    /// <summary>The player may write to a member. He gets it back after a while.</summary>
    public bool can_sendNoti = true;

    public ClanNotificationList? notiData { get; private set; }

    /// <summary>The clan's button was touched at least once.</summary>
    public bool alreadyRegister { get; private set; }

    static PVPManager Pvp => PVPManager.Instance;
    static bool IsKnown => Pvp.userData is { gameUserId: not "", playerName: not "" };

    public override void OnCreate() => HomeButtons.Add(UIZoo.ClanButton);

    public override void OnStart() => BeginInvokeNotiRepeat();

    public override void OnUpdate()
    {
        if (can_sendNoti || (interval_timer -= Time.Step) > 0) return;
        (interval_timer, can_sendNoti) = (SecondsBetweenMessages, true);
    }

    public void RegisterNotifi() => alreadyRegister = true;

    public void BeginInvokeNotiRepeat()
    {
        if (isbegin || !Pvp.IsClanAvailable() || !IsKnown) return;
        isbegin = true;
        Run(AskAgainAndAgain());
    }

    Steps AskAgainAndAgain()
    {
        yield return RealSeconds(notification_get_beginTime);
        while (true)
        {
            while (!MayShow) yield return RealSeconds(1);
            GetNotification();
            yield return RealSeconds(notification_get_interval);
        }
    }

    /// <summary>Somebody is about to answer.</summary>
    public void AskAgainIn(float seconds) => Run(AskOnce(seconds));

    Steps AskOnce(float seconds)
    {
        yield return RealSeconds(seconds);
        while (!MayShow) yield return RealSeconds(1);
        GetNotification();
    }

    /// <summary>No card lies over another window, but for the clan's own.</summary>
    static bool MayShow => GM.Instance.gameState == GameState.Zoo && StartScreenManager.Existing is { status: StartStatus.COMPLETE } && !UIPopupManager.Instance.IsGreeting
        && !OstrixDialogUI.HasAnyDialog() && (UIBackController.Here is not { HasWindow: true } || Pvp.ui.clanPanelUI is { Object.Shown: true });

    public void GetNotification()
    {
        if (!Pvp.IsClanAvailable() || !IsKnown || GM.Instance.gameState != GameState.Zoo) return;
        Pvp.clanNetController.GetClanNotification(Show);
    }

    internal void Show(ClanNotificationList told)
    {
        notiData = told;
        Pvp.clanMissionController.KeepUp();
        Pvp.clanTournamentController.KeepUp();
        // The first of them ends on top.
        for (int i = Math.Min(Math.Min(told.count, MostCards), told.list.Count) - 1; i >= 0; i--) Show(told.list[i]);
        CheckTournamentNoti(told.tournamentInfo);
    }

    void Show(ClanNotificationItemData card)
    {
        if (card.type is >= 1 and <= 4) GeneralNotificationItem.Show(card);
        else if (card.type is ClanNotificationItemData.Invitation or ClanNotificationItemData.Admitted or ClanNotificationItemData.Refused && notiDic.TryAdd(card.inviteId, card))
        {
            if (card.type == ClanNotificationItemData.Invitation) BeInviteToJoinClanItem.Show(card);
            else JoinRequestResponseItem.Show(card);
            if (card.type == ClanNotificationItemData.Admitted) ComeIn();
        }
    }

    /// <summary>What the player rides from now on counts for his clan. If he looks at clans at this moment, he sees his own.</summary>
    internal static void ComeIn() => Pvp.clanNetController.GetPlayerClanInfoList(static _ =>
    {
        Pvp.clanMissionController.KeepUp();
        Pvp.ui.clanPanelUI?.RefreshMainPageClanInfo();
    });

    public void RemoveItemFromDic(int inviteId) => notiDic.Remove(inviteId);
}
