using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A signed distance field (SDF): the distance from each pixel to the edge of a shape, negative inside. Letters are stored in this form, because
/// the same numbers give them any size, weight and outline.
/// </summary>
static class DistanceField
{
    const float Far = 1e10f;

    /// <summary>Turns the coverage of each pixel, from 0 to 1, into its distance from the edge in pixels.</summary>
    public static void Measure(float[] covered, int width, int height)
    {
        var outside = new float[covered.Length];
        var inside = new float[covered.Length];
        for (int i = 0; i < covered.Length; i++)
        {
            // On the edge, the coverage of a pixel tells where in it the edge lies.
            float edge = 0.5f - covered[i];
            (outside[i], inside[i]) = covered[i] switch
            {
                <= 0 => (Far, 0),
                >= 1 => (0, Far),
                _ => (edge > 0 ? edge * edge : 0, edge < 0 ? edge * edge : 0),
            };
        }
        Spread(outside, width, height);
        Spread(inside, width, height);
        for (int i = 0; i < covered.Length; i++) covered[i] = MathF.Sqrt(outside[i]) - MathF.Sqrt(inside[i]);
    }

    /// <summary>Rounds the corners off. The shape is made smaller, which keeps its corners, and then larger again, which rounds them.</summary>
    public static void Round(float[] distance, int width, int height, float radius)
    {
        for (int i = 0; i < distance.Length; i++) distance[i] = Math.Clamp(0.5f - (distance[i] + radius), 0, 1);
        Measure(distance, width, height);
        for (int i = 0; i < distance.Length; i++) distance[i] -= radius;
    }

    // Finds the squared distances along the columns, and then along the rows of the result.
    static void Spread(float[] squares, int width, int height)
    {
        int longest = Math.Max(width, height);
        var row = new Parabolas(new float[longest], new float[longest + 1], new int[longest]);
        for (int x = 0; x < width; x++) row.Spread(squares, x, width, height);
        for (int y = 0; y < height; y++) row.Spread(squares, y * width, 1, width);
    }

    /// <summary>
    /// Finds the squared distances in one row or column. Each pixel sends out a parabola, and the lowest one at a place belongs to the nearest
    /// pixel.
    /// </summary>
    readonly struct Parabolas(float[] values, float[] borders, int[] peaks)
    {
        // Runs thousands of times in the first second, before the runtime would optimise it by itself.
        [MethodImpl(MethodImplOptions.AggressiveOptimization)]
        public void Spread(float[] all, int from, int step, int count)
        {
            int last = 0;
            (peaks[0], borders[0], borders[1], values[0]) = (0, float.MinValue, float.MaxValue, all[from]);
            for (int i = 1; i < count; i++)
            {
                values[i] = all[from + i * step];
                float border;
                while ((border = Border(i, peaks[last])) <= borders[last] && last > 0) last--;
                last++;
                (peaks[last], borders[last], borders[last + 1]) = (i, border, float.MaxValue);
            }
            for (int i = 0, k = 0; i < count; i++)
            {
                while (borders[k + 1] < i) k++;
                int peak = peaks[k];
                all[from + i * step] = values[peak] + (i - peak) * (i - peak);
            }
        }

        float Border(int a, int b) => (values[a] - values[b] + a * a - b * b) / (a - b) / 2;
    }
}
