/*
 * Shows lifetime counters as a list with one row for each entry of a fixed table. Build creates
 * the rows and keeps their number texts, which stay empty until UpdateProgress reads the counters
 * and writes them.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>What the player has done over a lifetime.</summary>
public sealed class ProgressScreen : Component
{
    /// <summary>
    /// The order here is the order of the rows. A new entry gets its row and its number without
    /// other changes.
    /// </summary>
    static readonly (string Term, string Icon, Func<StatsManager, CloudInt> Count)[] lines =
    [
        ("progressEarned", "coin", static s => s.moneyEarned),
        ("progressJumpsLanded", "lasso", static s => s.jumpsLanded),
        ("progressCoinsCollected", "coinsPile", static s => s.coinsCollected),
        ("progressCratesSmashed", "chest", static s => s.cratesSmashed),
        ("progressObstaclesJumped", "rocket", static s => s.obstaclesJumped),
        ("progressObstaclesSmashed", "hammer", static s => s.obstaclesSmashed),
        ("progressAnimalsSmashed", "buffalo", static s => s.animalsSmashed),
        ("progressAnimalsEaten", "meat", static s => s.animalsEaten),
    ];

    public Text[] numbers = [];

    internal static GameObject Build()
    {
        var page = Kit.List("progress", 12).Fill(36, 78, 36, 60);
        var rows = page.Find("Viewport/Content")!;
        // Made from the table in its order, so numbers[i] belongs to lines[i], which
        // UpdateProgress relies on.
        page.Add<ProgressScreen>(p => p.numbers = [.. lines.Select(line => Line(rows, line.Term, line.Icon))]);
        return page;
    }

    static Text Line(GameObject rows, string term, string icon)
    {
        var number = Kit.Text("Number", "", Theme.Head.At(30), Right).At(Right, -22, 0, 150, 50);
        rows.Add(Kit.ListRow(term, icon, "", height: 104).Term(term).With(number));
        return number.Get<Text>()!;
    }

    public void UpdateProgress()
    {
        // The format groups the digits in the manner of the current culture, for example 12,345.
        for (int i = 0; i < lines.Length; i++) numbers[i].Write($"{lines[i].Count(StatsManager.Instance).Value:N0}");
    }
}
