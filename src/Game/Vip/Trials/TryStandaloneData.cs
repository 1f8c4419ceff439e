using System.Globalization;

namespace Trovano;

/// <summary>Something that the player has on trial: an animal, a world, a hat or a membership.</summary>
/// <param name="endTime">In seconds of the player's local clock.</param>
public sealed record TryStandaloneData(string rewardId, long endTime, bool isSubscribe)
{
    /// <summary>When the trial began. Older saves have only its end.</summary>
    readonly Beginning began = new("TryManager_began_" + rewardId);

    static long Now => EventTimer.Instance.GetCurrTimeLocal();

    /// <summary>Below 0 after the end.</summary>
    public int SecondsLeft => began.Until(endTime, Now);

    public static TryStandaloneData FromNow(string rewardId, int seconds, bool isSubscribe)
    {
        var lent = new TryStandaloneData(rewardId, Now + seconds, isSubscribe);
        lent.began.Set(Now);
        return lent;
    }

    /// <summary>Null for an invalid text.</summary>
    public static TryStandaloneData? Parse(string text) =>
        text.Split('|') is [{ Length: > 0 } id, var end, var flag, ..] && long.TryParse(end, CultureInfo.InvariantCulture, out long endTime)
            ? new(id, endTime, int.TryParse(flag, out int subscribes) && subscribes != 0)
            : null;

    public override string ToString() => FormattableString.Invariant($"{rewardId}|{endTime}|{(isSubscribe ? 1 : 0)}");
}
