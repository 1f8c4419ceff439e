/*
 * Reports the daily offer as unavailable and gives a popup queue without steps.
 */
namespace Trovano;

public sealed class NewUserDailyOfferManager : Singleton<NewUserDailyOfferManager>
{
    public const string IAP_NEWBIE_OFFER_ID = "iap_newbie_offer";

    public bool IsAvailable() => false;
    public Steps PopupQueue() { yield break; }
}
