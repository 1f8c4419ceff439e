namespace Trovano;

// The road is flat and straight for everybody who runs on it. The eye sees it wind over hills.
public sealed partial class LevelSpawner
{
    /// <summary>Beyond this the track is not laid yet, so the land lies level again before that.</summary>
    const float WindsUntil = 135, FullyUntil = 70;

    const float SeenBehind = 40;

    /// <summary>Z, and how far the road has wound aside and climbed there, since the run began.</summary>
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

    /// <summary>As it is seen from behind a rider. Where he is nothing moves aside, or he would leave the picture in a bend.</summary>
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
