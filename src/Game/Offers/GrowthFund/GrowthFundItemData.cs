namespace Trovano;

/// <summary>A step of the growth fund: what it pays when the ship has reached a level.</summary>
public sealed class GrowthFundItemData(int level, string rewardid)
{
    const string Table = "Ostrix/Config/GrowthFundConfig", MapTrial = "chooseMapTrial", Unicorn = "unicorn";

    /// <summary>The worlds of which the player can choose one to try.</summary>
    public static readonly Area[] TryMaps = [Area.jurassic, Area.olympus, Area.insect, Area.greatwall];

    readonly CloudBool isGet = new($"GrowthFund_IsGet_Level_{level}_id_{rewardid}", false, PersistenceType.HighestAndLatest);
    readonly ShownGifts gifts = new($"GrowthFund_Gift_Level_{level}");

    public int level { get; } = level;
    public string rewardid { get; } = rewardid;
    public bool IsGet => isGet.Value;
    public bool IsMapTrial => rewardid.Contains("Map", StringComparison.Ordinal);

    public static GrowthFundItemData[] LoadConfig() => [.. ConfigTable.Rows(Table).Select(Create).OfType<GrowthFundItemData>()];

    /// <summary>Null for a line without a level or a reward.</summary>
    public static GrowthFundItemData? Create(string line) =>
        Content.Row<Row>(line) is { } row && int.TryParse(row.Level, out int level) ? new(level, row.RewardId) : null;

    /// <summary>True if this step has nothing to give, because all of those worlds are open.</summary>
    public bool IsPointless => IsMapTrial && Array.TrueForAll(TryMaps, ZooAirshipUpgradeManager.Instance.IsAreaUnlocked);

    /// <summary>True while the player has paid for the unicorn. Her days from the fund would be over before his week is, so they wait for its end.</summary>
    public bool Waits => rewardid.Contains(Unicorn, StringComparison.Ordinal) && SubscribeManager.Instance.SecondsOf(Unicorn) > 0;

    public bool IsShown => !IsPointless && !Waits;

    public void ForceGet()
    {
        isGet.Value = true;
        HomeButtons.Refresh();
    }

    /// <summary>What the player gets, or what he got; null for a step that lets him choose.</summary>
    public RewardInfo? Reward => IsMapTrial ? null : gifts.Of(rewardid, PackGoods.OrInPlaceOf(rewardid), IsGet);

    /// <summary>Takes the reward of a step that leaves no choice. The caller has to give it in the same frame.</summary>
    public RewardInfo Take()
    {
        Get(rewardid.Contains("try", StringComparison.Ordinal) ? "_b" : "");
        return gifts.Take(rewardid, PackGoods.OrInPlaceOf(rewardid))!;
    }

    /// <summary>Marks the step as taken. The caller has to give its reward in the same frame.</summary>
    public void Get(string analyticValue = "")
    {
        ForceGet();
        if (analyticValue == "" && level is 5 or 15 or 25) analyticValue = "_a";
        Report.Event(SwrveGrowthFundConstants.EVENT_GROWTHFUND, (SwrveGrowthFundConstants.PK_GROWTHFUND_REWARD, $"level{level}{analyticValue}"));
    }

    sealed record Row([Filled] string Level, [Filled] string RewardId);

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        foreach (var row in Content.Lines<Row>(path))
        {
            if (!int.TryParse(row.Level, out _)) throw Content.WrongText(row, row.Level, $"\"{row.Level}\" is no level");
            if (row.RewardId != MapTrial) RewardChecks.Require(row.RewardId, row);
        }
    }
}
