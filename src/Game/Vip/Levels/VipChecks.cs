/*
 * Stops at the first wrong row of the price table or the table of VIP levels by throwing an error
 * that points to it. Each check is bound to its csv by ContentCheck, and the two share no state.
 * Amounts first makes sure that its numbers can be read, and only then compares them with product
 * prices. Levels holds each row against its place, the row before it and the known guests and
 * hats.
 */
using System.Globalization;

namespace Trovano;

/// <summary>
/// Checks the tables of VIP. A level with a misspelt gift would give less, and a price without its amount in yuan would be a seventh of it, without
/// any error.
/// </summary>
static class VipChecks
{
    sealed record Amount([Filled] string USD, [Filled] string CNY);

    [ContentCheck(PriceTable.Table + ".csv")]
    static void Amounts(string path)
    {
        var rows = Content.Table<Amount>(path)[1..];
        foreach (var row in rows)
            foreach (string amount in (string[])[row.USD, row.CNY])
                if (!float.TryParse(amount, CultureInfo.InvariantCulture, out _))
                    throw Content.WrongText(row, amount, $"\"{amount}\" is no amount of money; write it like \"4.99\"");
        // Prices match by exact float value, so a product at 4.99 needs a row whose USD reads as
        // 4.99. Parse cannot fail here, because the loop above has tried each amount.
        foreach (float price in ProductData.Prices.Except(rows.Select(static row => float.Parse(row.USD, CultureInfo.InvariantCulture))))
            throw Content.Wrong(rows[^1], "USD", $"a product costs {price.ToString(CultureInfo.InvariantCulture)}, and no row says how much that is in yuan");
    }

    [ContentCheck(VipData.Table + ".csv")]
    static void Levels(string path)
    {
        var rows = Content.Lines<VipData>(path);
        string[] hats = [.. HatEntry.ReadAll().Select(static hat => hat.Name)], guests = [.. NamedSkins.Of(GenusName.vip).Select(static guest => guest.Name)];
        foreach (var (place, row) in rows.Index())
        {
            // VipUserData keeps the last unlocked level in table order, so the order matters.
            // Places start at 0: the third row has place 2 and must be level 3.
            if (row.VipLevel != place + 1) throw Content.Wrong(row, "vipLevel", $"levels count upwards from 1, and this is number {place + 1}");
            if (place > 0 && row.ArrivePriceGP <= rows[place - 1].ArrivePriceGP)
                throw Content.Wrong(row, "arrivePriceGP", "a higher level costs more than the one below it");
            RewardChecks.Require(row.CoinReward, row);
            foreach (string guest in row.AnimalRewards ?? []) Content.Require("guest of honour", guest, guests, row);
            // VipData.Hats silently drops a name without an index, so a misspelt hat has to be
            // caught here.
            foreach (string hat in row.HatRewards ?? []) Content.Require("hat", hat, hats, row);
        }
    }
}
