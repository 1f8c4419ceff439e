/*
 * Each scene hands Shelf a book of props and the place whose colours they wear; Shelf sets them
 * out in a grid before an orthographic camera, scaled by what Longest measures.
 */
namespace Trovano;

/// <summary>All props of a place side by side. Large ones are shown smaller.</summary>
sealed class PropScenes : Scenes
{
    const float Cell = 9, Room = 6.6f;

    [Scene] void Everywhere() => Shelf(Place.Common, "Savannah", "plain");
    [Scene] void Savannah() => Shelf("Savannah", "Savannah", "plain");
    [Scene] void Farm() => Shelf("Tutorial", "Tutorial", "farm");
    [Scene] void Airship() => Shelf("Airship", "Airship", "sky");
    [Scene] void Festivals() => Shelf("Festivals", "Festivals", "all", light: "FestivalSpring");

    /// <summary>
    /// Names come from the book alone but are built through the place, so its kin must hold them or
    /// Find throws.
    /// </summary>
    void Shelf(string book, string place, string zone, string? light = null)
    {
        Environment.Current = Lighting.Of(light ?? place) with { FogDensity = 0 };
        // Hills and hulls have scenes of their own, and would hide the other props here.
        string[] names = [.. SceneryStore.BookOf(book).Where(p => p.Value.Paint != Paint.Far && !p.Key.StartsWith("fixedTo")).Select(p => p.Key)];
        // Both round up: 10 props give 4 columns and 3 rows.
        int columns = (int)MathF.Ceiling(MathF.Sqrt(names.Length)), rows = (names.Length + columns - 1) / columns;
        Size = (columns * 150, rows * 150);
        Camera.Orthographic = true;
        Camera.OrthographicSize = rows * Cell * 0.53f;
        View(new(0, 60, -70), new(0, 0, 0));
        Show(Scenery.Build(place, zone, "shelf"));
        for (int i = 0; i < names.Length; i++)
        {
            // The first row lies farthest back. Seen at a slant, 13.5 of depth looks like about
            // 8.8, nearly a cell's width.
            var prop = Show(Scenery.Build(place, zone, names[i]),
                new((i % columns - (columns - 1) / 2f) * Cell, 0, ((rows - 1) / 2f - i / columns) * Cell * 1.5f));
            prop.LocalEuler = new(0, 200, 0);
            // A prop 13.2 long is halved; one under 2.2 grows only threefold.
            prop.LocalScale = new(MathF.Min(3, Room / Longest(Place.Named(place), names[i])));
        }
    }

    static float Longest(Place place, string prop)
    {
        var bounds = Bounds.Empty;
        // Size needs no baked shadows, and seed 0 matches the variant that Build shows.
        foreach (ref readonly var corner in SceneryStore.Part(place, prop, 0, far: true, darkened: false).Corners) bounds = bounds.With(corner.Position);
        return MathF.Max(bounds.Size.X, MathF.Max(bounds.Size.Y, bounds.Size.Z));
    }
}
