/*
 * Checks the tables of packs and contents and the publisher's sales against each other and against
 * the known products, rewards and texts. Each method takes the path of one kind of content and
 * looks up its ids in the others, so a new pack needs its entries in all of them.
 */
namespace Trovano;

static class OfferChecks
{
    const string Packs = OfferPacks.Packs, Contents = OfferPacks.Contents;

    /// <summary>A pack without contents would give nothing for the player's money. Only a single thing that costs less needs none.</summary>
    [ContentCheck(Packs + ".csv")]
    static void CheckPacks(string path)
    {
        var packs = Content.Table<OfferPackInfo.Row>(path);
        // Packs are looked up by this id and the first match wins, so a second row with the same
        // id would never be found.
        Content.RequireOnce(packs, static pack => pack.PurchaseId);
        foreach (var pack in packs)
        {
            if (!PurchaseRoutes.Claiming(pack.PurchaseId).Any(static route => route.IsOwned is not null))
                Content.Require("contents", pack.PurchaseId, ConfigTable.Ids(Contents), pack);
            // The game itself does not complain about an unknown mode: OfferPackInfo.Create turns
            // it into SaleMode.None.
            Content.Require("mode", pack.Mode, Enum.GetNames<SaleMode>(), pack);
            Content.Require("product", pack.PurchaseId, ProductData.Ids, pack);
            Content.Require("text", pack.TitleKey, Texts.Terms, pack);
        }
    }

    [ContentCheck(Contents + ".csv")]
    static void CheckContents(string path)
    {
        foreach (var row in Content.Table<OfferPacks.Row>(path))
        {
            Content.Require("product", row.PurchaseId, ProductData.Ids, row);
            // Covers the extra rewards too. When the packs are loaded, a reward that cannot be
            // created is left out silently.
            foreach (string reward in row.All) RewardChecks.Require(reward, row);
        }
    }

    /// <summary>The server reads its sales without checking them.</summary>
    [ContentCheck("Publisher/Offers.json")]
    static void CheckSales(string path)
    {
        var sales = Content.Read<ContentPart>(path);
        foreach (string kind in sales.Names)
            foreach (var sale in sales.Records(kind))
            {
                ParameterChecks.CheckTimes(sale);
                foreach (var package in sale.Records("package_list"))
                {
                    string product = package.Read("item_series_id", ""), usual = package.Read("client_iap_id", "");
                    if (package.Read("china", "") is { Length: > 0 } own) Content.Require("free product", own, [PaymentManager.FreeLink], package);
                    // Without a usual id, the product must itself be a row of the table of packs.
                    // With one, the pack is sold under another id, and both must be known
                    // products.
                    if (usual == "") Content.Require("pack", product, ConfigTable.Ids(Packs), package);
                    else foreach (string id in (string[])[product, usual]) Content.Require("product", id, ProductData.Ids, package);
                }
            }
    }
}
