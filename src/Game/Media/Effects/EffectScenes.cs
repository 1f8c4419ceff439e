namespace Trovano;

/// <summary>Every effect alone, a moment after it began.</summary>
sealed class EffectScenes : Scenes
{
    const int Columns = 3;

    [Scene] void Steps() => Shelf("Steps", 2.5f);
    [Scene] void Blows() => Shelf("Blows", 6.5f);
    [Scene] void Elements() => Shelf("Elements", 8);
    [Scene] void Gifts() => Shelf("Gifts", 6);

    /// <param name="cell">How many metres each effect gets.</param>
    void Shelf(string file, float cell)
    {
        Scene.Add<TimeManager>("TimeManager");
        Show(Resources.Template("Managers/Media")!);
        Environment.Current = Lighting.Of("Savannah") with { FogDensity = 0 };
        string[] names = [.. Content.Read<Dictionary<string, EffectPlan>>("Effects/" + file).Keys];
        int rows = (names.Length + Columns - 1) / Columns;
        (Size, Seconds) = ((Columns * 300, rows * 300), .25f);
        (Camera.Orthographic, Camera.OrthographicSize) = (true, rows * cell / 2);
        View(new(0, 30, -42), new(0, cell * .15f, 0));
        Show(Scenery.Build("Savannah", "plain", "shelf"));
        void Play()
        {
            for (int i = 0; i < names.Length; i++)
            {
                // The camera looks down at an angle, which makes the rows look closer to each other than they are.
                var place = new Vector3(i % Columns - 1, 0, ((rows - 1) / 2f - i / Columns) * 1.7f) * cell;
                EffectsEvent.SpawnEffect(EffectTemplates.Of(names[i]), place with { Y = .1f });
            }
        }
        Camera.Object.Add<CameraCalls>();
        Play();
        Step("again", Play);
    }
}
