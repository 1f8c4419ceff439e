using static Engine.Anchor;

namespace Trovano;

/// <summary>The list of all steps with the ship's place among them. Steps that the ship has passed glow, whether the fund was bought or not.</summary>
public sealed class GrowthFundRootUI : WindowScreen
{
    const float RowHeight = 116, Gap = 12, AboveTheFirst = 16, ListAbove = 26, NarrowestRow = 760;

    bool isPlaced, isWide;
    GameObject rows = null!, buy = null!, take = null!, note = null!;

    static GrowthFundManager Fund => GrowthFundManager.Instance;

    [Template("Ostrix/Prefabs/UI/GrowthFundUI")]
    static GameObject Build() => Book<GrowthFundRootUI>("homeGrowthFund", Hue.Green, [Purse.Coins, Purse.Badges], static screen =>
    [
        Kit.Text("Note", "", Theme.Body.At(25), wraps: true).Wide(Top, -60, 68, 40, 40).Is(out screen.note),
        Kit.List("Rungs", Gap, NarrowestRow).Fill(22, 136, 22, ListAbove).Is(out screen.rows),
    ], static screen => Kit.Panel("Footer", Look.LowerBar).Wide(Bottom, 0, Pages.FooterHeight).With(Kit.Box("Main").At(Bottom, 0, 26, 340, 112).With(
        PriceButton.Build(isMain: true).Fill().Is(out screen.buy),
        Kit.Button("Take", Hue.Green, "", style: Theme.Big).Term("growthFundTakeAll").Main().Fill()
            .OnClick(screen, static s => s.TakeAll()).Is(out screen.take))), grows: true, isWide: true);

    public void RefreshView()
    {
        foreach (var rung in Fund.levelDatas.Where(static rung => !rung.IsGet && rung.IsPointless)) rung.ForceGet();
        note.Get<Text>()!.Value = Texts.Get(Fund.IsPurchased ? "growthFundBought" : "growthFundText");
        // Leaves room above the first row, because the level of each step stands a little over its row.
        rows.Rows.Set<Column>(static c => c.Margin = new(0, AboveTheFirst, 0, 0))
            .Refill(Steps().Select(Row));
        (buy.On, take.On) = (!Fund.IsPurchased, Fund.HasReward());
        take.Term(Fund.HasGifts ? "growthFundTakeAll" : "growthFundChoose");
        buy.Sells("iap_growthfund");
        Pages.FitFooter(Object, rows.Get<ScrollView>()!, ListAbove);
        if (!isPlaced) ShowTheShip();
    }

    /// <summary>The ship climbs from the lowest row to the highest. A wide window shows them all, and there they are read from the first on.</summary>
    IEnumerable<GrowthFundItemData> Steps()
    {
        var steps = Fund.levelDatas.Where(static rung => rung.IsShown);
        isWide = Canvas.Of(Object) is { IsWide: true };
        return isWide ? steps : steps.Reverse();
    }

    public override void OnUpdate()
    {
        if (isWide != Canvas.Of(Object) is { IsWide: true }) RefreshView();
    }

    /// <summary>Scrolls to the highest step that the ship has passed, so that the next one is in sight above it.</summary>
    void ShowTheShip()
    {
        isPlaced = true;
        if (isWide) return;
        int next = Fund.levelDatas.Count(static rung => rung.IsShown && !Fund.IsReached(rung)) - 1;
        if (next > 0) rows.Get<ScrollView>()!.ShowFrom(rows.Rows.Child(next), before: AboveTheFirst);
    }

    GameObject Row(GrowthFundItemData rung)
    {
        bool isReached = Fund.IsReached(rung);
        var hue = rung.IsGet ? Hue.Grey : isReached ? Hue.Gold : null;
        var reward = rung.Reward;
        var row = Kit.ListRow($"Level{rung.level}", "map", NameOf(rung, reward), hue, RowHeight);
        if (reward is not null) RewardManager.Instance.SetIconSprite(row.Find("Picture/Icon")!.Get<Image>(), reward);
        row.With(Kit.Flag($"{Texts.Format("Growthfund_Levelrequirement", rung.level)} · {GrowthFundManager.StopOf(rung)}",
            isReached ? Hue.Green : Hue.Blue, "Level").At(TopLeft, 8, 12));
        if (rung.IsGet) return row.With(Kit.Tick().At(Right, -24));
        if (!Fund.IsClaimable(rung)) return row.With(Kit.Icon("Lock", "lock", 60).At(Right, -30));
        return row.With(Kit.Button("Take", Hue.Green, "", style: Theme.Label.At(26))
            .Term(rung.IsMapTrial ? "growthFundChoose" : "takeGift").At(Right, -16, 0, 170, 76).OnClick(() => Take(rung)));
    }

    static string NameOf(GrowthFundItemData rung, RewardInfo? reward) => reward switch
    {
        null => Texts.Get("Maptrial_Reward"),
        // The step would bring more today than it did when the player took it.
        { Type: RewardType.Coin } when rung.IsGet => Texts.Get("shopCoins"),
        _ => reward.IsCountable() ? $"{reward.RewardCount:n0}" : RewardManager.Instance.Describe(reward),
    };

    void Take(GrowthFundItemData rung)
    {
        if (rung.IsMapTrial)
        {
            new GameWindow("GrowthFundTryMap").Open<GrowthFundTryMapUI>()?.Choose(rung);
            return;
        }
        Fund.Take(rung);
        RefreshView();
    }

    /// <summary>Takes all rewards as one gift. After that, the button leads to those for which the player has to choose.</summary>
    void TakeAll()
    {
        if (!Fund.HasGifts)
        {
            Take(Fund.levelDatas.First(Fund.IsClaimable));
            return;
        }
        Fund.TakeAll();
        RefreshView();
    }
}
