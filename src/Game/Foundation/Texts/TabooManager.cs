namespace Trovano;

/// <summary>Masks forbidden words in what players type for others to read.</summary>
public sealed class TabooManager : Singleton<TabooManager>
{
    const string WordsFile = "Ostrix/Config/TabooWords.json";

    /// <summary>The forbidden words, from the longest to the shortest: <see cref="Replace"/> cuts its mask down from one word to the next.</summary>
    public string[] tabooWords = [];

    /// <summary>Replaces each letter of a forbidden word. If this is empty the words are removed.</summary>
    public string replaceKey = "";

    string replaceFullStr = "";

    [Template("Ostrix/Prefabs/Manager/TabooManager")]
    static GameObject Build() => new GameObject("TabooManager").And<TabooManager>(static taboo =>
    {
        taboo.tabooWords = [.. Read(WordsFile).Values.SelectMany(static words => words).OrderByDescending(static word => word.Length)];
        taboo.replaceKey = "*";
    });

    static Dictionary<string, string[]> Read(string path) => Content.Read<Dictionary<string, string[]>>(path);

    /// <summary>Refuses single letters, because one would mask half of every message.</summary>
    [ContentCheck(WordsFile)]
    static void CheckWords(string path)
    {
        var words = Read(path);
        foreach (var (language, list) in words)
            if (list.FirstOrDefault(static w => w.Length < 2) is { } letter)
                throw Content.Wrong(words, language, $"\"{letter}\" is no word");
    }

    public string? Replace(string? src)
    {
        if (string.IsNullOrEmpty(src) || tabooWords.Length == 0) return src;
        string mask = Mask();
        foreach (string word in tabooWords)
        {
            if (word.Length == 0 || !src.Contains(word, StringComparison.OrdinalIgnoreCase)) continue;
            if (mask.Length > word.Length) mask = mask[..word.Length];
            src = src.Replace(word, mask, StringComparison.OrdinalIgnoreCase);
        }
        return src;
    }

    string Mask()
    {
        if (replaceKey.Length > 0)
            while (replaceFullStr.Length < tabooWords[0].Length) replaceFullStr += replaceKey;
        return replaceFullStr;
    }
}
