/*
 * Puts the festival's page together for three templates, of which only the one for pictures
 * differs in its tabs. Build makes the head, the three panels and the tabs, and hands them to the
 * page's fields. The parts that can take on a festival's look are gathered in one component, the
 * dress: Build adds the tabs, the border and the main panel, and Footer adds the bottom bar.
 * Footer therefore needs the dress to be in the page already.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page of a festival: its animal alive at the head, and three tabs below it.</summary>
static class FestivalPage
{
    const string Screens = "Events/GenericSeasonalEvent/UI/";
    const float HeadFrom = 66, HeadHeight = 236;

    [Template(Screens + "MenuUIBannerHeaderTabsBottom")]
    static GameObject WithBanner() => Build();

    [Template(Screens + "MenuUIImageHeaderTabsTop")]
    static GameObject WithHead() => Build();

    [Template(Screens + "MenuUIPictures")]
    static GameObject WithPictures() => Build(hasPictures: true);

    static GameObject Build(bool hasPictures = false) =>
        SpecialEventWindow.Page<SpecialEventMenuUI_GenericSeasonalEvent>("homeEvent", Hue.Violet, [new("gift", static () => 0)], page =>
        {
            // This is the default head. It lies in a box of its own, and the page gets both, so
            // that another head can take its place there.
            var head = FestivalHead.Build(Hue.Violet);
            var place = Kit.Box("Head").Wide(Top, -HeadFrom, HeadHeight, 28, 28).With(head);
            (page.headerParent, page.defaultHeader, page.endText) = (place, head, FestivalHead.TimeOf(head));
            FestivalHead.RulesOf(head).OnClick(page, static p => p.OnDescUIClick());

            GameObject missions = FestivalMissions.Build().Is(out FestivalMissions missionPanel),
                exchange = hasPictures ? FestivalPictures.Build() : FestivalExchange.Build(),
                gifts = FestivalGifts.Build().Is(out FestivalGifts giftPanel);
            (string, GameObject, GameObject?) toDo = ("festivalMissions", missions, FestivalMissions.Mark()), toTake = ("onSale", gifts, null);
            // Pictures take the place of the shop and move to the front. The gifts have to stay
            // last in both cases, because TabParts finds their tab from the end of the list.
            var tabs = hasPictures
                ? Pages.Tabs(("btn_pictures", exchange, null), toDo, toTake)
                : Pages.Tabs(toDo, ("festivalExchange", exchange, null), toTake);
            // The tab view is sought among hidden objects too. TabParts needs it below and takes
            // it as not null.
            page.tabView = tabs.GetInChildren<TabView>(hidden: true);
            // The border lies behind the tabs, so only its edge is seen. Not every festival has one.
            var border = Kit.Panel("Border", Look.Plain, radius: 34).Fill(21, 129, 21, 23).Hidden();
            // The head's box reaches from 66 to 302 and the main panel begins at 66 + 236 - 64 =
            // 238, so the two overlap by 64.
            page.mainPanel = Kit.Box("Main").Fill(0, HeadFrom + HeadHeight - 64, 0, 0).With(border, tabs);

            var dress = page.mainPanel.Add<GenericSeasonalSpecialEventMenuUI>();
            dress.AddInjectable(TabParts(page.mainPanel, page.tabView!, missions, exchange, gifts, giftPanel));
            // The border was built hidden, and this component is given its graphic along with the
            // rest of the dress.
            dress.AddInjectable(page.mainPanel.Add<GenericSeasonalSpecialEventMainUIBorder>(b => b.borderImages = [border.Get<Graphic>()]));
            dress.AddInjectable(page.mainPanel.Add<GenericSeasonalEventInjectableMainPanelUI>(m => m.panel = page.mainPanel));
            // Footer reads this field without a null check, so it must be set before Footer runs.
            page.genericSeasonalSpecialEventMenuUI = dress;
            // The middle panel is taken by its base type, because it is either the shop or the
            // pictures.
            page.panels = [missionPanel, exchange.Get<SpecialEventUIBase>()!, giftPanel, dress];
            return [place, page.mainPanel];
        }, Footer, isWide: true);

    static GenericSeasonalSpecialEventMainUITabs TabParts(GameObject on, TabView tabs,
        GameObject missions, GameObject exchange, GameObject gifts, FestivalGifts giftPanel) =>
        on.Add<GenericSeasonalSpecialEventMainUITabs>(parts =>
        {
            // The four lists are filled side by side, so one index means the same tab in each of
            // them. Each tab needs both a selected face and a button.
            foreach (var tab in tabs._tabList)
            {
                GameObject up = tab!._selected!, down = tab._tabButton!.Object;
                parts.tabsSelected.Add(up.Get<Graphic>());
                parts.tabsUnselected.Add(down.Get<Graphic>());
                // The face of a tab that is not chosen may be hidden, so hidden labels are
                // searched as well.
                parts.tabSelectedLabels.Add(up.GetInChildren<Text>(hidden: true));
                parts.tabUnselectedLabels.Add(down.GetInChildren<Text>(hidden: true));
            }
            // The last entries belong to the gift tab. Both its labels are listed, so they can be
            // treated apart from those of the other tabs.
            parts.giftTabLabels = [parts.tabSelectedLabels[^1], parts.tabUnselectedLabels[^1]];
            (parts.tabMissionHeaderImage, parts.tabExchangeHeaderImage, parts.tabGiftIAPHeaderImage) =
                ([missions.Get<Graphic>()], [exchange.Get<Graphic>()], [gifts.Get<Graphic>()]);
            parts.giftTabContentRectTransform = tabs._tabList[^1]!.Object;
            // The film panel is a fixed part beside the list of gifts, and is handed over
            // separately for that reason.
            parts.watchAdForTokensPanel = giftPanel.film;
        });

    static GameObject Footer(SpecialEventMenuUI_GenericSeasonalEvent page)
    {
        // The label comes from a term, not from fixed text, and the click goes to the page, which
        // opens the festival's map.
        var start = Kit.Button("Start", Hue.Green, "", "play", style: Theme.Big.At(42)).Term("entranceCNYEventMap")
            .OnClick(page, static p => p.OnActivateMap());
        var close = Kit.Button("Leave", Hue.Pale, "", "close", style: Theme.Label).Term("dialogNo").SaysNo().OnClick(page, static p => p.Hide());
        var footer = Pages.Footer(start, right: close, width: 440);
        // The bar gets the buttons together with their labels, so that a festival's look can reach
        // both.
        var bar = footer.Add<GenericSeasonalEventInjectableMainUIBottomBar>(b =>
            (b.startGameButton, b.startGameButtonText, b.buttonClose, b.closeButtonLabel) = (start, start.Label, close, close.Label));
        page.bottomBar = bar;
        // Adds the bar to the same dress that Build filled; without this the footer would be left
        // out when the look is applied.
        page.genericSeasonalSpecialEventMenuUI!.AddInjectable(bar);
        return footer;
    }
}
