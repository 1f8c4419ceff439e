using static Trovano.SecondsIn;

namespace Trovano;

// A race costs a ticket. Tickets come back by themselves, one every half hour, up to five. A pass makes races free for some days.
public sealed partial class PVPDataController
{
    public const int PVP_MAX_PLAY_TIMES = 5, PVP_PLAY_TIME_UPDATE = Hour / 2, PVP_PLAY_UNLIMIT_DAY = 3;

    internal const string TicketsFrom = "PVPDataController_playUpdateTime",
        PassBegan = "PVPDataController_playUnlimitCheckTime", PassEnds = "PVPDataController_playUnlimitTime";

    /// <summary>Since when tickets have been coming back.</summary>
    readonly Beginning playUpdateTime = new(TicketsFrom, PersistenceType.HighestAndLatest);

    /// <summary>How many tickets there were at that moment.</summary>
    readonly CloudInt playTimesLeft = new("PVPDataController_playTimesLeft", PVP_MAX_PLAY_TIMES, PersistenceType.Latest);

    readonly Beginning playUnlimitCheckTime = new(PassBegan, PersistenceType.HighestAndLatest);
    readonly CloudLong playUnlimitTime = new(PassEnds, PersistenceType.HighestAndLatest);

    static long Now => EventTimer.Instance.GetCurrTime();

    /// <summary>
    /// Computed whenever it is asked for, and only saved when a ticket is taken or given. So a clock that is
    /// wrong for a while changes nothing.
    /// </summary>
    public int PlayTimesLeft => IsFull ? playTimesLeft.Value : (int)Math.Min(PVP_MAX_PLAY_TIMES, playTimesLeft.Value + SecondsCounted / PVP_PLAY_TIME_UPDATE);

    bool IsFull => playTimesLeft.Value >= PVP_MAX_PLAY_TIMES;
    long SecondsCounted => playUpdateTime.Since(Now);

    /// <summary>How many seconds the pass still runs; 0 or less without one.</summary>
    public int PlayUnlimitTime => playUnlimitTime.Value == 0 ? 0 : playUnlimitCheckTime.Until(playUnlimitTime.Value, Now);

    public bool HasPass => PlayUnlimitTime >= 1;
    public bool MayRace => PlayTimesLeft >= 1 || HasPass;

    /// <summary>"3/5", or only the number if the player has won more than come back by themselves. While a pass runs, the sign for infinity.</summary>
    public static string TicketsText(int delta)
    {
        var data = PVPManager.Instance.data;
        int left = data.PlayTimesLeft + delta;
        return data.HasPass ? "∞" : left > PVP_MAX_PLAY_TIMES ? $"{left}" : $"{left}/{PVP_MAX_PLAY_TIMES}";
    }

    /// <summary>Seconds until the next ticket.</summary>
    public int GetPlayNextUpdateTime() => PVP_PLAY_TIME_UPDATE - SecondsOfTheNext;

    int SecondsOfTheNext => PlayTimesLeft >= PVP_MAX_PLAY_TIMES ? 0 : (int)(SecondsCounted % PVP_PLAY_TIME_UPDATE);

    /// <summary>Adds tickets or takes some. While a pass runs, none are taken.</summary>
    public void UpdatePlayTime(int deltaTimes, bool save)
    {
        if (HasPass) deltaTimes = Math.Max(deltaTimes, 0);
        if (deltaTimes != 0) Have(PlayTimesLeft + deltaTimes);
        if (save) Cloud.Provider.Storage.Save();
        TellRideChanged();
    }

    /// <summary>Changes the number of tickets, but not the time at which the next one comes back.</summary>
    void Have(int tickets)
    {
        long from = Now - SecondsOfTheNext;
        playTimesLeft.Value = tickets;
        playUpdateTime.Set(from);
    }

    /// <summary>Tickets that were won on top of those that come back stay.</summary>
    void FillTickets()
    {
        playTimesLeft.Value = Math.Max(playTimesLeft.Value, PVP_MAX_PLAY_TIMES);
        playUpdateTime.Set(Now);
    }

    /// <summary>Starts a pass. If one runs already, it gets longer.</summary>
    public void ActiveUnlimitTime(int day)
    {
        if (day <= 0) return;
        playUnlimitTime.Value = Now + Math.Max(0, PlayUnlimitTime) + day * Day;
        playUnlimitCheckTime.Set(Now);
        FillTickets();
        Cloud.Provider.Storage.Save();
        TellRideChanged();
    }

    /// <summary>What one ticket costs where no film can be watched for it.</summary>
    public int OneTimeCost => EconomyManager.Instance.GetSmallSpecialTourValue();
}
