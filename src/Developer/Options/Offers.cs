/*
 * Lets a developer test offers that depend on days, timers or publisher data: the check-in, daily
 * deals, sales of worlds, the event for new players and the daily gift. Most rows pass their value
 * to a manager if it exists. Daily deals are also saved and redrawn at once, whereas the event for
 * new players is opened by rewriting the publisher's parameter and loading the scene again.
 */
using System.Text.Json.Nodes;

namespace Trovano;

[Option("DailyCheckIn")]
static class CheckInDays
{
    /// <summary>
    /// While this is null, the getters below return false, 0 or an empty text, and the setters drop
    /// the value.
    /// </summary>
    static DailyCheckInDataController? Data => DailyCheckInManager.Existing?.data;

    public static bool DailyCheckInDebugMode { get => Data?.DebugMode == true; set => Data?.DebugMode = value; }
    public static int DailyCheckInCurrentDays { get => Data?.DebugDays ?? 0; set => Data?.DebugDays = value; }
    public static string DailyCheckInYearMonth { get => Data?.DebugYearMonth ?? ""; set => Data?.DebugYearMonth = value; }
}

[Option("Newbie Offer Revamp")]
static class DailyDeals
{
    static NewUserDailyOfferManager? Offer => NewUserDailyOfferManager.Existing;

    public static bool NewbieOfferForceEnableOffer { get => Offer?.NewbieOfferForceEnable.Value == true; set => Change(value, Offer?.NewbieOfferForceEnable); }
    public static bool NewbieOfferRevampABTestingSwitch { get => Offer?.ABTestForceOffer.Value == true; set => Change(value, Offer?.ABTestForceOffer); }
    public static int NewbieOfferRevampABTestingValue { get => Offer?.ABTestForceOfferValue.Value ?? 0; set => Change(value, Offer?.ABTestForceOfferValue); }

    /// <summary>
    /// Stores one setting and applies it at once. The order matters: the offer is worked out again
    /// from the new value, and only then are the home buttons refreshed. An option that is not null
    /// came from Offer, so Offer exists here too.
    /// </summary>
    static void Change<T>(T value, PersistentValue<T>? option)
    {
        if (option is null) return;
        option.Value = value;
        Cloud.Provider.Storage.Save();
        Offer!.RefreshDataFromOnlineParameterData();
        HomeButtons.Refresh();
    }
}

/// <summary>How many seconds pass before a world can be on sale again, after a purchase and without one.</summary>
[Option("MapDiscount")]
static class MapSales
{
    static CheatOptions Cheats => CheatOptions.Current;

    /// <summary>
    /// The assignment is evaluated as an argument, so the number is kept in CheatOptions even when
    /// Wait finds no manager.
    /// </summary>
    public static int PayNextPushDur { get => Cheats.PayNextPushDur; set => Wait(Cheats.PayNextPushDur = value, static sale => sale.payNextPushDurHour); }
    public static int NoPayNextPushDur
    {
        get => Cheats.NoPayNextPushDur;
        set => Wait(Cheats.NoPayNextPushDur = value, static sale => sale.noPayNextTriggerDurHour);
    }

    static void Wait(int seconds, Func<MapDiscountManager, float> hours)
    {
        // The function picks which pause applies, in hours. With a pause of 2 hours and 60 seconds
        // set, the timer is started with 7200 - 60 = 7140. The pause is cut to whole seconds
        // before the subtraction.
        if (MapDiscountManager.Existing is { } sale) EventTimer.Instance.StartEventTimer(MapDiscountManager.PauseTimer, (int)(hours(sale) * 3600) - seconds);
    }
}

[Option("Seasons")]
static class Welcome
{
    /// <summary>Opens the event for new players until the game ends. Add its tokens as for any other event.</summary>
    public static void OpenNewUserSeasons()
    {
        // Data that is not a list leaves everything as it is, and entries that are not objects are
        // passed over below.
        if (Json.Parse(OnlineParameter.GetSpecialEventData()) is not JsonArray events) return;
        foreach (var record in events.OfType<JsonObject>())
            if ((string?)record["eventId"] == NewUserSaleSpecialEvent_SeasonEvent.Id) record["open"] = "on";
        // The loop changed only the parsed copy, so the whole list is written back as text, before
        // the scene is loaded.
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SPECIAL_EVENT_DATA, events.ToJsonString());
        Scene.Load("GameScene");
    }
}

[Option("DailyGift")]
static class DailyGifts
{
    /// <summary>
    /// Each press adds one film, and does nothing while there is no manager.
    /// </summary>
    public static void AddVideo() => DailyGiftManager.Existing?.DebugAddVideoCount(1);
}
