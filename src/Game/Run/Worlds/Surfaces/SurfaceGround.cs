namespace Trovano;

/// <summary>Builds the ground of a drawn piece with painted surfaces, and gives each surface its effect.</summary>
sealed class SurfaceGround(SurfaceMap map, string placeName)
{
    /// <summary>The name of the object that shows all walls of the piece.</summary>
    public const string WallsName = "walls";

    const int NobodySmashes = 99;

    /// <summary>The height of the collider at a drop. It begins above the rays that look for the walls beside the track.</summary>
    const float BrinkFrom = 0.12f, BrinkTo = 1;

    const float UnderTheBank = 4;

    public bool IsPlain(float x, float z) => map.IsPlain(x, z);

    /// <summary>Builds the ground for a piece that begins at 0.</summary>
    public GameObject Build(ZoneDef zone)
    {
        var ground = new GameObject("ground") { Layer = Layers.Ground };
        var place = Place.Named(placeName);
        int variant = World.Dice.Range(0, 1000);
        var joiner = new MeshJoiner();
        joiner.Add(new Mesh("surfaces", () => new SurfaceMesh(map, place, variant).Make().Build("surfaces").Data), Matrix4x4.Identity, Colour.White);
        joiner.Add(Scenery.LitterWhere(zone.place, zone.land, Edges(), variant, map.IsPlain), Matrix4x4.Identity, Colour.White);
        Scenery.Show(ground, joiner.Take($"{placeName} surfaces"), farMesh: null, zone.groundMaterial!).CastsShadow = false;
        if (map.HasWalls) ground.Add(Walls(place, zone));

        foreach (var box in map.Boxes((row, column) => map.Surface(row, column) is not { Does: SurfaceEffect.Drop })) AddFloor(ground, box);
        foreach (var effect in Enum.GetValues<SurfaceEffect>())
            if (effect != SurfaceEffect.Nothing)
                foreach (var box in map.Boxes((row, column) => map.Surface(row, column)?.Does == effect)) AddEffect(ground, effect, box);
        return ground;
    }

    GameObject Walls(Place place, ZoneDef zone)
    {
        var walls = new GameObject(WallsName) { Tag = ChunkMeshCombiner.AloneTag };
        Scenery.Show(walls, new($"{placeName} walls", () => new WallMesh(map, place).Make().Build("walls").Data), farMesh: null, zone.groundMaterial!);
        return walls;
    }

    TrackEdge[] Edges()
    {
        var edges = new TrackEdge[map.Tiles + 1];
        for (int tile = 0; tile < edges.Length; tile++)
        {
            int row = Math.Min(tile * PiecePlan.RowsOfATile, map.Rows - 1), from = 0, to = map.Columns;
            while (map.At(row, from) == SurfaceMap.Bank) from++;
            while (map.At(row, to - 1) == SurfaceMap.Bank) to--;
            edges[tile] = new(tile * WallTile.Length, map.X(from), map.X(to));
        }
        return edges;
    }

    /// <summary>
    /// Adds the collider of the ground. It reaches under the land beside the track, whose edge runs diagonally where the drawing has steps.
    /// </summary>
    void AddFloor(GameObject ground, CellBox box)
    {
        float left = map.X(box.Left) - (box.Left == 0 ? UnderTheBank : 0), right = map.X(box.Right) + (box.Right == map.Columns ? UnderTheBank : 0);
        float near = SurfaceMap.Z(box.Start), far = SurfaceMap.Z(box.End);
        ground.Add<Collider>(c => (c.Shape, c.Centre, c.Size) = (Shape.Plane, new((left + right) / 2, 0, (near + far) / 2), new(right - left, 0, far - near)));
    }

    void AddEffect(GameObject ground, SurfaceEffect effect, CellBox box)
    {
        float left = map.X(box.Left), right = map.X(box.Right), near = SurfaceMap.Z(box.Start), far = SurfaceMap.Z(box.End);
        var size = new Vector3(right - left, 0, far - near);
        var middle = new Vector3((left + right) / 2, 0, (near + far) / 2);
        switch (effect)
        {
            case SurfaceEffect.Drop:
                bool atLeft = map.At(box.Start, box.Left - 1) == SurfaceMap.Bank, atRight = map.At(box.Start, box.Right) == SurfaceMap.Bank;
                // Animals turn away from the middle of what is in their way, so this collider has its middle at the bank: they turn towards the track.
                AddBody(middle with { X = atLeft == atRight ? middle.X : atLeft ? left : right }, Layers.RaycastObstacle, -1, BrinkTo);
                var brink = AddBody(middle, Layers.Obstacle, BrinkFrom, BrinkTo);
                brink.LocalScale = new(atRight && !atLeft ? -1 : 1, 1, 1);
                brink.Add<Obstacle>(o => (o.isFallEdge, o.isFrontEdge, o.smashStrength) = (true, atLeft == atRight, NobodySmashes));
                break;
            case SurfaceEffect.Wall:
                // Two halves, one for each lane. Mirrored, a half is a right wall for the lane to its left.
                foreach (int side in (ReadOnlySpan<int>)[-1, 1])
                {
                    var half = AddBox(middle + new Vector3(side * size.X / 4, 0, 0),
                        size with { X = size.X / 2, Y = 4 }, Vector3.Zero with { Y = 2 }, Layers.Obstacle);
                    half.LocalScale = new(side, 1, 1);
                    half.Add<Obstacle>(o => (o.isCenterEdge, o.isHighObstacle, o.smashStrength) = (true, true, NobodySmashes));
                }
                AddBody(middle, Layers.RaycastObstacle, 0, 4);
                break;
            default:
                var area = AddBody(middle, Layers.Water, 0, 1);
                area.Get<Collider>()!.IsTrigger = true;
                AddFeeling(area, effect);
                break;
        }

        GameObject AddBody(Vector3 at, Layers layer, float from, float to) =>
            AddBox(at, size with { Y = to - from }, middle - at + new Vector3(0, (from + to) / 2, 0), layer);

        GameObject AddBox(Vector3 at, Vector3 extent, Vector3 centre, Layers layer)
        {
            var body = ground.Add(new GameObject(effect.ToString()) { Layer = layer, LocalPosition = at });
            body.Add<Collider>(c => (c.Size, c.Centre) = (extent, centre));
            return body;
        }
    }

    static void AddFeeling(GameObject area, SurfaceEffect effect)
    {
        switch (effect)
        {
            case SurfaceEffect.Ice: area.Add<Ice>(); break;
            case SurfaceEffect.Fire: area.Add<Fire>(); break;
            case SurfaceEffect.Tar: area.Add<Tar>(); break;
            case SurfaceEffect.Current: area.Add<Current>(); break;
            case SurfaceEffect.Water: area.Add<Water>(static water => water.enterEffectPrefab = EffectTemplates.Of("WaterEnter")); break;
        }
    }
}
