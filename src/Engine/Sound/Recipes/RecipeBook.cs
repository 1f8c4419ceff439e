/*
 * Reads recipe text into headings, layers and moods, and hands out recipes merged with their
 * parents. Add only stores and checks the lines; the names behind "like" and "mood" are looked up
 * when Get or MoodOf is called, so a child may be added before its parent. Get keeps each merged
 * recipe in a second dictionary, so the merging is done once per name.
 */
namespace Engine.Sound;

/// <summary>All recipes by their names, and the moods that change them.</summary>
sealed class RecipeBook
{
    readonly Dictionary<string, Recipe> written = [];
    readonly Dictionary<string, Recipe> complete = [];
    readonly Dictionary<string, Entry> moods = [];

    public IEnumerable<string> Names => written.Keys;
    public bool Has(string name) => written.ContainsKey(name);

    public void Add(string file, string text)
    {
        List<Entry>? layers = null;
        Recipe? last = null;
        foreach (var (line, words, indented) in Entry.Lines(text))
        {
            var entry = new Entry(file, line, words);
            if (indented)
            {
                Vocabulary.CheckLayer(entry);
                if (last is null) throw entry.Wrong("a layer stands under the heading of its sound");
                // "with" makes a copy, so both the dictionary and last must take it. The copy has
                // the same list of layers, and layers after the turn still reach it.
                if (entry.Name == "turn") written[last.Name] = last = last with { Turn = entry };
                else layers!.Add(entry);
            }
            else if (entry.Name == "mood")
            {
                // Read again without its first word: "mood sad pitch=-2" becomes an entry named
                // "sad".
                var mood = new Entry(file, line, words["mood ".Length..]);
                Vocabulary.CheckMood(mood);
                // A later mood of the same name replaces the earlier one, while a second sound of
                // one name is refused.
                moods[mood.Name] = mood;
            }
            else
            {
                Vocabulary.CheckHeading(entry);
                if (written.ContainsKey(entry.Name)) throw entry.Wrong($"there is a sound {entry.Name} already");
                written[entry.Name] = last = new Recipe(entry, layers = []);
            }
        }
    }

    /// <summary>The complete recipe. With "like=" it has the layers of its parent, and also what its own heading leaves out.</summary>
    public Recipe Get(string name)
    {
        lock (complete)
        {
            if (complete.TryGetValue(name, out var known)) return known;
            var recipe = written[name];
            if (recipe.Heading["like"] is { } parentName)
            {
                Require(parentName, recipe.Heading);
                // The lock is held already, but the same thread may enter it again.
                var parent = Get(parentName);
                // Layers of the oldest ancestor come first: if A is like B and B is like C, A has
                // those of C, B, A.
                recipe = new Recipe(recipe.Heading.Over(parent.Heading), [.. parent.Layers, .. recipe.Layers], recipe.Turn ?? parent.Turn);
            }
            return complete[name] = recipe;
        }
    }

    public void Require(string sound, Entry where)
    {
        if (!Has(sound)) throw where.Unknown("sound", sound, written.Keys);
    }

    public Entry? MoodOf(Recipe recipe)
    {
        if (recipe.Heading["mood"] is not { } name) return null;
        return moods.GetValueOrDefault(name) ?? throw recipe.Heading.Unknown("mood", name, moods.Keys);
    }
}
