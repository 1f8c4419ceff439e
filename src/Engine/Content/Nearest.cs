namespace Engine;

/// <summary>Finds the right name that is most similar to a misspelt one.</summary>
public static class Nearest
{
    public static string? To(string wrong, IEnumerable<string> right) =>
        right.MinBy(name => (Distance(wrong.ToLowerInvariant(), name.ToLowerInvariant()), name), Comparer<(int, string)>.Default);

    /// <summary>The end of an error message: "; did you mean …?". Empty if there is no name to suggest.</summary>
    public static string Question(string wrong, IEnumerable<string> right) =>
        To(wrong, right) is { } name ? $"; did you mean \"{name}\"?" : "";

    /// <summary>The edit distance: how many letters have to be changed, added, removed or swapped to turn one name into the other.</summary>
    static int Distance(string a, string b)
    {
        var cost = new int[a.Length + 1, b.Length + 1];
        for (int i = 0; i <= a.Length; i++) cost[i, 0] = i;
        for (int j = 0; j <= b.Length; j++) cost[0, j] = j;
        for (int i = 1; i <= a.Length; i++)
            for (int j = 1; j <= b.Length; j++)
            {
                int change = a[i - 1] == b[j - 1] ? 0 : 1;
                int least = Math.Min(cost[i - 1, j - 1] + change, Math.Min(cost[i - 1, j], cost[i, j - 1]) + 1);
                if (i > 1 && j > 1 && a[i - 1] == b[j - 2] && a[i - 2] == b[j - 1]) least = Math.Min(least, cost[i - 2, j - 2] + 1);
                cost[i, j] = least;
            }
        return cost[a.Length, b.Length];
    }
}
