namespace Trovano;

/// <summary>A time that begins for each player on a day of his own, and is over after it. Who turns his clock back has it once more, and not for years.</summary>
public sealed class OwnTime(string startKey, string lengthKey)
{
    readonly CloudInt length = new(lengthKey, 0, PersistenceType.Latest);

    public bool HasBegun => length.Value > 0;
    public int SecondsLeft => HasBegun ? Math.Max(0, length.Value - EventTimer.Instance.TimeSinceEvent(startKey)) : 0;

    /// <summary>As if it had never been.</summary>
    public void Clear() => length.Value = 0;

    public void Begin(int seconds)
    {
        length.Value = seconds;
        EventTimer.Instance.StartEventTimer(startKey);
    }
}
