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

    /// <summary>
    /// Sand and trail are one sheet: the picture bends the ground, and of two sheets with different corners the lower one
    /// would come through.
    /// </summary>
    static void AddSheet(MeshBuilder builder, TrackEdge[] track, int variant)
    {
        float start = track[0].Z, length = track[^1].Z - start;
        const int beside = 3;
        int rows = (int)MathF.Ceiling(length / 4);
        Facets sand = new(), trail = new();
        for (int row = 0; row < rows; row++)
        {
            Vector3[] near = Across(row), next = Across(row + 1);
            for (int i = 0; i + 1 < near.Length; i++)
            {
                int fromLeft = i - beside, fromRight = near.Length - 2 - beside - i;
                bool isWorn = fromLeft >= 0 && fromRight >= 0, isRidge = fromLeft == 1 && fromRight == 1;
                (isWorn ? trail : sand).Add((int)(isWorn && !isRidge ? LandColour.GroundLight : LandColour.Ground), near[i], next[i], next[i + 1], near[i + 1]);
            }
        }
        builder.Add(trail, closed: false);
        int first = builder.Corners.Length;
        builder.Add(sand, closed: false);
        foreach (ref var corner in builder.Corners[first..])
        {
            float tone = Ripple.At(corner.Position.X * 0.16f + variant * 3.7f, corner.Position.Z * 0.13f) - 0.5f;
            tone *= Inside(track, corner.Position.Z);
            corner.Slot = (int)(tone > 0.16f ? LandColour.GroundLight : tone < -0.2f ? LandColour.GroundDark : LandColour.Ground);
        }

        Vector3[] Across(int row)
        {
            float z = start + length * row / rows;
            var (left, right) = At(track, z);
            var trail = TrailAt(track, z, variant);
            var places = new List<float>();
            for (int i = 0; i < beside; i++) places.Add(float.Lerp(left - Margin, trail[0], i / (float)beside));
            places.AddRange(trail);
            for (int i = 1; i <= beside; i++) places.Add(float.Lerp(trail[^1], right + Margin, i / (float)beside));
            return [.. places.Select(x => new Vector3(x, 0, z))];
        }
    }

    public const int Variants = 1000;

    /// <summary>The variant whose trail keeps to the middle for the first metres of a ride.</summary>
    public static readonly int TrailUnderTheRider = Enumerable.Range(0, Variants).MinBy(static variant =>
        Enumerable.Range(0, 8).Max(i => MathF.Abs(WanderAt(i * 4, variant))));

    /// <summary>From -0.5 to 0.5.</summary>
    static float WanderAt(float z, int variant) => Ripple.At(z * 0.06f, variant * 2.3f) - 0.5f;

    /// <summary>Worn by hooves on both sides of a ridge; it gives the eye a line to the horizon.</summary>
    static float[] TrailAt(TrackEdge[] track, float z, int variant)
    {
        const float half = 4.6f, ridge = 1.7f;
        float inside = Inside(track, z);
        var (left, right) = At(track, z);
        float middle = (left + right) / 2 + inside * 3 * WanderAt(z, variant);
        float Stray(int seed) => 1 + inside * 0.6f * (Ripple.At(z * 0.1f, variant + seed) - 0.5f);
        return
        [
            MathF.Max(left, middle - half * Stray(9)), middle - ridge * Stray(17),
            middle + ridge * Stray(23), MathF.Min(right, middle + half * Stray(31)),
        ];
    }
}

/// <summary>Where the track begins and ends across, at a place along it.</summary>
public readonly record struct TrackEdge(float Z, float Left, float Right);
