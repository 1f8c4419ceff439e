namespace Trovano;

/// <summary>The stalls of the sale.</summary>
sealed class SaleScenes : OfferScenes
{
    void Sale(string language) => AtHome(static () =>
    {
        SpecialSaleController.Instance.OnStart();
        SpecialSaleController.Instance.Show();
    }, language, records: (OnlineParameConstants.SPECIAL_SALE_DATA,
        $$"""{ "open": "on", "sale_info": [{ "start": "2020010100", "end": "{{Time.Calendar.AddDays(2):yyyyMMddHH}}", "ids": ["iap_sale_olympus", "iap_sale_pile_coins", "iap_sale_level", "iap_sale_rarities"] }] }""",
        static () => SpecialSaleController.Instance));

    [Scene] void Sale() => Sale("en");
    [Scene] void SaleGerman() => Sale("de");
    [Scene] void SaleArabic() => Sale("ar");
}
