/*
 * Shows the rewards of one group as cards priced in trophies and sells them. Fill builds the cards
 * from the rows of RewardManager, and a card leads to Buy, which takes the price, hands out the
 * reward and fills the shelf again, so that the cards are built with the new balance.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page on which the player exchanges his trophies. It is also open when no boss is there, as long as he has any.</summary>
public sealed class SpecialBossExchangeUI : Component
{
    public const string Group = "SpecialBoss";

    GameObject goods = null!;

    static SpecialBossLocalData Owned => SpecialBossManager.Instance.localData;

    public static GameObject Build()
    {
        var sheet = Pages.Sheet("Exchange");
        var page = sheet.Add<SpecialBossExchangeUI>();
        return sheet.With(
            Kit.Text("About", "", Theme.Small, wraps: true).Term("bossTrophies").Wide(Top, -18, 58, 30, 30),
            RewardCard.Shelf(columns: 2, below: 16).Is(out page.goods));
    }

    public override void OnEnable() => Fill();

    void Fill() => goods.Refill(RewardManager.Instance.rewardDatas.Where(static row => row.groupName == Group).Select(Card));

    GameObject Card(RewardData row) => RewardCard.Build(row.id, row.rewardInfo, row.cost, "trophy", Owned.presents, card => Buy(row, card));

    void Buy(RewardData row, GameObject card)
    {
        if (row.IsOwn) return;
        if (Owned.presents < row.cost)
        {
            RewardCard.Refuse(card);
            return;
        }
        // The price is taken and saved before the reward is handed out: with 430 trophies, a row
        // that costs 100 leaves 330.
        Owned.presents -= row.cost;
        Cloud.Provider.Storage.Save();
        RewardManager.Instance.HandleRewards("boss", [row.rewardInfo], useRewardUI: true, showAni: false, () => this.Live?.Fill());
        Fill();
    }
}
