using static Engine.Anchor;

namespace Trovano;

/// <summary>The console for developers: all options on one page, with a search. F1 opens and closes it, and the game goes on behind it.</summary>
public sealed class DeveloperConsole : OstrixSingleton<DeveloperConsole>
{
    const int OverTheGame = 29000;
    const float SecondsBetweenLooks = 0.5f;

    readonly List<OptionRow> rows = [];
    GameObject page = null!, found = null!;
    TextField search = null!;
    Text answer = null!;
    double nextLook;

    /// <summary>Called by the program for developers. The player's program does not contain the console.</summary>
    public static void Begin()
    {
        Application.IsForDevelopers = true;
        Loop.Arriving += static () =>
        {
            if (Input.Take(Key.F1)) Instance.Toggle();
        };
    }

    public override void OnCreate()
    {
        base.OnCreate();
        var canvas = Object.Add(new GameObject("Canvas") { Layer = Layers.UI });
        canvas.Add<Canvas>(static c => c.SortingOrder = OverTheGame);
        search = Kit.Field("Search", "Search").Get<TextField>()!;
        search.Changed.Add(Find);
        found = Kit.List("Found", 6).Fill(14, 88, 14, 56);
        var words = Kit.Text("Answer", "", Theme.Small, Left).Wide(Bottom, 10, 40, 24, 24);
        answer = words.Get<Text>()!;
        canvas.Add(page = Kit.Panel("DeveloperConsole", Look.Sheet).Fill(12, 12, 12, 12).With(search.Object.Wide(Top, -12, 62, 14, 100), found, words,
            Kit.RoundButton("Close", Hue.Red, "close", 62).At(TopRight, -14, -12).OnClick(Toggle)));
        page.On = false;
        string category = "";
        foreach (var option in Option.All)
        {
            if (option.Category != category) found.Rows.Add(Kit.Text(category = option.Category, category, Theme.Head.At(28), Left).Sized(0, 44));
            var row = new OptionRow(option, Answer);
            rows.Add(row);
            found.Rows.Add(row.Object);
        }
    }

    /// <summary>Closes the console. Options that open something in the game call it, so that it can be seen.</summary>
    internal static void Close()
    {
        if (Instance.page.On) Instance.Toggle();
    }

    internal void Toggle()
    {
        page.On = !page.On;
        UIEvents.Ask(this, page.On);
        answer.Value = "";
        Refresh();
    }

    public override void OnUpdate()
    {
        if (page.On && Time.Real >= nextLook) Refresh();
    }

    /// <summary>
    /// Shows the current values. They can change while the page is open, and many belong to a feature that exists only once the zoo is there.
    /// </summary>
    void Refresh()
    {
        nextLook = Time.Real + SecondsBetweenLooks;
        if (GM.Existing is null) return;
        foreach (var row in rows)
            if (row.Object.Shown) row.Look();
    }

    void Answer(Option option, string? trouble)
    {
        answer.Value = trouble ?? (option.IsAction ? $"{option.Name}: done" : $"{option.Name} = {option.Text}");
        Refresh();
    }

    internal void Search(string text) => search.Value = text;

    void Find(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var shown = new HashSet<string>();
        foreach (var row in rows)
        {
            row.Object.On = words.All(word => $"{row.Option.Category} {row.Option.Name}".Contains(word, StringComparison.OrdinalIgnoreCase));
            if (row.Object.On) shown.Add(row.Option.Category);
        }
        foreach (var head in found.Rows.Children)
            if (head.Get<Text>() is not null) head.On = shown.Contains(head.Name);
        Refresh();
    }
}
