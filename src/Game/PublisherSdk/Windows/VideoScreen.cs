using Publisher;
using static Engine.Anchor;

namespace Trovano;

/// <summary>A film that covers the window, with two lines of text, a countdown, and a button to close it.</summary>
sealed class VideoScreen : Component
{
    /// <summary>The most pixels on the longer side. A film lasts only seconds, so more would be wasted.</summary>
    const float MostPixels = 1200;

    /// <summary>After which part of the film the second line replaces the first.</summary>
    const float Turn = 0.48f;

    VideoWindow video = null!;
    FilmPlot film = null!;
    Task making = Task.CompletedTask;
    GameObject screen = null!, line = null!;
    GameObject? set;
    Texture? picture;
    Text seconds = null!;
    UIRect bar = null!;
    (int Width, int Height) filled;
    int shown = -1;
    bool isLastLine;

    public static GameObject Build(VideoWindow window)
    {
        bool earns = window.Kind == AdKind.Rewarded;
        int left = PublisherLink.Publisher.Adverts.FilmsLeft;
        var film = FilmPlot.Number(window.Number);
        return Kit.Box("Video").Fill().With(
                Kit.Panel("Curtain", Look.Picture, Hue.Violet, radius: 0).Everywhere(),
                Kit.Icon("Film", "video", 200).At(Centre, 0, 60),
                Kit.Icon("Screen", "video").Set<Image>(static i => i.Stretched = true).Fill().Outermost().Hidden().Is(out GameObject screen),
                Kit.Panel("Shade", Look.UpperShade).Wide(Top, 0, 150, -2000, -2000),
                Countdown(earns, out var seconds),
                Kit.Panel("Caption", Look.Cloth).Wide(Bottom, 250, 190, 40, 40)
                    .With(Kit.Text("Line", film.FirstLine, Theme.Head.At(40), wraps: true).Fill(44, 22, 44, 26)).Is(out GameObject caption),
                Kit.Panel("Bar", Look.Track).Wide(Bottom, 196, 30, 60, 60).With(Kit.Panel("Filling", Look.Filling, Hue.Gold).Fill().Is(out UIRect bar)),
                Kit.Button("Skip", Hue.Pale, Texts.Get(earns ? "testVideoSkipReward" : "testVideoSkip"), style: Theme.Label.At(27)).Leaves()
                    .OnClick(window.Skip).At(Bottom, 0, 84, 440, 84),
                earns ? Kit.Text("Left", Texts.Format("filmsLeft", left), Theme.Label.At(24)).Wide(Bottom, 36, 36, 40, 40) : null)
            .And<VideoScreen>(s =>
            {
                (s.video, s.film, s.screen, s.line, s.seconds, s.bar) = (window, film, screen, caption, seconds, bar);
                s.making = FilmSet.Prepare(film);
            });
    }

    /// <summary>Shows how many seconds are left, with a gift if the player earns one at the end.</summary>
    static GameObject Countdown(bool earns, out Text seconds)
    {
        var number = Kit.Text("Seconds", "", Theme.Number.At(40)).At(Right, -26, 0, 60, 50);
        seconds = number.Get<Text>()!;
        return Kit.Panel("Countdown", Look.Glass).At(Top, 0, -34, 170, 76).With(Kit.Icon("Icon", earns ? "gift" : "clock", 66).At(Left, 14), number);
    }

    public override void OnUpdate()
    {
        if (making.IsCompletedSuccessfully && filled != (Engine.Screen.Width, Engine.Screen.Height)) FillTheWindow();
        int left = (int)Math.Ceiling(video.SecondsLeft);
        if (left != shown) seconds.Write($"{shown = left}");
        float part = 1 - (float)(video.SecondsLeft / video.Length);
        Auto.SetProgress(bar, part);
        if (isLastLine || part < Turn) return;
        isLastLine = true;
        line.GetInChildren<Text>()!.Value = film.LastLine;
        // The game stands still behind the film.
        Run(Auto.Pop(line, 1.12f, 0.35f, unscaled: true));
    }

    /// <summary>Begins the film, or goes on with it in a window of another shape.</summary>
    void FillTheWindow()
    {
        filled = (Engine.Screen.Width, Engine.Screen.Height);
        float size = MathF.Min(1, MostPixels / MathF.Max(filled.Width, filled.Height));
        picture?.Release();
        picture = new((int)(filled.Width * size), (int)(filled.Height * size));
        set ??= Scene.Add(FilmSet.Build(film, picture));
        set.GetInChildren<Camera>()!.Target = picture;
        screen.Get<Image>()!.Sprite = new(picture);
        screen.On = true;
    }

    public override void OnDestroy()
    {
        set.Live?.DestroyNow();
        picture?.Release();
    }
}
