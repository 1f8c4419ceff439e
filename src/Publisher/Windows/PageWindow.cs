namespace Publisher;

/// <summary>A page of the publisher to read, where a phone would open a browser.</summary>
public sealed class PageWindow(string title, string text) : Window
{
    public string Title => title;
    public string Text => text;

    public void Leave() => Close();
}
