/*
 * Plays through the sale of the cat and the dog, from the publisher's record that opens it to the
 * purchase and what remains of it after a restart. The tests start a zoo, usually hand over a
 * record with OpenTheSale, and then look at the shop page, the greetings or the player's animals.
 * State lives in the game's singletons, so the order matters: first the zoo, then the record, then
 * the page. Prices and items can be read only while the details page exists.
 */
using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>This sale is closed until the publisher opens it, and then follows these rules.</summary>
public class CatAndDogTests : RoadGame
{
    /// <summary>
    /// The same path serves to prove that the panel is absent and to touch its button. If the
    /// object gets another name, the touch in the purchase test fails, so the check for absence
    /// can't go on passing unnoticed.
    /// </summary>
    const string Panel = "Shop/Panel/Pages/Sheets/Animals/Goods/Viewport/Content/CatAndDog";

    static EpicAnimalManager Sale => EpicAnimalManager.Instance;
    static EconomyManager Economy => EconomyManager.Instance;

    /// <summary>
    /// The parameter is changed before OnCreate runs, so that the manager starts with the new
    /// record.
    /// </summary>
    internal static void OpenTheSale(string record = """{ "open": "on", "timeLimit": "7" }""")
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.EPIC_ANIMAL_DATA, record);
        Sale.OnCreate();
    }

    /// <summary>
    /// Hidden items are searched too, because an item that is no longer offered is switched off and
    /// the test still has to ask for its state. A product without an item ends in a null reference,
    /// which fails the test.
    /// </summary>
    static GameObject Item(string product) =>
        Scene.First<EpicCatAndDogDetailsUI>()!.Object.All<EpicSelectItemUI>(hidden: true).Find(item => item.Object.Name == product)!.Object;
    static string Price(string product) => Item(product).Find("Price/Buy/Face/Label")!.Get<Text>()!.Value;

    /// <summary>As on a weekend of offers, which includes them also while their own sale is closed.</summary>
    static void SellForLess() => SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(new()
    {
        event_type = "normal", start_time = "2026-01-01 00", end_time = "2026-01-20 00",
        package_list = [new() { item_series_id = "iap_cat_noads_sale" }, new() { item_series_id = "iap_dogcat_noads_sale" }],
    });

    [Theory]
    [InlineData(null), InlineData(""), InlineData("{ no record"), InlineData("""{ "open": "yes", "timeLimit": 15 }""")]
    public void Closed_it_leaves_no_trace(string? record)
    {
        // With null no record is sent at all. The other cases send an empty one, one that can't be
        // parsed, and one that says "yes" where the opening record says "on".
        OpenTheZoo();
        if (record is not null) OpenTheSale(record);
        SellForLess();
        Hud.ShowShopAtPage(ShopUI.PageTarget.Animals, ignoreSales: false);
        Frames(40);
        Assert.Null(Hud.uiAnim!.Object.Find(Panel));
        Assert.False(Sale.IsEnable() || Sale.IsShowHomeUI() || SpecialOfferManager.Instance.IsOfferActive()
            || ZooManager.Instance.GetEpicRandomList().Contains("cat"));
        // These are all the other helpers.
        foreach (string helper in (string[])["buffalo6", "zebra6", "reviveBird", "luckyLamb"]) Economy.PurchaseAnimal(helper, selectAnimal: false);
        // Once the other helpers are bought, only the cat and the dog are missing. Leaving them
        // out of the count gives true, counting them gives false.
        Assert.Equal((true, false), (Economy.IsUnlockAllEpicAnimal(ignoreRemoveAdIap: true), Economy.IsUnlockAllEpicAnimal(ignoreRemoveAdIap: false)));
    }

    /// <summary>In his first six days a player is shown no sales that he has not asked for.</summary>
    [Fact]
    public void They_greet_once_a_day_until_their_days_are_over()
    {
        OpenTheZoo("zoo");
        BadgeManager.Instance.Debug_SkipTutorial();
        OpenTheSale("""{ "open": "on", "timeLimit": 9 }""");
        // One count for each day. The record's limit of 9 ends the greetings after index 8, and
        // the first six days are silent, which leaves the indices 6, 7 and 8. Each of them holds 1
        // although there are two visits a day, so the second visit must stay without a greeting.
        int[] greetings = new int[11];
        for (int day = 0; day < greetings.Length; day++, Pass(TimeSpan.FromDays(1)))
            for (int visit = 0; visit < 2; visit++)
            {
                // A ride brings new greetings.
                ByName.Write(UIPopupManager.Instance, "hasGreeted", false);
                UIPopupManager.Instance.EnqueuePopupExecuteQueue(Sale.PopUpMainUI());
                UIPopupManager.Instance.ContinuePopupExecute();
                Frames(20);
                if (Scene.First<EpicCatAndDogDetailsUI>() is not { } page) continue;
                greetings[day]++;
                page.Close();
                // The next visit may only begin when this greeting is over, or its popup would
                // meet one that is still running.
                PlayUntil(static () => !UIPopupManager.Instance.IsGreeting, atMost: 5);
            }
        Assert.Equal([0, 0, 0, 0, 0, 0, 1, 1, 1, 0, 0], greetings);
    }

    [Fact]
    public void Who_buys_the_dog_is_offered_the_cat_alone()
    {
        OpenTheZoo();
        OpenTheSale();
        SellForLess();
        Hud.ShowShopAtPage(ShopUI.PageTarget.Animals, ignoreSales: true);
        Frames(40);
        Touch(Panel + "/Go");
        Frames(40);
        // The discounted offers are active here, yet the page has to show these prices. The pair
        // costs as much as the dog alone.
        Assert.Equal(("$1.99", "$2.99", "$2.99"), (Price("iap_cat_noads"), Price("iap_dog_noads"), Price("iap_dogcat_noads")));

        Tap(MiddleOf(Item("iap_dog_noads").Find("Price/Buy")!));
        Assert.IsType<PurchaseWindow>(PublisherLink.Publisher.Windows.Top).Pay();
        // The dog has to reach its enclosure without another touch, and by then the purchase must
        // have closed both the details page and the shop.
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!.epicEnclosure!.HasAnimal("dog"), atMost: 10);
        Assert.Equal((null, false), (Scene.First<EpicCatAndDogDetailsUI>(), Hud.shopUI!.Object.On));

        PlayUntil(static () => ZooAirshipManager.Instance.CanWelcome, atMost: 10);
        AnswerGreetings();
        Sale.ShowDetails();
        Frames(40);
        // The three items end differently: the cat keeps its price, the dog stays without one, and
        // the pair disappears as a whole.
        Assert.Equal((true, false, false), (Item("iap_cat_noads").Find("Price")!.On, Item("iap_dog_noads").Find("Price")!.On, Item("iap_dogcat_noads").On));
        NothingWentWrong();
    }

    /// <summary>An order can arrive when the dog is already there, or the pair was bought on another computer as well.</summary>
    [Fact]
    public void Both_are_the_one_that_is_missing_and_then_coins()
    {
        OpenTheZoo();
        // This call accepts the dog but must ignore an ordinary animal such as "zebra1", which is
        // why the zebra is still missing below.
        Economy.PurchaseRemoveAdAnimal("dog");
        Economy.PurchaseRemoveAdAnimal("zebra1");
        Assert.Equal((true, false, false),
            (Economy.IsUnlockEpicAnimalById("dog"), Economy.IsUnlockEpicAnimalById("cat"), ZooManager.Instance.HasAnimalById("zebra1")));

        int before = Economy.CurrentMoney;
        Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_dogcat_noads", OfferPackType.None, "Purchase", "test-1"));
        // The dog is there already, so the first order brings the cat and no coins. The second,
        // under another order number, finds both and has to pay in coins.
        Assert.Equal((true, true, before), (ZooManager.Instance.HasAnimalById("cat"), Economy.noAdCatAndDogPurchased.Value, Economy.CurrentMoney));
        Assert.True(PaymentManager.Instance.PurchaseSuccess("iap_dogcat_noads", OfferPackType.None, "Purchase", "test-2"));
        Assert.True(Economy.CurrentMoney > before);

        // The cat and the dog stay paid for, even if the animals are gone.
        foreach (string animal in (string[])["cat", "dog"]) ZooManager.Instance.RemoveAnimalDatabase(animal);
        // The purchase must be in storage before ComeBack starts the game again, because the last
        // check depends on what was saved.
        Cloud.Provider.Storage.Save();
        ComeBack();
        Assert.True(EpicAnimalManager.IsHasAllAnimal());
    }
}
