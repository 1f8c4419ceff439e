namespace Engine;

/// <summary>
/// Resolves "like" in content files: a panda's file says { "like": "bear" } and contains only what is different. Each inherited value still
/// knows the file where it stands.
/// </summary>
static class Likeness
{
    const string Like = "like";

    public static ContentValue Read(string file, Func<string, string> nameOf)
    {
        var chain = Chain(file, nameOf);
        for (int i = chain.Count - 2; i >= 0; i--) chain[i].Value.FillFrom(chain[i + 1].Value);
        return chain[0].Value;
    }

    public static IEnumerable<string> Files(string file, Func<string, string> nameOf) => Chain(file, nameOf).Select(link => link.File);

    static List<(string File, ContentValue Value)> Chain(string file, Func<string, string> nameOf)
    {
        var chain = new List<(string File, ContentValue Value)>();
        while (true)
        {
            var value = JsonFile.Parse(nameOf(file), File.ReadAllBytes(file));
            chain.Add((file, value));
            if (value.Field(Like) is not { } like) return chain;
            value.Fields.Remove(Like);
            string folder = Path.GetDirectoryName(file)!;
            file = Path.Combine(folder, like.Text + ".json");
            if (!File.Exists(file)) throw like.Wrong($"there is no \"{like.Text}\" to be like{Nearest.Question(like.Text, Directory.GetFiles(folder, "*.json").Select(f => Path.GetFileNameWithoutExtension(f)!))}");
            if (chain.Exists(link => link.File == file)) throw like.Wrong($"\"{like.Text}\" is like this one itself");
        }
    }
}
