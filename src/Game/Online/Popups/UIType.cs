/*
 * Names the windows for pushes; None comes last, so an unset UIType is NewUserSalePush.
 */
namespace Trovano;

public enum UIType
{
    NewUserSalePush, LuckyDrawPush, DailyPush, KTPush, RATEPush, OffersPanelPush, SpecialEventPush, SubscribePush, PVPNoticePush,
    MarrowbankPush, DouYinPush, NewUserExpansionPackPush, BoostSmallExpansionPackPush, NewUserDailyOfferPush, BoostMediumExpansionPackPush, None,
}
