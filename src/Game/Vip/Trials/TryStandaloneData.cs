using System.Globalization;

namespace Trovano;

/// <summary>Something that is lent: an animal, a world, a hat or a subscription.</summary>
/// <param name="endTime">In seconds of the player's local clock.</param>
public sealed record TryStandaloneData(string rewardId, long endTime, bool isSubscribe)
{
    /// <summary>None for what cannot be read.</summary>
    public static TryStandaloneData? Parse(string text) =>
        text.Split('|') is [{ Length: > 0 } id, var end, var flag, ..] && long.TryParse(end, CultureInfo.InvariantCulture, out long endTime)
            ? new(id, endTime, int.TryParse(flag, out int subscribes) && subscribes != 0)
            : null;

    public override string ToString() => FormattableString.Invariant($"{rewardId}|{endTime}|{(isSubscribe ? 1 : 0)}");
}
