/*
 * Builds the object that carries the TabooManager and fills it from a JSON file that maps each
 * language to its words, which a content check also reads.
 */
namespace Trovano;

public sealed partial class TabooManager
{
    const string WordsFile = "Ostrix/Config/TabooWords.json";

    [Template("Ostrix/Prefabs/Manager/TabooManager")]
    static GameObject Build()
    {
        var template = new GameObject("TabooManager");
        template.Add<TabooManager>(taboo =>
        {
            // The words of all languages share one list. The longest comes first because Mask
            // takes its length from tabooWords[0].
            taboo.tabooWords = [.. Read(WordsFile).Values.SelectMany(static w => w).OrderByDescending(static w => w.Length)];
            taboo.replaceKey = "*";
        });
        return template;
    }

    static Dictionary<string, string[]> Read(string path) => Content.Read<Dictionary<string, string[]>>(path);

    /// <summary>A single letter would mask half of every message.</summary>
    [ContentCheck(WordsFile)]
    static void CheckWords(string path)
    {
        var words = Read(path);
        // An empty word is caught too, since only null means that none was found.
        foreach (var (language, list) in words)
            if (list.FirstOrDefault(static w => w.Length < 2) is { } letter)
                throw Content.Wrong(words, language, $"\"{letter}\" is no word");
    }
}
