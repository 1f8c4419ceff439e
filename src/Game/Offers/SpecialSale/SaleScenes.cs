namespace Trovano;

/// <summary>Some products of the special sale.</summary>
sealed class SaleScenes : OfferScenes
{
    void Sale(string language, params string[] stalls) => Sale(language, start: -1, stalls);

    /// <param name="start">Hours until the sale opens.</param>
    void Sale(string language, int start, params string[] stalls) => AtHome(static () =>
    {
        SpecialSaleController.Instance.OnStart();
        SpecialSaleController.Instance.Show();
    }, language, records: (OnlineParameConstants.SPECIAL_SALE_DATA,
        $$"""
        { "open": "on", "use_new_title": "on", "sale_info": [
          { "start": "2020010100", "end": "{{Hour(-2)}}", "ids": ["iap_sale_feast"] },
          { "start": "{{Hour(start)}}", "end": "{{Hour(48)}}", "ids": ["{{string.Join("\", \"", stalls)}}"] }
        ] }
        """,
        static () => SpecialSaleController.Instance));

    static string Hour(int hours) => $"{Time.Calendar.AddHours(hours):yyyyMMddHH}";

    [Scene] void Sale() => Sale("en", "iap_sale_olympus", "iap_sale_pile_coins", "iap_sale_level", "iap_sale_rarities");
    [Scene] void SaleGerman() => Sale("de", "iap_sale_feast", "iap_sale_olympus");
    [Scene] void SaleArabic() => Sale("ar", "iap_epic_bundle_sale", "iap_sale_olympus");
    [Scene] void SalePauses() => Sale("en", start: 15, "iap_sale_feast");
    [Scene] void SalePausesGerman() => Sale("de", start: 15, "iap_sale_feast");
}
