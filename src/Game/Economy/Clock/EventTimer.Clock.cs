using static Trovano.SecondsIn;

namespace Trovano;

// The clock works before there is a game scene, because the splash screen asks the server for the time already.
public sealed partial class EventTimer
{
    static readonly PerGame<int> syncTimeStatus = new(static () => 0);
    static readonly PerGame<int> networkTimeOffset = new(static () => 0);
    static readonly PerGame<int> timeZoneOffset = new(static () => 0);

    /// <summary>0: the server's time is not known; 1: it was asked for; 2: <see cref="NetworkTimeOffset"/> is valid.</summary>
    public static int SyncTimeStatus { get => syncTimeStatus.Value; set => syncTimeStatus.Value = value; }

    /// <summary>How many seconds the server's clock is ahead of this device.</summary>
    public static int NetworkTimeOffset { get => networkTimeOffset.Value; set => networkTimeOffset.Value = value; }

    /// <summary>How many seconds the player's local time is ahead of universal time.</summary>
    public static int TimeZoneOffset { get => timeZoneOffset.Value; set => timeZoneOffset.Value = value; }

    /// <summary>Lets developers change the clock of this computer without being corrected by the server.</summary>
    public static bool DebugDisableNetworkTime
    {
        get => Preferences.GetInt(nameof(EventTimer)) != 0;
        set => Preferences.SetInt(nameof(EventTimer), value ? 1 : 0);
    }

    internal static long Now =>
        new DateTimeOffset(Time.Calendar).ToUnixTimeSeconds() +
        (SyncTimeStatus >= 2 && !DebugDisableNetworkTime ? NetworkTimeOffset : 0);

    internal static long NowLocal => Now + TimeZoneOffset;
    internal static int LocalDay => (int)(NowLocal / Day);

    /// <summary>Seconds from now to this moment; below 0 once it has passed.</summary>
    internal static int SecondsUntil(long moment) => Whole(moment - Now);

    /// <summary>Like <see cref="SecondsUntil"/>, for a moment of the player's local time.</summary>
    internal static int SecondsUntilLocal(long moment) => Whole(moment - NowLocal);

    /// <summary>
    /// How many seconds of a period are used up. In China minors may only play at some hours, and what a player has for a while doesn't run out
    /// while he is shut out.
    /// </summary>
    /// <param name="passed">How many seconds ago it began.</param>
    internal static int Used(long passed, long lasts) =>
        Whole(OstrixLocalization.IsChinaChannel() ? (long)Math.Round(OstrixPackage.TimeToPlay(passed, inDays: lasts >= Day)) : passed);

    /// <summary>Moments outgrow an int in 2038. The time between two of them fits, or is as good as endless.</summary>
    internal static int Whole(long seconds) => (int)Math.Clamp(seconds, int.MinValue, int.MaxValue);
}
