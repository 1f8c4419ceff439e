namespace Publisher;

/// <summary>Shows the shared picture and where it was saved.</summary>
/// <param name="picture">The path of the picture. Empty if only a text was shared.</param>
public sealed class ShareWindow(string picture, string words, Action left) : Window
{
    public string Picture => picture;
    public string Words => words;

    public void Leave()
    {
        if (Close()) left();
    }
}
