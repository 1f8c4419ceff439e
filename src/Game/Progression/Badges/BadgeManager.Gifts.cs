namespace Trovano;

// Badges that come with the levels of the airship and with products.
public sealed partial class BadgeManager
{
    /// <summary>Badges that came with new levels and that the player was not told about yet.</summary>
    public int MapUpdateRewardBadge { get; private set; }

    readonly Dictionary<(Area, int), CloudBool> paid = [];

    CloudBool Paid(Area area, int level) => paid.TryGetValue((area, level), out var flag)
        ? flag
        : paid[(area, level)] = new($"BadgeManager_map_{area}_{level}", false, PersistenceType.Highest);

    /// <summary>How many badges this level brings; 0 if they were given already.</summary>
    public int GetMapReward(Area area, int level) =>
        Array.Find(BadgeLevel.All, row => row.Area == area && row.Level == level) is { } row && !Paid(area, level).Value ? row.Badges : 0;

    /// <summary>Gives the badges of a level. Each level gives them only once.</summary>
    public void RewardByMapUnlock(Area area, int level)
    {
        if (!IsEnable() || GetMapReward(area, level) is not (> 0 and var count)) return;
        Paid(area, level).Value = true;
        MapUpdateRewardBadge += count;
        EarnBadge(count, ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_LEVEL_UP);
    }

    public int GetIapRewardAmount(string productId) => Array.Find(BadgeProduct.All, row => row.Product == productId)?.Badges ?? 0;
    /// <summary>How many badges a page shows with a product. None are shown before the player has learned about badges, but he gets them.</summary>
    internal int ShownWith(string productId) => IsEnable() && !DisableForTutorial() ? GetIapRewardAmount(productId) : 0;

    public void RewardByIap(string productId) => EarnBadge(GetIapRewardAmount(productId), ThinkingDataBadgeConstants.PK_CURRENCY_GET_TYPE_SHOP_BUY);

    /// <summary>Tells the player about new badges, after he has seen the new level.</summary>
    /// <param name="showGuide">False if the player is being led somewhere else.</param>
    public Steps ShowBadgeNoticeMapUpdate(bool showGuide)
    {
        int count = MapUpdateRewardBadge;
        MapUpdateRewardBadge = 0;
        return Announce(count, showGuide);
    }

    public void ShowRewardUI(int count, bool showGuide) => Run(Announce(count, showGuide));

    Steps Announce(int count, bool showGuide)
    {
        if (!IsEnable() || count == 0) yield break;
        var stage = RewardManager.Instance.ShowRewardUI([new() { Type = RewardType.Badge, GoodsId = "badge", rewardCount = count }]);
        while (stage is { Alive: true, Object.Shown: true }) yield return NextFrame;
        if (showGuide) ShowBadgeNoticeTutorial();
    }
}
