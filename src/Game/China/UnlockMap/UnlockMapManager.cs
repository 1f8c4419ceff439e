namespace Trovano;

/// <summary>In China the player can buy the ship's next stop, without its price in coins and its requirements.</summary>
public sealed class UnlockMapManager : Singleton<UnlockMapManager>
{
    internal const string Product = "iap_unlock_map";

    /// <summary>A pack that holds a stop too, and costs less, goes before the stop alone.</summary>
    internal static string ForSale => Bargains.Of(Product) is var stop && GiftManager.Instance.GiftWithAStop(cheaperThan: stop) is { } gift ? gift.GiftId : stop;

    readonly GameWindow prompt = new("UnlockMapPrompt");

    static ZooAirshipUpgradeManager Ships => ZooAirshipUpgradeManager.Instance;
    static ZooAirshipUpgradeControllerRegular? Levels => Ships.GetActiveUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>();

    public override void OnCreate()
    {
        if (!OstrixLocalization.IsChinaChannel()) return;
        HomeButtons.Add(new("NextStop", HomePlace.HubYou, 6, "compass") { Shown = UnlockButtonActive, Click = OnUnlockMapClick });
    }

    static bool CheckShipMaxLevel() => Ships.GetRegularAirshipLevel() + 1 >= Ships.GetRegularAirshipMaxLevel();

    public static bool UnlockButtonActive() =>
        ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.REGULAR && !npsManager.Instance.IsActive && !CheckShipMaxLevel();

    void OnUnlockMapClick()
    {
        UIController.Instance.ShowLevelSelect();
        if (!UnlockAreaManager.Instance.HasUnlockPoint()) CheckShowPrompt();
        Report.Event(UnlockMapConstants.EVENT_UNLOCK_MAP);
    }

    /// <summary>If the player can't unlock the next stop by himself, this opens the offer to buy it and returns true.</summary>
    public bool CheckShowPrompt()
    {
        if (!OstrixLocalization.IsChinaChannel() || Levels is not { } levels
            || levels.GetNextUpgrade() is null || levels.IsCurrentUpgradeReady(hasMoneyAsWell: true))
            return false;
        if (Ships.ActiveUpgradeMap is { } map) map.scrollRect.VerticalPosition = Scroll(levels.AreaCount, levels.LastUnlockedAreaIdx);
        prompt.Open();
        return true;
    }

    /// <summary>The map's scroll position for the newest world; 0 is the lower end.</summary>
    internal static float Scroll(int areas, int newest) => Math.Clamp((1f / (areas - 1) + 0.05f) * (newest - 1), 0, 1);

    /// <summary>
    /// Moves the ship to its next stop at once. If no map is open, or after the last stop, the player gets a point that he can use for this later.
    /// </summary>
    public static bool UpgradeShip()
    {
        UnlockAreaManager.Instance.AddUnlockPoint(1);
        if (Ships.GetActiveUpgradeMapTyped<ZooAirshipUpgradeMapRegular>() is { Object.Shown: true } && Levels?.GetNextUpgrade() is not null)
            Levels.UpgradeShip(usePoint: true);
        else UIToast.ShowToast(Texts.Get("unlockMapKept"), 3);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_UNLOCK_MAP);
        return true;
    }
}
