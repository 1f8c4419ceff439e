namespace Trovano;

public sealed partial class TabooManager
{
    [Template("Ostrix/Prefabs/Manager/TabooManager")]
    static GameObject Build()
    {
        var words = Content.Read<Dictionary<string, string[]>>("Ostrix/Config/TabooWords.json");
        var template = new GameObject("TabooManager");
        template.Add<TabooManager>(taboo =>
        {
            taboo.tabooWords = [.. words.Values.SelectMany(static w => w).OrderByDescending(static w => w.Length)];
            taboo.replaceKey = "*";
        });
        return template;
    }
}
