using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Finds out which quality this machine can manage, by drawing a field of hills that costs about as much as a full ride.</summary>
static unsafe class QualityTest
{
    /// <summary>
    /// The longest time that a picture may take in each quality. Full quality must allow sixty pictures a second. Without a graphics card
    /// thirty are enough.
    /// </summary>
    static readonly (QualityMode Mode, double LongestMilliseconds)[] wishes = [(QualityMode.Full, 13), (QualityMode.Balanced, 30)];

    const int Side = 64, Copies = 16, Pictures = 6;

    // Without a graphics card even trying full quality would take a second and much memory.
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

    // The first picture in a quality includes compiling its shaders. Of the others the fastest counts, because the game is still loading.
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

    // Built at once: if another thread did it, the hills would be missing from the measured pictures.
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
