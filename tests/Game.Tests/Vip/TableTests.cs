/*
 * Feeds the game small tables of its own and checks how their rows become revives, coins and
 * prices. EnterWith puts a text under the path of a table and then enters the zoo, so the managers
 * read it when they begin.
 */
namespace Game.Tests.Vip;

/// <summary>The publisher may change these tables. The tests use values that the shipped ones do not contain.</summary>
public sealed class TableTests : FreshGame
{
    static readonly Dictionary<string, string> tables = [];

    /// <summary>
    /// Registered once for the class, but the dictionary is searched at each request, so a test can
    /// still add its table later. A path without an entry gives null.
    /// </summary>
    static TableTests() => Resources.Register(static path => tables.GetValueOrDefault(path));

    public override void Dispose()
    {
        // The dictionary is static and would carry a table over into the next test.
        tables.Clear();
        base.Dispose();
    }

    static void EnterWith(string table, string text)
    {
        tables["Ostrix/Config/" + table] = text;
        EnterTheZoo();
    }

    /// <summary>A last row without a line feed is ignored.</summary>
    [Theory]
    [InlineData(2, "Combine|1", "Combine|1"), InlineData(3, "Combine|1", "Combine|1", "Replace|3")]
    [InlineData(3, "Combine|1", "Replace|3", "Combine|1"), InlineData(3, "Replace|3", "Combine|1", "Combine|1")]
    public void Revives_of_all_cards_add_up_unless_one_replaces_them(int revives, params string[] cards)
    {
        EnterWith("Subscribe",
            "header\n" + string.Join('\n', cards.Append("Replace|9").Select(static (plus, i) => $"card{i},{i},,,true{new string(',', 18)}{plus},,,,,0")));
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, """{"subscribe": {"open": "on"}}""");
        for (int i = cards.Length; i >= 0; i--) Assert.Equal(i < cards.Length, SubscribeManager.Instance.UnlockSubscribeById($"card{i}"));
        Assert.Equal(revives, SubscribeManager.Instance.GetSubscribeAddValueByType(SubscribePlusType.ReviveEveryGame));
    }

    [Theory, InlineData(250, 200), InlineData(99, 0)]
    public void Coins_of_a_level_come_in_whole_hundreds(int written, int paid)
    {
        EnterWith("VipConfig", $"header\nvip1,1,,,0.99,0.99,6,,,coinx{written},,\n");
        Assert.Equal(paid, VipManager.Instance.vipDatas[0].GetCointValue());
    }

    [Theory]
    [InlineData("USD", "$4.99"), InlineData("CNY", "¥35"), InlineData("EUR", "EUR4.99")]
    public void A_level_costs_what_the_players_store_asks(string currency, string price)
    {
        // The first row names the currencies, the second their formats, the third the amounts. EUR
        // has no column, so its code is put before 4.99.
        EnterWith("VipExpConfig", "USD,CNY\n${0},¥{0}\n4.99,4.99,35\n");
        VipManager.Instance.vipExpData.SetCurrentCurrency(currency);
        Assert.Equal(price, VipManager.Instance.vipDatas[1].GetNeedToUnlockStr());
    }
}
