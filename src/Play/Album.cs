using Engine.Desktop;

namespace Trovano;

/// <summary>Takes pictures of each screen that comes up, for those who play without a monitor.</summary>
sealed class Album(string folder, Witness witness, QualityMode quality)
{
    /// <summary>A screen gets this long to slide in.</summary>
    const double SettlingSeconds = 1.2;

    const double SecondsBetween = 6;
    const int MostOfAScreen = 6;

    readonly Dictionary<string, int> taken = [];
    string screen = "";
    double nextAt;
    int count;

    /// <summary>Between two frames.</summary>
    public void Watch()
    {
        if (witness.OnScreen != screen) (screen, nextAt) = (witness.OnScreen, Time.Real + SettlingSeconds);
        if (Time.Real < nextAt || screen == "" || taken.GetValueOrDefault(screen) == MostOfAScreen) return;
        nextAt = Time.Real + SecondsBetween;
        taken[screen] = taken.GetValueOrDefault(screen) + 1;
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(Path.Combine(folder, $"{++count:00}-{screen}.png"), Take().ToPng());
    }

    Picture Take()
    {
        var played = Quality.Mode;
        Quality.Mode = quality;
        var picture = Offscreen.Frame(Screen.Width, Screen.Height);
        Quality.Mode = played;
        return picture;
    }
}
