using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>One opening of the special sale. A time that cannot be read is 0.</summary>
public sealed class OnlineSpecialSaleItemData(JsonObject window)
{
    const string Hour = "yyyyMMddHH";

    public IReadOnlyList<string> purchaseIds { get; } = [.. (window["ids"] as JsonArray ?? []).Select(Json.TextOf)];

    public long startTime { get; } = EventTimer.Instance.GetSeconds(window.Text("start"), Hour);
    public long endTime { get; } = EventTimer.Instance.GetSeconds(window.Text("end"), Hour);

    /// <summary>The same moments on the clock that counts the player's local time.</summary>
    public long localStartTime { get; } = EventTimer.Instance.GetSecondsLocal(window.Text("start"), Hour);
    public long localEndTime { get; } = EventTimer.Instance.GetSecondsLocal(window.Text("end"), Hour);

    public int totalSeconds => (int)(endTime - startTime);
}
