namespace Trovano;

/// <summary>
/// Shows every scene of the game alone: a list with a search on the left, and on the right the scene with buttons for
/// its steps and sliders for its numbers.
/// </summary>
sealed class Browser : Component
{
    const float ListWidth = 300, RowHeight = 56;

    Stage? stage;
    GameObject? panel;
    string search = "";
    bool isListOpen = true;

    public static void Open()
    {
        Loop.Reset(new(2026, 6, 1, 9, 0, 0, DateTimeKind.Utc));
        var o = new GameObject("browser") { SurvivesLoads = true };
        o.Add<UIRect>();
        o.Add<Canvas>(c => c.SortingOrder = 100);
        o.Add<Browser>();
        Scene.Add(o);
    }

    public override void OnStart() => Build();

    void Build()
    {
        panel?.Destroy();
        panel = Kit.Box("Panel").Fill();
        if (isListOpen) panel.With(List());
        panel.With(Kit.Button("List", Hue.Blue, isListOpen ? "Hide" : "Scenes").At(Anchor.BottomLeft, 12, 12, 150, 64).OnClick(() => { isListOpen = !isListOpen; Build(); }));
        if (stage is not null) panel.With(Controls(stage));
        Object.Add(panel);
    }

    GameObject List()
    {
        var list = Kit.List("Found", 6);
        var rows = list.Find("Viewport/Content")!;
        foreach (var scene in Gallery.Matching(search.Split(' ', StringSplitOptions.RemoveEmptyEntries)))
            rows.With(Kit.Button(scene.Name, Hue.Pale, scene.Name, style: Theme.Small).Sized(0, RowHeight).OnClick(() => Choose(scene)));
        var field = Kit.Field("Search", "Search", search);
        field.Get<TextField>()!.Finished.Add(text => { search = text; Build(); });
        return Kit.Panel("List", Look.Sheet).Tall(Anchor.Left, 0, ListWidth, 0, 90)
            .With(field.Wide(Anchor.Top, -12, 62, 12, 12), list.Fill(12, 86, 12, 12));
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

    void Choose(SceneEntry scene)
    {
        isListOpen = false;
        stage = scene.Open(keep: Object);
        Build();
    }
}
