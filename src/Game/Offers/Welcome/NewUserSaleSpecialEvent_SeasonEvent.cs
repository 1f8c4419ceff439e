namespace Trovano;

/// <summary>
/// New players can ride through the four seasons of the savannah. Each season has tokens of its own, and an
/// animal that is found nowhere else.
/// </summary>
public sealed class NewUserSaleSpecialEvent_SeasonEvent : SpecialEventBase
{
    public const string Id = "NewUserSeasonEvent";

    /// <summary>The name of the row of tabs with which the player picks a season.</summary>
    public const string Tabs = "Tab_Sub_NewUser";

    /// <summary>
    /// In seconds, from the first start on: how long the button shows a clock. The event appears at the end of the player's second week, so he sees
    /// the clock for two weeks. The event itself stays.
    /// </summary>
    public int showDuration = 27 * SecondsIn.Day;

    /// <summary>True from the first day on which nothing else is new to the player. After that the seasons stay, whatever else comes.</summary>
    readonly CloudBool hasBegun = new("NewUserSeasonEvent_hasBegun", PersistenceType.Highest);

    readonly SavannahSeason[] seasons = Content.Read<SavannahSeason[]>(SavannahSeason.File);
    readonly CloudCurrencyInt?[] tokens = new CloudCurrencyInt?[4];
    readonly StandaloneZoneConfig?[] zoneConfigs = new StandaloneZoneConfig?[4];

    /// <summary>In tokens of a festival, of which a ride brings more.</summary>
    const int WorthOfAToken = 4;

    int currentMapIndex;

    static ThemeManager Themes => ThemeManager.Instance;

    public IReadOnlyList<SavannahSeason> Seasons => seasons;
    public override bool IsFestival => false;

    /// <summary>Counts the tokens of the season that the player has picked.</summary>
    public override CloudCurrencyInt tokensCollected => TokensOf(currentMapIndex);

    public CloudCurrencyInt TokensOf(int season) => tokens[season] ??= new($"SpecialEventBase_{eventId}_tokensCollected_{season}");

    /// <summary>Whether the player owns the season's animal.</summary>
    public bool IsWon(int season) => ZooManager.Instance.HasAnimalById(seasons[season].RewardId);

    bool CanBeWon(int season) => TokensOf(season).Value >= seasons[season].Cost && !IsWon(season);

    /// <summary>How many animals the player can buy with the tokens that he has found.</summary>
    public override int ThingsToTake
    {
        get
        {
            int count = 0;
            for (int season = 0; season < seasons.Length; season++)
                if (CanBeWon(season)) count++;
            return count;
        }
    }

    public override bool CheckActiveEventNotice() => ThingsToTake > 0;

    public override void Initialise(OnlineSpecialEventData record)
    {
        (tokensNotEnoughKey, tokensCollectedIcon) = ("no_token", seasons[0].Token);
        if (!hasBegun.Value && record.IsEnable() && IsItsTurn) hasBegun.Value = true;
        base.Initialise(record);
    }

    /// <summary>A new player should learn one thing at a time, so the seasons wait for the end of his first pass and of a chessboard that is open.</summary>
    static bool IsItsTurn => !NewPlayerBPOnlineData.CreateLocal().IsBlockingCommonBP()
        && !OnlineParameter.Record<OnlineChessboardData>(OnlineParameConstants.CHESSBOARD_DATA).IsEnable();

    public override bool IsEventUnlocked() => hasBegun.Value && base.IsEventUnlocked();
    public override bool IsEventStarted() => IsEventUnlocked();

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.EVENT_TABBUTTON_LEFT_RIGHT_MOVE, ChangeThemeConfig);

    /// <summary>"2Tab_Sub_NewUser" is the third season. Other rows of tabs have other names.</summary>
    void ChangeThemeConfig(EventData? data)
    {
        if (EventDataUtils.GetValue(data, "") is not [var digit, .. Tabs] || digit - '0' is not (>= 0 and var picked) || picked >= seasons.Length) return;
        (currentMapIndex, tokensCollectedIcon) = (picked, seasons[picked].Token);
    }

    // The event's button. It stays as long as the player can still get something.

    protected override string HomeButtonTitle => "homeSeasons";
    protected override Sprite HomeButtonIcon => "flowerpot";
    protected override int SecondsOnButton => Math.Max(0, NewUserManager.GetRemainingTime(showDuration, NewUserManager.timerKey));

    public override void AddHomeButton()
    {
        if (CanBringMore) base.AddHomeButton();
        else HomeButtons.Remove(HomeButtonName);
    }

    // The end. It comes when the publisher closes the event, or when the player has got everything.

    protected override EndingEvent? AtItsEnd() => !hasBegun.Value || !CanBringMore ? null : new(eventId)
    {
        Title = "homeSeasons", EndsAt = () => CanBringMore ? onlineData.LocalEndTimeSeconds : EventTimer.Instance.GetCurrTimeLocal(),
        Unfetched = Unfetched,
        CountAsPaid = () =>
        {
            for (int season = 0; season < seasons.Length; season++) TokensOf(season).Value = 0;
        },
    };

    static bool CanBringMore => NewUserManager.Existing?.IsAvailable() != false;

    /// <summary>The animals for which the player has found enough tokens, and coins for all tokens that are left.</summary>
    IEnumerable<string> Unfetched()
    {
        int left = 0;
        for (int season = 0; season < seasons.Length; season++)
        {
            left += TokensOf(season).Value;
            if (!CanBeWon(season)) continue;
            left -= seasons[season].Cost;
            yield return seasons[season].RewardId;
        }
        if (EventEnds.CoinsFor(left * WorthOfAToken) is { } coins) yield return coins;
    }

    // The event's four maps.

    /// <summary>Read when the player first sets out for this season.</summary>
    StandaloneZoneConfig? Map =>
        zoneConfigs[currentMapIndex] ??= Resources.Load<StandaloneZoneConfig>($"Events/NewUser/{seasons[currentMapIndex].Map}StandaloneZoneConfig");

    /// <summary>During this ride, no festival changes the look of the land.</summary>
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

    /// <summary>The animals are only marked during these rides, because the same ones live in the savannah all year.</summary>
    public override bool IsAnimalSpecial(AnimalVariantMetaBase variant) => IsRunning && base.IsAnimalSpecial(variant);
}
