namespace Trovano;

/// <summary>New keepers ride through the four seasons of the savannah. Each has tokens of its own and an animal that lives nowhere else.</summary>
public sealed class NewUserSaleSpecialEvent_SeasonEvent : SpecialEventBase
{
    public const string Id = "NewUserSeasonEvent";

    /// <summary>The row of tabs by which a season is picked.</summary>
    public const string Tabs = "Tab_Sub_NewUser";

    /// <summary>For so long after the player's first day the button shows a clock: a week, as it comes in his second. The event itself stays.</summary>
    public int showDuration = 14 * SecondsIn.Day;

    readonly SavannahSeason[] seasons = Content.Read<SavannahSeason[]>(SavannahSeason.File);
    readonly CloudCurrencyInt?[] tokens = new CloudCurrencyInt?[4];
    readonly StandaloneZoneConfig?[] zoneConfigs = new StandaloneZoneConfig?[4];

    int currentMapIndex;

    static ThemeManager Themes => ThemeManager.Instance;

    public IReadOnlyList<SavannahSeason> Seasons => seasons;
    public override bool IsFestival => false;

    /// <summary>What is earned and spent now is that of the season that was picked.</summary>
    public override CloudCurrencyInt tokensCollected => TokensOf(currentMapIndex);

    public CloudCurrencyInt TokensOf(int season) => tokens[season] ??= new($"SpecialEventBase_{eventId}_tokensCollected_{season}");

    /// <summary>Its animal lives in the zoo.</summary>
    public bool IsWon(int season) => ZooManager.Instance.HasAnimalById(seasons[season].RewardId);

    /// <summary>Animals for which he has found enough.</summary>
    public override int ThingsToTake
    {
        get
        {
            int count = 0;
            for (int season = 0; season < seasons.Length; season++)
                if (TokensOf(season).Value >= seasons[season].Cost && !IsWon(season)) count++;
            return count;
        }
    }

    public override bool CheckActiveEventNotice() => ThingsToTake > 0;

    public override void Initialise(OnlineSpecialEventData record)
    {
        (tokensNotEnoughKey, tokensCollectedIcon) = ("no_token", seasons[0].Token);
        base.Initialise(record);
    }

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.EVENT_TABBUTTON_LEFT_RIGHT_MOVE, ChangeThemeConfig);

    /// <summary>"2Tab_Sub_NewUser" is the third season. Other tabs have other names.</summary>
    void ChangeThemeConfig(EventData? data)
    {
        if (EventDataUtils.GetValue(data, "") is not [var digit, .. Tabs] || digit - '0' is not (>= 0 and var picked) || picked >= seasons.Length) return;
        (currentMapIndex, tokensCollectedIcon) = (picked, seasons[picked].Token);
    }

    // Its button, as long as something can still be had.

    protected override string HomeButtonTitle => "homeSeasons";
    protected override Sprite HomeButtonIcon => "flowerpot";
    protected override int SecondsOnButton => Math.Max(0, NewUserManager.GetRemainingTime(showDuration, NewUserManager.timerKey));

    public override void AddHomeButton()
    {
        if (NewUserManager.Existing?.IsAvailable() == false) HomeButtons.Remove(HomeButtonName);
        else base.AddHomeButton();
    }

    // Its four maps.

    /// <summary>Laid out when somebody sets out for the first time.</summary>
    StandaloneZoneConfig? Map => zoneConfigs[currentMapIndex] ??= Resources.Load<StandaloneZoneConfig>($"Events/NewUser/{seasons[currentMapIndex].Map}StandaloneZoneConfig");

    /// <summary>While one rides there, no festival dresses the land.</summary>
    public override void ActivateMap()
    {
        zoneConfig = Map;
        if (zoneConfig?.targetWorld is null) return;
        Themes.isNewUserSaleEvent = true;
        base.ActivateMap();
    }

    public override void SetupTheme()
    {
        if (zoneConfig is { } map) TakeTo(map);
    }

    public override void ResetTheme()
    {
        Themes.isNewUserSaleEvent = false;
        base.ResetTheme();
    }

    protected override bool PaysInThisRide => IsRunning;

    /// <summary>Only there: the same animals live in the savannah all the year.</summary>
    public override bool IsAnimalSpecial(AnimalVariantMetaBase variant) => IsRunning && base.IsAnimalSpecial(variant);
}
