namespace Publisher;

/// <summary>A film of the game's own, with a count-down, where a phone would play an advert.</summary>
public sealed class VideoWindow(AdKind kind, double seconds, int number, Action<bool> closed) : Window
{
    public AdKind Kind => kind;

    /// <summary>How many there were before it, ever: whoever draws it shows a film that the player has not just seen.</summary>
    public int Number => number;

    public double Length { get; } = seconds;
    public double SecondsLeft { get; private set; } = seconds;

    /// <summary>Closing early costs the reward.</summary>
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
