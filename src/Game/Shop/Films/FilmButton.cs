namespace Trovano;

/// <summary>A button that brings something for a film. It is violet, and shows who runs in it.</summary>
static class FilmButton
{
    /// <param name="tells">A line below the words says what film it is, and how long. The button needs the height for it.</param>
    public static GameObject Build(string name, string label = "", TextStyle? style = null, bool tells = false) =>
        Kit.Button(name, Hue.Violet, label, FilmSign.Video, tells ? " " : null, style).ForFilms(tells);

    public static GameObject Round(string name, float size) => Kit.RoundButton(name, Hue.Violet, FilmSign.Video, size).ForFilms();

    /// <summary>For a button that is not always, or not only, about a film. One costs time, and one of a day's few: no key leads there unasked.</summary>
    public static GameObject ForFilms(this GameObject button, bool tells = false)
    {
        FilmSign.On(button.Find("Face/Icon")!, tells ? button.Sub : null, isAlone: button.Find("Face/Label") is null);
        return button.Spends();
    }
}
