/*
 * Each row of the table becomes a model whose texts are parsed once, when it is created. Get then
 * searches the parsed entries, while Check tests the table's rows for repeated ids, unknown
 * products and texts that cannot be parsed.
 */
namespace Trovano;

/// <summary>A subscription that the store knows, and what it adds to the game while it runs: "AddBreedingItem Combine 1".</summary>
public sealed record SubscribeModel(string Id, string[] Adds)
{
    const string Table = "Ostrix/Config/Subscribe";

    /// <summary>
    /// A text that cannot be parsed is dropped here without an error; Check is what reports it.
    /// </summary>
    readonly SubscribeAddModel[] added = [.. Adds.Select(SubscribeAddModel.Parse).OfType<SubscribeAddModel>()];

    public static SubscribeModel[] All => Content.Table<SubscribeModel>(Table);

    /// <summary>
    /// Null if nothing of this type is added. Of two entries with the same type only the first
    /// counts: Combine 1 before Combine 2 gives 1, not 3.
    /// </summary>
    public SubscribeAddModel? Get(SubscribePlusType type) => Array.Find(added, plus => plus.Type == type);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Table<SubscribeModel>(path);
        Content.RequireOnce(rows, static row => row.Id);
        foreach (var row in rows)
        {
            Content.Require("product", row.Id, ProductData.Ids, row);
            if (Array.Find(row.Adds, static text => SubscribeAddModel.Parse(text) is null) is { } wrong)
                throw Content.WrongText(row, wrong, $"\"{wrong}\" has to be what is added, how and how much, such as \"AddBreedingItem Combine 1\"");
        }
    }
}
