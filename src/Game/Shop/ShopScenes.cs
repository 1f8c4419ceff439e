/*
 * Stages the shop for viewing, one method for each scene. Most scenes go through Page, which opens
 * the game and, on arrival, gives the player coins and a world, runs the scene's own preparation
 * and then opens the wanted page. Scenes of a single window pass None and open that window in
 * their preparation. NoFilm and Films need no zoo and show what they build directly.
 */
namespace Trovano;

/// <summary>The shop's pages in the zoo of an experienced player, and the windows that open over them.</summary>
sealed class ShopScenes : GameScenes
{
    /// <summary>
    /// Only sets the scene up: the work inside OnArrival runs later. Language and Size therefore
    /// have to be set outside that callback, and whatever needs the running game belongs in begin.
    /// </summary>
    void Page(ShopUI.PageTarget page, string? language = null, Action? begin = null)
    {
        Language = language;
        OpenGame();
        OnArrival(() =>
        {
            EconomyManager.Instance.EarnMoney(48_250, "", "");
            // Owning this world brings the space ship, and only with that does the shop have a page for energy.
            UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.jurassic);
            // Runs before the shop opens, because opening it refreshes the cards and decides which
            // tabs are there. A sale that began afterwards would be missing from them.
            begin?.Invoke();
            // Without ignoreSales an active offer would lead a scene for coins or helpers to the
            // page of the offers instead.
            if (page != ShopUI.PageTarget.None) UIController.Instance.ShowShopAtPage(page, ignoreSales: true);
        });
        Seconds = 6;
    }

    [Scene] void Coins() => Page(ShopUI.PageTarget.Coins);
    [Scene] void Energy() => Page(ShopUI.PageTarget.Energy);
    [Scene] void Helpers() => Page(ShopUI.PageTarget.Animals);
    /// <summary>
    /// Puts the cheaper id in the place of the cow's usual one, so that the card is seen with its
    /// reduced offer.
    /// </summary>
    [Scene] void HelpersOnSale() => Page(ShopUI.PageTarget.Animals, begin: static () => LiveOpsManager.Instance.permanentCtrl.UpdateLiveOpsData(new()
    {
        package_list = [new() { item_series_id = "iap_cash_cow_half", client_iap_id = "iap_cash_cow" }],
    }));
    [Scene] void Worlds() => Page(ShopUI.PageTarget.UnlockMap);
    [Scene]
    void WorldFilm() => Page(ShopUI.PageTarget.None,
        begin: static () => GamePrefabsLoader.LoadUiPrefabs(nameof(Trailer))!.Get<Trailer>()!.Play(FilmPlot.Of(Area.insect)!, "shopWorlds"));
    /// <summary>
    /// The tab for badges stays closed while the tutorial holds it back, and the shop would then
    /// fall back to its first open tab.
    /// </summary>
    [Scene] void Badges() => Page(ShopUI.PageTarget.Badge, begin: static () => BadgeManager.Instance.Debug_SkipTutorial());
    [Scene] void German() => Page(ShopUI.PageTarget.Animals, "de");
    [Scene] void Arabic() => Page(ShopUI.PageTarget.Coins, "ar");

    [Scene]
    void Wide()
    {
        Size = (1280, 720);
        Page(ShopUI.PageTarget.Coins);
    }

    [Scene]
    void Tablet()
    {
        Size = (960, 1280);
        Page(ShopUI.PageTarget.Energy);
    }

    /// <summary>
    /// The page of the offers is open only while there is an offer, so the sale has to start first.
    /// </summary>
    [Scene] void Offers() => Page(ShopUI.PageTarget.Sales, begin: OpenSale);
    /// <summary>The offer of the new player's pass, which the shop shows in his first week.</summary>
    [Scene] void FirstPass() => Page(ShopUI.PageTarget.Sales, begin: static () =>
    {
        // The pass counts on being active when the shop asks for offers, hence both settings are
        // made before the page opens.
        var pass = SpecialEventManager.Instance.GetEvent<SpecialEventNewPlayerBP>()!;
        ((NewPlayerBPOnlineData)pass.onlineData).Activate();
        pass.data.IsIntroduced = true;
    });
    [Scene] void OfferChain() => Page(ShopUI.PageTarget.None, begin: static () =>
    {
        OpenSale();
        CascadingOfferManager.Instance.Show();
    });

    /// <summary>Puts all packs on sale at once, from yesterday until tomorrow.</summary>
    static void OpenSale()
    {
        // Two calls share out the packs, so that each pack is in just one of the two lists. A pack
        // is "significant" if its index leaves 2 when divided by 7, or if it is a buy order. Index
        // 9 leaves 2 and goes there; index 10 leaves 3 and is "normal" unless it is a buy order.
        var packs = SpecialOfferManager.Instance.offerPacks;
        foreach (string kind in (string[])["normal", "significant"]) packs.MergeLiveOpsData(new()
        {
            event_type = kind, start_time = $"{Time.Calendar.AddDays(-1):yyyyMMddHH}", end_time = $"{Time.Calendar.AddDays(1):yyyyMMddHH}",
            package_list = [.. packs.infos.Where(pack => (pack.index % 7 is 2 || pack.IsBuyOrder()) == (kind == "significant"))
                .Select(static pack => new LiveOpsResponsePackageData { item_series_id = pack.purchaseId })],
        });
    }

    [Scene] void DetailsOfAHelper() => Details("iap_revive_bird", OfferPackType.None);
    [Scene] void DetailsOfAWorld() => Details("iap_unlock_area_insect", OfferPackType.None);
    [Scene] void DetailsOfAPack() => Details("iap_offer_friend", OfferPackType.Sale);

    void Details(string product, OfferPackType type) => Page(ShopUI.PageTarget.None, begin: () => ShopManager.Instance.ShowDetails(product, type));

    /// <summary>The wheel that multiplies the coins of a run, with its pointer swinging.</summary>
    [Scene] void CoinWheel() => Page(ShopUI.PageTarget.None, begin: static () =>
    {
        // The amount is set before the wheel is built, so that it has coins to multiply from the
        // start.
        AdManager.Instance.EachRunMoney = 100;
        var wheel = MultiCoins.Build();
        UIController.Instance.uiAnim!.Object.Add(Kit.Screen("Stage").With(wheel));
        // Switched on last, when the wheel already hangs in its stage.
        wheel.On = true;
    });

    [Scene] void FreeGift() => Page(ShopUI.PageTarget.None, begin: static () => GamePrefabsLoader.LoadUiPrefabs("FreeGift"));
    [Scene] void Recommended() => Recommend("iap_lucky_lamb");
    [Scene] void RecommendedBundle() => Recommend("iap_epic_bundle");
    [Scene] void RecommendedCoins() => Recommend("iap_mountain_coins");

    void Recommend(string product) => Page(ShopUI.PageTarget.None, begin: () => PromotionIAPManager.Instance.ShowView(product));

    [Scene] void NoFilm() => Show(Resources.Build("Ostrix/Prefabs/UI/PlayNoAdDialog")!);

    /// <summary>All films side by side, each as the player sees it.</summary>
    [Scene]
    void Films()
    {
        // An upright picture of nine to sixteen, used for the texture of each film.
        const int width = 270, height = 480;
        var films = FilmPlot.All;
        var wall = Kit.Grid("Films", 4, 320, 0).Fill();
        foreach (var film in films)
        {
            // Each film needs a texture of its own, since all of them play at once. The set draws
            // into it, and the icon on the wall shows the same texture.
            var picture = new Texture(width, height);
            Show(FilmSet.Build(film, picture));
            wall.Add(Kit.Icon(film.Name, "video").Set<Image>(i => (i.Sprite, i.Stretched) = (new(picture), true)));
        }
        Show(wall);
        Seconds = 2;
    }
}
