using static Trovano.SecondsIn;

namespace Trovano;

// A race costs a ticket. They come back by themselves, one every half hour, up to five; a pass makes races free for some days.
public sealed partial class PVPDataController
{
    public const int PVP_MAX_PLAY_TIMES = 5, PVP_PLAY_TIME_UPDATE = Hour / 2, PVP_PLAY_UNLIMIT_DAY = 3;

    readonly CloudInt playUpdateTime = new("PVPDataController_playUpdateTime", PersistenceType.Highest);
    readonly CloudInt playTimesLeft = new("PVPDataController_playTimesLeft", PVP_MAX_PLAY_TIMES, PersistenceType.Latest);
    readonly CloudInt playUnlimitTime = new("PVPDataController_playUnlimitTime", PersistenceType.Latest);
    readonly CloudInt playUnlimitCheckTime = new("PVPDataController_playUnlimitCheckTime", PersistenceType.Latest);

    static int Now => EventTimer.Instance.GetCurrTime();

    public int PlayTimesLeft => playTimesLeft.Value;

    /// <summary>Seconds left of the pass; 0 or less without one.</summary>
    public int PlayUnlimitTime => playUnlimitTime.Value - Now;

    public bool HasPass => PlayUnlimitTime >= 1;
    public bool MayRace => PlayTimesLeft >= 1 || HasPass;

    /// <summary>"3/5", or no end of them while a pass runs.</summary>
    public static string TicketsText(int delta) => PVPManager.Instance.data is { HasPass: false } data ? $"{data.PlayTimesLeft + delta}/{PVP_MAX_PLAY_TIMES}" : "∞";

    /// <summary>Seconds until the next ticket.</summary>
    public int GetPlayNextUpdateTime() => playUpdateTime.Value - Now + PVP_PLAY_TIME_UPDATE;

    /// <summary>Brings the tickets up to now, and then adds or takes some.</summary>
    public void UpdatePlayTime(int deltaTimes, bool save)
    {
        int now = Now;
        save |= FollowTheClock(now);
        if (playUnlimitTime.Value >= now) deltaTimes = Math.Max(deltaTimes, 0);

        if (playTimesLeft.Value >= PVP_MAX_PLAY_TIMES) CountFrom(now);
        int back = (now - playUpdateTime.Value) / PVP_PLAY_TIME_UPDATE;
        if (playTimesLeft.Value + back >= PVP_MAX_PLAY_TIMES)
        {
            CountFrom(now);
            playTimesLeft.Value = Math.Max(playTimesLeft.Value, PVP_MAX_PLAY_TIMES);
        }
        else if (back > 0)
        {
            CountFrom(playUpdateTime.Value + back * PVP_PLAY_TIME_UPDATE);
            playTimesLeft.Value += back;
        }
        playTimesLeft.Value += deltaTimes;
        if (save) Cloud.Provider.Storage.Save();
        TellRideChanged();
    }

    /// <summary>A clock that was set back lengthens no pass, and nobody waits for tickets until it has caught up.</summary>
    bool FollowTheClock(int now)
    {
        bool changed = false;
        if (now < playUnlimitCheckTime.Value && playUnlimitTime.Value > 0)
        {
            playUnlimitTime.Value += now - playUnlimitCheckTime.Value;
            changed = true;
        }
        playUnlimitCheckTime.Value = now;
        if (playUnlimitTime.Value != 0 && playUnlimitTime.Value < now)
        {
            playUnlimitTime.Value = 0;
            changed = true;
        }
        if (playUpdateTime.Value > now) CountFrom(now);
        return changed;
    }

    void CountFrom(int moment)
    {
        // Of two devices the later moment counts, so an earlier one has to begin anew.
        if (moment < playUpdateTime.Value) playUpdateTime.Reset();
        playUpdateTime.Value = moment;
    }

    void FillTickets()
    {
        CountFrom(Now);
        playTimesLeft.Value = PVP_MAX_PLAY_TIMES;
    }

    /// <summary>A pass that runs is lengthened.</summary>
    public void ActiveUnlimitTime(int day)
    {
        if (day <= 0) return;
        UpdatePlayTime(0, false);
        playUnlimitTime.Value = Math.Max(Now, playUnlimitTime.Value) + day * Day;
        playTimesLeft.Value = Math.Max(playTimesLeft.Value, PVP_MAX_PLAY_TIMES);
        Cloud.Provider.Storage.Save();
        TellRideChanged();
    }

    /// <summary>Of one ticket, where no film can be watched for it.</summary>
    public int OneTimeCost => EconomyManager.Instance.GetSmallSpecialTourValue() / 4;
}
