namespace Publisher;

/// <summary>A film of the game's own with a countdown, where a phone would show an advert.</summary>
public sealed class VideoWindow(AdKind kind, double seconds, int number, Action<bool> closed) : Window
{
    public AdKind Kind => kind;

    /// <summary>How many films were shown before this one. It chooses the film, so that the player does not see the same one twice in a row.</summary>
    public int Number => number;

    public double Length { get; } = seconds;
    public double SecondsLeft { get; private set; } = seconds;

    /// <summary>Closes the film before its end. The player gets no reward then.</summary>
    public void Skip()
    {
        if (Close()) closed(false);
    }

    internal override void Tick(double passed)
    {
        SecondsLeft = Math.Max(0, SecondsLeft - passed);
        if (SecondsLeft == 0 && Close()) closed(true);
    }
}
