namespace Trovano;

/// <summary>
/// The moment until which something lasts, or has to wait. If the player turns his clock back, he waits for the
/// whole time again, but not for years.
/// </summary>
public sealed class Deadline(string key, int longest)
{
    readonly Beginning end = new(key);

    public bool IsSet => end.Moment > 0;

    public int SecondsLeft
    {
        get
        {
            long now = EventTimer.Instance.GetCurrTime(), left = end.Moment - now;
            return (int)Math.Max(0, left > longest ? longest - end.Since(now) : left);
        }
    }

    public void Set(int seconds) => end.Set(EventTimer.Instance.GetCurrTime() + seconds);
    public void Clear() => end.Set(0);
}
