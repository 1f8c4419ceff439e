/*
 * Asks the server for offers over many simulated days and checks when they run, for whom, and
 * under which product id. Two tests send signed requests through Ask and read the "code" of the
 * answer, where 0 means that there is an offer. The test for the edition for China builds an
 * OfferCalendar by itself, with a fixed date, and needs no Computer.
 */
using System.Text.Json.Nodes;

namespace Publisher.Tests.Services;

public class OfferTests
{
    /// <summary>New players see no offers in their first week.</summary>
    [Theory]
    [InlineData("getActiveEvent", 22), InlineData("getPermanentEvent", 1)]
    public void A_month_has_one_weekend_of_offers_and_none_in_the_first_days(string action, int earliest)
    {
        using var computer = new Computer();
        var days = new List<DateTime>();
        for (int day = 1; day <= 60; day++, computer.Pass(TimeSpan.FromDays(1).TotalSeconds))
        {
            if (Ask(computer, action)["code"]!.GetValue<int>() == 0) days.Add(computer.Publisher.Now);
        }
        Assert.NotEmpty(days);
        // The weekend begins on a Friday within seven days from the earliest, and its Sunday is
        // two days later, hence plus 8. With 22, the Friday is the 22nd to the 28th and the Sunday
        // at most the 30th.
        Assert.All(days,
            day => Assert.True(day.DayOfWeek is DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday && day.Day >= earliest && day.Day <= earliest + 8));
    }

    /// <summary>In that edition one pack of the chain is free, and the game has to know which one.</summary>
    [Theory]
    [InlineData(true, "pack_cn", "pack"), InlineData(false, "pack", null)]
    public void A_pack_may_have_another_id_in_the_edition_for_China(bool isChina, string sold, string? usual)
    {
        var sale = JsonNode.Parse("""{ "@when": ["day1", "day28"], "package_list": [{ "item_series_id": "pack", "china": "pack_cn" }] }""");
        var package = new OfferCalendar(new Dictionary<string, JsonNode?> { ["sale"] = sale }, isChina,
            static () => new(2026, 6, 5), static () => 9).Running("sale")!["package_list"]![0]!.AsObject();
        // In China the other id takes the place of the usual one, which moves to "client_iap_id".
        // The key "china" is gone in both editions.
        Assert.Equal((sold, usual, false), ((string?)package["item_series_id"], (string?)package["client_iap_id"], package.ContainsKey("china")));
    }

    [Fact]
    public void Some_offers_are_only_for_players_who_have_bought_before()
    {
        using var computer = new Computer();
        computer.Pass(TimeSpan.FromDays(8).TotalSeconds);
        while (Ask(computer, "getActiveEvent")["code"]!.GetValue<int>() != 0) computer.Pass(TimeSpan.FromDays(1).TotalSeconds);
        // Both questions are asked at the same moment of a running offer, so only the money spent
        // can make the difference.
        Assert.Equal((100, 0), (Code(0), Code(0.99)));

        int Code(double spent) => Ask(computer, "getVipEvent", new() { ["totalMoney"] = spent })["code"]!.GetValue<int>();
    }

    static JsonNode Ask(Computer computer, string action, JsonObject? data = null)
    {
        // The signature is made from the very text that is sent, so the body is written once and
        // used for both. A JsonObject can have only one parent, so callers must pass new data each
        // time.
        string body = new JsonObject { ["action"] = action, ["data"] = data ?? [] }.ToJsonString();
        return JsonNode.Parse(computer.Publisher.Server.Answer(body, computer.Publisher.Server.Sign(body)))!;
    }
}
