using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>Asks the server for the calendar and stamps it there. It knows the player by his device, and his days by how far his clock is ahead.</summary>
public sealed class DailyCheckInNetController
{
    public static readonly string ACTION_GET_CHECKIN_INFO = "getCheckinInfo", ACTION_CHECKIN_TODAY = "checkinToday", ACTION_CHECKIN_MISSED_DAY = "checkinMissedDay";

    public bool debugServer;

    /// <param name="month">Developers look at another one: "202612".</param>
    public void GetConfig(Action<DailyCheckInServerConfig> callback, string month = "")
    {
        var data = new JsonObject();
        if (int.TryParse(month, out int wanted)) (data["year"], data["month"]) = (wanted / 100, wanted % 100);
        NetworkConnection.StartRequest(Ask(ACTION_GET_CHECKIN_INFO, data), callback, null);
    }

    public void CheckInToday(int id, Action<bool> callback) => Stamp(ACTION_CHECKIN_TODAY, id, callback);
    public void CheckInMissedDay(int id, Action<bool> callback) => Stamp(ACTION_CHECKIN_MISSED_DAY, id, callback);

    void Stamp(string action, int id, Action<bool> callback) => NetworkConnection.StartRequest(Ask(action, new() { ["id"] = id }), reply => callback(reply.IsSuccess));

    RequestDataBase Ask(string action, JsonObject data)
    {
        data["ahead"] = EventTimer.TimeZoneOffset;
        NetworkConnection.DEBUG_MODE = debugServer;
        var request = RequestDataBase.Create(action, data);
        request.gameUserId = OstrixPackage.GetDeviceId();
        return request;
    }
}
