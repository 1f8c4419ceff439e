namespace Publisher;

/// <summary>Asks whether the player really wants to leave the game.</summary>
public sealed class ExitWindow(Action<bool> answered) : Window
{
    public void Leave()
    {
        if (Close()) answered(true);
    }

    public void Stay()
    {
        if (Close()) answered(false);
    }
}
