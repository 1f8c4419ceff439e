/*
 * Puts content through the same readers that the sound bank uses, so that a mistake ends in an
 * exception. Recipes are read into a book, the sounds they refer to are looked up, and those with
 * layers are cooked with the result thrown away. A score is prepared with the instruments alone,
 * and the mixer file is only read. RequireNamesOfTheGame is called with the names to allow.
 */
namespace Engine.Sound;

static class SoundChecks
{
    /// <summary>Checks one file of recipes. Recipes can use those of other files, so all files are read, but every word is checked only for this one.</summary>
    [ContentCheck("Sound/Recipes/*.txt")]
    static void Recipes(string path)
    {
        var book = new RecipeBook();
        foreach (string other in Content.Matching("Sound/Recipes/*.txt"))
            if (Path.GetFileName(other) != Path.GetFileName(path)) book.Add(other, Content.Text(other)!);
        // Taken before the checked file is added, so that Except(known) leaves only the names that
        // this file brings.
        var known = book.Names.ToHashSet();
        book.Add(path, Content.Text(path)!);
        var desk = ReadDesk();
        foreach (string name in book.Names.Except(known)) CheckSoundsNamed(book.Get(name), book);
        foreach (string name in book.Names.Except(known))
        {
            var recipe = book.Get(name);
            // Called only because it throws for a bus that the desk does not have.
            desk.Bus(recipe.Heading, recipe.Bus);
            if (recipe.Layers.Count > 0) Kitchen.Cook(book, name);
        }
    }

    static void CheckSoundsNamed(Recipe recipe, RecipeBook book)
    {
        foreach (var layer in recipe.Layers.Where(layer => layer.Name == "use"))
            foreach (string sound in layer.Text("sound", "").Split('|')) book.Require(sound, layer);
        // "Small:CrowdSmall" has two parts, and the second must be in the book. "Small" alone has
        // one part and is refused.
        foreach (string state in recipe.Heading.Text("switch", "").Split(',', StringSplitOptions.RemoveEmptyEntries))
            if (state.Split(':') is [_, var sound]) book.Require(sound, recipe.Heading);
            else throw recipe.Heading.Wrong("switch", $"\"{state}\" is no state with its sound, like \"Small:CrowdSmall\"");
    }

    public static void RequireNamesOfTheGame(string path, IReadOnlySet<string> names)
    {
        foreach (var (line, text, _) in Entry.Lines(Content.Text(path)!))
        {
            var entry = new Entry(path, line, text);
            // An entry without "switch" gives no states, and OfType below drops a missing "by".
            var states = entry["switch"]?.Split(',').Select(state => state.Split(':')[0]) ?? [];
            foreach (string name in states.Append(entry["by"]).OfType<string>())
                if (!names.Contains(name)) throw entry.Wrong($"the game sets no \"{name}\"{Nearest.Question(name, names)}");
        }
    }

    [ContentCheck("Sound/Music/*.txt")]
    static void Music(string path)
    {
        var book = new RecipeBook();
        book.Add("instruments.txt", Content.Text("Sound/Recipes/instruments")!);
        new Repertoire(book, ReadDesk()).Prepare(ScoreReader.Read(path, Content.Text(path)!));
    }

    [ContentCheck("Sound/Mixer.txt")]
    static void Mixer(string path) => Desk.Read(path, Content.Text(path)!);

    static Desk ReadDesk() => Desk.Read("Sound/Mixer.txt", Content.Text("Sound/Mixer.txt")!);
}
