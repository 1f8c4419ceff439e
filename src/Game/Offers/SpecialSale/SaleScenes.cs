/*
 * Stages the special sale in two ways. The Sale scenes replace the publisher's record with one of
 * two windows: the first ended two hours ago, the second runs from the given start until 48 hours
 * ahead. At leaves the record alone and moves the clock to an hour of one fixed weekend instead;
 * More and Stalls tell it what to press once the player is on board.
 */
using System.Globalization;

namespace Trovano;

/// <summary>Some products of the special sale.</summary>
sealed class SaleScenes : OfferScenes
{
    /// <summary>At this level of the ship no world of the sale is open yet.</summary>
    const int BeforeOlympus = 6;

    void Sale(string language, params string[] stalls) => Sale(language, start: -1, stalls);

    /// <param name="start">Hours until the sale opens.</param>
    void Sale(string language, int start, params string[] stalls) => AtHome(static () =>
    {
        // AtHome has changed the record and called OnCreate, which only reads it. OnStart builds
        // the sale pack from it; without this call, Show would not see the new stalls.
        SpecialSaleController.Instance.OnStart();
        SpecialSaleController.Instance.Show();
    }, language, BeforeOlympus, records: (OnlineParameConstants.SPECIAL_SALE_DATA,
        $$"""
        { "open": "on", "use_new_title": "on", "sale_info": [
          { "start": "2020010100", "end": "{{Hour(-2)}}", "ids": ["iap_sale_feast"] },
          { "start": "{{Hour(start)}}", "end": "{{Hour(48)}}", "ids": ["{{string.Join("\", \"", stalls)}}"] }
        ] }
        """,
        static () => SpecialSaleController.Instance));

    /// <summary>
    /// Minutes are dropped: at 17:30, Hour(-2) ends in 15.
    /// </summary>
    static string Hour(int hours) => $"{Time.Calendar.AddHours(hours):yyyyMMddHH}";

    [Scene] void Sale() => Sale("en", "iap_sale_olympus", "iap_sale_pile_coins", "iap_sale_level", "iap_sale_rarities");
    [Scene] void SaleGerman() => Sale("de", "iap_sale_feast", "iap_sale_olympus");
    [Scene] void SaleArabic() => Sale("ar", "iap_epic_bundle_sale", "iap_sale_olympus");
    static IEnumerable<string> Products => ConfigTable.Ids(SpecialSaleData.Table);

    [Scene(ForEach = nameof(Products))] void Stall(string product) => Sale("en", product);
    [Scene] void StallWithAWaitingAnimalGerman() => Sale("de", "iap_sale_greatwall");

    [Scene]
    void AnimalBoughtThatWaits()
    {
        AtHome(static () =>
        {
            PaymentManager.Instance.PurchaseSuccess("iap_sale_greatwall", OfferPackType.SpecialSale, PaymentManager.SOURCE_EDITOR, "");
            Scene.First<RewardUI>()?.ButtonClose();
        });
        // Has to follow AtHome, which sets Seconds to 12.
        Seconds = 24;
    }

    /// <summary>
    /// One window is over and the next is 15 hours away, so nothing is on sale now.
    /// </summary>
    [Scene] void SalePauses() => Sale("en", start: 15, "iap_sale_feast");
    [Scene] void SalePausesGerman() => Sale("de", start: 15, "iap_sale_feast");

    /// <summary>The whole weekend by the publisher's own calendar: open, closed for a night, open again with other stalls, and gone.</summary>
    static IEnumerable<string> Weekend => ["Friday 19", "Saturday 22", "Sunday 12", "Monday 12"];

    [Scene(ForEach = nameof(Weekend))]
    void More(string hour) => At(hour, static () => Scene.First<CollectionHomeUI>(hidden: true)!.OnButtonClick());

    [Scene(ForEach = nameof(Weekend))]
    void Stalls(string hour) => At(hour, static () =>
    {
        if (HomeButtons.All.First(static button => button.Name == "Sale") is var sale && sale.Shown()) sale.Click();
    });

    void At(string hour, Action then)
    {
        const int fifthFriday = 29;
        string[] words = hour.Split(' ');
        // Days after Friday; adding 7 keeps the result from being negative. Sunday is (0 - 5 + 7)
        // % 7 = 2, Monday 3.
        int days = ((int)Enum.Parse<DayOfWeek>(words[0]) - (int)DayOfWeek.Friday + 7) % 7;
        Time.KeepUp(Time.Calendar);
        // The days are added to the finished date, because Monday is already 1 February and day 32
        // would throw.
        Time.KeepUp(new DateTime(2027, 1, fifthFriday, int.Parse(words[1], CultureInfo.InvariantCulture), 0, 0).AddDays(days));
        PublisherLink.PlayersDay = fifthFriday;
        OpenZoo(12);
        UIPopupManager.Instance.StaySilent();
        OnBoard((6, then));
        Seconds = 14;
    }
}
