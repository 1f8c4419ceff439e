namespace Trovano;

/// <summary>
/// The picture on a button that asks for a film: the animal that runs in the next one. Behind the plain sign of a video players expect an advert, and
/// never press it.
/// </summary>
sealed class FilmSign : Component
{
    public const string Video = "video";

    Image picture = null!, star = null!;
    GameObject screen = null!;
    Text? title;
    FilmPlot? film;
    Task making = Task.CompletedTask;
    int number = -1;

    /// <summary>Adds the star to an icon. It is hidden while the icon shows something other than a film.</summary>
    /// <param name="title">The text in which the film is named, if there is room for it.</param>
    /// <param name="isAlone">True if the icon fills its button. Beside a label it is drawn larger than other icons, and keeps away from the words.</param>
    public static GameObject On(GameObject icon, Text? title = null, bool isAlone = false)
    {
        var (from, to) = isAlone ? (new Vector2(0.09f), new Vector2(0.91f)) : (new(-0.18f, -0.08f), new(0.98f, 1.08f));
        icon.With(Kit.Box("Film").Within(from, to).Hidden().Is(out GameObject screen).With(
            Kit.Panel("Sky", Look.Chosen, Hue.Blue, radius: 200).Fill(),
            Kit.Icon("Star", "paw").Within(new(-0.03f, 0.02f), new(1.03f, 1.08f)).Is(out Image star),
            Kit.Panel("Mark", Look.Badge, Hue.Violet).Within(new(0.58f, -0.07f), new(1.06f, 0.41f)).With(Kit.Icon("Play", "play").Fill(-1, -1, -1, -1))));
        return icon.And<FilmSign>(s => (s.picture, s.screen, s.star, s.title) = (icon.Get<Image>()!, screen, star, title));
    }

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        if (number != OstrixPackage.NextFilm) Announce(number = OstrixPackage.NextFilm);
        bool isOn = picture.Sprite?.Name == Video && making.IsCompletedSuccessfully;
        (screen.On, picture.Enabled) = (isOn, !isOn);
    }

    void Announce(int number)
    {
        film = FilmPlot.Number(number);
        title.Live?.Value = Texts.Format("filmTitle", film.StarName, OstrixPackage.FilmSeconds);
        star.Sprite = film.Face;
        // The star's model is made on another thread; the film will need it too.
        if (Screen.IsSeen) making = AnimalLook.Prepare(film.Star, film.Skin);
    }
}
