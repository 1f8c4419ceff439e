namespace Trovano;

/// <summary>Makes the object of a drawn piece: markers at its corners, and a placeholder for everything on it.</summary>
sealed class PieceBuilder(string area, IReadOnlyDictionary<char, SurfacePlan> surfaces, params ThingPlan[] things)
{
    readonly string painted = string.Concat(surfaces.Keys);
    int sightsPlaced;

    /// <summary>Large props in the landscape. One of them stands beside each piece, by turns.</summary>
    public string[] Sights { get; init; } = [];

    public LevelChunk Build(string name, PiecePlan plan)
    {
        var piece = new GameObject(name) { On = false };
        for (int tile = 0; tile < plan.Tiles; tile++)
            foreach (bool isLeft in (ReadOnlySpan<bool>)[true, false])
                piece.Add(WallOf(plan, tile, isLeft));
        var map = new SurfaceMap(plan, surfaces);
        foreach (var (letter, at) in plan.Things(painted)) piece.Add(Placeholder(Meant(letter), at with { Y = map.HeightUnder(at) }));
        if (Sights.Length > 0) piece.Add(Sight(plan, Sights[sightsPlaced++ % Sights.Length]));
        return piece.Add<LevelChunk>(chunk =>
        {
            chunk.dontFlip = plan.Straight;
            chunk.road = [.. Enumerable.Range(0, Math.Max(plan.Climbs.Length, plan.Winds.Length))
                .Select(i => new Vector2(plan.Winds.ElementAtOrDefault(i), plan.Climbs.ElementAtOrDefault(i)))];
            if (!map.IsEmpty) chunk.ground = new(map, WorldPlan.Of(area).Place);
            (chunk.startLeft, chunk.startLeftUp) = Marker(0, true);
            (chunk.startRight, chunk.startRightUp) = Marker(0, false);
            (chunk.endLeft, chunk.endLeftUp) = Marker(plan.Tiles, true);
            (chunk.endRight, chunk.endRightUp) = Marker(plan.Tiles, false);
        });

        (GameObject, bool) Marker(int tile, bool isLeft)
        {
            var edge = plan.EdgeAt(tile, isLeft);
            return (piece.Add(new GameObject("edge") { LocalPosition = new(edge.X, 0, tile * WallTile.Length) }), edge.Up);
        }
    }

    /// <summary>What a letter of the drawing stands for. If it is explained twice, the later one counts.</summary>
    ThingPlan Meant(char letter) => Array.FindLast(things, thing => thing.Letter == letter)
        ?? throw new FormatException($"nothing is said about the letter \"{letter}\"");

    GameObject WallOf(PiecePlan plan, int tile, bool isLeft)
    {
        var (from, to) = (plan.EdgeAt(tile, isLeft), plan.EdgeAt(tile + 1, isLeft));
        var kind = PiecePlan.WallBetween(from, to, isLeft) ?? WallKind.Straight;
        var wall = new GameObject("wall") { LocalPosition = new(from.X, 0, tile * WallTile.Length), LocalScale = new(isLeft ? 1 : -1, 1, 1) };
        var variants = TrackThings.Walls(area, kind);
        if (tile < plan.Banks.Length) variants = [variants[plan.Banks[tile]]];
        wall.Add<LevelPrefabSpawner>(p => (p.realLevelPrefabArray, p.dontRandomiseRotation) = (variants, true));
        return wall;
    }

    /// <summary>
    /// Places a large prop beside the track. Like a wall tile it is made for the left side. It goes to the side with the lower bank, where
    /// less hides it.
    /// </summary>
    GameObject Sight(PiecePlan plan, string prop)
    {
        int tile = plan.Tiles / 2;
        bool isLeft = !plan.EdgeAt(tile, isLeft: true).Up;
        var sight = Placeholder(new(' ', [prop]), new(plan.EdgeAt(tile, isLeft).X, 0, tile * WallTile.Length));
        sight.LocalScale = new(isLeft ? 1 : -1, 1, 1);
        return sight;
    }

    GameObject Placeholder(ThingPlan thing, Vector3 at)
    {
        Prop[] props = [.. thing.Props.Except(HazardTemplates.NeedNoProp).Select(prop => Scenery.About(WorldPlan.Of(area).Place, prop))];
        if (props is [{ Spans: true }, ..]) at.X = 0;
        // Arches stand on the banks. Bosses and hazards begin at the height of the track.
        if (props is not [{ Spans: false }, ..]) at.Y = 0;
        var placeholder = new GameObject(thing.Props.FirstOrDefault() ?? BossBook.Ending) { LocalPosition = at };
        placeholder.Add<LevelPrefabSpawner>(p =>
        {
            p.realLevelPrefabArray = [.. thing.Props.Select(prop => TrackThings.Find(area, prop))];
            p.dontRandomiseRotation = thing.IsBoss || thing.IsOnTop || props.Any(static prop => prop.KeepsTurn || prop.Spans);
            if (thing.Animal is not { } genus) return;
            (p.spawnAnimal, p.genusName, p.spawnChancePercentage, p.startIdle, p.isBoss) = (true, genus, thing.Chance, true, thing.IsBoss);
            p.animalOffset = [.. props.Select(prop => thing.IsOnTop ? prop.Perch!.Value : new Vector3(3, -at.Y, 1))];
            if (thing.IsOnTop) p.animalRotation = 180;
        });
        return placeholder;
    }
}
