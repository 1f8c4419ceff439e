namespace Trovano;

// Clicks and purchases of a sale are told to the server. What it has not confirmed is kept on the device and told again.
public sealed partial class LiveOpsManager
{
    const string File = "LiveOps_AnalysisData.json";
    const string ACTION_CLICK = "clickEvent", ACTION_BUY = "buyEvent";
    const int Successed = 0, Known = 97;
    const float Pause = 30;

    /// <summary>Each by the id that the server confirms.</summary>
    readonly Dictionary<string, SaleReport> reports = [];

    sealed class SaleReport
    {
        public string actionApi = "";
        public int timestamp;
        public Dictionary<string, string> data = [];
    }

    public override void OnStart()
    {
        foreach (var (id, report) in Json.Object(Files.ReadText(File)) ?? [])
            if (Json.Read<SaleReport>(Json.TextOf(report)) is { actionApi.Length: > 0 } kept && kept.data.ContainsKey("requestId")) reports[id] = kept;
        SendNext();
    }

    public void IAPClick(string productId) => Tell(ACTION_CLICK, productId);
    public void IAPBuy(string productId) => Tell(ACTION_BUY, productId);

    void Tell(string action, string productId)
    {
        if (GetEventId(productId) is not { Length: > 0 } eventId) return;
        int time = EventTimer.Instance.GetCurrTimeLocal();
        // Two reports of one second would be taken for the same.
        while (reports.ContainsKey(IdOf(time))) time++;
        reports[IdOf(time)] = new()
        {
            actionApi = action, timestamp = time,
            data = new() { ["channel"] = OstrixLocalization.channelCode, ["eventId"] = eventId, ["iapId"] = productId, ["requestId"] = IdOf(time) },
        };
        Keep();
        Send(reports[IdOf(time)]);
    }

    static string IdOf(int time) => NetworkUtils.GenerateMD5($"{Application.DeviceId}{time}");

    void Send(SaleReport report)
    {
        var request = RequestDataBase.Create(report.actionApi, report.data);
        request.timestamp = report.timestamp;
        NetworkConnection.StartRequest(request, reply =>
        {
            // Begun anew, the game has read the file again, and tells it once more.
            if (!this.Alive) return;
            if (reply.code is Successed or Known && reports.Remove(report.data["requestId"]))
            {
                Keep();
                SendNext();
            }
            else Run(TryLater());
        });
    }

    void SendNext()
    {
        if (reports.Count > 0) Send(reports.Values.First());
    }

    /// <summary>A server that is away is not asked again at once.</summary>
    Steps TryLater()
    {
        yield return RealSeconds(Pause);
        SendNext();
    }

    /// <summary>Each report is a text of its own, so that one that cannot be read spoils no other.</summary>
    void Keep() => Files.Write(File, Json.Write(reports.ToDictionary(static known => known.Key, static known => Json.Write(known.Value))));
}
