using static Engine.Anchor;

namespace Trovano;

// Points that raise the regular airship by one level, regardless of that level's price and requirements.
public sealed partial class UnlockAreaManager
{
    const string PointButton = "UnlockPoint";

    CloudCurrencyInt? unlockPoint;
    CloudCurrencyInt Points => unlockPoint ??= new("UnlockAreaManager_unlockPoint");

    public bool HasUnlockPoint() => GetUnlockPointNum() > 0;
    public int GetUnlockPointNum() => Points.Value;

    /// <summary>Whether one more point could never be used, because the ship is fully grown or will be with the points that the player has.</summary>
    internal bool HasAllPoints => ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR) is { } ship
        && ship.GetAirshipUpgradeLevel() + GetUnlockPointNum() + 1 >= ship.GetAirshipMaxUpgradeLevel();

    public void AddUnlockPoint(int count) => Change(count);
    public void UseUnlockPointNum() => Change(-1);

    void Change(int by)
    {
        Points.Value += by;
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_UNLOCK_POINT);
    }

    /// <summary>Shows the button for points in place of the one for coins, as long as the player has a point.</summary>
    /// <param name="payload">If it is true, the button flashes.</param>
    public void RefreshUnlockPoint(object? payload, GameObject holder, GameObject upgradeButton, bool isMaxLevel)
    {
        bool usable = HasUnlockPoint() && !isMaxLevel;
        var button = holder.Find(PointButton);
        if (button is null && usable) holder.Add(button = BuildButton(upgradeButton));
        button?.On = usable;
        upgradeButton.On = !usable && !isMaxLevel;
        if (button is not { On: true }) return;
        button.Find("Count")!.GetInChildren<Text>(hidden: true)!.Value = "x" + GetUnlockPointNum();
        if (payload is OstrixAny<bool> { Value: true }) Helper2D.Flash(button.Get<Button>()!);
    }

    static GameObject BuildButton(GameObject inPlaceOf)
    {
        var button = Kit.Button(PointButton, Hue.Gold, "", icon: "airship").Spends().Term("unlockPointUse").OnClick(static () => Instance.OnMapUpgradeClick());
        var (own, place) = (button.Rect, inPlaceOf.Rect);
        (own.AnchorMin, own.AnchorMax, own.Pivot, own.AnchoredPosition, own.SizeDelta) =
            (place.AnchorMin, place.AnchorMax, place.Pivot, place.AnchoredPosition, place.SizeDelta);
        return button.With(Kit.Badge("", "Count").At(TopRight, 10, 10));
    }

    void OnMapUpgradeClick()
    {
        if (!HasUnlockPoint()
            || ZooAirshipUpgradeManager.Instance.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerRegular>(ZooAirshipType.REGULAR) is not { } ship) return;
        ship.UpgradeShip(usePoint: true);
    }
}
