/*
 * Shows how many badges a map level or a product brings: Build makes the tag hidden, then SetupMap
 * or SetupIAP asks BadgeManager for the amount and lets Show decide whether the tag appears.
 */
namespace Trovano;

/// <summary>The tag "+ 10" on a level of the map, or on a product, that brings badges.</summary>
public sealed class BadgeOnUI : Component
{
    public static GameObject Build() => Kit.Panel("Badges", Look.Glass).Sized(116, 46).And<BadgeOnUI>().With(
        Kit.Icon("Icon", "badge", 58).At(Engine.Anchor.Left, -10), Kit.Text("Text", "", Theme.Number.At(27)).Fill(44, 0, 10, 0)).Hidden();

    public void SetupMap(Area area, int areaLevel, bool animate)
    {
        Show(BadgeManager.Instance.GetMapReward(area, areaLevel));
        // Show has to run first, since only a visible tag gets an Entrance; the null check keeps a
        // repeated call from adding a second one.
        if (animate && Object.On && Get<Entrance>() is null) Object.Add<Entrance>();
    }

    public void SetupIAP(string productId) => Show(BadgeManager.Instance.GetIapRewardAmount(productId));

    void Show(int badges)
    {
        Object.On = badges > 0 && BadgeManager.Instance.IsEnable() && !BadgeManager.Instance.DisableForTutorial();
        if (Object.On && Object.GetInChildren<Text>(hidden: true) is { } text) text.Value = "+" + badges;
    }
}
