namespace Trovano;

/// <summary>Counts by name: how often something happened, or how much it brought.</summary>
sealed class Tally : SortedDictionary<string, long>
{
    public Tally() : base(StringComparer.Ordinal) { }

    public void Add(string what, int amount = 1)
    {
        TryGetValue(what, out long before);
        this[what] = before + amount;
    }
}
