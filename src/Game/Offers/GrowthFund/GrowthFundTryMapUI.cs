/*
 * Shows a card for each world in TryMaps and passes the player's choice to GrowthFundManager.
 * Build creates the empty grid, Choose must then be called to fill it for one rung, and a click on
 * a card's button leads to Pick, which closes the window and hands over rung and world.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The player chooses one of four worlds to try for three days.</summary>
public sealed class GrowthFundTryMapUI : WindowScreen
{
    const float Width = 250, Height = 330;

    GameObject maps = null!;

    /// <summary>
    /// The grid holds two by two cards: 2 * 250 + 18 = 518 wide and 2 * 330 + 18 = 678 high, within
    /// the 620 by 820 panel.
    /// </summary>
    [Template("Ostrix/Prefabs/UI/GrowthFundTryMap")]
    static GameObject Build() => Panel<GrowthFundTryMapUI>("Maptrial_Reward", Hue.Teal, 620, 820, static screen =>
        [Kit.Grid("Worlds", 2, Height, 18, Width).At(Top, 0, -76, 2 * Width + 18, 2 * Height + 18).Is(out screen.maps)]);

    public void Choose(GrowthFundItemData rung)
    {
        maps.Refill(GrowthFundItemData.TryMaps.Select(area => World(rung, area)));
        Report.Event(SwrveGrowthFundConstants.EVENT_GROWTHFUND, (SwrveGrowthFundConstants.PK_GROWTHFUND_DISPLAY, 1));
    }

    GameObject World(GrowthFundItemData rung, Area area)
    {
        bool isOpen = ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(area);
        var card = Kit.Goods($"{area}", "map", ZooAirshipUpgradeManager.Instance.GetAreaDesc(area), "");
        RewardManager.Instance.SetIconSprite(card.Find("Picture/Icon")!.Get<Image>(), RewardManager.Instance.GetReward($"{area}")!);
        // An unlocked world gets a tick instead of a button, so Pick is reached only for locked
        // ones.
        return card.With(isOpen ? Kit.Tick("Taken", 62).At(Bottom, 0, 12)
            : Kit.Button("Try", Hue.Green, "", style: Theme.Label.At(26)).Term("growthFundChoose").At(Bottom, 0, 12, 200, 66).OnClick(() => Pick(rung, area)));
    }

    void Pick(GrowthFundItemData rung, Area area)
    {
        Close();
        GrowthFundManager.Instance.SelectTryMap(rung, area);
    }
}
