namespace Trovano;

/// <summary>The border that only some festivals have.</summary>
public sealed class GenericSeasonalSpecialEventMainUIBorder : GenericSeasonalEventInjectableBase
{
    public List<Graphic?> borderImages = [];

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        bool shown = data.BaseData.MenuUILayout is BannerHeaderTabsBottomMenuUILayout { ShowBorder: true };
        foreach (var image in borderImages) image.Live?.Object.On = shown;
        borderImages.TakeAll(data.BorderColor);
    }
}

/// <summary>All that stands below the head of the page. The record may move it, for a head that is higher than usual.</summary>
public sealed class GenericSeasonalEventInjectableMainPanelUI : GenericSeasonalEventInjectableBase
{
    public GameObject? panel;

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        if (panel.Alive && data.BaseData.MainPanelOffset is { } up) panel.Rect.AnchoredPosition += new Vector2(0, up);
    }
}

/// <summary>The bar along the lower edge, with the button that leads to the festival's map.</summary>
public sealed class GenericSeasonalEventInjectableMainUIBottomBar : GenericSeasonalEventInjectableBase
{
    public GameObject? startGameButton, buttonClose;
    public Text? startGameButtonText, closeButtonLabel;

    public override void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data)
    {
        startGameButton.Show(data.BaseData.StartGameButtonEnabled == true);
        startGameButtonText.Take(data.BaseData.StartGameButtonText);
        buttonClose.Show(data.BaseData.CloseButtonEnabled == true);
        closeButtonLabel.Take(data.BaseData.CloseButtonLabel);
    }
}
