/*
 * Reads the publisher's rules, play limits and redeem codes, and throws an error that names the
 * faulty entry and how to write it. The ContentCheck attribute ties a method to its file. Values
 * are compared with the lists the game itself uses, such as promotions, product ids and text
 * pages, so a name that is removed there makes the check fail here.
 */
using Publisher;

namespace Trovano;

/// <summary>Checks the publisher's files strictly. When the game runs, the simulated publisher ignores mistakes in them, as a real one would.</summary>
static class PublisherChecks
{
    [ContentCheck("Publisher/Rules.json")]
    static void Rules(string path)
    {
        var rules = Content.Read<PublisherRules>(path);
        // Exactly two ASCII capitals pass: "US" does, while "us" and "USA" do not. Whether such a
        // country exists is not checked.
        if (rules.Country.Length != 2 || !rules.Country.All(char.IsAsciiLetterUpper))
            throw Content.Wrong(rules, "country", $"\"{rules.Country}\" is no country; write two capitals, like \"US\"");
        foreach (string server in (string[])[rules.GameServer, rules.GameServerForTests, rules.StoreHost, rules.ContentServer, rules.WelfareHost])
            CheckAddress(server, rules);
        // A promotion has to be the id of one of the game's promotion models.
        foreach (string product in rules.Promotions)
            Content.Require("promotion", product, PromotionIAPModel.All.Select(static model => model.promotionIapId), rules);
        string[] links =
        [
            rules.PolicyLink, rules.TermsLink, rules.ChildPrivacyLink, rules.PartnersLink,
            rules.ReviewLink, rules.CommunityLink, rules.MoreGamesLink, rules.AppRegistryLink, rules.ChannelAccount, .. rules.ChannelLinks.Values,
        ];
        // A link takes one of three forms: a web address, the name of a page inside the game, or
        // nothing. Anything that starts with "http" is judged as an address, so "httpx" fails
        // there and is not looked up as a page.
        foreach (string link in links)
            if (link.StartsWith("http", StringComparison.Ordinal)) CheckAddress(link, rules);
            else if (link != "") Content.Require("page", link, Pages(), rules);
    }

    static void CheckAddress(string address, PublisherRules rules)
    {
        if (address == "" || Uri.TryCreate(address, UriKind.Absolute, out var parsed) && parsed.Scheme is "http" or "https") return;
        throw Content.WrongText(rules, address, $"\"{address}\" is no address; write one like \"https://server.example/\"");
    }

    /// <summary>The pages that a link can name: "page:Terms" shows the text "pageTermsText".</summary>
    static IEnumerable<string> Pages() =>
        from term in Texts.Terms
        where term.StartsWith("page", StringComparison.Ordinal) && term.EndsWith("Text", StringComparison.Ordinal)
        select "page:" + term["page".Length..^"Text".Length];

    [ContentCheck("Publisher/PlayLimits.json")]
    static void Minors(string path)
    {
        var rules = Content.Read<MinorRules>(path);
        // The pattern wants exactly two numbers, the first at least 0 and the second at most 24.
        // [20, 21] and [0, 24] pass; [21, 20], [20, 20] and [20] fail.
        if (rules.Hours is not [>= 0 and var from, <= 24 and var to] || from >= to)
            throw Content.Wrong(rules, "hours", "the hours go from one to a later one, like [20, 21]");
        if (rules.Weekdays.Length == 0) throw Content.Wrong(rules, "weekdays", "there has to be a day on which minors may play, or they would wait for ever");
        foreach (string[] holiday in rules.Holidays)
        {
            // The parsed season is not needed. Parsing is the test, and its message is passed on
            // with the place of the mistake.
            try { Season.Parse(holiday); }
            catch (FormatException error) { throw Content.Wrong(rules, "holidays", error.Message); }
        }
        // The list is compared with a copy sorted by age: 0, 8, 16 matches its copy, while 0, 16,
        // 8 does not. A list that starts at 8 fails the first test.
        if (rules.Payments.FirstOrDefault() is not { Age: 0 } || !rules.Payments.SequenceEqual(rules.Payments.OrderBy(static rule => rule.Age)))
            throw Content.Wrong(rules, "payments", "the ages begin at 0 and grow");
    }

    [ContentCheck("Publisher/RedeemCodes.json")]
    static void Codes(string path)
    {
        foreach (var code in Content.Read<Dictionary<string, Publisher.RedeemCode>>(path).Values)
        {
            // A code may begin and end at the same moment, because only an earlier end is refused.
            if (code.Until < code.From) throw Content.Wrong(code, "until", $"the code ends before it begins; did you mean a day after {code.From:yyyy-MM-dd}?");
            foreach (string goods in code.China.Keys)
                if (!ExchangeGoods.Knows(goods))
                    throw Content.WrongText(code.China, goods,
                        $"nothing is called \"{goods}\" in the edition for China; write it like \"coin\" or \"kt_animal_zebra4\"");
            // Either list may be empty, as long as the other one has an entry.
            if (code.Rewards.Count + code.China.Count == 0)
                throw Content.Wrong(code, "rewards", "the code gives nothing; write its rewards like { \"coinx500\": 1 }");
            foreach (var (goods, count) in code.Rewards)
            {
                // The prefix "iap_" decides where a name is looked up: among the product ids, or
                // with the checks for ordinary rewards. In both cases the count has to be at least
                // 1 and at most Written.Usual.
                if (goods.StartsWith("iap_", StringComparison.Ordinal)) Content.Require("product", goods, ProductData.Ids, code.Rewards);
                else RewardChecks.Require(goods, code.Rewards);
                Content.RequireBetween(goods, count, 1, Written.Usual, code.Rewards);
            }
        }
    }
}
