namespace Trovano;

/// <summary>The head of a festival's page.</summary>
public sealed class GenericSeasonalSpecialEventMainUIHeader : GenericSeasonalEventInjectableBase
{
    public Image? headerImage, headerBannerImage;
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

/// <summary>On a head that takes the place of the usual one: what the page needs of it.</summary>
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
