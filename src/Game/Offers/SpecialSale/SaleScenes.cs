namespace Trovano;

/// <summary>Some products of the special sale.</summary>
sealed class SaleScenes : OfferScenes
{
    void Sale(string language, params string[] stalls) => AtHome(static () =>
    {
        SpecialSaleController.Instance.OnStart();
        SpecialSaleController.Instance.Show();
    }, language, records: (OnlineParameConstants.SPECIAL_SALE_DATA,
        $$"""{ "open": "on", "sale_info": [{ "start": "2020010100", "end": "{{Time.Calendar.AddDays(2):yyyyMMddHH}}", "ids": ["{{string.Join("\", \"", stalls)}}"] }] }""",
        static () => SpecialSaleController.Instance));

    [Scene] void Sale() => Sale("en", "iap_sale_olympus", "iap_sale_pile_coins", "iap_sale_level", "iap_sale_rarities");
    [Scene] void SaleGerman() => Sale("de", "iap_sale_feast", "iap_sale_olympus");
    [Scene] void SaleArabic() => Sale("ar", "iap_epic_bundle_sale", "iap_sale_olympus");
}
