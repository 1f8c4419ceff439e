namespace Trovano;

/// <summary>Worlds that the player can buy, win or try before the airship reaches them, and points that raise the ship by a level.</summary>
public sealed partial class UnlockAreaManager : Singleton<UnlockAreaManager>
{
    const string ProductPrefix = "iap_unlock_area_";

    static readonly Area[] inSpace = [Area.jurassic, Area.olympus, Area.insect, Area.greatwall];

    /// <summary>The worlds that the shop sells.</summary>
    internal static IReadOnlyList<Area> Sold => inSpace;

    /// <summary>Which worlds the player has bought or won. The ocean is never sold, but it can be won.</summary>
    readonly Dictionary<Area, CloudBool> bought =
        inSpace.Append(Area.ocean).ToDictionary(static area => area, static area => new CloudBool(ProductPrefix + area, false, PersistenceType.Highest));

    /// <summary>The world that was last opened since the game was started.</summary>
    public Area lastUnlockArea { get; private set; } = Area.None;

    public bool IsPurchasedUnlockArea(Area area) => bought.TryGetValue(area, out var flag) && flag.Value;

    // These worlds open the space ship, so the ocean is not among them.
    public bool IsPurchasedAnyArea() => Array.Exists(inSpace, static area => Instance.IsPurchasedUnlockArea(area));
    public bool IsTringAnyArea() => Array.Exists(inSpace, static area => TryManager.Instance.IsRewardTarget(area));

    /// <summary>The world in a product's id: jurassic for "iap_unlock_area_jurassic_discount".</summary>
    public Area GetAreaByPurchaseId(string id) =>
        id.StartsWith(ProductPrefix, StringComparison.Ordinal) && Enum.TryParse(id[ProductPrefix.Length..].Split('_')[0], out Area area) && Enum.IsDefined(area)
            ? area : Area.None;

    public bool IsUnlockOrPurchasedAllArea(IReadOnlyCollection<RewardInfo> rewards)
    {
        Area[] areas = [.. rewards.Select(static r => r.Type == RewardType.UnlockArea ? r.RewardArea : null).OfType<Area>()];
        return areas.Length > 0 && Array.TrueForAll(areas, area => IsPurchasedUnlockArea(area) || ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(area));
    }

    public void PurchaseSuccess(string productId)
    {
        var area = GetAreaByPurchaseId(productId);
        if (!bought.ContainsKey(area))
        {
            Log.Error($"The purchase {productId} opens no world");
            return;
        }
        PurchaseSuccessUnlockArea(area);
        TransitioToMap(area, null);
    }

    public void PurchaseSuccessUnlockArea(Area area)
    {
        if (!bought.TryGetValue(area, out var flag) || flag.Value) return;
        flag.Value = true;
        lastUnlockArea = area;
        Cloud.Provider.Storage.Save();
        // The new world's own notice comes only with the map, so this message tells the player at once.
        UIToast.ShowToast(Texts.Format("areaOpened", ZooAirshipUpgradeManager.Instance.GetAreaDesc(area)), 3);
        Report.Event(UnlockMapConstants.EVENT_UNLOCK_MAP, (UnlockMapConstants.EVENT_BUY_LABEL, area.ToString()));
        Report.Advertisers(UnlockMapConstants.APPFLYER_BUY_ANY_AREA);
        AchievementManager.Instance.CheckAchievement(AchievementType.UnlockMap, AchievementCheckModel.Create(area));
    }
}
