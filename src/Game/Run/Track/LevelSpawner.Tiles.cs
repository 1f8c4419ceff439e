namespace Trovano;

public sealed partial class LevelSpawner
{
    Obstacle? ProcGen_SpawnWall(bool isLeft, bool isUp, int lengthIdx, int deviation)
    {
        if (TilesFor(deviation, isUp) is not { } tileSet)
        {
            Log.Error($"Deviation Map doesn't contain deviation value {deviation}");
            return null;
        }
        var wall = PlaceTile(tileSet, isLeft, currentZProgress + lengthIdx * sideTileLength);
        if (wall is null) return null;
        if (isLeft) currentXLeft -= deviation;
        else currentXRight += deviation;
        return wall;
    }

    Obstacle[]? TilesFor(int deviation, bool isUp) => (deviation, isUp) switch
    {
        (-4, true) => currentWorld!.sideObstacleNarrow4,
        (-4, false) => currentWorld!.sideObstacleNarrow4Low,
        (-2, true) => currentWorld!.sideObstacleNarrow2,
        (-2, false) => currentWorld!.sideObstacleNarrow2Low,
        (0, true) => currentWorld!.sideObstacleStraight,
        (0, false) => currentWorld!.sideObstacleStraightLow,
        (2, true) => currentWorld!.sideObstacleWiden2,
        (2, false) => currentWorld!.sideObstacleWiden2Low,
        (4, true) => currentWorld!.sideObstacleWiden4,
        (4, false) => currentWorld!.sideObstacleWiden4Low,
        _ => null,
    };

    /// <summary>Places a tile that leads an edge up or down, if the next piece begins at another height.</summary>
    Obstacle? ProcGen_SpawnCliff(bool isLeft, ref bool isUp)
    {
        bool match = isUp == NextStartsUp(isLeft);
        var tileSet = (isUp, match) switch
        {
            (true, true) => currentWorld!.sideObstacleStraight,
            (true, false) => currentWorld!.sideObstacleHiToLo,
            (false, true) => currentWorld!.sideObstacleStraightLow,
            (false, false) => currentWorld!.sideObstacleLoToHi,
        };
        var wall = PlaceTile(tileSet, isLeft, currentZProgress);
        if (wall is not null && !match) isUp = !isUp;
        return wall;
    }

    Obstacle? PlaceTile(Obstacle[] tileSet, bool isLeft, float z)
    {
        if (tileSet.Length == 0) return null;
        if (tileSet[PVPRandom.Range(0, tileSet.Length)] is not { } template)
        {
            Log.Error("Obstacle Prefab was null, needs fixing");
            return null;
        }
        var wall = Pools.Take(template.Object, new(isLeft ? currentXLeft : currentXRight, 0, z)).Get<Obstacle>()!;
        wall.Object.LocalScale = new(isLeft ? 1 : -1, 1, 1);
        wall.SetColoursFromZone(GetZoneDefAtDepth(currentZProgress));
        return wall;
    }

    /// <summary>
    /// The ground from wall to wall, in one mesh. Left and right walls belong together in pairs; a wall without a partner has no ground.
    /// </summary>
    public static GameObject SpawnAlpineGroundPlane(Vector3 chunkPosition, ZoneDef zone, List<Obstacle> leftSideObjects, List<Obstacle> rightSideObjects)
    {
        const float tile = 16;
        var ground = new GameObject("ground") { Layer = Layers.Ground };
        int count = Math.Min(leftSideObjects.Count, rightSideObjects.Count);
        if (count == 0) return ground;
        var edges = new TrackEdge[count + 1];
        for (int i = 0; i < count; i++)
        {
            Obstacle left = leftSideObjects[i], right = rightSideObjects[i];
            float z = left.Position.Z + chunkPosition.Z;
            edges[i] = new(z, left.Position.X + left.alpineGroundPlaneOffset, right.Position.X - right.alpineGroundPlaneOffset);
            edges[i + 1] = new(z + tile,
                left.Position.X + left.alpineGroundPlaneOffset - Outward(left), right.Position.X - right.alpineGroundPlaneOffset + Outward(right));
        }
        for (int i = 0; i < count; i++) AddFloor(ground, edges[i], edges[i + 1]);
        int variant = World.Dice.Range(0, GroundMaker.Variants);
        // Where a ride begins there are no flowers on the ground, so that the rider doesn't stand in them.
        if (edges[0].Z <= 0) variant = GroundMaker.TrailUnderTheRider;
        var skin = zone.groundMaterials.Length > 1 ? World.Dice.Pick(zone.groundMaterials) : zone.groundMaterial;
        Scenery.Show(ground, Scenery.Ground(zone.place, zone.land, edges, variant), farMesh: null, skin!).CastsShadow = false;
        return ground;
    }

    /// <summary>
    /// Adds the collider of the ground between two edges. It is as wide as the wider one: the walls keep everybody off the corners.
    /// </summary>
    static void AddFloor(GameObject ground, in TrackEdge near, in TrackEdge far)
    {
        float left = MathF.Min(near.Left, far.Left), right = MathF.Max(near.Right, far.Right), z = (near.Z + far.Z) / 2, length = far.Z - near.Z;
        ground.Add<Collider>(c => (c.Shape, c.Centre, c.Size) = (Shape.Plane, new((left + right) / 2, 0, z), new(right - left, 0, length)));
    }

    static int Outward(Obstacle wall) => wall.Get<SideWall>()?.kind.Outward() ?? 0;
}
