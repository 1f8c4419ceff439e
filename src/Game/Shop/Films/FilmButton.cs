namespace Trovano;

/// <summary>A button that gives something for a film. It is violet and shows the animal that runs in the next film.</summary>
static class FilmButton
{
    /// <param name="tells">If true, a line below the label names the film and its length. The button must be high enough for it.</param>
    public static GameObject Build(string name, string label = "", TextStyle? style = null, bool tells = false) =>
        Kit.Button(name, Hue.Violet, label, FilmSign.Video, tells ? " " : null, style).ForFilms(tells);

    public static GameObject Round(string name, float size) => Kit.RoundButton(name, Hue.Violet, FilmSign.Video, size).ForFilms();

    /// <summary>
    /// Puts the sign of a film on a button that is not always, or not only, about a film. As watching costs time and there are few films a day, no
    /// key presses this button by accident.
    /// </summary>
    public static GameObject ForFilms(this GameObject button, bool tells = false)
    {
        FilmSign.On(button.Find("Face/Icon")!, tells ? button.Sub : null, isAlone: button.Find("Face/Label") is null);
        return button.Spends();
    }
}
