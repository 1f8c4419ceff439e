namespace Trovano;

/// <summary>
/// When something began: a membership, a cruise, a wait. The moment is only saved when that happens. So if the game is started once with a
/// wrong clock, this neither ends the wait nor makes it longer.
/// </summary>
public sealed class Beginning(string key, PersistenceType type = PersistenceType.Latest)
{
    readonly CloudLong began = new(key, type);

    /// <summary>When the clock was first seen to be earlier than the beginning. Only saved if that has ever happened.</summary>
    CloudLong? lookedAt = DataManager.HasKey(LookedAt(key)) ? new(LookedAt(key), PersistenceType.Latest) : null;

    static string LookedAt(string key) => key + "_lookedAt";

    /// <summary>In seconds or days, by whichever clock the caller uses; 0 if it never began.</summary>
    public long Moment => began.Value;

    public void Set(long moment)
    {
        began.Value = moment;
        lookedAt?.Value = 0;
    }

    /// <summary>
    /// How much time has passed. If the beginning lies in the future, either the clock was wrong then or it is wrong
    /// now, and nobody can tell which. Until the clock has reached the beginning, the time therefore counts from the
    /// first call on. The saved moment itself stays.
    /// </summary>
    public long Since(long now)
    {
        if (now >= Moment)
        {
            if (lookedAt is { Value: > 0 }) lookedAt.Value = 0;
            return now - Moment;
        }
        lookedAt ??= new(LookedAt(key), PersistenceType.Latest);
        if (lookedAt.Value < 1 || lookedAt.Value > now)
        {
            lookedAt.Value = now;
            Cloud.Provider.Storage.Save();
        }
        return now - lookedAt.Value;
    }

    /// <summary>Seconds until an end that was computed from this beginning; below 0 after it. If the beginning is not known, only the end counts.</summary>
    public int Until(long end, long now) =>
        EventTimer.Whole(Moment == 0 ? end - now : end - Moment - EventTimer.Used(Since(now), lasts: end - Moment));
}
