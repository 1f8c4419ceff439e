namespace Trovano;

/// <summary>One picture made of several pictures of the whole screen, side by side in the order in which they were taken.</summary>
sealed class FilmStrip(int columns, int rows)
{
    const int Margin = 4;

    readonly int width = Screen.Width + Margin, height = Screen.Height + Margin;
    readonly Picture all = new((Screen.Width + Margin) * columns - Margin, (Screen.Height + Margin) * rows - Margin);

    public int Taken { get; private set; }
    public bool IsFull => Taken == columns * rows;

    public void Add(Picture picture) => all.Lay(picture, Taken % columns * width, Taken++ / columns * height);

    public Picture Finished => all;
}
