namespace Trovano;

/// <summary>The window in which a world costs less for a day.</summary>
sealed class MapSaleScenes : OfferScenes
{
    void MapSale(string language) => AtHome(static () =>
    {
        var sale = MapDiscountManager.Instance;
        // A world that another offer sells is ignored here, so several are tried.
        foreach (var world in (Area[])[Area.olympus, Area.greatwall, Area.insect]) sale.SetWantMapName(world);
        sale.IsPlayKTVideo = true;
        BadgeManager.Instance.Debug_SkipTutorial();
        sale.StartDicount(mayOpen: false);
        sale.ShowMapDiscountMainUI();
    }, language, records: (OnlineParameConstants.MAP_DISCOUNT_DATA, """{ "open": "on" }""", static () => MapDiscountManager.Instance));

    [Scene] void MapSale() => MapSale("en");
    [Scene] void MapSaleGerman() => MapSale("de");
    [Scene] void MapSaleArabic() => MapSale("ar");
}
