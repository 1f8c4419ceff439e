namespace Trovano;

/// <summary>The tag "+ 10" on a level of the map or on a product that brings badges.</summary>
public sealed class BadgeOnUI : Component
{
    public void SetupMap(Area area, int areaLevel, bool animate)
    {
        Show(BadgeManager.Instance.GetMapReward(area, areaLevel));
        if (animate && Object.On && Get<Entrance>() is null) Object.Add<Entrance>();
    }

    public void SetupIAP(string productId) => Show(BadgeManager.Instance.GetIapRewardAmount(productId));

    void Show(int badges)
    {
        Object.On = badges > 0 && BadgeManager.Instance.IsEnable() && !BadgeManager.Instance.DisableForTutorial();
        if (Object.On && Object.GetInChildren<Text>(hidden: true) is { } text) text.Value = "+" + badges;
    }
}
