/*
 * Builds the page for the other edition and handles its button, which opens the address, closes
 * the page and then pays the present if the saved state is not yet 1.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page that leads to the other edition. Only the first visit brings the present.</summary>
sealed class ArcadePanel : LinkScreen
{
    /// <summary>
    /// Build writes 500 and 25 again for the pictures, so change both places together.
    /// </summary>
    static List<RewardInfo> Rewards => RewardManager.Instance.GetRewards("coinx500", "badgex25");

    [Template("Ostrix/Prefabs/UI/Arcade/ArcadePanel")]
    static GameObject Build() => Panel<ArcadePanel>("homeArcade", "dice", "linkArcade", Kit.Row("Gifts", 30, Centre).With(
        Pages.Reward("coin", "500", 110), Pages.Reward("badge", "25", 110)));

    protected override void Follow()
    {
        Application.OpenLink(GameLinks.Of(GameLinks.Arcade));
        Close();
        if (ArcadeManager.Instance.GetRewardState == 1) return;
        // Set before the rewards are handed out, so a later visit stops at the check above.
        ArcadeManager.Instance.GetRewardState = 1;
        RewardManager.Instance.HandleRewards("Arcade_GetReward", Rewards, null);
    }
}
