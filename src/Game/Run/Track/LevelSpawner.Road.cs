namespace Trovano;

// The road as it is seen: it winds and goes over hills. For everything that moves on it, it is flat and straight.
public sealed partial class LevelSpawner
{
    /// <summary>
    /// Metres ahead of the camera up to which the road winds fully, and up to which it winds at all. Beyond that no track is laid yet.
    /// </summary>
    const float WindsUntil = 135, FullyUntil = 70;

    const float SeenBehind = 40;

    /// <summary>For each place along the track, how far the road has wound to the side and climbed since the run began.</summary>
    readonly List<(float Z, Vector2 At)> road = [];

    readonly Winding winding = new();
    bool winds;

    void WindAlong(LevelChunk chunk)
    {
        var start = road.Count == 0 ? Vector2.Zero : road[^1].At;
        road.Add((chunk.Position.Z, start));
        winds |= chunk.road.Length > 0;
        for (int i = 0; i < chunk.road.Length; i++)
            road.Add((chunk.Position.Z + (i + 1) * sideTileLength, start + chunk.road[i] * new Vector2(nextChunkIsFlipped ? -1 : 1, 1)));
    }

    Vector2 RoadAt(float z)
    {
        for (int i = road.Count - 1; i >= 0; i--)
        {
            if (road[i].Z > z) continue;
            if (i == road.Count - 1) return road[i].At;
            float share = (z - road[i].Z) / MathF.Max(1, road[i + 1].Z - road[i].Z);
            return Vector2.Lerp(road[i].At, road[i + 1].At, Ripple.Smooth(share));
        }
        return road.Count > 0 ? road[0].At : Vector2.Zero;
    }

    /// <summary>
    /// How the road winds for a camera behind the rider. At the rider himself nothing is moved, or he would leave the picture in a bend.
    /// </summary>
    public Winding? RoadSeenFrom(float eye, float rider)
    {
        if (!winds) return null;
        var here = RoadAt(rider);
        winding.Begin(eye - SeenBehind);
        for (int i = 0; i < Winding.Places; i++)
        {
            float z = winding.From + i * Winding.Apart, far = Math.Clamp((z - eye - FullyUntil) / (WindsUntil - FullyUntil), 0, 1);
            winding.Set(i, (RoadAt(z) - here) * (1 - Ripple.Smooth(far)));
        }
        return winding;
    }
}
