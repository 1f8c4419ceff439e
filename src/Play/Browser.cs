namespace Trovano;

/// <summary>
/// The browser of scenes. It has a list with a search, and shows the chosen scene with buttons for its steps and sliders for its numbers.
/// </summary>
sealed class Browser
{
    /// <summary>Wide, because some scenes are. Upright ones are shown in the middle.</summary>
    public static readonly (int Width, int Height) WindowSize = (1400, 800);

    const float RowHeight = 56;

    /// <summary>What to show after this frame.</summary>
    Action? next;

    string search = "";

    public Browser() => ShowList();

    /// <summary>Shows what was chosen. Called between two frames, because each scene begins in a new game, without anything of the one before.</summary>
    public void Watch()
    {
        // During a ride the interface is switched off, so there only the Tab key leads back to the list.
        var show = Input.KeyDown(Key.Tab) ? ShowList : next;
        next = null;
        show?.Invoke();
    }

    void ShowList()
    {
        Loop.Reset(Time.Calendar);
        Scene.Add<Camera>("sky");
        Scene.Add(Page().With(List()));
    }

    void Show(SceneEntry scene)
    {
        var stage = scene.Open();
        var back = Kit.Button("Scenes", Hue.Blue, "Scenes (Tab)").At(Anchor.BottomLeft, 12, 12, 240, 64).OnClick(() => next = ShowList);
        Scene.Add(Page().With(back, Controls(stage)));
    }

    static GameObject Page() => Kit.Box("browser").And<Canvas>(static c => c.SortingOrder = 100);

    GameObject List()
    {
        var found = Kit.List("Found", 6);
        var rows = found.Rows;
        foreach (var scene in Gallery.All)
            rows.With(Kit.Button(scene.Name, Hue.Pale, scene.Name, style: Theme.Small).Sized(0, RowHeight).OnClick(() => next = () => Show(scene)));
        Search(rows, search);
        var field = Kit.Field("Search", "Search", search);
        field.Get<TextField>()!.Changed.Add(text => Search(rows, text));
        return Kit.Panel("List", Look.Sheet).Fill(12, 12, 12, 12)
            .With(field.Wide(Anchor.Top, -12, 62, 12, 12), found.Fill(12, 86, 12, 12));
    }

    void Search(GameObject rows, string text)
    {
        search = text;
        var names = Gallery.Matching(text.Split(' ', StringSplitOptions.RemoveEmptyEntries)).Select(static scene => scene.Name).ToHashSet();
        foreach (var row in rows.Children) row.On = names.Contains(row.Name);
    }

    static GameObject Controls(Stage stage)
    {
        var column = Kit.Column("Controls", 8).At(Anchor.BottomRight, -12, 12, 260, 70 * (stage.Steps.Count + stage.Sliders.Count));
        foreach (var step in stage.Steps) column.With(Kit.Button(step.Label, Hue.Green, step.Label, style: Theme.Small).Sized(0, 60).OnClick(step.Do));
        foreach (var slider in stage.Sliders)
        {
            var bar = Kit.Slider(slider.Label, slider.Value, slider.Min, slider.Max);
            bar.Get<Slider>()!.Changed.Add(slider.Set);
            column.With(Kit.Box(slider.Label).Sized(0, 62).With(
                Kit.Text("Name", slider.Label, Theme.Tiny, Anchor.Left).Wide(Anchor.Top, 0, 18), bar.Wide(Anchor.Bottom, 0, 44)));
        }
        return column;
    }
}
