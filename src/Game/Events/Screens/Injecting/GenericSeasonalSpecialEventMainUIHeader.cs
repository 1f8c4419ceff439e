/*
 * Serves the head of a festival's page with two components. One paints the head from the record;
 * the other sits on a replacement head and hands its texts, icon and buttons to
 * SpecialEventMenuUI_GenericSeasonalEvent, which keeps its own text or icon where the bridge has
 * null.
 */
namespace Trovano;

/// <summary>Dresses the head of a festival's page.</summary>
public sealed class GenericSeasonalSpecialEventMainUIHeader : GenericSeasonalEventInjectableBase
{
    public Image? headerImage, headerBannerImage;
    /// <summary>
    /// SwapHeader points titleText at the title of the page's panel before it registers this part,
    /// so the injection writes there.
    /// </summary>
    public Text? titleText, timerText;
    public List<Graphic?> backgroundImages = [];

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        headerImage.Take(data.HeaderImage);
        headerBannerImage.Take(data.HeaderBannerImage);
        headerBannerImage.Take(data.HeaderBannerColor);
        titleText.Take(data.BaseData.HeaderTitleText);
        timerText.Take(data.TimerColor);
        titleText.Take(data.TitleTextColor);
        backgroundImages.TakeAll(data.MainBackdropBackgroundColor ?? data.BackgroundColor);
    }
}

/// <summary>Stands on a head that replaces the usual one, and holds the parts that the page needs.</summary>
public sealed class GenericSeasonalSpecialEventMainUIHeaderBridge : Component
{
    internal Text? endText, tokenText;
    internal Image? tokenCostIconUI;
    internal Button? closeButton, rulesButton;

    public Text? EndText => endText;
    public Text? TokenText => tokenText;
    public Image? TokenCostIconUI => tokenCostIconUI;
    public Button? CloseButton => closeButton;
    public Button? RulesButton => rulesButton;
}
