/*
 * Fills a window with one card per achievement each time it is enabled. OnEnable takes the rows
 * from AchievementManager and their counts and goals from AchievementCounts, sorts them, and
 * passes each to Card. Nothing refreshes the cards while the page stays open.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page with all achievements: first those that are reached, then the others, the nearest first.</summary>
sealed class AchievementPage : WindowScreen
{
    const float RowHeight = 138, Side = RowHeight - 30;

    GameObject rows = null!;

    [Template("Ostrix/Prefabs/UI/Achievements")]
    static GameObject Build() => Panel<AchievementPage>("homeAchievements", Hue.Gold, 660, 1060, static page =>
    [
        Kit.List("Rows", 12, Pages.NarrowestRow).Fill(24, 76, 24, 28).Is(out page.rows),
    ], isWide: true);

    /// <summary>
    /// IsReached is the first sort key, so a reached achievement stays on top even if its count has
    /// fallen below the goal since. Its card gets the goal as its count, which keeps the bar full:
    /// with a goal of 10 and a count of 7 it still shows 10 / 10.
    /// </summary>
    public override void OnEnable() => rows.Rows.Refill(AchievementManager.Instance.Achievements
        .Select(static row => (Row: row, Count: AchievementCounts.Of(row), Goal: AchievementCounts.GoalOf(row)))
        .OrderByDescending(static one => one.Row.IsReached).ThenByDescending(static one => MissionRow.Share(one.Count, one.Goal))
        .Select(static one => Card(one.Row, one.Row.IsReached ? one.Goal : one.Count, one.Goal)));

    static GameObject Card(Achievement row, int count, int goal)
    {
        var hue = row.IsReached ? Hue.Gold : (Hue?)null;
        return Kit.Panel(row.Id, Look.Card, hue, 24).AsRow(RowHeight).With(
            Kit.Panel("Picture", Look.Picture, hue).At(Left, 14, 0, Side, Side).With(Kit.Icon("Icon", row.Icon, Side * 0.74f).At(Centre)),
            Kit.Text("Name", row.Name, Theme.Head.At(27), Left).Wide(Top, -10, 36, Side + 30, row.IsReached ? 84 : 20),
            Kit.Text("What", row.What, Theme.Small, Left).Wide(Top, -48, 30, Side + 30, row.IsReached ? 84 : 20),
            Kit.Bar("Bar", MissionRow.Share(count, goal), row.IsReached ? Hue.Green : Hue.Blue, $"{Math.Min(count, goal):N0} / {goal:N0}")
                .Wide(Bottom, 14, 30, Side + 30, row.IsReached ? 84 : 20),
            row.IsReached ? Kit.Tick("Reached", 56).At(Right, -16) : null);
    }
}
