namespace Publisher;

/// <summary>
/// On a phone the player's name and the number of his identity card would be checked here. This computer asks for the age alone:
/// what nobody types, nobody can lose.
/// </summary>
public sealed class AgeWindow(Action<int?> answered) : Window
{
    public void Tell(int years)
    {
        if (Close()) answered(years);
    }

    public void Leave()
    {
        if (Close()) answered(null);
    }
}
