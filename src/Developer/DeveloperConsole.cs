using static Engine.Anchor;

namespace Trovano;

/// <summary>All options on one page, with a search. F1 opens and closes it, and the game goes on behind it.</summary>
public sealed class DeveloperConsole : OstrixSingleton<DeveloperConsole>
{
    const int OverTheGame = 29000;
    const float RowHeight = 60, ControlWidth = 250, SecondsBetweenLooks = 0.5f;

    readonly List<(GameObject Row, Option Option, Action? Tell)> rows = [];
    GameObject page = null!, found = null!;
    double nextLook;

    /// <summary>Only a program that was built with the console ever calls this.</summary>
    public static void Begin() => Loop.Arriving += static () =>
    {
        if (Input.Take(Key.F1)) Instance.Toggle();
    };

    public override void OnCreate()
    {
        base.OnCreate();
        var canvas = Object.Add(new GameObject("Canvas") { Layer = Layers.UI });
        canvas.Add<Canvas>(static c => c.SortingOrder = OverTheGame);
        var search = Kit.Field("Search", "Search");
        search.Get<TextField>()!.Changed.Add(Search);
        found = Kit.List("Found", 6).Fill(12, 86, 12, 12);
        canvas.Add(page = Kit.Panel("DeveloperConsole", Look.Sheet).Fill(12, 12, 12, 12).With(search.Wide(Top, -12, 62, 12, 100), found,
            Kit.RoundButton("Close", Hue.Red, "close", 62).At(TopRight, -14, -12).OnClick(Toggle)));
        page.On = false;
        string category = "";
        foreach (var option in Option.All)
        {
            if (option.Category != category) found.Rows.Add(Kit.Text(category = option.Category, category, Theme.Head.At(28), Left).Sized(0, 44));
            found.Rows.Add(Row(option));
        }
    }

    internal void Toggle()
    {
        page.On = !page.On;
        UIEvents.Ask(this, page.On);
        Refresh();
    }

    public override void OnUpdate()
    {
        if (page.On && Time.Real >= nextLook) Refresh();
    }

    /// <summary>Values change while the page is open: many belong to a feature.</summary>
    void Refresh()
    {
        nextLook = Time.Real + SecondsBetweenLooks;
        foreach (var (row, _, tell) in rows)
            if (row.Shown) tell?.Invoke();
    }

    void Search(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var shown = new HashSet<string>();
        foreach (var (row, option, _) in rows)
        {
            row.On = words.All(word => $"{option.Category} {option.Name}".Contains(word, StringComparison.OrdinalIgnoreCase));
            if (row.On) shown.Add(option.Category);
        }
        foreach (var head in found.Rows.Children)
            if (head.Get<Text>() is not null) head.On = shown.Contains(head.Name);
    }

    GameObject Row(Option option)
    {
        if (option.IsAction)
        {
            var button = Kit.Button(option.Name, Hue.Green, option.Name, style: Theme.Label.At(24)).Sized(0, RowHeight).OnClick(option.Do);
            rows.Add((button, option, null));
            return button;
        }
        var (control, tell) = Control(option);
        var row = Kit.Box(option.Name).Sized(0, RowHeight).With(Kit.Text("Name", option.Name, Theme.Small, Left).Fill(8, 0, ControlWidth + 16, 0), control);
        rows.Add((row, option, tell));
        return row;
    }

    static (GameObject Control, Action Tell) Control(Option option)
    {
        if (!option.CanSet)
        {
            var shown = Kit.Text("Value", "", Theme.Small, Right).At(Right, -8, 0, ControlWidth, RowHeight);
            return (shown, () => shown.Get<Text>()!.Value = option.Text);
        }
        if (option.Kind == typeof(bool))
        {
            var toggle = Kit.Toggle("Value").At(Right, -8).Get<Toggle>()!;
            toggle.Changed.Add(on => option.Value = on);
            return (toggle.Object, () => toggle.SetSilently((bool)option.Value!));
        }
        var field = Kit.Field("Value").At(Right, -8, 0, ControlWidth, RowHeight - 6).Get<TextField>()!;
        field.Finished.Add(text =>
        {
            if (option.Range is { } range && double.TryParse(text, System.Globalization.CultureInfo.InvariantCulture, out double number)) text = range.Nearest(number).ToString(System.Globalization.CultureInfo.InvariantCulture);
            if (!option.Take(text)) UIToast.ShowToast($"\"{text}\" is no {option.Kind.Name}", 1.5f);
            field.SetSilently(option.Text);
        });
        return (field.Object, () =>
        {
            if (field.Caret is not { Object.On: true }) field.SetSilently(option.Text);
        });
    }
}
