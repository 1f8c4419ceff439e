/*
 * Play writes the title and the film's first line at once, while Show waits for the set to be
 * prepared, films it into a texture on the hidden icon and closes the window after LongestLook
 * real seconds.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>A short film about something that the player does not own yet: its animals run towards him.</summary>
sealed class Trailer : WindowScreen
{
    const int Width = 572, Height = 700;
    const float LongestLook = 12;

    GameObject screen = null!, line = null!;
    Texture? picture;
    GameObject? set;

    [Template("Ostrix/Prefabs/UI/Trailer")]
    static GameObject Build() => Panel<Trailer>("shopWorlds", Hue.Violet, 640, 900, static film =>
    [
        Kit.Icon("Screen", "video").Set<Image>(static i => i.Stretched = true).At(Top, 0, -66, Width, Height).Hidden().Is(out film.screen),
        Kit.Text("Line", "", Theme.Head.At(30), wraps: true).Wide(Bottom, 28, 92, 40, 40).Is(out film.line),
    ]);

    /// <param name="term">The text id of the title.</param>
    public void Play(FilmPlot film, string term)
    {
        Title = Texts.Get(term);
        line.Get<Text>()!.Value = film.FirstLine;
        Run(Show(film, FilmSet.Prepare(film)));
    }

    Steps Show(FilmPlot film, Task making)
    {
        while (!making.IsCompleted) yield return NextFrame;
        // After a failed or cancelled preparation the icon stays hidden and no timed close
        // follows.
        if (!making.IsCompletedSuccessfully) yield break;
        picture = new(Width, Height);
        set = Scene.Add(FilmSet.Build(film, picture));
        screen.Get<Image>()!.Sprite = new(picture);
        screen.On = true;
        yield return RealSeconds(LongestLook);
        Close();
    }

    public override void OnDestroy()
    {
        // The set hangs in the scene, not in this window, and its camera draws into the picture,
        // so it goes first. Both are null if the window goes before preparation ends.
        set.Live?.DestroyNow();
        picture?.Release();
    }
}
