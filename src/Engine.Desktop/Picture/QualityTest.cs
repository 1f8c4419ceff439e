using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Draws a field of hills, about as costly as a full run, to see which quality this machine can hold.</summary>
static unsafe class QualityTest
{
    /// <summary>Full quality must leave room for sixty pictures a second; without a graphics card thirty are good.</summary>
    static readonly (QualityMode Mode, double LongestMilliseconds)[] wishes = [(QualityMode.Full, 13), (QualityMode.Balanced, 30)];

    const int Side = 64, Copies = 16, Pictures = 6;

    // Without a graphics card even trying full quality costs a second and much memory.
    public static QualityMode Best => SoftwareDriver.IsAtWork ? QualityMode.Balanced : QualityMode.Full;

    public static QualityMode Choose(FramePainter painter)
    {
        var before = Quality.Mode;
        using var field = new Backstage();
        var hills = MakeHills();
        for (int i = 0; i < Copies; i++) field.Show(hills, at: new(0, -i * 0.5f, i * 6));
        try
        {
            foreach (var (mode, longest) in wishes)
            {
                if (mode < Best) continue;
                if (Measure(painter, field.Camera, mode) < longest) return mode;
            }
            return QualityMode.Cheap;
        }
        finally
        {
            Quality.Mode = before;
        }
    }

    // The first picture of a mode pays for its shaders; of the others the best one counts, since the game is still being loaded.
    static double Measure(FramePainter painter, Camera camera, QualityMode mode)
    {
        Quality.Mode = mode;
        double best = double.MaxValue;
        for (int i = 0; i < Pictures; i++)
        {
            Gl.Finish();
            var clock = Stopwatch.StartNew();
            painter.Draw(camera);
            Gl.Finish();
            if (i > 0) best = Math.Min(best, clock.Elapsed.TotalMilliseconds);
        }
        return best;
    }

    // At once: what is made behind the game would be missing from the pictures that count.
    static Mesh MakeHills()
    {
        var vertices = new Vertex[Side * Side];
        var indices = new List<int>();
        for (int i = 0; i < vertices.Length; i++)
        {
            int x = i % Side, z = i / Side;
            vertices[i] = Vertex.Plain(new(x - Side / 2, MathF.Sin(x) * MathF.Cos(z), z - Side / 4), Vector3.UnitY);
            if (x < Side - 1 && z < Side - 1) indices.AddRange([i, i + Side, i + 1, i + 1, i + Side, i + Side + 1]);
        }
        return new("hills", vertices, [.. indices]);
    }
}
