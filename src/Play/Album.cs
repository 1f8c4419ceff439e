using Engine.Desktop;

namespace Trovano;

/// <summary>Takes pictures of each screen that comes up, for those who play without a monitor.</summary>
sealed class Album(string folder, Witness witness, QualityMode quality)
{
    /// <summary>A screen gets this long to slide in, and the results to count up.</summary>
    const double SettlingSeconds = 0.8, CountingSeconds = 3;

    /// <summary>The more pictures there are of a screen, the longer it waits for its next one: so they spread over the whole game.</summary>
    const double FirstPauseSeconds = 3, PauseGrows = 1.6;

    readonly Dictionary<string, (double Until, double Seconds)> pauses = [];
    string screen = "";
    double settledAt;
    int count;
    bool isAwake;

    /// <summary>Between two frames.</summary>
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
        // Without a window animals rest their joints until somebody looks, so the first look only wakes them.
        isAwake = !isAwake;
        if (isAwake && !Screen.IsSeen) return;
        pauses[screen] = (Time.Real + pause.Seconds, pause.Seconds * PauseGrows);
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{++count:00}-{screen}.png"), picture.ToPng());
    }
}
