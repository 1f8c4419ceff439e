/*
 * Turns the rows of a config table into bundles of rewards. LoadConfig builds one bundle per
 * usable row, with Init filling its inner list from the row's columns. RechargeGiftManager finds a
 * bundle by its RewardId, asks Times for a copy with the published amount, and hands out what
 * Inner holds. The loaded bundles serve as templates, so amounts are set on copies.
 */
namespace Trovano;

/// <summary>Something that the extra gift may contain: one name for several things that are given together.</summary>
public sealed class RechargeGiftRewardInfo : RewardInfo
{
    internal const string Table = "Ostrix/Config/RechargeGiftData";

    readonly List<RewardInfo> _rewards = [];

    /// <summary>The things that are given.</summary>
    public IReadOnlyList<RewardInfo> Inner => _rewards;

    public bool IsNonConsumable() => Type is RewardType.Animal or RewardType.UnlockArea or RewardType.Hat or RewardType.Decoration;
    /// <summary>
    /// A bundle with nothing inside counts as owned, because TrueForAll is true for an empty list.
    /// </summary>
    public override bool IsOwn() => _rewards.TrueForAll(static reward => reward.IsOwn());

    public override int RewardCount
    {
        get => base.RewardCount;
        // Replaces each inner count and does not multiply it: 50 energy with an amount of 3
        // becomes 3 energy.
        set
        {
            base.RewardCount = value;
            foreach (var reward in _rewards) reward.RewardCount = value;
        }
    }

    public static List<RechargeGiftRewardInfo> LoadConfig() => [.. ConfigTable.Rows(Table).Select(CreateRewardInfo).OfType<RechargeGiftRewardInfo>()];

    /// <summary>Null for a line without enough columns, or without an id.</summary>
    public static RechargeGiftRewardInfo? CreateRewardInfo(string line)
    {
        var info = new RechargeGiftRewardInfo();
        // Sixteen commas separate seventeen columns, as many as Row has parameters.
        return line.Count(static letter => letter == ',') >= 16 && info.Init(line) ? info : null;
    }

    public override bool Init(string data)
    {
        if (Content.Row<Row>(data) is not { Id: not "" } row) return false;
        (RewardId, GoodsId, Type, rewardCount) = (row.Id, row.Id, RewardInfoUtils.ParseType(row.Type), row.Count);
        // Each id in these columns becomes one reward with a count of 1; ids for which Create
        // returns null are dropped.
        foreach (var (type, ids) in ((RewardType, string[]?)[])
            [(RewardType.Decoration, row.Decorations), (RewardType.Coin, row.Coins),
                (RewardType.Animal, row.Animals), (RewardType.Hat, row.Hats), (RewardType.UnlockArea, row.Areas)])
            _rewards.AddRange((ids ?? []).Where(static id => id != "").Select(id => Create(type, id, 1)).OfType<RewardInfo>());
        foreach (var (type, count) in ((RewardType, int)[])[(RewardType.Energy, row.Energy),
            (RewardType.UnlockPoint, row.UnlockPoints), (RewardType.BossPresent, row.BossPresents)])
            if (count > 0) _rewards.Add(new() { Type = type, GoodsId = type.ToString().ToLowerInvariant(), rewardCount = count });
        // Any text in this column gives exactly one badge; the text itself is not used.
        if (row.Badges != "") _rewards.Add(new() { Type = RewardType.Badge, GoodsId = "badge", rewardCount = 1 });
        return true;
    }

    /// <summary>A copy with an amount of its own, because two gifts may name the same row.</summary>
    public RechargeGiftRewardInfo Times(int count)
    {
        var copy = new RechargeGiftRewardInfo { RewardId = RewardId, GoodsId = GoodsId, Type = Type, rewardCount = rewardCount };
        // New inner objects are needed, since the setter below would otherwise change the counts
        // in the loaded table.
        copy._rewards.AddRange(_rewards.Select(static inner => new RewardInfo
        {
            Type = inner.Type, GoodsId = inner.GoodsId, rewardCount = inner.rewardCount, Radio = inner.Radio, Replacement = PackGoods.InPlaceOf(inner.Type),
        }));
        // Must follow the filling of the list, or the inner rewards would miss the amount. With 0
        // or less, the row's own counts stay.
        if (count > 0) copy.RewardCount = count;
        return copy;
    }

    internal sealed record Row([Filled] string Id, string Type, string Describe, int Count,
        string Icon = "", string NameKey = "", string Unused = "", string Enabled = "",
        string[]? Decorations = null, string[]? Coins = null, string[]? Animals = null, string[]? Hats = null,
        string[]? Areas = null, [Large] int Energy = 0, int UnlockPoints = 0, int BossPresents = 0, string Badges = "");

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        // The manager's lookup takes the first match, so a second row with the same id would never
        // be given.
        Content.RequireOnce(rows, static row => row.Id);
        foreach (var row in rows)
        {
            Content.Require("kind of reward", row.Type, Enum.GetNames<RewardType>(), row);
            // For example, "boxx10" is cut into "bo", "" and "10", so the row "box" would not be
            // found.
            if (row.Id.Contains('x')) throw Content.WrongText(row, row.Id, $"\"{row.Id}\" holds an x, at which the publisher's lists cut the number off");
        }
    }
}
