namespace Publisher;

/// <summary>Whoever tells an age at which one may not always play is asked whether that is right.</summary>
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
