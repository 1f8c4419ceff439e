namespace Trovano;

public sealed partial class PVPOnlineData
{
    /// <summary>Something that the player can get for races, and its price: coins, badges, a film, real money, or a rank.</summary>
    public sealed partial class PVPShopItem
    {
        /// <summary>"pvp_r450" is the prize for 450 points in a season, "pvp_l3" that for the third place on the leaderboard.</summary>
        public const string ByRank = "pvp_r", ByLeaderboard = "pvp_l";

        const string Product = "iap_", Race = "pvp", Film = "ad", Mission = "mission";

        public string rewardId = "", pay = "";
        public bool mission, pvp, iap, ad;
        public int coin, badge;

        /// <summary>The points of the rank whose prize this is.</summary>
        public int? Points => pay.StartsWith(ByRank, StringComparison.Ordinal) && int.TryParse(pay[ByRank.Length..], out int points) ? points : null;

        /// <summary>The place on the leaderboard whose prize this is.</summary>
        public string? Place => pay.StartsWith(ByLeaderboard, StringComparison.Ordinal) ? pay[ByLeaderboard.Length..] : null;

        /// <summary>Null if it costs a film and there are no films.</summary>
        public static PVPShopItem? Create(string id, string pay)
        {
            var item = new PVPShopItem { rewardId = id, pay = pay };
            string price = pay;
            if (pay.StartsWith(Product, StringComparison.Ordinal)) item.iap = true;
            else if (pay.StartsWith(Race, StringComparison.Ordinal)) item.pvp = true;
            else if (pay.StartsWith(Film, StringComparison.Ordinal))
            {
                item.ad = OnlineParameter.IsVideoEnabled();
                if (item.ad) return item;
                if (pay.Split('|') is not [_, var instead, ..]) return null;
                price = instead;
            }
            else if (pay == Mission)
            {
                item.mission = true;
                return item;
            }
            var amount = RewardInfo.Create(price, price, 1);
            if (amount?.Type == RewardType.Coin) item.coin = amount.RewardCount;
            if (amount?.Type == RewardType.Badge) item.badge = amount.RewardCount;
            return item;
        }

        /// <summary>Checks a price in a content file.</summary>
        internal static void Require(string pay, object record)
        {
            if (pay == Mission || pay.StartsWith(Race, StringComparison.Ordinal)) return;
            if (pay.StartsWith(Product, StringComparison.Ordinal)) Content.Require("product", pay, ProductData.Ids, record);
            else if (pay.StartsWith(Film, StringComparison.Ordinal))
            {
                if (pay.Split('|') is [_, var instead, ..]) RewardChecks.Require(instead, record);
            }
            else RewardChecks.Require(pay, record);
        }
    }
}
