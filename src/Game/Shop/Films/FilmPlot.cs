namespace Trovano;

/// <summary>
/// A film of a few seconds, where a phone would play an advert: an animal runs through a world, and two lines are said about it. The ids of these
/// texts are "film" and its name, and the same with "End".
/// </summary>
sealed record FilmPlot
{
    const string File = "Publisher/Films";

    public required string Name { get; init; }
    public required string Place { get; init; }
    public string Zone { get; init; } = "plain";
    public required string Star { get; init; }

    /// <summary>The star's variant; empty for the natural one.</summary>
    public string Skin { get; init; } = "";

    /// <summary>The species that run behind the star.</summary>
    public string[] Herd { get; init; } = [];

    /// <summary>The things that stand beside the track.</summary>
    public string[] Props { get; init; } = [];

    public string FirstLine => Texts.Get("film" + Name);
    public string LastLine => Texts.Get("film" + Name + "End");

    /// <summary>The name of the star's variant.</summary>
    public string StarName => Texts.Get($"Animal/{StarId}Name");
    public Sprite Face => Portraits.Of(Skin == "" ? Star + "0" : Skin, () => AnimalLook.Build(Star, Skin));

    string StarId => Skin == "" ? Star : Skin;

    public static FilmPlot[] All => Content.Read<FilmPlot[]>(File);

    /// <summary>The films are shown one after the other, and then from the beginning.</summary>
    public static FilmPlot Number(int number) => All is var films ? films[number % films.Length] : null!;

    public static FilmPlot? Of(string name) => Array.Find(All, film => film.Name == name);

    /// <summary>Null if no film plays in this world.</summary>
    public static FilmPlot? Of(Area area) => Array.Find(All, film => film.Place.Equals(area.ToString(), StringComparison.OrdinalIgnoreCase));

    [ContentCheck(File + ".json")]
    static void Check(string path)
    {
        foreach (var film in Content.Read<FilmPlot[]>(path))
        {
            Content.Require("place", film.Place, Content.Folders("Places"), film);
            Content.Require("zone", film.Zone, Trovano.Place.Named(film.Place).Zones.Keys, film);
            foreach (string species in film.Herd.Prepend(film.Star)) Content.Require("species", species, AnimalLook.All, film);
            if (film.Skin != "")
                Content.Require("skin", film.Skin, AnimalLook.Skins(film.Star).Concat(NamedSkins.Of(GenusName.epic).Select(static epic => epic.Name)), film);
            foreach (string prop in film.Props) Content.Require("prop", prop, SceneryStore.NamesIn(Trovano.Place.Named(film.Place)), film);
            foreach (string line in (string[])["film" + film.Name, "film" + film.Name + "End"]) Content.Require("text", line, Texts.Terms, film);
        }
    }
}
