/*
 * Sends each record in a publisher's file, by its key, to the check for its kind; a key without a
 * case passes unchecked. The checks take the ids out of the record's text and have them compared
 * with the game's own tables and lists, or hand them to RewardChecks. The record goes along with
 * each value.
 */
using Names = Trovano.OnlineParameConstants;

namespace Trovano;

/// <summary>
/// Checks the products and rewards in the publisher's records. The game ignores what it does not know, so a pack
/// with a slip in it would never appear.
/// </summary>
static class OnlineOfferChecks
{
    [ContentCheck("Publisher/Online/*.json")]
    static void Check(string path)
    {
        var parameters = Content.Read<ContentPart>(path);
        foreach (string key in parameters.Names)
            foreach (var record in parameters.HasRecord(key) ? parameters.Records(key) : [])
                switch (key)
                {
                    case Names.NEW_USER_GIFT:
                        foreach (var gift in record.Records("data"))
                            Content.Require("first gift", gift.Read("productId", ""),
                                Content.Read<NewUserGiftItemInfo[]>(NewUserGiftItemInfo.File).Select(static known => known.ProductId), gift);
                        break;
                    case Names.SPECIAL_SALE_DATA:
                        CheckStalls(record);
                        break;
                    case Names.RECHARGE_DATA:
                        // Cuts the entry at its first 'x': "badgex5" is looked up as "badge", and
                        // the amount is not checked.
                        foreach (string entry in record.Read<string[]>("data", []))
                            Content.Require("extra gift", entry.Split('x')[0], ConfigTable.Ids(RechargeGiftRewardInfo.Table), record);
                        break;
                    case Names.MEDIUM_EVENTS_DATA:
                        foreach (var goal in record.Records("events")) CheckGoal(goal);
                        break;
                    case Names.CUSTOM_PACKAGE_DATA:
                        foreach (var pack in record.Records("items")) CheckOwnPack(pack);
                        break;
                }
    }

    /// <summary>
    /// Compares both ways: the ids in the windows with the table, and the table with the ids of all
    /// windows together, so a product may be missing from one window if another has it. Without
    /// windows, the sale itself is passed instead.
    /// </summary>
    static void CheckStalls(ContentPart sale)
    {
        const string kind = "stall of the sale";
        string[] stalls = [.. ConfigTable.Ids(SpecialSaleData.Table)];
        ContentPart[] windows = [.. sale.Records("sale_info")];
        foreach (var window in windows)
            foreach (string id in window.Read<string[]>("ids", [])) Content.Require(kind, id, stalls, window);
        // An entry that is never used was probably forgotten.
        Content.RequireAll(kind, stalls, windows.SelectMany(static window => window.Read<string[]>("ids", [])), windows.FirstOrDefault() ?? sale);
    }

    static void CheckGoal(ContentPart goal)
    {
        // The added empty text makes sure that words[1] exists, even for a goal without '&'.
        string[] words = [.. goal.Read("event", "").Split('&'), ""];
        Content.Require("goal", words[0], ConfigTable.Ids(MediumEventsRow.Table), goal);
        // A whole number from 1 up passes; anything else, "0" too, has to be one of the three
        // names.
        if (!int.TryParse(words[1], out int many) || many < 1) Content.Require("pack of coins", words[1], ["few_coins", "pile_coins", "mountain_coins"], goal);
        foreach (string reward in goal.Read("rewards", "").Split('&', '|')) RewardChecks.Require(reward, goal);
    }

    static void CheckOwnPack(ContentPart pack)
    {
        Content.Require("product", pack.Read("product_id", ""), ProductData.Ids, pack);
        // The fixed reward is taken whole, as one id; the available ones are cut at ',' and '|'.
        foreach (string reward in (string[])[pack.Read("fixed_reward", ""), .. pack.Read("availables", "").Split(',', '|')]) RewardChecks.Require(reward, pack);
    }
}
