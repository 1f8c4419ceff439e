namespace Trovano;

/// <summary>The windows that can open by themselves. A new one needs a line here.</summary>
static class PushedPopups
{
    /// <summary>The window that the publisher asks for. Null if its feature has nothing to show now.</summary>
    public static Steps? Open(OpenUIPushData push) => push.uiType switch
    {
        UIType.NewUserSalePush when NewUserManager.Instance.IsCanPush() && TakeTurnToSell() => NewUserManager.Instance.PopupQueue(),
        UIType.LuckyDrawPush when LuckyDrawManager.Instance.IsCanPush(UIPopupManager.Instance.GameToZooCount) => LuckyDrawManager.Instance.PopupQueue(),
        UIType.DailyPush when DailyCheckInManager.Instance.IsEnable() => DailyCheckInManager.Instance.PopupQueue(),
        UIType.RATEPush when RateManager.Instance.IsAvailable() => RateManager.Instance.PopupQueue(),
        UIType.OffersPanelPush when SpecialOfferManager.Instance.offerPacks.IsActive() && TakeTurnToSell() => SpecialOfferManager.Instance.PopupQueue(),
        UIType.SpecialEventPush when SpecialEventManager.Instance.IsEnable() => SpecialEventManager.Instance.PopupQueue(push.param ?? ""),
        UIType.SubscribePush => SubscribeManager.Instance.PopupQueue(),
        UIType.PVPNoticePush when UpdateNoticeManager.Instance.TellsOfRaces() => UpdateNoticeManager.Instance.UIPushNotice(push.uiType),
        UIType.NewUserExpansionPackPush when NewUserZooExpansionGiftManager.Instance.IsAvailable() && TakeTurnToSell() =>
            NewUserZooExpansionGiftManager.Instance.PopupQueue(),
        UIType.BoostSmallExpansionPackPush when BoostSmallExpansionGiftManager.Instance.IsAvailable() && TakeTurnToSell() =>
            BoostSmallExpansionGiftManager.Instance.PopupQueue(),
        UIType.NewUserDailyOfferPush when NewUserDailyOfferManager.Instance.IsCanPush() && TakeTurnToSell() => NewUserDailyOfferManager.Instance.PopupQueue(),
        UIType.BoostMediumExpansionPackPush when BoostMediumGiftManager.Instance.IsAvailable() && TakeTurnToSell() =>
            BoostMediumGiftManager.Instance.PopupQueue(),
        UIType.MarrowbankPush when PushManager.IsAvailable() => PushManager.Instance.PopupQueue(),
        UIType.DouYinPush when PushManager.IsAvailableDouYin() => PushManager.Instance.PopupQueueDouYin(),
        _ => null,
    };

    /// <summary>What the player has paid for or earned and gets when he arrives. He is told first what he no longer has.</summary>
    public static Steps[] Owed =>
    [
        TryManager.Instance.TakeBack(),
        NewUserDailyOfferManager.Instance.PayDueDays(),
        RechargeGiftManager.Instance.PayExpired(),
        DailyGiftManager.Instance.EndTheWeek(),
        SpecialEventPuzzle.PopupQueue()
    ];

    /// <summary>
    /// What the game itself wants to show once, if the publisher shows nothing on this arrival. Gifts come before things with a price.
    /// </summary>
    public static Steps? OfTheGame() => ChessboardManager.Instance.Introduce() is { } board ? board
        : DailyGiftManager.Instance.IsCanPush() ? DailyGiftManager.Instance.StartGameNotification()
        : CanSell && NewUserManager.Unseen() is { } pack && TakeTurnToSell() ? pack
        : EpicAnimalManager.Instance.PopUpMainUI();

    /// <summary>
    /// Asked by every window that opens by itself to sell something, because there may only be one a day. If the result is true, the caller
    /// must open its window.
    /// </summary>
    public static bool TakeTurnToSell() => UIPopupManager.Instance.TakeTurnToSell();

    /// <summary>Whether a window that sells something may still open today.</summary>
    public static bool CanSell => UIPopupManager.Instance.CanSell;
}
