namespace Trovano;

// What others ask about the track: the rider, the animals, the camera and the herd.
public sealed partial class LevelSpawner
{
    const float WallRayHeight = 0.05f, WallRayLength = 350, LooksBeside = 50, PastTheWall = 0.1f;

    /// <summary>The walls at a place along the track, as they stand there now.</summary>
    public PathState GetPathStateAt(float zPos) => PathSeenFrom(Player.Instance.Position.X - LooksBeside, zPos);

    /// <summary>
    /// Like <see cref="GetPathStateAt"/>, but for placing things on the track. The result must not depend on where the rider is: seen from
    /// elsewhere a wall may be a hair's breadth farther away, and in a race a stone would then lie elsewhere for each rider.
    /// </summary>
    PathState LaidPathAt(float zPos) => PathSeenFrom(currentXLeft - LooksBeside, zPos);

    static PathState PathSeenFrom(float from, float zPos)
    {
        var hit = WallFrom(from, zPos, 1) ?? WallFrom(from - WallRayLength, zPos, 1);
        for (int again = 0; hit is { Object.LossyScale.X: > 0 } && again < 3; again++) hit = WallFrom(hit.Value.Point.X + PastTheWall, zPos, 1);
        if (hit is not { } right || right.Object.LossyScale.X > 0) return default;
        if (WallFrom(right.Point.X - PastTheWall, zPos, -1) is not { } left || left.Object.LossyScale.X < 0) return default;
        return new()
        {
            isValid = true,
            zPos = zPos,
            leftWallX = left.Point.X,
            leftWallAngle = AngleOf(left),
            rightWallX = right.Point.X,
            rightWallAngle = AngleOf(right),
            pathMiddle = left.Point.X + (right.Point.X - left.Point.X) * 0.5f,
            width = right.Point.X - left.Point.X,
        };
    }

    static Hit? WallFrom(float x, float z, int way) =>
        Physics.Ray(new(x, WallRayHeight, z), new(way, 0, 0), WallRayLength, Layers.SideObstacle);

    static float AngleOf(in Hit wall)
    {
        float side = wall.Object.LossyScale.X;
        return MathF.Atan2(wall.Normal.Z * side, wall.Normal.X * side) * -Angles.ToDegrees;
    }

    public ZoneDef? GetZoneDefAtDepth(float depth)
    {
        if (currentWorld.Live?.activeZones is not { Length: > 0 } zones) return null;
        int gates = 0;
        while (gates < transitionLocations.Count && transitionLocations[gates] <= depth) gates++;
        int zone = firstZone + gates;
        if (zone < zones.Length) return zones[zone];
        Log.Error("Index is out of range");
        return zones[^1];
    }

    /// <summary>The middle of the track at the start of the last drawn piece before a place.</summary>
    public float GetCenterFix(float currentDistance)
    {
        if (ChunkDistances.Count == 0) return 0;
        for (int i = ChunkDistances.Count - 1; i >= 0; i--)
            if (ChunkDistances[i].Z < currentDistance) return ChunkDistances[i].X;
        return ChunkDistances[0].X;
    }

    public float GetNextChunkDistance(float currentDistance)
    {
        const float none = 2000;
        if (ChunkDistances.Count == 0) return 0;
        float nearest = none;
        foreach (var start in ChunkDistances)
            if (start.Z > currentDistance) nearest = MathF.Min(nearest, start.Z - currentDistance);
        if (nearest < none) return nearest;
        Log.Error("next chunk not loaded in yet");
        return 0;
    }
}
