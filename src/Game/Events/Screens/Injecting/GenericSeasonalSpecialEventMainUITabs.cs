/*
 * Paints the tabs of a festival's page from its record, with their labels, shadows and header
 * images, and turns the gift tab's content and the panel for watching ads on or off. Empty lists
 * and values that the record lacks change nothing, except for the ad panel, which has a default.
 */
namespace Trovano;

/// <summary>Dresses the tabs of a festival's page, and the sheets behind them.</summary>
public sealed class GenericSeasonalSpecialEventMainUITabs : GenericSeasonalEventInjectableBase
{
    public GenericSeasonalEventInjectableGiftPanelUI? giftPanelUIPrefab;
    public List<Graphic?> backgroundPanels = [], borderPanels = [], tabsSelected = [], tabsUnselected = [];
    public List<Text?> tabSelectedLabels = [], tabUnselectedLabels = [], giftTabLabels = [];
    public List<Graphic?> tabSelectedLabelShadows = [], tabUnselectedLabelShadows = [];
    public List<Graphic?> tabMissionHeaderImage = [], tabExchangeHeaderImage = [], tabGiftIAPHeaderImage = [];
    public List<Image?> giftTabIconImages = [];
    public GameObject? giftTabContentRectTransform, watchAdForTokensPanel;
    public Graphic? adButtonShadowImage, adButtonFaceImage;

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        // This comes first, so that gifts which are made from it later have the festival's colours.
        giftPanelUIPrefab?.InjectGenericSeasonalData(data);
        backgroundPanels.TakeAll(data.BackgroundColor);
        borderPanels.TakeAll(data.PanelColor);
        // The selected tabs share PanelColor with the borders, so both change together in the
        // record.
        tabsSelected.TakeAll(data.PanelColor);
        tabsUnselected.TakeAll(data.MenuUITabUnselectedColor);
        foreach (var label in tabSelectedLabels) label.Take(data.TabSelectedLabelColor);
        foreach (var label in tabUnselectedLabels) label.Take(data.TabUnselectedLabelColor);
        // Shadows go through the Take for graphics, without the check on brightness that the
        // labels above pass.
        tabSelectedLabelShadows.TakeAll(data.TabSelectedLabelShadowColor);
        tabUnselectedLabelShadows.TakeAll(data.TabUnselectedLabelShadowColor);
        tabMissionHeaderImage.TakeAll(data.TabMissionHeaderColor);
        tabExchangeHeaderImage.TakeAll(data.TabExchangeHeaderColor);
        tabGiftIAPHeaderImage.TakeAll(data.TabGiftIAPHeaderColor);
        foreach (var icon in giftTabIconImages) icon.Take(data.GiftTabIcon);
        // An empty text counts as none, and the label keeps its term.
        foreach (var label in giftTabLabels) label.Take(data.BaseData.GiftTabLabelText);
        // There are three cases: true shows the content, false hides it, and null leaves it as the
        // template has it.
        if (data.BaseData.ShowGiftTab is { } shown) giftTabContentRectTransform.Show(shown);
        adButtonShadowImage.Take(data.AdButtonShadowColor);
        adButtonFaceImage.Take(data.AdButtonFaceColor);
        // Here null counts as yes, so the panel is turned on even if the template had it off.
        watchAdForTokensPanel.Show(data.BaseData.ShowWatchAdForTokensPanel ?? true);
    }
}
