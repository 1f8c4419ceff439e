/*
 * Holds a festival's record as it was written, before anything is converted. KindReader fills it
 * from JSON by property name, ApplyDefaults then completes it from another record of this class,
 * and GenericSeasonalEventRuntimeOnlineSpecialEventData turns the names and colour texts into
 * objects. Null means "left out" throughout, so each value type here is nullable. A new entry must
 * be a public property with getter and setter, because ApplyDefaults passes over fields.
 */
namespace Trovano;

/// <summary>A festival made from data alone: its name, its look and what it sells. All of it may be left out.</summary>
public sealed class GenericSeasonalOnlineSpecialEventData : OnlineSpecialEventData
{
    /// <summary>
    /// Decides which usual look fills the gaps. A name that is no EventType is dropped while
    /// reading, which leaves null here, and then nothing is filled in.
    /// </summary>
    public EventType? EventType { get; set; }

    // Colours are written like "#5628AC", pictures lie in "Events/GenericSeasonalEvent/Sprites/", and texts are given by their keys.
    public string? BackgroundColorHex { get; set; }
    public string? MainBackdropBackgroundColorHex { get; set; }
    public string? PanelColorHex { get; set; }
    public string? ForegroundColorHex { get; set; }
    public string? TextColorHex { get; set; }
    public string? TitleTextColorHex { get; set; }
    public string? TimerColorHex { get; set; }

    public string? MissionItemNormalPanelColorHex { get; set; }
    public string? MissionItemLargePanelColorHex { get; set; }
    public string? MissionItemProgressBarFillColorHex { get; set; }
    public string? MissionItemProgressBarBorderColorHex { get; set; }
    public string? MissionItemProgressBarTextColorHex { get; set; }
    public string? MissionItemRewardBackgroundNormalColorHex { get; set; }
    public string? MissionItemRewardBackgroundLargeColorHex { get; set; }

    public string? RuleDescImage { get; set; }
    public string? RuleDescTitleText { get; set; }
    public string? RuleDescText { get; set; }
    public string? RuleTitleColorHex { get; set; }
    public string? RulesTitleEncasingPanelColorHex { get; set; }
    public string? RulesBackgroundColorHex { get; set; }
    public string? RulesTitleBackgroundColorHex { get; set; }
    /// <summary>
    /// Three states are needed: a written false is kept, while null takes the value of the usual
    /// look. A plain bool could not tell them apart.
    /// </summary>
    public bool? RulesImageShowGodRays { get; set; }
    public bool? RulesTitleShowEncasingPanel { get; set; }

    public string? HomeButtonIcon { get; set; }
    /// <summary>
    /// The check of the usual looks tests values whose names end in "Text", "Title" or "Key"
    /// against the known texts. A new text key needs such an ending to be tested.
    /// </summary>
    public string? HomeButtonTitle { get; set; }
    public string? HeaderTitleText { get; set; }
    public string? StartGameButtonText { get; set; }
    public string? CloseButtonLabel { get; set; }
    public bool? StartGameButtonEnabled { get; set; }
    public bool? CloseButtonEnabled { get; set; }

    public string? EventCurrencyIcon { get; set; }
    public string? TokensCollectedIcon { get; set; }
    public string? TokensNotEnoughKey { get; set; }

    public string? GiftTabIcon { get; set; }
    public string? GiftTabLabelText { get; set; }
    public bool? ShowGiftTab { get; set; }
    public bool? ShowWatchAdForTokensPanel { get; set; }
    public string? GiftPanelButtonShadowColorHex { get; set; }
    public string? GiftPanelButtonForegroundColorHex { get; set; }
    public string? GiftPanelButtonTextColorHex { get; set; }
    public string? AdButtonShadowColorHex { get; set; }
    public string? AdButtonFaceColorHex { get; set; }

    public string? MenuUITabUnselectedColorHex { get; set; }
    public string? TabSelectedLabelColorHex { get; set; }
    public string? TabUnselectedLabelColorHex { get; set; }
    public string? TabSelectedLabelShadowColorHex { get; set; }
    public string? TabUnselectedLabelShadowColorHex { get; set; }
    public string? TabMissionHeaderColorHex { get; set; }
    public string? TabExchangeHeaderColorHex { get; set; }
    public string? TabGiftIAPHeaderColorHex { get; set; }
    public string? PurchaseOptionColorHex { get; set; }

    /// <summary>
    /// A written 0 counts as given and is not replaced by the usual offset.
    /// </summary>
    public float? MainPanelOffset { get; set; }
    /// <summary>
    /// If the record has no layout, it takes the whole object of the usual look. If it has one,
    /// only the properties left empty in it are filled, by name, even when the two layouts are of
    /// different kinds.
    /// </summary>
    public MenuUILayout? MenuUILayout { get; set; }
    public InfoUILayout? InfoUILayout { get; set; }

    /// <summary>The names of the theme for ordinary rides, and of the festival's own map.</summary>
    public string? WorldTheme { get; set; }
    public string? StandaloneZoneConfig { get; set; }
    public bool? InjectEventIdIntoMapObjectReplacements { get; set; }

    /// <summary>
    /// A "$type" that KindReader doesn't know becomes UnknownSettings with that name, not null, so
    /// the usual settings don't take its place.
    /// </summary>
    public IGenericSeasonalEventSpecialEventBaseSettings? SpecialEventBaseSettings { get; set; }
    public GenericSeasonalExchangeDataConfig? ExchangeDataConfig { get; set; }
    public GenericSeasonalGiftDataConfig? GiftDataConfig { get; set; }
}
