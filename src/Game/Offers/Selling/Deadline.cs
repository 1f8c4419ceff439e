namespace Trovano;

/// <summary>A moment until which something lasts, or has to wait. Who turns his clock back waits as long as at first, and not for years.</summary>
public sealed class Deadline(string key, int longest)
{
    readonly CloudInt end = new(key, 0, PersistenceType.Latest);

    public bool IsSet => end.Value > 0;

    public int SecondsLeft
    {
        get
        {
            int left = end.Value - EventTimer.Instance.GetCurrTime();
            if (left > longest) Set(left = longest);
            return Math.Max(0, left);
        }
    }

    public void Set(int seconds) => end.Value = EventTimer.Instance.GetCurrTime() + seconds;
    public void Clear() => end.Value = 0;
}
