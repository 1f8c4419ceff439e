namespace Trovano;

/// <summary>Makes the ground between the side walls: sand in several tones, with a worn trail that follows the middle of the track.</summary>
static class GroundMaker
{
    const float Margin = 2.5f;

    /// <summary>
    /// Needs the edges of the track at the start of each stretch and at the end of the last one. The pattern fades out at both
    /// ends, so that any two pieces fit together.
    /// </summary>
    public static MeshBuilder Make(TrackEdge[] track, int variant)
    {
        var builder = new MeshBuilder { Softness = 0, Grain = 0 };
        AddSheet(builder, track, variant);
        return builder;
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

    /// <summary>Sand and trail are one sheet. The picture bends the ground, so with two sheets the lower one would come through in places.</summary>
    static void AddSheet(MeshBuilder builder, TrackEdge[] track, int variant)
    {
        const int beside = 3;
        const float rowLength = 2.6f;
        float start = track[0].Z, length = track[^1].Z - start;
        int rows = (int)MathF.Ceiling(length / rowLength);
        var sheet = new Facets();
        var near = Across(0);
        for (int row = 1; row <= rows; row++)
        {
            var next = Across(row);
            for (int i = 0; i + 1 < near.Length; i++) sheet.Add((int)LandColour.Ground, near[i], next[i], next[i + 1], near[i + 1]);
            near = next;
        }
        builder.Add(sheet, closed: false);
        foreach (ref var corner in builder.Corners) corner.Slot = (int)ToneAt(track, corner.Position, variant);

        Vector3[] Across(int row)
        {
            float z = start + length * row / rows;
            var (left, right) = At(track, z);
            var trail = (Span<float>)stackalloc float[TrailLines];
            FindTrail(trail, track, z, variant);
            var places = new List<float>(TrailLines + 2 * beside);
            for (int i = 0; i < beside; i++) places.Add(float.Lerp(left - Margin, trail[0], i / (float)beside));
            places.AddRange(trail);
            for (int i = 1; i <= beside; i++) places.Add(float.Lerp(trail[^1], right + Margin, i / (float)beside));
            return [.. places.Select(x => new Vector3(x, 0, z))];
        }
    }

    /// <summary>Colours change smoothly between two corners, so the trail has soft edges.</summary>
    static LandColour ToneAt(TrackEdge[] track, Vector3 at, int variant)
    {
        const float hair = 0.01f;
        var trail = (Span<float>)stackalloc float[TrailLines];
        FindTrail(trail, track, at.Z, variant);
        if (at.X > trail[0] + hair && at.X < trail[3] - hair || at.X > trail[4] + hair && at.X < trail[7] - hair) return LandColour.GroundLight;
        if (at.X > trail[0] - hair && at.X < trail[7] + hair) return LandColour.Ground;
        float tone = Inside(track, at.Z) * (Ripple.At(at.X * 0.16f + variant * 3.7f, at.Z * 0.13f) - 0.5f);
        return tone > 0.16f ? LandColour.GroundLight : tone < -0.2f ? LandColour.GroundDark : LandColour.Ground;
    }

    public const int Variants = 1000;

    const int TrailLines = 8;

    /// <summary>The variant whose trail stays in the middle for the first metres of a ride.</summary>
    public static readonly int TrailUnderTheRider = Enumerable.Range(0, Variants).MinBy(static variant =>
        Enumerable.Range(0, 8).Max(i => MathF.Abs(WanderAt(i * 4, variant))));

    /// <summary>How far the trail strays from the middle, from -0.5 to 0.5.</summary>
    static float WanderAt(float z, int variant) => Ripple.At(z * 0.06f, variant * 2.3f) - 0.5f;

    /// <summary>
    /// Finds the lines of the trail, which hooves have worn on both sides of a ridge. It leads the eye to the horizon. Each of its two
    /// strips has a soft edge, a worn part, and another soft edge.
    /// </summary>
    static void FindTrail(Span<float> lines, TrackEdge[] track, float z, int variant)
    {
        const float half = 4.4f, ridge = 1.1f, soft = 0.45f;
        float inside = Inside(track, z);
        var (left, right) = At(track, z);
        float middle = (left + right) / 2 + inside * 3 * WanderAt(z, variant);
        // The edges move in long bends, with small ones where single hooves went astray.
        float Stray(int seed) => inside * (2.6f * (Ripple.At(z * 0.1f, variant + seed) - 0.5f) + 1.1f * (Ripple.At(z * 0.62f, variant + seed + 5) - 0.5f));
        float from = MathF.Max(left, middle - half + Stray(9)), to = MathF.Min(right, middle + half + Stray(31));
        float ridgeFrom = middle - ridge + 0.4f * Stray(17), ridgeTo = middle + ridge + 0.4f * Stray(23);
        ((ReadOnlySpan<float>)[from, from + soft, ridgeFrom - soft, ridgeFrom, ridgeTo, ridgeTo + soft, to - soft, to]).CopyTo(lines);
    }
}

/// <summary>The left and the right edge of the track, at a place along it.</summary>
public readonly record struct TrackEdge(float Z, float Left, float Right);
