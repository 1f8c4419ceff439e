using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>
/// Asks the server for the calendar, and stamps its days there. The server knows the player by his device, and his
/// midnight by how far his clock is ahead.
/// </summary>
public sealed class DailyCheckInNetController
{
    public static readonly string ACTION_GET_CHECKIN_INFO = "getCheckinInfo",
        ACTION_CHECKIN_TODAY = "checkinToday", ACTION_CHECKIN_MISSED_DAY = "checkinMissedDay";

    public bool debugServer;

    /// <param name="month">Only for developers, who may look at another month: "202612".</param>
    public void GetConfig(Action<DailyCheckInServerConfig> callback, string month = "")
    {
        var data = new JsonObject();
        if (int.TryParse(month, out int wanted)) (data["year"], data["month"]) = (wanted / 100, wanted % 100);
        NetworkConnection.StartRequest(Ask(ACTION_GET_CHECKIN_INFO, data), callback, null);
    }

    public void CheckInToday(int id, Action<bool> callback) => Stamp(id, isMissed: false, reply => callback(reply.IsSuccess));
    public void CheckInMissedDay(int id, Action<bool> callback) => Stamp(id, isMissed: true, reply => callback(reply.IsSuccess));

    internal void Stamp(int id, bool isMissed, Action<ResponseDataBase> callback) =>
        NetworkConnection.StartRequest(Ask(isMissed ? ACTION_CHECKIN_MISSED_DAY : ACTION_CHECKIN_TODAY, new() { ["id"] = id }), callback);

    RequestDataBase Ask(string action, JsonObject data)
    {
        data["ahead"] = EventTimer.TimeZoneOffset;
        NetworkConnection.DEBUG_MODE = debugServer;
        var request = RequestDataBase.Create(action, data);
        request.gameUserId = OstrixPackage.GetDeviceId();
        return request;
    }
}
