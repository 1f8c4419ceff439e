using System.Diagnostics;
using Engine.Desktop;

/// <summary>How many pictures of forty running animals are drawn in a second, in a window of 540 x 960.</summary>
static class HerdPicture
{
    const int WarmUp = 120, Frames = 200;

    public static void Measure(QualityMode quality)
    {
        _ = typeof(Trovano.Game).Assembly; // Loads the game, since the gallery only finds scenes of loaded assemblies.
        (Quality.Mode, Window.RunsUnseen, FrameCost.IsTimed) = (quality, true, true);
        Window.Open("Herd", (540, 960));
        Gallery.Matching("Track/Rush").Single().Open();
        Time.TargetRate = int.MaxValue;
        var clock = new Stopwatch();
        Window.Run(_ =>
        {
            // Time passes slowly, so that the herd stays in the picture.
            Loop.Frame(Time.Frame < WarmUp ? 1 / 60f : 1 / 600f);
            if (Time.Frame == WarmUp) clock.Start();
            if (Time.Frame < WarmUp + Frames) return;
            clock.Stop();
            Loop.Quit();
        });
        Console.WriteLine($"{Frames / clock.Elapsed.TotalSeconds:0.0} pictures a second; {FrameCost.DrawCalls} calls, {FrameCost.Triangles} triangles");
    }
}
