namespace Publisher;

/// <summary>The player's best result on each leaderboard. He has no rivals there but himself, because this computer knows nobody else.</summary>
public sealed class Leaderboards(LocalPublisher publisher)
{
    readonly Kept<SortedDictionary<string, long>> best = publisher.Keep<SortedDictionary<string, long>>("leaderboards.json");

    public long Best(string board) => best.Value.GetValueOrDefault(board);

    public void Submit(string board, long score)
    {
        if (board.Length == 0 || score <= Best(board)) return;
        best.Value[board] = score;
        best.Save();
    }

    public void Open() => publisher.Windows.Show(new ListWindow(ListPage.Leaderboards,
        [.. best.Value.Select(entry => new ListRow(entry.Key, $"{entry.Value:N0}"))]));
}
