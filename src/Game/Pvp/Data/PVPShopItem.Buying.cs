namespace Trovano;

public sealed partial class PVPOnlineData
{
    public sealed partial class PVPShopItem
    {
        /// <summary>Pays the price, in whatever it is. Prizes of ranks and missions cannot be bought.</summary>
        public void Buy(RewardType type, Action bought)
        {
            if (coin > 0)
            {
                if (EconomyManager.Instance.MakePayment(coin, type == RewardType.PvpAvatar ? "PVPAvatar" : $"PVP{type}", rewardId)) Give();
            }
            else if (badge > 0)
            {
                if (BadgeManager.Instance.BadgePay(badge)) Give();
            }
            else if (iap) PaymentManager.Instance.Purchase(pay, OfferPackType.None);
            else if (ad && AdManager.Instance.IsVideoAdReady()) AdManager.Instance.GiveForVideo(rewardId, Give);
            else if (ad) UIToast.ShowToast(Texts.Get("AdWarrningMessageWindowMsgNotReady"));

            void Give()
            {
                RewardInfo.Create(type, rewardId, 1)?.Handle("PVP", false, null);
                bought();
            }
        }
    }
}
