namespace Trovano;

/// <summary>
/// When something began: a membership, a cruise, a wait. The moment is written when that happens and at no other time, so that one start with a
/// wrong clock neither ends it nor makes it longer.
/// </summary>
public sealed class Beginning(string key, PersistenceType type = PersistenceType.Latest)
{
    readonly CloudLong began = new(key, type);

    /// <summary>When the clock was first seen to lie before the beginning. It is saved only for those that this has happened to.</summary>
    CloudLong? lookedAt = DataManager.HasKey(LookedAt(key)) ? new(LookedAt(key), PersistenceType.Latest) : null;

    static string LookedAt(string key) => key + "_lookedAt";

    /// <summary>In seconds, or days, of the clock that was asked then; 0 if it never began.</summary>
    public long Moment => began.Value;

    public void Set(long moment)
    {
        began.Value = moment;
        lookedAt?.Value = 0;
    }

    /// <summary>
    /// One that lies ahead was written by a wrong clock, or is looked at by one, and nobody can tell which. Until the clock has passed it, its
    /// time runs from the first look on: beside the moment, not instead of it.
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

    /// <summary>Seconds to an end that was reckoned from this beginning; below 0 after it. Of a beginning that is not known the end alone counts.</summary>
    public int Until(long end, long now) => EventTimer.Whole(end - Moment - Since(now));
}
