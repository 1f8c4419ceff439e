using Engine.Desktop;

namespace Trovano;

/// <summary>Takes a picture of the current screen in another quality than the game is played in.</summary>
static class Still
{
    public static Picture Take(QualityMode quality)
    {
        var played = Quality.Mode;
        Quality.Mode = quality;
        var picture = Offscreen.Frame(Screen.Width, Screen.Height);
        Quality.Mode = played;
        return picture;
    }
}
