using Publisher;
using static Engine.Anchor;

namespace Trovano;

/// <summary>An advert inside a screen of the game: one picture out of a film, and a word on what it is.</summary>
sealed class StillScreen : Component
{
    /// <summary>Of the photo, so high: the face of the star.</summary>
    const float Middle = 0.54f;

    /// <summary>So many times further than in the film.</summary>
    const float StepsBack = 3.6f;

    FilmPlot film = null!;
    Task making = Task.CompletedTask;
    Image image = null!;
    int width, height;
    GameObject? set;
    Texture? picture;

    public static GameObject Build(Still still, float pixelsPerUnit)
    {
        var films = FilmPlot.All;
        var film = films[still.Number % films.Length];
        var middle = new Vector2(still.X + (still.Width - Engine.Screen.Width) / 2f, (Engine.Screen.Height - still.Height) / 2f - still.Y) / pixelsPerUnit;
        return Kit.Panel("Still", Look.Picture, Hue.Violet, radius: 14).At(Centre, middle.X, middle.Y, still.Width / pixelsPerUnit, still.Height / pixelsPerUnit).With(
                Kit.Icon("Screen", "video").Set<Image>(static i => i.Stretched = true).Fill().Hidden().Is(out GameObject screen),
                Kit.Flag("").Term("filmStill").At(TopLeft, 8, -8, 170, 30))
            .And<ClipBox>(static c => c.Radius = 14)
            .And<StillScreen>(s => (s.film, s.making, s.image, s.width, s.height) = (film, FilmSet.Prepare(film), screen.Get<Image>()!, still.Width, still.Height));
    }

    public override void OnUpdate()
    {
        if (set is null && making.IsCompletedSuccessfully) Run(TakePicture());
    }

    Steps TakePicture()
    {
        set = Scene.Add(FilmSet.Build(film, picture = new(16, 16)));
        var eye = set.GetInChildren<Camera>()!;
        // In so flat a frame the star has room only from afar.
        eye.Object.Position -= eye.Object.Forward * (StepsBack * eye.Object.LocalPosition.Length());
        // Animals move their limbs only once they have been seen.
        Photos.Take(eye, 16);
        yield return NextFrame;
        picture.Release();
        picture = Texture.FromPicture(Photos.Take(eye, width));
        set.DestroyNow();
        float part = MathF.Min(1, height / (float)width);
        image.Sprite = new(picture) { Part = new(0, MathF.Min(1 - part, MathF.Max(0, Middle - part / 2)), 1, part) };
        image.Object.On = true;
    }

    public override void OnDestroy()
    {
        set.Live?.DestroyNow();
        picture?.Release();
    }
}
