/*
 * Covers packs with several places, for each of which the player picks one thing. The constructor
 * puts Record into the publisher's parameters and lets the manager read it; tests that need other
 * contents change the parameter and call OnCreate again. From there they follow a choice through
 * the window, the stored text, the card in the shop and the purchase.
 */
using System.Text.Json.Nodes;
using Game.Tests.Road;

namespace Game.Tests.Offers;

/// <summary>Packs whose contents the player chooses himself.</summary>
public class OwnPackTests : RoadGame
{
    /// <summary>
    /// Commas separate the places and bars the choices within a place, so the first pack has three
    /// places with two, one and two choices. The third item lacks a product id. PaidForTests sells
    /// these packs too, and a test below replaces part of this text literally.
    /// </summary>
    internal const string Record = """
        { "open": "on", "start_time": "20200101", "end_time": "20990101", "items": [
          { "product_id": "iap_custom_package_1", "limit": 1, "fixed_reward": "coinx100", "availables": "badgex3|badgex5,diamondx4,badgex7|diamondx9" },
          { "product_id": "iap_custom_package_2", "fixed_reward": "coinx200", "availables": "badgex3" }, { "product_id": "", "fixed_reward": "a", "availables": "b" }
        ] }
        """;

    static CustomPackageManager Packs => CustomPackageManager.Instance;

    public OwnPackTests()
    {
        OpenTheZoo();
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.CUSTOM_PACKAGE_DATA, Record);
        Packs.OnCreate();
    }

    /// <summary>
    /// An empty place is dropped, spaces are trimmed, and a choice written twice counts once. When
    /// no place is left there is no pack. The limit "ten" is not a number, so 100 applies.
    /// </summary>
    [Theory, InlineData("a|b,,c", "ab c"), InlineData("a| a |b", "ab"), InlineData(",|", null)]
    public void Each_place_has_its_own_choice(string written, string? places)
    {
        var pack = CustomPackageItemOnlineData.Create(new JsonObject
        {
            ["product_id"] = "p", ["limit"] = "ten", ["fixed_reward"] = "f", ["availables"] = written
        });
        Assert.Equal((places, places is null ? null : 100),
            (pack is null ? null : string.Join(' ', pack.availableRewards.Select(static place => string.Concat(place))), pack?.purchaseLimit));
    }

    /// <summary>A second touch removes a thing again, wherever it is.</summary>
    [Fact]
    public void Coins_may_fill_several_places_and_anything_else_only_one()
    {
        // Replace needs the exact text of the first pack. If Record is changed there, nothing is
        // replaced and the touches below no longer fit.
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.CUSTOM_PACKAGE_DATA,
            Record.Replace("badgex3|badgex5,diamondx4,badgex7|diamondx9", "coinx9|badgex3,coinx9|badgex3,badgex3"));
        Packs.OnCreate();
        Packs.Choose(Packs.GetItemOnlineData("iap_custom_package_1")!, 0);
        var window = Scene.First<CustomPackageSelectUI>()!;
        // Each touch builds on the one before: the coins take the first and then the second place,
        // the badges the third, and touching the badges again empties it.
        Assert.Equal(["coinx9||", "coinx9|coinx9|", "coinx9|coinx9|badgex3", "coinx9|coinx9|"],
            ((string[])["coinx9", "coinx9", "badgex3", "badgex3"]).Select(Touch));

        string Touch(string id)
        {
            window.Object.Find($"Panel/Candidates/{id}")!.Get<Button>()!.Click.Invoke();
            return string.Join('|', (string[])ByName.Read(window, "chosen")!);
        }
    }

    [Fact]
    public void What_was_chosen_is_kept_until_it_is_bought()
    {
        // The id with "_cn" leads to the same data as the one without, as the stored key shows.
        var data = Packs.GetItemData("iap_custom_package_2_cn")!;
        data.times = 2;
        data.items = ["A", "B"];
        Cloud.Provider.Storage.SaveToDisk();
        Frames(2);
        // The number of purchases comes first, then the chosen things. The key holds the end date,
        // so a sale with another end has a record of its own.
        Assert.Equal("2|A|B", DataManager.GetString("CustomPackage_20990101_iap_custom_package_2"));
        // A new object has only the stored text to read from. A place without a choice gives an
        // empty string, not an error.
        var again = new CustomPackageItemData("20990101", "iap_custom_package_2");
        Assert.Equal((2, "A", "B", ""), (again.times, again.GetItem(0), again.GetItem(1), again.GetItem(2)));
    }

    /// <summary>The player has no pen for lions yet, or has all of them, so there would be nothing to choose.</summary>
    [Fact]
    public void A_pack_that_cannot_be_filled_is_not_there()
    {
        const string lions = """{ "open": "on", "start_time": "20200101", "end_time": "20990101", "items": [{ "product_id": "iap_custom_package_1", "fixed_reward": "coinx100", "availables": "badgex3,lion5" }] }""";
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.CUSTOM_PACKAGE_DATA, lions);
        // The second place offers nothing but lion5, so this one animal decides whether the pack
        // can be filled.
        Assert.Equal((0, false), Sold());
        ReadyZoo.Grow(8);
        ZooManager.Instance.AddDatabaseAnimal("lion0");
        Assert.Equal((1, true), Sold());
        ZooManager.Instance.AddDatabaseAnimal("lion5");
        Assert.Equal((0, false), Sold());

        static (int, bool) Sold()
        {
            Packs.OnCreate();
            return (Packs.OnSale.Count(), Packs.IsAnyAvailable);
        }
    }

    [Fact]
    public void A_pack_can_be_paid_when_all_its_places_are_filled_and_then_it_is_sold_out()
    {
        const string product = "iap_custom_package_1";
        Hud.ShowShopAtPage(ShopUI.PageTarget.Sales, ignoreSales: false);
        var data = Packs.GetItemData(product)!;
        // Button leaves its choice in the data, so the last call, with all three places filled,
        // sets what the purchase below delivers.
        Assert.Equal(("Choose", "Choose", "Price"), (Button(["badgex3"]), Button(["badgex3", "diamondx4"]), Button(["badgex3", "diamondx4", "badgex7"])));
        int badges = BadgeManager.Instance.Badges, diamonds = EvolutionManager.Instance.Diamond;
        PaymentManager.Instance.PurchaseSuccess(product, OfferPackType.None, "Editor", "");
        Assert.Equal((diamonds + 4, 1, 0), (EvolutionManager.Instance.Diamond, data.times, data.items.Count));
        // The chosen badges are 3 + 7 = 10.
        Assert.True(BadgeManager.Instance.Badges >= badges + 10);
        // The limit is 1, so one purchase makes the pack unavailable. It stays in the list but
        // moves to the end.
        Assert.Equal((false, product), (Packs.IsAvailable(product), Packs.OnSale.Last().productId));
        Assert.Equal("SoldOut", Button([]));

        string Button(string[] chosen)
        {
            data.items = chosen;
            var card = OwnPackCard.Build(Packs.GetItemOnlineData(product)!);
            // Single also checks that the card has exactly one of the three buttons.
            return ((string[])["Choose", "Price", "SoldOut"]).Single(name => card.Find(name) is not null);
        }
    }
}
