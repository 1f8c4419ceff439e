namespace Trovano;

/// <summary>
/// Makes the ground between the side walls: sand in two tones with a worn trail that follows the middle of the track.
/// </summary>
static class GroundMaker
{
    const float Margin = 2.5f;

    /// <summary>
    /// The edges at the start of each stretch and at the end of the last one. The pattern fades out at both ends, so that
    /// any two pieces join.
    /// </summary>
    public static MeshBuilder Make(Place place, Zone zone, ReadOnlySpan<TrackEdge> edges, int variant, bool far)
    {
        var builder = new MeshBuilder { Far = far, Softness = 0, Grain = 0 };
        var track = edges.ToArray();
        AddSand(builder, track, variant, far);
        AddTrail(builder, track, variant, far ? 6 : 3, 4.6f, 0.008f, LandColour.GroundLight);
        if (far) return builder;
        AddTrail(builder, track, variant + 5, 3, 1.7f, 0.014f, LandColour.Ground);
        builder.Grain = 0.02f;
        var dice = new Dice(SceneryStore.SeedOf("ground", variant));
        float start = track[0].Z, length = track[^1].Z - start;
        for (int i = 0; i < length / WallTile.Length; i++)
        {
            var maker = new PropMaker(place, Paint.Land, builder, dice) { OnLand = at => OnTrack(track, at + new Vector3(0, 0, start + i * WallTile.Length)) };
            maker.Add(zone.Ground);
        }
        return builder;
    }

    /// <summary>Rows of the ground tell x as a share of the way from the middle to the edge.</summary>
    static Vector3 OnTrack(TrackEdge[] track, Vector3 at)
    {
        var (left, right) = At(track, at.Z);
        return at with { X = (left + right) / 2 + at.X * (right - left) / 2 };
    }

    static (float Left, float Right) At(TrackEdge[] track, float z)
    {
        int i = 0;
        while (i < track.Length - 2 && z > track[i + 1].Z) i++;
        float share = Math.Clamp((z - track[i].Z) / (track[i + 1].Z - track[i].Z), 0, 1);
        return (float.Lerp(track[i].Left, track[i + 1].Left, share), float.Lerp(track[i].Right, track[i + 1].Right, share));
    }

    static float Inside(TrackEdge[] track, float z) =>
        Ripple.Smooth(Math.Clamp(MathF.Min(z - track[0].Z, track[^1].Z - z) / 8, 0, 1));

    static void AddSand(MeshBuilder builder, TrackEdge[] track, int variant, bool far)
    {
        float start = track[0].Z, length = track[^1].Z - start;
        int rows = (int)MathF.Ceiling(length / (far ? 8 : 4)), columns = far ? 4 : 10;
        var facets = new Facets();
        for (int i = 0; i < rows; i++)
            for (int k = 0; k < columns; k++)
                facets.Add((int)LandColour.Ground, Point(k, i), Point(k, i + 1), Point(k + 1, i + 1), Point(k + 1, i));
        int first = builder.Corners.Length;
        builder.Add(facets, closed: false);

        foreach (ref var corner in builder.Corners[first..])
        {
            float tone = Ripple.At(corner.Position.X * 0.16f + variant * 3.7f, corner.Position.Z * 0.13f) - 0.5f;
            tone *= Inside(track, corner.Position.Z);
            corner.Slot = (int)(tone > 0.16f ? LandColour.GroundLight : tone < -0.2f ? LandColour.GroundDark : LandColour.Ground);
            corner.Normal = Vector3.UnitY;
        }

        Vector3 Point(int column, int row)
        {
            float z = start + length * row / rows;
            var (left, right) = At(track, z);
            return new(float.Lerp(left - Margin, right + Margin, column / (float)columns), 0, z);
        }
    }

    /// <summary>Worn by hooves: it gives the eye a line to the horizon.</summary>
    static void AddTrail(MeshBuilder builder, TrackEdge[] track, int variant, float step, float half, float height, LandColour colour)
    {
        float start = track[0].Z, length = track[^1].Z - start;
        int steps = (int)MathF.Ceiling(length / step);
        var facets = new Facets();
        for (int i = 0; i < steps; i++)
        {
            var (left, right) = Sides(i);
            var (nextLeft, nextRight) = Sides(i + 1);
            facets.Add((int)colour, left, nextLeft, nextRight, right);
        }
        builder.Add(facets, closed: false);

        (Vector3, Vector3) Sides(int i)
        {
            float z = start + length * i / steps, inside = Inside(track, z);
            var (left, right) = At(track, z);
            float middle = (left + right) / 2 + inside * 3 * (Ripple.At(z * 0.06f, variant * 2.3f) - 0.5f);
            float toLeft = half * (1 + inside * 0.6f * (Ripple.At(z * 0.1f, variant + 9) - 0.5f)), toRight = half * (1 + inside * 0.6f * (Ripple.At(z * 0.1f, variant + 31) - 0.5f));
            return (new(middle - toLeft, height, z), new(middle + toRight, height, z));
        }
    }
}

/// <summary>Where the track begins and ends across, at a place along it.</summary>
public readonly record struct TrackEdge(float Z, float Left, float Right);
