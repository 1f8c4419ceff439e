/*
 * Turns table rows into the picture, title and description that a membership's page shows for each
 * thing it gives. The end of the title's text id selects the effect, and the number comes from the
 * membership passed in, so memberships with the same reward type can share a row. The content
 * check compares rows and memberships in both directions.
 */
namespace Trovano;

/// <summary>
/// One thing that a membership gives, as its page shows it. The id of its text begins with "club"; the number in it comes from the membership.
/// </summary>
public sealed record SubscribeRewardItemData([Filled] string RewardType, string Icon, [Filled] string RewardTitle, [Filled] string RewardDescribe)
{
    const string Table = "Ostrix/Config/SubscribeRewardItemData", Beginning = "club", Animal = Beginning + "Animal";

    public static SubscribeRewardItemData[] All => [.. ConfigTable.Rows<SubscribeRewardItemData>(Table)];

    public Sprite? Picture => Resources.Load<Sprite>("Ostrix/Textures/" + Icon);

    /// <summary>
    /// "clubCoinPackage" yields CoinPackage, while "clubAnimal" matches no effect and yields null,
    /// so its text gets no number. The slice relies on the prefix that Check demands.
    /// </summary>
    SubscribePlusType? Plus => Enum.TryParse(RewardTitle[Beginning.Length..], out SubscribePlusType type) ? type : null;

    public string Title(SubscribeModel card) => Texts.Format(RewardTitle, NumberOf(card));
    public string Describe(SubscribeModel card) => Texts.Format(RewardDescribe, NumberOf(card));

    /// <summary>
    /// Coins show the shop pack's current amount, with separators, rather than the effect's own
    /// value. Other numbers lose their sign: -20 is shown as "20", so the text itself has to say
    /// whether it is less or more.
    /// </summary>
    string NumberOf(SubscribeModel card) => Plus switch
    {
        SubscribePlusType.CoinPackage => $"{card.GetCoinPackValue():N0}",
        { } type when card.Get(type) is { } plus => $"{Math.Abs(plus.Value)}",
        _ => "",
    };

    /// <summary>Checks that the pages promise exactly what memberships add.</summary>
    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<SubscribeRewardItemData>(path);
        foreach (var row in rows)
        {
            Texts.Require(row.RewardTitle, row);
            Texts.Require(row.RewardDescribe, row);
            if (!row.RewardTitle.StartsWith(Beginning, StringComparison.Ordinal))
                throw Content.WrongText(row, row.RewardTitle, $"\"{row.RewardTitle}\" has to be \"{Beginning}\" and what it gives");
        }
        foreach (var card in SubscribeModel.All)
        {
            var told = rows.Where(row => row.RewardType == card.RewardType).ToArray();
            // An animal is not among the effects, so it joins the list by hand, and only for
            // memberships that lend one.
            string[] given = [.. card.Given.Select(static type => Beginning + type), .. card.BaseAnimalId == "" ? Array.Empty<string>() : [Animal]];
            foreach (var row in told) Content.Require("thing that " + card.Id + " gives", row.RewardTitle, given, row);
            // The loop above looks for rows without a gift, this for gifts without a row. No row
            // is to blame here, so the error names the last one.
            if (given.FirstOrDefault(one => !told.Any(row => row.RewardTitle == one)) is { } silent)
                throw Content.Wrong(rows[^1], "rewardTitle", $"{card.Id} gives \"{silent}\", and no row tells it");
        }
    }
}
