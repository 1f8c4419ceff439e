/*
 * Loads festival records, made of an id, an event type and an optional JSON fragment, and checks
 * what the game turns them into: defaults for what is absent, colours, gifts and the rows of the
 * exchange shop. Each test enters the zoo first and then loads. It reads the outcome by id from
 * the registry singleton, or from the festival that is running.
 */
namespace Game.Tests.Events;

public class RecordTests : FestivalGame
{
    static GenericSeasonalOnlineSpecialEventData Filled(string id) => GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(id)!.BaseData;

    [Fact]
    public void What_a_record_leaves_out_is_as_usual_and_what_it_says_holds()
    {
        EnterTheZoo();
        // The explicit false must survive the filling in of defaults. The layout names its type
        // but no HeaderImage, so that one member is filled from the Christmas defaults. An empty
        // title counts as left out, just like an absent one.
        Load(Record("Christmas1", EventType.Christmas,
            """ "StartGameButtonEnabled": false, "MenuUILayout": { "$type": "BannerHeaderTabsBottomMenuUILayout" } """),
            Record("Easter1", EventType.Easter, """ "HeaderTitleText": "" """));
        Assert.False(Filled("Christmas1").StartGameButtonEnabled);
        Assert.Equal("Christmas/HeaderImage", Assert.IsType<BannerHeaderTabsBottomMenuUILayout>(Filled("Christmas1").MenuUILayout).HeaderImage);
        Assert.Equal("EasterEvents_Title", Filled("Easter1").HeaderTitleText);
    }

    [Fact]
    public void A_page_without_a_colour_of_its_own_takes_that_of_its_neighbour()
    {
        EnterTheZoo();
        Load(Record("Halloween1", EventType.Halloween, """ "BackgroundColorHex": "#5628AC", "TabExchangeHeaderColorHex": "#3C1C78" """));
        var look = GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData("Halloween1")!;
        // Only two colours are given. The mission tab takes the background's #5628AC, and the gift
        // pack tab takes the exchange tab's #3C1C78.
        Assert.Equal((HtmlColour.Parse("#5628AC"), HtmlColour.Parse("#3C1C78")), (look.TabMissionHeaderColor, look.TabGiftIAPHeaderColor));
    }

    [Fact]
    public void A_card_takes_its_festivals_colour_unless_it_says_that_something_can_be_taken()
    {
        EnterTheZoo();
        Load(Record("Moon1", EventType.GenericMidAutumn));
        var look = GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData("Moon1")!;
        // The same steps run for a card without a hue and for a gold one. The first becomes
        // #8863FF, which this record does not state and so comes from the defaults of its event
        // type. Gold stays as it is.
        Assert.Equal([Hue.Of(HtmlColour.Parse("#8863FF")!.Value), Hue.Gold], ((Hue?[])[null, Hue.Gold]).Select(hue =>
        {
            var card = Kit.Panel("card", Engine.Look.Card, hue).Get<Panel>()!;
            // The panel has to be assigned before the injection, because the injection recolours
            // it.
            card.Object.Add<GenericSeasonalEventInjectableMissionItemUI>(item => item.backgroundImageNormalPanel = card).InjectGenericSeasonalData(look);
            return card.Hue;
        }));
    }

    [Fact]
    public void A_festival_that_says_little_has_its_gifts_all_the_same()
    {
        EnterTheZoo();
        Load(Record("Moon1", EventType.GenericMidAutumn));
        Assert.Equal(-90, Filled("Moon1").MainPanelOffset);
        Assert.Equal([2, 2, 2], ((SpecialEventExchangeGiftCtr)Festival.GiftCtr!).specialEventGiftDatas.Select(static gift => gift.limitCount));
    }

    /// <summary>A newer server may name a controller that this version of the game does not have.</summary>
    [Fact]
    public void A_festival_with_a_controller_that_nobody_knows_stays_away()
    {
        EnterTheZoo();
        Load(Record("Halloween1", EventType.Halloween, """ "SpecialEventBaseSettings": { "$type": "NobodyKnows" } """));
        Assert.Null(Events.Festival);
    }

    [Fact]
    public void The_publishers_own_goods_come_first_and_only_the_shipped_hats_stay()
    {
        EnterTheZoo();
        Load(Record("Halloween1", EventType.Halloween, """
            "ExchangeDataConfig": { "UseLocalDataForHats": true, "ExchangeData": [{ "RewardId": "hat_crown", "Cost": 120, "Group": "Hat" }, { "RewardId": "Decoration3001", "Cost": 90, "Group": "Decoration" }] }
            """));
        var goods = ((SpecialEventExchangeGiftCtr)Festival.GiftCtr!).specialEventExchangeDatas;
        // The record's two rows come first, in their own order. The shipped hats and rewardcoinx5
        // are appended behind them.
        Assert.Equal(["hat_crown", "Decoration3001", "hat_ghost", "hat_batwings", "hat_witchhat", "rewardcoinx5"], goods.Select(static row => row.rewardId));
        // The group is translated on the way: "Decoration" in the record becomes "decorationgroup"
        // in the row.
        Assert.Equal((90, "decorationgroup"), (goods[1].cost, goods[1].group));
    }
}
