namespace Publisher;

/// <summary>A list of the publisher: achievements or best results.</summary>
public sealed class ListWindow(ListPage page, IReadOnlyList<ListRow> rows) : Window
{
    public ListPage Page => page;
    public IReadOnlyList<ListRow> Rows => rows;

    public void Leave() => Close();
}

public enum ListPage { Achievements, Leaderboards }

public readonly record struct ListRow(string Name, string Value);
