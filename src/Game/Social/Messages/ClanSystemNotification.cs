namespace Trovano;

/// <summary>
/// Asks the server from time to time for news of the clan and shows them as cards. It asks only while the player is in his zoo, because the server
/// sends each piece of news only once.
/// </summary>
public sealed partial class ClanSystemNotification : Component
{
    const int MostCards = 5, SecondsBetweenMessages = 8;

    public int notification_get_beginTime = 30, notification_get_interval = 90;

    /// <summary>Cards that are shown now and must not be shown twice.</summary>
    readonly Dictionary<int, ClanNotificationItemData> notiDic = [];

    float interval_timer = SecondsBetweenMessages;
    bool isbegin;

    /// <summary>False for a while after the player has sent a message to a member.</summary>
    public bool can_sendNoti = true;

    public ClanNotificationList? notiData { get; private set; }

    /// <summary>True once the clan's button was pressed.</summary>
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

    /// <summary>Asks once more after this many seconds, because an answer is expected by then.</summary>
    public void AskAgainIn(float seconds) => Run(AskOnce(seconds));

    Steps AskOnce(float seconds)
    {
        yield return RealSeconds(seconds);
        while (!MayShow) yield return RealSeconds(1);
        GetNotification();
    }

    /// <summary>Cards are shown only while nothing else lies over the deck, except the clan's own page.</summary>
    internal static bool MayShow =>
        ZooAirshipManager.Instance.IsAtRest && StartScreenManager.Existing is { status: StartStatus.COMPLETE } && !UIPopupManager.Instance.IsGreeting
        && !OstrixDialogUI.HasAnyDialog() && AnimalCaptureController.Instance.recentlyCapturedPopupRoot is not { Shown: true }
        && (Pvp.ui.clanPanelUI is { Object.Shown: true }
            || UIBackController.Here is not { HasWindow: true } && UIController.Instance.uiAnim!.State().Is(HudStates.ZooOpen));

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
        // Shown from the last to the first, so that the first one ends on top.
        for (int i = Math.Min(Math.Min(told.count, MostCards), told.list.Count) - 1; i >= 0; i--) Show(told.list[i]);
        CheckTournamentNoti(told.tournamentInfo);
    }

    void Show(ClanNotificationItemData card)
    {
        if (card.type is >= 1 and <= 4) GeneralNotificationItem.Show(card);
        else if (card.type is ClanNotificationItemData.Invitation or ClanNotificationItemData.Admitted or ClanNotificationItemData.Refused
            && notiDic.TryAdd(card.inviteId, card))
        {
            if (card.type == ClanNotificationItemData.Invitation) BeInviteToJoinClanItem.Show(card);
            else JoinRequestResponseItem.Show(card);
            if (card.type == ClanNotificationItemData.Admitted) ComeIn();
        }
    }

    /// <summary>Updates everything after the player has joined a clan: his rides count for it from now on, and an open clans' screen shows it.</summary>
    internal static void ComeIn() => Pvp.clanNetController.GetPlayerClanInfoList(static _ =>
    {
        Pvp.clanMissionController.KeepUp();
        Pvp.ui.clanPanelUI?.RefreshMainPageClanInfo();
    });

    public void RemoveItemFromDic(int inviteId) => notiDic.Remove(inviteId);
}
