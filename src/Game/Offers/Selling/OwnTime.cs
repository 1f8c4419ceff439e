namespace Trovano;

/// <summary>
/// A period that begins for each player on a day of his own. If the player turns his clock back, it lasts for its
/// whole time again, but not for years.
/// </summary>
public sealed class OwnTime(string startKey, string lengthKey)
{
    readonly CloudInt length = new(lengthKey, 0, PersistenceType.Latest);

    public bool HasBegun => length.Value > 0;
    public int SecondsLeft => HasBegun ? Math.Max(0, length.Value - EventTimer.Used(EventTimer.Instance.TimeSinceEvent(startKey), length.Value)) : 0;

    /// <summary>Forgets that the period has ever begun.</summary>
    public void Clear() => length.Value = 0;

    public void Begin(int seconds)
    {
        length.Value = seconds;
        EventTimer.Instance.StartEventTimer(startKey);
    }
}
