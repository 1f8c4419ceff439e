using Publisher;
using static Engine.Anchor;

namespace Trovano;

/// <summary>An advert inside a screen of the game: a single picture from a film, and a line about it.</summary>
sealed class StillScreen : Component
{
    /// <summary>How far up in the picture the visible strip is: it shows the star's face.</summary>
    const float Middle = 0.54f;

    /// <summary>How many times farther away the camera is than in the film.</summary>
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
        return Kit.Panel("Still", Look.Picture, Hue.Violet, radius: 14)
            .At(Centre, middle.X, middle.Y, still.Width / pixelsPerUnit, still.Height / pixelsPerUnit).With(
                Kit.Icon("Screen", "video").Set<Image>(static i => i.Stretched = true).Fill().Hidden().Is(out GameObject screen),
                Kit.Flag("").Term("filmStill").At(TopLeft, 8, -8, 170, 30))
            .And<ClipBox>(static c => c.Radius = 14)
            .And<StillScreen>(s => (s.film, s.making, s.image, s.width, s.height) =
                (film, FilmSet.Prepare(film), screen.Get<Image>()!, still.Width, still.Height));
    }

    public override void OnUpdate()
    {
        if (set is null && making.IsCompletedSuccessfully) Run(TakePicture());
    }

    Steps TakePicture()
    {
        set = Scene.Add(FilmSet.Build(film, picture = new(16, 16)));
        var eye = set.GetInChildren<Camera>()!;
        // The frame is so flat that the star fits in only from a distance.
        eye.Object.Position -= eye.Object.Forward * (StepsBack * eye.Object.LocalPosition.Length());
        // Animals move their limbs only after they have been seen once, so the first picture is thrown away.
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
