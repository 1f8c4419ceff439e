namespace Publisher;

/// <summary>
/// Asks for the player's age. A phone would check his name and the number of his identity card here. This computer asks only for the age,
/// because what nobody types in cannot be lost.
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
