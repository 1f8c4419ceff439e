/*
 * Sets up the home screen with a running season event and shows its pages, its welcome pack or a
 * ride. The scenes go through Open, which loads the event from Record, gives each season 12 tokens
 * and hands the event to a callback that opens what the scene is about.
 */
namespace Trovano;

/// <summary>The page of the four seasons, and a ride in each of them.</summary>
sealed class SeasonScenes : OfferScenes
{
    /// <summary>
    /// The order matters: the position of a name is the season's index, so "Autumn" opens Season2.
    /// </summary>
    static string[] All => ["Spring", "Summer", "Autumn", "Winter"];

    /// <summary>
    /// The long span of dates keeps the event open whatever the day. Both adCount and adReward must
    /// be above 0, or SeasonSheet hides its film button.
    /// </summary>
    internal const string Record =
        """[{ "eventId": "NewUserSeasonEvent", "open": "on", "start_time": "20200101", "end_time": "20990101", "adCount": 3, "adReward": 2 }]""";

    void Open(Action<NewUserSaleSpecialEvent_SeasonEvent> then, string? language = null, (int, int)? size = null) => AtHome(() =>
    {
        NewPlayerBPOnlineData.CreateLocal().Finish();
        SpecialEventManager.Instance.LoadSpecialEvent();
        var seasons = SpecialEventManager.Instance.GetEvent<NewUserSaleSpecialEvent_SeasonEvent>()!;
        for (int i = 0; i < seasons.Seasons.Count; i++) seasons.TokensOf(i).Value = 12;
        then(seasons);
    }, language, size: size, records: (OnlineParameConstants.SPECIAL_EVENT_DATA, Record, static () => SpecialEventManager.Instance));

    [Scene(ForEach = nameof(All))] void Page(string season) => Page(Array.IndexOf(All, season), "en");
    [Scene] void German() => Page(3, "de");
    [Scene] void Arabic() => Page(1, "ar");
    [Scene] void Chinese() => Page(3, "zh-CN");
    [Scene] void Wide() => Page(2, "en", (1600, 900));

    [Scene]
    void Won() => Open(static seasons =>
    {
        // The animal is added before the menu opens, because a sheet looks up whether its prize is
        // owned only when it is filled.
        ZooManager.Instance.AddDatabaseAnimal(seasons.Seasons[0].RewardId);
        seasons.ShowMenuUI("", 0);
    });

    [Scene] void WelcomePack() => Sell("en");
    [Scene] void WelcomePackGerman() => Sell("de");

    void Sell(string language) =>
        Open(static _ => new GameWindow("PackWindow").Open<PackWindow>()?.Show(NewUserManager.Instance.GetNewUserGiftData()), language);

    [Scene] void InTheHub() => Open(static _ => Scene.First<HomeBoard>()!.hub.OnButtonClick());

    void Page(int season, string language, (int, int)? size = null) => Open(seasons => seasons.ShowMenuUI($"Season{season}", 0), language, size);

    [Scene(ForEach = nameof(All))]
    void Ride(string season)
    {
        Open(seasons =>
        {
            // The message is the season's index followed by the Tabs constant, so "Winter" sends 3
            // and then Tabs. It goes out before ActivateMap, so that the season is picked by the
            // time its map starts.
            OstrixEventManager.Instance.PostNotify(OstrixEventKey.EVENT_TABBUTTON_LEFT_RIGHT_MOVE,
                new OstrixAny<string>($"{Array.IndexOf(All, season)}{NewUserSaleSpecialEvent_SeasonEvent.Tabs}"));
            seasons.ActivateMap();
        });
        Show(new GameObject("finger").And<PlayingFinger>(static f => f.staysOn = true));
        CheatOptions.Current.IsInvincible = true;
        Seconds = 22;
    }
}
