/*
 * Carries the colours of a festival's record onto three kinds of card: missions, things in the
 * shop, and gifts. The fields of each class are set from outside before the injection, which then
 * hands each part its colour through Take and TakeAll. Those skip missing parts and missing
 * colours, so a field may stay null, and a part keeps its look where the record is silent.
 */
namespace Trovano;

/// <summary>Dresses a mission of a festival: a row of the list, or the large card of the long one.</summary>
public sealed class GenericSeasonalEventInjectableMissionItemUI : GenericSeasonalEventInjectableBase
{
    public Graphic? backgroundImageNormalPanel, backgroundImageLargePanel, rewardBackgroundImage,
        rewardBackgroundImageLarge, progressSliderBorder, progressSliderFill;
    public Text? missionText, progressSliderText;
    public List<Graphic?> buttonInactiveBackgroundImagesNormalPanel = [], buttonInactiveBackgroundImagesLargePanel = [];

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        backgroundImageNormalPanel.Take(data.MissionItemNormalPanelColor);
        backgroundImageLargePanel.Take(data.MissionItemLargePanelColor);
        // A text with a brightness of 0.3 keeps its colour if the record asks for 0.9, since Take
        // refuses to go from below 0.5 to above 0.8.
        missionText.Take(data.TextColor);
        // Falls back to the colour of the page's background; if that is missing too, nothing is
        // painted.
        rewardBackgroundImage.Take(data.MissionItemRewardBackgroundNormalColor ?? data.BackgroundColor);
        rewardBackgroundImageLarge.Take(data.MissionItemRewardBackgroundLargeColor ?? data.BackgroundColor);
        progressSliderBorder.Take(data.MissionItemProgressBarBorderColor);
        progressSliderFill.Take(data.MissionItemProgressBarFillColor);
        progressSliderText.Take(data.MissionItemProgressBarTextColor);
        buttonInactiveBackgroundImagesNormalPanel.TakeAll(data.MissionItemNormalPanelColor);
        buttonInactiveBackgroundImagesLargePanel.TakeAll(data.MissionItemLargePanelColor);
    }
}

/// <summary>Dresses something in the shop for tokens.</summary>
public sealed class GenericSeasonalEventInjectablePurchaseOption : GenericSeasonalEventInjectableBase
{
    public Graphic? backgroundImage;
    public Text? textName;

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        backgroundImage.Take(data.PurchaseOptionColor);
        textName.Take(data.TextColor);
    }
}

/// <summary>Dresses a gift that is bought.</summary>
public sealed class GenericSeasonalEventInjectableGiftPanelUI : GenericSeasonalEventInjectableBase
{
    public Graphic? backgroundImage;
    public List<Graphic?> buttonShadowImages = [], buttonForegroundImages = [];
    public List<Text?> buttonTexts = [];

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        // Shares this colour with the things in the shop, so a change in the record repaints both.
        backgroundImage.Take(data.PurchaseOptionColor);
        buttonShadowImages.TakeAll(data.GiftPanelButtonShadowColor);
        buttonForegroundImages.TakeAll(data.GiftPanelButtonForegroundColor);
        // TakeAll would use the Take for graphics, which lacks the check that keeps dark text from
        // turning white.
        foreach (var text in buttonTexts) text.Take(data.GiftPanelButtonTextColor);
    }
}
