namespace Trovano;

/// <summary>How often each thing happened, or how much came of it.</summary>
sealed class Tally : SortedDictionary<string, long>
{
    public Tally() : base(StringComparer.Ordinal) { }

    public void Add(string what, int amount = 1)
    {
        TryGetValue(what, out long before);
        this[what] = before + amount;
    }
}
