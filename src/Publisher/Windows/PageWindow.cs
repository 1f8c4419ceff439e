namespace Publisher;

/// <summary>A page of the publisher, where a phone would open a browser. The game has its text in every language.</summary>
public sealed class PageWindow(string page) : Window
{
    public string Page => page;

    /// <summary>Whether this is the page about the players' community.</summary>
    public bool IsCommunity => page == "Community";

    public void Leave() => Close();
}
