/*
 * Draws the player's current score as a share of the highest needScore, and sets a crown at each
 * rank's share of that same scale.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The player's points on the way to the season's last rank, with a mark for each rank.</summary>
static class SeasonBar
{
    public static GameObject Build(PVPManager races)
    {
        var ranks = races.seasonData.scoreRewards!;
        // Relies on the ascending order from PVPSeasonData.Arrive: if the last rank needs 900, one
        // at 450 stands at 0.5. Without ranks, 1 avoids a division by zero.
        float most = ranks.Count > 0 ? ranks[^1].needScore : 1;
        var bar = Kit.Bar("Bar", Math.Clamp(races.userData.currentScore / most, 0, 1), Hue.Gold, $"{races.userData.currentScore}").Wide(Bottom, 0, 34);
        foreach (var rank in ranks)
        {
            // Compares bestScore, not currentScore, so a crown once reached stays bright if the
            // score falls.
            var mark = Kit.Icon($"Rank{rank.needScore}", "crown", 44)
                .Set<Image>(i => (i.Sprite, i.Greyed) = (PVPUIController.GetRankSprite(rank.needScore), races.userData.bestScore >= rank.needScore ? 0 : 0.7f));
            var rect = mark.Rect;
            (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = (new(rank.needScore / most, 1), new(rank.needScore / most, 1), new(0.5f, 0.5f));
            rect.AnchoredPosition = new(0, 2);
            bar.Add(mark);
        }
        return Kit.Box("Bar").Fill().With(bar);
    }
}
