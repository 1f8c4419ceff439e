/*
 * Turns each row of the picture table into an object with an id, a flag and a price. ReadAll sends
 * the rows through Create and Init, and a row that Init refuses drops out without an error. The
 * price stays text until GetShopItem makes a shop item of it. Check tests the same table by its
 * own rules and throws at a wrong row.
 */
namespace Trovano;

/// <summary>A picture that players can choose for themselves.</summary>
public sealed class PVPAvatarData
{
    const string Table = "Ostrix/Config/PvPAvatarData";

    public string id = "", pay = "";
    public bool show;

    /// <summary>
    /// A null is not kept, so GetShopItem tries again at the next call, when there may be films.
    /// </summary>
    PVPOnlineData.PVPShopItem? shopItem;

    public bool IsFree => pay is "" or "0";

    public static List<PVPAvatarData> ReadAll() => [.. ConfigTable.Rows(Table).Select(Create).OfType<PVPAvatarData>()];

    public static PVPAvatarData? Create(string line)
    {
        var avatar = new PVPAvatarData();
        return avatar.Init(line) ? avatar : null;
    }

    public bool Init(string line)
    {
        // Fields after the third are ignored: "a,Yes,0" gives a shown, free picture, but "a,yes"
        // is refused.
        if (line.Split(',') is not [var name, var listed, var price, ..]) return false;
        (id, show, pay) = (name, listed.ToLowerInvariant() is "yes" or "on" or "true", price);
        return true;
    }

    /// <summary>The picture's price; null if it costs a film and there are no films.</summary>
    public PVPOnlineData.PVPShopItem? GetShopItem() => shopItem ??= PVPOnlineData.PVPShopItem.Create(id, pay);

    /// <param name="Pay">The price, written as in the shop of races: "rewardcoinx5", "badgex20", "ad|rewardcoinx5", "pvp_r450".</param>
    sealed record Row([Filled] string Id, string Show = "", string Pay = "");

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.Id);
        foreach (var row in rows)
        {
            if (Resources.Load<Sprite>(RewardManager.Icons + "PVP/" + row.Id) is null) throw Content.Wrong(row, "id", $"there is no picture \"{row.Id}\"");
            if (row.Pay is not ("" or "0")) PVPOnlineData.PVPShopItem.Require(row.Pay, row);
            // A price by rank ends in a score, so the prizes of ranks must also give this picture.
            if (row.Pay.StartsWith(PVPOnlineData.PVPShopItem.ByRank, StringComparison.Ordinal) && !PrizeChecks.Gives(row.Pay, row.Id))
                throw Content.Wrong(row, "pay", $"no rank that begins there gives \"{row.Id}\"");
        }
    }
}
