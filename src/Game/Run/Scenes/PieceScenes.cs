/*
 * Lays out a savannah zone's pieces, and its gate if it has one, in two rows under an orthographic
 * camera. The first Lay reads the plans, sets the places and fits the picture to them. The second
 * builds one piece there: its ground, its props and a sample of each animal.
 */
namespace Trovano;

/// <summary>The drawn pieces of a zone side by side without the land around them, seen from above as in their file.</summary>
sealed class PieceScenes : Scenes
{
    const float Apart = 50;

    [Scene] void Plain() => Lay("Savannah", "plain");
    [Scene] void Canyon() => Lay("Savannah", "canyon");
    [Scene] void Waterhole() => Lay("Savannah", "waterhole");
    [Scene] void Grove() => Lay("Savannah", "grove");
    [Scene] void Embers() => Lay("Savannah", "embers");

    void Lay(string area, string zoneName)
    {
        var world = WorldPlan.Of(area);
        var zone = ZonePlan.Of(area, zoneName);
        Environment.Current = Lighting.Of(world.Place) with { FogDensity = 0 };
        PiecePlan[] pieces = [.. zone.Pieces.Values, .. zone.Gate is { } gate ? [gate] : Array.Empty<PiecePlan>()];
        float length = pieces.Max(piece => piece.Tiles) * WallTile.Length;
        // Rounds up, so the upper row takes the odd piece: five pieces make rows of three and two,
        // and three stand at X -50, 0 and 50.
        int across = (pieces.Length + 1) / 2;
        for (int i = 0; i < pieces.Length; i++)
            Lay(world, zone, zoneName, pieces[i], new((i % across - (across - 1) / 2f) * Apart, 0, i < across ? 4 : -length - 4));
        Camera.Orthographic = true;
        Camera.OrthographicSize = length + 8;
        // Keeps the picture's shape equal to the area shown: with a length of 40 and three across,
        // 96 by 150 metres gives 960 by 1500 pixels.
        Size = (1500, (int)(1500 * 2 * (length + 8) / (across * Apart)));
        View(new(0, 150, -60), new(0, 0, 0));
    }

    void Lay(WorldPlan world, ZonePlan zone, string zoneName, PiecePlan piece, Vector3 at)
    {
        // One edge more than tiles, since the last tile needs its far end too.
        var edges = new TrackEdge[piece.Tiles + 1];
        for (int tile = 0; tile <= piece.Tiles; tile++)
        {
            var (left, right) = (piece.EdgeAt(tile, true), piece.EdgeAt(tile, false));
            edges[tile] = new(tile * WallTile.Length, left.X, right.X);
        }
        var ground = new GameObject("ground");
        Scenery.Show(ground, Scenery.Ground(world.Place, zoneName, edges, 1), farMesh: null, Scenery.Skin(world.Place, zoneName, Paint.Land));
        Put(ground, default);
        // The zone's things come last and FindLast searches from the end, so a zone's letter
        // overrides the world's.
        ThingPlan[] letters = [.. world.Things, .. zone.Things];
        foreach (var (letter, place) in piece.Things())
        {
            var thing = Array.FindLast(letters, t => t.Letter == letter)!;
            Put(Scenery.Build(world.Place, zoneName, thing.Props[0]), Scenery.About(world.Place, thing.Props[0]).Spans ? place with { X = 0 } : place);
            if (thing.Animal is { } genus) Put(AnimalLook.Build(genus.Name), place + new Vector3(3, 0, 1));
        }

        GameObject Put(GameObject o, Vector3 place) => Show(o, at + place);
    }
}
