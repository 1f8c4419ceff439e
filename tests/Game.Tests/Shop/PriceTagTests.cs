/*
 * Walks through the places that sell something and gathers a Tag for each price that can be
 * pressed. Come starts the game for a store, a player and a day; Walk opens page after page and
 * returns to the zoo after each. The tests then compare the tags: one thing must not have two
 * prices, and whatever is paid for must raise at least one of the counts in Owned.
 */
using Game.Tests.China;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>Goes through all pages that sell something, as a player would, and looks at the prices there.</summary>
public sealed class PriceTagTests : ChinaGame
{
    /// <summary>The fourth weekend of a month, with offers, and the fifth, with a sale.</summary>
    static readonly DateTime offers = new(2026, 1, 24, 12, 0, 0, DateTimeKind.Utc), sale = new(2026, 1, 31, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Walk passes these buttons over, because they lead to something other than a place that
    /// sells.
    /// </summary>
    static readonly string[] leaveTheZoo = ["SwitchShip", "Settings", "Photo", "Visitors", "Map2"];

    /// <summary>
    /// Being a record, it compares by value, so a test can hold whole tags against expected ones.
    /// </summary>
    sealed record Tag(string Page, string Product, float Price);

    /// <summary>
    /// Chinese channels go in by another way than the others. The publisher's rules are set after
    /// the start and before the greetings are answered: no videos, no promotions.
    /// </summary>
    static void Come(string store, string? start, DateTime at)
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Channel = store, Calendar = at, IsThatDay = true, Start = start });
        if (OstrixLocalization.IsChinaChannel()) GoIn();
        else GoOnBoard(30);
        (Publisher.Rules.Videos, Publisher.Rules.Promotions, Publisher.Rules.PlayMoneyAMonth) = (false, [], 100_000);
        KnowBadges();
        AnswerGreetings();
    }

    static void OwnEverything()
    {
        // Must come first, or the unlocks below would reload the game in the middle of the work.
        CheatOptions.Current.DontReloadAfterUnlocks = true;
        foreach (var type in (ZooAirshipType[])[ZooAirshipType.REGULAR, ZooAirshipType.SPACE, ZooAirshipType.OCEAN])
            if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(type) is { } ship)
            {
                // The index counts from 0, so an airship with 5 areas gets 4. Only then is each
                // area raised to its own greatest level.
                ship.UnlockedAreaIdx.Value = ship.AreaCount - 1;
                for (int i = 0; i < ship.AreaCount; i++) ship.UpdateAreaLevel(i, ship.GetAreaMaxUpgradeLevel(ship.ConvertIndexToArea(i)));
            }
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta()) species.hasZooSlot.Value = true;
        foreach (var world in UnlockAreaManager.Sold) UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(world);
        var animals = AnimalManager.Instance;
        // Goes through the skins of the animals in worlds and of those that stand alone. What the
        // player has already is skipped, so that nothing is added twice.
        foreach (var skin in animals.WorldAnimalsMetas.SelectMany(static world => world.animalsMeta).Concat(animals.standaloneAnimalsMeta)
            .SelectMany(static species => species.animalVariantsMeta))
            if (!ZooManager.Instance.HasAnimalById(skin.id)) ZooManager.Instance.AddDatabaseAnimal(skin.id);
        EconomyManager.Instance.EnsurePurchaseAbilityUnlockConsistency();
        HatManager.Instance.UnlockAllHat();
        DecorationManager.Instance.UnlockAllDecoration();
        foreach (var lasso in LassoManager.Instance.AllLassoDatas) LassoManager.Instance.UnlockLasso(lasso);
        Cloud.Provider.Storage.Save();
    }

    static bool IsShopOpen => UIController.Instance.shopUI is { Alive: true, Object.On: true };

    /// <summary>
    /// Closes one thing in each round, for at most ten rounds, with six frames for it to vanish.
    /// The publisher's alert comes first, then the game's windows, and after them the shop, the
    /// trader and the other screens, so that what lies on top goes before what is below.
    /// </summary>
    static void BackToTheZoo()
    {
        for (int i = 0; i < 10 && (IsShopOpen || HudState() != "UI_zooOpen" || Scene.First<WindowScreen>() is not null || OstrixDialogUI.HasAnyDialog()); i++)
        {
            if (Publisher.Windows.Top is AlertWindow alert) alert.Press(0);
            else if (CloseOne()) { }
            else if (IsShopOpen) UIController.Instance.LeaveShop();
            else if (HudState() == "UI_trader") UIController.Instance.HideTrader();
            else if (HudState() != "UI_zooOpen")
            {
                UIController.Instance.LeaveTheMap();
                UIController.Instance.ShowZooUI();
            }
            Frames(6);
        }
    }

    /// <summary>
    /// A price counts only if it can be seen, names a product and has a button that can be pressed.
    /// A price of something already owned, with its button switched off, is therefore no tag.
    /// </summary>
    static IEnumerable<Tag> Visible(string page) =>
        from price in Scene.Root.All<ShopRefresh>()
        where price.Object.Shown && price.purchaseId != "" && price.buyButton is { Object.Shown: true, Interactable: true }
        select new Tag(page, price.purchaseId, price.productData!.price);

    /// <summary>All prices that the player can press now.</summary>
    static List<Tag> Walk()
    {
        var tags = new List<Tag>();
        // ignoreSales keeps the shop from opening the sales in place of the page asked for.
        foreach (var page in Enum.GetValues<ShopUI.PageTarget>())
            Look($"shop: {page}", () => UIController.Instance.ShowShopAtPage(page, ignoreSales: true));
        // The buttons are copied first, since a click may change which of them there are while the
        // loop runs.
        foreach (var button in HomeButtons.All.ToArray())
            if (!leaveTheZoo.Contains(button.Name) && button.Shown()) Look(button.Name, button.Click);
        // The golden pass has a window of its own, which is opened directly, and only while the
        // pass exists and is not yet bought.
        if (SpecialEventManager.Instance.GetEvent<SpecialEventBattlePass>() is { data.IsPurchased: false } pass)
            Look("golden pass", () => BattlePassBuyScreen.Open(pass.data));
        return tags;

        // Packs are shown one at a time, so after the first look it presses "Right" until that
        // arrow is gone and reads the prices each time. The return to the zoo at the end gives the
        // next look a clean start.
        void Look(string name, Action open)
        {
            open();
            Frames(10);
            tags.AddRange(Visible(name));
            while (Scene.First<PackWindow>()?.Object.FindDescendant("Right") is { Shown: true } next)
            {
                next.Get<Button>()!.Click.Invoke();
                Frames(5);
                tags.AddRange(Visible(name));
            }
            BackToTheZoo();
        }
    }

    /// <summary>The same thing has several ids, one for each of its prices.</summary>
    static string Thing(string product) =>
        PaymentManager.Instance.GetDiscountInfo(product) is { SameAs: not "", BringsMore: false } reduced ? reduced.SameAs : product;

    [Theory, InlineData("offers"), InlineData("sale")]
    public void One_thing_has_one_price_on_all_pages(string day)
    {
        Come("GooglePlay", "late", day == "sale" ? sale : offers);
        var worlds = MapDiscountManager.Instance;
        // Brings as many reductions as possible into play at once, as prices can only disagree
        // between pages where something is reduced: the discount on wished-for worlds, that of the
        // clan, and the offers or sale of the day.
        foreach (var world in UnlockAreaManager.Sold) worlds.SetWantMapName(world);
        worlds.IsPlayKTVideo = true;
        worlds.StartDicount(mayOpen: false);
        BuffManager.Instance.AddBuff(BuffType.ClanDiscount, SecondsIn.Day, 20);
        PVPManager.Instance.RequrestTourNamentData();
        Frames(120);
        var tags = Walk();
        // Without this, a walk that found nothing would pass the check below.
        Assert.True(tags.Count > 20);
        // Thing joins a reduced id with the usual one, unless the reduced product brings more and
        // is thus another thing. Where a group has two prices, all of its tags are listed, and the
        // failure names the pages and products.
        Assert.Empty(tags.GroupBy(static tag => Thing(tag.Product)).Where(static same => same.DistinctBy(static tag => tag.Price).Count() > 1)
            .SelectMany(static same => same));
    }

    /// <summary>The traveller's chest, which holds a stop too, costs 18 yuan on all days.</summary>
    [Fact]
    public void During_the_sale_the_airships_next_stop_costs_what_the_sale_asks()
    {
        Come("XIAOMI", "late", sale);
        BackToTheZoo();
        HomeButtons.All.Single(static button => button.Name == "NextStop").Click();
        Frames(10);
        // The comparison is of the whole list, so the stop must be the only price in that window,
        // at 12.
        Assert.Equal([new("next stop", "iap_sale_level", 12)], Visible("next stop"));
    }

    /// <summary>
    /// The same page is opened on the same day for both; only the progress of the player differs.
    /// </summary>
    [Theory, InlineData(null, false), InlineData("zoo", true)]
    public void The_goldfish_is_sold_to_whom_the_sea_is_open(string? player, bool isSold)
    {
        Come("GooglePlay", player, offers);
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Animals, ignoreSales: true);
        Frames(30);
        Assert.Equal(isSold, Visible("shop").Any(static tag => PaymentUtils.IsGoldFish(tag.Product)));
    }

    /// <summary>What can be paid for, beside the goods that are counted in all packs.</summary>
    static readonly (string Name, Func<long> Owned)[] possessions =
    [
        ("energy", static () => EnergyManager.Instance.Energy),
        ("helpers", static () => new[] { "iap_cash_cow", "iap_mission_mule", "iap_revive_bird", "iap_lucky_lamb", "iap_goldfish" }
            .Count(EconomyManager.Instance.IsUnlockEpicAnimal)),
        ("worlds", static () => UnlockAreaManager.Sold.Count(WorldManager.Instance.IsOwned)),
        ("lassos", static () => LassoManager.Instance.AllLassoDatas.Count(static lasso => lasso.IsUnlockLasso())),
        ("races", static () => PVPManager.Instance.data.PlayTimesLeft + PVPManager.Instance.data.PlayUnlimitTime / SecondsIn.Hour),
        ("tokens", static () => SpecialEventManager.Instance.Festival?.tokensCollected.Value ?? 0),
        ("memberships", static () => SubscribeModel.All.Count(SubscribeManager.IsPaidFor)),
        ("golden passes", static () => SpecialEventManager.Instance.events.OfType<SpecialEventBattlePass>().Count(static pass => pass.data.IsPurchased)),
        ("growth", static () => GrowthFundManager.Instance.IsPurchased ? 1 : 0),
        ("missions", static () => AdToIAP_ReplaceMission.Instance.ReplaceCount + AdToIAP_RefreshMission.Instance.RefreshCount),
        ("free animals", static () => !HomeButtons.All.Single(static button => button.Name == "Trader").Shown() ? 0
            : TraderManager.Instance.Wares.Count(static animal => !ZooManager.Instance.HasAnimal(animal)
                && TraderManagerChina.Instance.IsFreeBuyAnimalWithPurchaseId(TraderManager.ProductOf(animal)))),
    ];

    /// <summary>
    /// The order is fixed, counted goods first and possessions after them, so two results can be
    /// compared place by place. Each kind is a plain number of which more is better.
    /// </summary>
    static long[] Owned() => [.. CountedGoods.Now.Select(static count => (long)count), .. possessions.Select(static kind => kind.Owned())];

    [Theory]
    [InlineData("GooglePlay", "zoo"), InlineData("GooglePlay", "late"), InlineData("GooglePlay", "all")]
    [InlineData("XIAOMI", "zoo"), InlineData("XIAOMI", "late"), InlineData("XIAOMI", "all"), InlineData("CMMM", "late")]
    public void Nobody_is_asked_to_pay_for_what_brings_him_nothing(string store, string player)
    {
        // The player "all" is no saved game of its own: it begins as "late" and is then given
        // everything.
        Come(store, player == "all" ? "late" : player, offers);
        if (player == "all") OwnEverything();
        BackToTheZoo();
        var needless = new List<Tag>();
        // The walk is over before the first purchase. A product seen on several pages is bought
        // once.
        foreach (var tag in Walk().DistinctBy(static tag => tag.Product))
        {
            // An earlier purchase in this loop may have brought the same thing, and then it is no
            // longer for sale.
            if (PurchaseRoutes.IsOwned(tag.Product)) continue;
            var before = Owned();
            // Buys through the manager and not through the button, because the page of the price
            // has been left long ago.
            PaymentManager.Instance.Purchase(tag.Product, OfferPackType.None);
            PlayUntil(static () => Publisher.Windows.Top is PurchaseWindow, atMost: 2);
            Window<PurchaseWindow>().Pay();
            // Gives the delivery up to 600 frames and closes a window in every tenth, so that a
            // message waiting for an answer does not hold up the goods.
            for (int i = 0; i < 600 && Publisher.Store.Orders.Any(static order => order.Delivered is null); i++)
            {
                Loop.Frame();
                if (i % 10 == 9) CloseOne();
            }
            Frames(10);
            BackToTheZoo();
            // One kind that has grown is enough, even if another has fallen. Failures are gathered
            // rather than thrown, so one run names them all.
            if (!before.Zip(Owned()).Any(static kind => kind.Second > kind.First)) needless.Add(tag);
        }
        Assert.Empty(needless);
    }
}
