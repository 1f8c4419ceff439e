namespace Publisher;

/// <summary>Shows the picture that was kept, and where.</summary>
/// <param name="picture">Its file; empty when only words were shared.</param>
public sealed class ShareWindow(string picture, string words, Action left) : Window
{
    public string Picture => picture;
    public string Words => words;

    public void Leave()
    {
        if (Close()) left();
    }
}
