/*
 * Holds the words allowed in headings, moods and each kind of layer, and the generators by the
 * names of their layers. RecipeBook calls one of the checks for each line before it stores it; the
 * check picks the set of words and leaves the words and their values to Values.Check, which throws
 * at the first mistake.
 */
namespace Engine.Sound;

/// <summary>The words that recipes may use. Others are refused, because they would change nothing.</summary>
static class Vocabulary
{
    /// <summary>
    /// The blank before the closing quote matters: without it "rel" and "rep" would become one
    /// word.
    /// </summary>
    const string OfEveryLayer = "at len gain pan env shape lp hp bp q steep drive trem gust gustrate att rel " +
        "rep every jit gjit step fall pjit spread over crowd";
    const string OfUse = "at gain pan sound rep every jit gjit step fall pjit spread over crowd";

    static readonly HashSet<string> headings =
        [.. ("bus loud takes vary stereo room echo lp hp loop like mood speed inst ring fixed release part " +
            "switch near far duck usual").Split(' ')];

    static readonly HashSet<string> moods = [.. "pitch lift range speed tract rough breath bright tremble len".Split(' ')];

    public static readonly Dictionary<string, Generator> Generators = new()
    {
        ["tone"] = new Tone(), ["noise"] = new Hiss(), ["bar"] = new Bar(), ["drum"] = new Drum(),
        ["pluck"] = new Pluck(), ["reed"] = new Reed(), ["voice"] = new Throat(), ["bubble"] = new Bubble(),
    };

    /// <summary>
    /// Must stand below Generators, because static fields are filled from top to bottom. "use" and
    /// "turn" have no generator and get only their own words, so "lp" is refused in a "use" layer.
    /// </summary>
    static readonly Dictionary<string, HashSet<string>> layers = Generators
        .Select(g => (g.Key, Words: g.Value.Words + " " + OfEveryLayer))
        .Append(("use", OfUse)).Append(("turn", "by from to pitch gain"))
        .ToDictionary(l => l.Item1, l => l.Item2.Split(' ').ToHashSet());

    public static void CheckHeading(Entry entry) => Values.Check(entry, headings);
    public static void CheckMood(Entry entry)
    {
        Values.Check(entry, moods);
        foreach (string word in entry.Words) entry.Number(word, 0);
    }

    public static void CheckLayer(Entry entry)
    {
        if (!layers.TryGetValue(entry.Name, out var words)) throw entry.Unknown("layer", entry.Name, layers.Keys);
        Values.Check(entry, words);
    }
}
