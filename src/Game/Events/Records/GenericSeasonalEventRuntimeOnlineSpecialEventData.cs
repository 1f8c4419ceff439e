/*
 * Turns a festival's record, which holds only texts and names, into colours, sprites and configs.
 * The constructor does all the work in one pass: it first fills the gaps in the record from the
 * usual look of its kind, then converts field by field, and some colours fall back on others that
 * were converted before them. Nothing is converted again afterwards, so a later change to the
 * record doesn't reach these properties.
 */
namespace Trovano;

/// <summary>A festival's record with all defaults filled in, and its colours and pictures ready for the screens.</summary>
public sealed partial class GenericSeasonalEventRuntimeOnlineSpecialEventData
{
    /// <summary>
    /// Records give names relative to these folders: a picture "lantern" is loaded from
    /// "Events/GenericSeasonalEvent/Sprites/lantern".
    /// </summary>
    const string Sprites = "Events/GenericSeasonalEvent/Sprites/", Configs = "Events/GenericSeasonalEvent/Config/";

    /// <summary>
    /// The same object that was given to the constructor, with its gaps now filled. Switches, text
    /// keys and numbers have no converted twin here and are read from it.
    /// </summary>
    public GenericSeasonalOnlineSpecialEventData BaseData { get; set; }

    // Null leaves a part of the screen in the colour of its template.
    public Colour? ForegroundColor { get; set; }
    public Colour? BackgroundColor { get; set; }
    public Colour? MainBackdropBackgroundColor { get; set; }
    public Colour? PanelColor { get; set; }
    public Colour? TextColor { get; set; }
    /// <summary>
    /// Takes the text colour if the record has no readable colour of its own for titles.
    /// </summary>
    public Colour? TitleTextColor { get; set; }
    public Colour? TimerColor { get; set; }
    public Colour? MissionItemNormalPanelColor { get; set; }
    public Colour? MissionItemLargePanelColor { get; set; }
    public Colour? MissionItemProgressBarFillColor { get; set; }
    public Colour? MissionItemProgressBarBorderColor { get; set; }
    public Colour? MissionItemProgressBarTextColor { get; set; }
    public Colour? MissionItemRewardBackgroundNormalColor { get; set; }
    public Colour? MissionItemRewardBackgroundLargeColor { get; set; }
    public Sprite? EventCurrencyIcon { get; set; }
    public Sprite? HomeButtonIcon { get; set; }
    public Sprite? HeaderImage { get; set; }
    /// <summary>
    /// This picture, the banner's colour and the border's colour are only set for a layout with a
    /// banner; otherwise they stay null.
    /// </summary>
    public Sprite? HeaderBannerImage { get; set; }
    public Colour? HeaderBannerColor { get; set; }
    public Colour? BorderColor { get; set; }
    public Sprite? RuleDescImage { get; set; }
    public Colour? RuleTitleColor { get; set; }
    public Colour? RuleTitleEncasingPanelColor { get; set; }
    public Colour? RulesBackgroundColor { get; set; }
    public Colour? RulesTitleBackgroundColor { get; set; }
    public Sprite? GiftTabIcon { get; set; }
    public Colour? GiftPanelButtonShadowColor { get; set; }
    public Colour? GiftPanelButtonForegroundColor { get; set; }
    public Colour? GiftPanelButtonTextColor { get; set; }
    public Colour? AdButtonShadowColor { get; set; }
    public Colour? AdButtonFaceColor { get; set; }
    public Colour? MenuUITabUnselectedColor { get; set; }
    public Colour? TabSelectedLabelColor { get; set; }
    public Colour? TabUnselectedLabelColor { get; set; }
    public Colour? TabSelectedLabelShadowColor { get; set; }
    public Colour? TabUnselectedLabelShadowColor { get; set; }
    public Colour? TabMissionHeaderColor { get; set; }
    public Colour? TabExchangeHeaderColor { get; set; }
    public Colour? TabGiftIAPHeaderColor { get; set; }
    public Colour? PurchaseOptionColor { get; set; }
    /// <summary>
    /// Null if the record names no theme, also after the usual look was filled in. The same holds
    /// for the festival's own map.
    /// </summary>
    public WorldThemeConfig? WorldThemeConfig { get; set; }
    public StandaloneZoneConfig? StandaloneZoneConfig { get; set; }
    public Sprite? TokensCollectedIcon { get; set; }
    /// <summary>
    /// Null unless the record's info layout is the one with four pictures.
    /// </summary>
    public RuntimeInfoUILayout? RuntimeInfoUILayout { get; set; }

    /// <summary>
    /// Changes the record it is given, because the defaults are written into that object. Whoever
    /// keeps a reference to it sees the filled values too.
    /// </summary>
    public GenericSeasonalEventRuntimeOnlineSpecialEventData(GenericSeasonalOnlineSpecialEventData baseData)
    {
        // Must stay the first step, because every line below reads the filled record. Without a
        // known kind nothing is filled, and the record is used as it is.
        if (new GenericSeasonalEventOnlineSpecialEventDataDefaultsProvider().GetDefaultsForEventId(baseData) is { } usual) ApplyDefaults(baseData, usual);
        BaseData = baseData;

        ForegroundColor = ColourOf(baseData.ForegroundColorHex);
        BackgroundColor = ColourOf(baseData.BackgroundColorHex);
        MainBackdropBackgroundColor = ColourOf(baseData.MainBackdropBackgroundColorHex);
        PanelColor = ColourOf(baseData.PanelColorHex);
        TextColor = ColourOf(baseData.TextColorHex);
        // The fallback also works for a text that is no colour, since that parses to null. It
        // needs TextColor, so it has to stay below that line.
        TitleTextColor = ColourOf(baseData.TitleTextColorHex) ?? TextColor;
        TimerColor = ColourOf(baseData.TimerColorHex);
        PurchaseOptionColor = ColourOf(baseData.PurchaseOptionColorHex);
        WorldThemeConfig = Config<WorldThemeConfig>(baseData.WorldTheme);
        StandaloneZoneConfig = Config<StandaloneZoneConfig>(baseData.StandaloneZoneConfig);
        TokensCollectedIcon = Picture(baseData.TokensCollectedIcon);

        // Both sizes of mission panel share the general panel colour unless they have their own.
        // If that is missing too, they stay null and keep the template's colour.
        MissionItemNormalPanelColor = ColourOf(baseData.MissionItemNormalPanelColorHex) ?? PanelColor;
        MissionItemLargePanelColor = ColourOf(baseData.MissionItemLargePanelColorHex) ?? PanelColor;
        MissionItemProgressBarBorderColor = ColourOf(baseData.MissionItemProgressBarBorderColorHex);
        MissionItemProgressBarFillColor = ColourOf(baseData.MissionItemProgressBarFillColorHex);
        MissionItemProgressBarTextColor = ColourOf(baseData.MissionItemProgressBarTextColorHex);
        MissionItemRewardBackgroundNormalColor = ColourOf(baseData.MissionItemRewardBackgroundNormalColorHex);
        MissionItemRewardBackgroundLargeColor = ColourOf(baseData.MissionItemRewardBackgroundLargeColorHex);

        EventCurrencyIcon = Picture(baseData.EventCurrencyIcon);
        HomeButtonIcon = Picture(baseData.HomeButtonIcon);
        // Without a menu layout there is no name, and so no picture.
        HeaderImage = Picture(baseData.MenuUILayout?.HeaderImage);
        if (baseData.MenuUILayout is BannerHeaderTabsBottomMenuUILayout banner)
        {
            HeaderBannerImage = Picture(banner.HeaderBannerImage);
            HeaderBannerColor = ColourOf(banner.HeaderBannerColorHex);
            BorderColor = ColourOf(banner.BorderColorHex);
        }
        RuleDescImage = Picture(baseData.RuleDescImage);
        RuleTitleColor = ColourOf(baseData.RuleTitleColorHex);
        GiftTabIcon = Picture(baseData.GiftTabIcon);
        // The record says "RulesTitle" where this property says "RuleTitle". The defaults are
        // matched by the record's names, so both spellings have to be kept apart.
        RuleTitleEncasingPanelColor = ColourOf(baseData.RulesTitleEncasingPanelColorHex);
        RulesBackgroundColor = ColourOf(baseData.RulesBackgroundColorHex);
        RulesTitleBackgroundColor = ColourOf(baseData.RulesTitleBackgroundColorHex);

        GiftPanelButtonShadowColor = ColourOf(baseData.GiftPanelButtonShadowColorHex);
        GiftPanelButtonForegroundColor = ColourOf(baseData.GiftPanelButtonForegroundColorHex);
        GiftPanelButtonTextColor = ColourOf(baseData.GiftPanelButtonTextColorHex);
        AdButtonShadowColor = ColourOf(baseData.AdButtonShadowColorHex);
        AdButtonFaceColor = ColourOf(baseData.AdButtonFaceColorHex);

        MenuUITabUnselectedColor = ColourOf(baseData.MenuUITabUnselectedColorHex);
        TabSelectedLabelColor = ColourOf(baseData.TabSelectedLabelColorHex);
        TabUnselectedLabelColor = ColourOf(baseData.TabUnselectedLabelColorHex);
        TabSelectedLabelShadowColor = ColourOf(baseData.TabSelectedLabelShadowColorHex);
        TabUnselectedLabelShadowColor = ColourOf(baseData.TabUnselectedLabelShadowColorHex);
        // The order of these three lines matters. With only a background colour given, all three
        // headers take it; with an exchange colour as well, the gift header takes that one and the
        // mission header keeps the background.
        TabMissionHeaderColor = ColourOf(baseData.TabMissionHeaderColorHex) ?? BackgroundColor;
        TabExchangeHeaderColor = ColourOf(baseData.TabExchangeHeaderColorHex) ?? BackgroundColor;
        TabGiftIAPHeaderColor = ColourOf(baseData.TabGiftIAPHeaderColorHex) ?? TabExchangeHeaderColor;

        // A picture whose name is left out stays null, and the other three are loaded all the
        // same.
        if (baseData.InfoUILayout is GenericOnboardingInfoUILayout pictures)
            RuntimeInfoUILayout = new RuntimeGenericOnboardingInfoUILayout
            {
                ImageTopLeft = Picture(pictures.ImageTopLeft), ImageTopRight = Picture(pictures.ImageTopRight),
                ImageCenter = Picture(pictures.ImageCenter), ImageBottomCenter = Picture(pictures.ImageBottomCenter),
            };
    }

    static Colour? ColourOf(string? text) => HtmlColour.Parse(text);
    /// <summary>
    /// An empty name counts as none; otherwise the folder's own path would be asked for.
    /// </summary>
    static Sprite? Picture(string? name) => name is null or "" ? null : Resources.Load<Sprite>(Sprites + name);
    static T? Config<T>(string? name) where T : class => name is null or "" ? null : Resources.Load<T>(Configs + name);
}

/// <summary>
/// Has no members of its own: a reader finds out which layout it holds by testing for the derived
/// type.
/// </summary>
public abstract class RuntimeInfoUILayout;

/// <summary>
/// The loaded form of GenericOnboardingInfoUILayout, which holds the same four pictures as names.
/// </summary>
public sealed class RuntimeGenericOnboardingInfoUILayout : RuntimeInfoUILayout
{
    public Sprite? ImageTopLeft { get; set; }
    public Sprite? ImageTopRight { get; set; }
    public Sprite? ImageCenter { get; set; }
    public Sprite? ImageBottomCenter { get; set; }
}
