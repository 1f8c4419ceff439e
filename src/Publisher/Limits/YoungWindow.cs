namespace Publisher;

/// <summary>Asks a player whether he is really as young as he said. At that age he may not always play.</summary>
public sealed class YoungWindow(int years, Action<bool> answered) : Window
{
    public int Years => years;

    public void Agree()
    {
        if (Close()) answered(true);
    }

    public void Correct()
    {
        if (Close()) answered(false);
    }
}
