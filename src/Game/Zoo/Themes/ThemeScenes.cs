namespace Trovano;

/// <summary>Every theme as a rider sees it, in a world that wears it.</summary>
sealed class ThemeScenes : RideScenes
{
    static string[] All => [.. Content.Names("Zoo/Themes")];

    [Scene(ForEach = nameof(All))]
    void Worn(string theme)
    {
        World.Seed(7);
        Ride(10, static () => { }, safe: true);
        Scene.First<UIController>()!.Object.Find("CANVAS")!.On = false;
        Scene.First<QuickRun>()!.area = theme is "LanternMap" ? Area.greatwall : theme is "SnowMap" ? Area.arctic : Area.Savannah;
        Scene.First<QuickRun>()!.theme = theme;
    }
}
