/*
 * Tries the prices in a fixed order, coins, badges, real money, then a film, and takes the first
 * that the item has. Coins, badges and films end in Give, which hands over the item before it
 * calls bought. Real money only starts the store's purchase, so bought is not called from here.
 */
namespace Trovano;

public sealed partial class PVPOnlineData
{
    public sealed partial class PVPShopItem
    {
        /// <summary>Pays the price, in whatever it is. Prizes of races cannot be bought: a press only tells what they are for.</summary>
        public void Buy(RewardType type, Action bought)
        {
            // Create leaves coin and badge at 0 unless the price parses as one of them, so 0 moves
            // on to the next kind.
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
            else if (Place is { } place) UIToast.ShowToast($"{Texts.Get("PvPLeaderboard")}\n{Texts.Format("PvPShopLeaderReward", place)}");
            else if (Points is { } points)
                UIToast.ShowToast($"{Texts.Format("PvPHighestRank", PVPUIController.RankName(points))}\n{Texts.Format("PvPPointNeeded", points)}");

            void Give()
            {
                RewardInfo.Create(type, rewardId, 1)?.Handle("PVP", false, null);
                bought();
            }
        }
    }
}
