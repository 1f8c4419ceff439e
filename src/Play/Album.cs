using Engine.Desktop;

namespace Trovano;

/// <summary>Takes pictures of each screen that comes up, for watching a game that is played without a monitor.</summary>
sealed class Album(string folder, Witness witness, QualityMode quality)
{
    /// <summary>How many seconds a screen gets to open before its picture is taken, and how many the results get to count up.</summary>
    const double SettlingSeconds = 0.8, CountingSeconds = 3;

    /// <summary>
    /// How many seconds pass before the same screen is photographed again. The pause grows each time, so that the pictures are spread over the
    /// whole game.
    /// </summary>
    const double FirstPauseSeconds = 3, PauseGrows = 1.6;

    readonly Dictionary<string, (double Until, double Seconds)> pauses = [];
    string screen = "";
    double settledAt;
    int count;
    bool isAwake;

    /// <summary>Takes a picture if it is time for one. Called between two frames.</summary>
    public void Watch()
    {
        if (witness.OnScreen != screen)
        {
            screen = witness.OnScreen;
            settledAt = Time.Real + (screen == "results" ? CountingSeconds : SettlingSeconds);
        }
        var pause = pauses.GetValueOrDefault(screen, (Until: 0, Seconds: FirstPauseSeconds));
        if (screen == "" || Time.Real < Math.Max(settledAt, pause.Until)) return;
        var picture = Still.Take(quality);
        // Without a window, animals do not move their limbs until somebody sees them. So the first picture only makes them move, and the second one is kept.
        isAwake = !isAwake;
        if (isAwake && !Screen.IsSeen) return;
        pauses[screen] = (Time.Real + pause.Seconds, pause.Seconds * PauseGrows);
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{++count:00}-{screen}.png"), picture.ToPng());
    }
}
