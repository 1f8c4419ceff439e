namespace Trovano;

// Clicks and purchases of a sale are told to the server. What it has not confirmed is kept on the device and told again.
public sealed partial class LiveOpsManager
{
    const string File = "LiveOps_AnalysisData.json";
    const string ACTION_CLICK_EVENT = "clickEvent", ACTION_BUY_EVENT = "buyEvent", KEY_REQUEST_ID = "requestId";
    const int Successed = 0, RemoveAnalysisData = 97;
    const float Pause = 30;

    /// <summary>Each by the id that the server confirms.</summary>
    readonly Dictionary<string, SaleReport> analysisData = [];
    bool isWaiting;

    sealed class SaleReport
    {
        public string actionApi = "";
        public long timestamp;
        public Dictionary<string, string> data = [];
    }

    public override void OnStart()
    {
        LoadAnalyticsFile();
        CheckAndCommitData();
    }

    public void IAPClick(string productId) => CustomEvent(ACTION_CLICK_EVENT, GetEventId(productId), productId);
    public void IAPBuy(string productId) => CustomEvent(ACTION_BUY_EVENT, GetEventId(productId), productId);

    void CustomEvent(string actionApi, string eventId, string iapId)
    {
        if (eventId == "") return;
        long time = EventTimer.Instance.GetCurrTimeLocal();
        // Two reports of one second would be taken for the same.
        while (analysisData.ContainsKey(IdOf(time))) time++;
        var report = analysisData[IdOf(time)] = new()
        {
            actionApi = actionApi, timestamp = time,
            data = new() { ["channel"] = OstrixLocalization.channelCode, ["eventId"] = eventId, ["iapId"] = iapId, [KEY_REQUEST_ID] = IdOf(time) },
        };
        SaveAnalyticsFile();
        SendCustomEventData(report, isLate: false);
    }

    static string IdOf(long time) => NetworkUtils.GenerateMD5($"{Application.DeviceId}{time}");

    /// <param name="isLate">The server is told when it happened.</param>
    void SendCustomEventData(SaleReport report, bool isLate)
    {
        var request = RequestDataBase.Create(report.actionApi, report.data);
        if (isLate) request.timestamp = report.timestamp;
        NetworkConnection.StartRequest(request, reply =>
        {
            // Begun anew, the game has read the file again, and tells it once more.
            if (!this.Alive) return;
            if (reply.code is not (Successed or RemoveAnalysisData)) Run(TryLater());
            else if (analysisData.Remove(report.data[KEY_REQUEST_ID]))
            {
                SaveAnalyticsFile();
                CheckAndCommitData();
            }
        });
    }

    /// <summary>One after the other: each answer asks for the next.</summary>
    void CheckAndCommitData()
    {
        if (analysisData.Count > 0) SendCustomEventData(analysisData.Values.First(), isLate: true);
    }

    /// <summary>A server that is away is not asked again at once.</summary>
    Steps TryLater()
    {
        if (isWaiting) yield break;
        isWaiting = true;
        yield return RealSeconds(Pause);
        isWaiting = false;
        CheckAndCommitData();
    }

    /// <summary>What cannot be read is left out, and gone when the file is written next.</summary>
    void LoadAnalyticsFile()
    {
        foreach (var (id, report) in Json.Object(Files.ReadText(File)) ?? [])
            if (Json.Read<SaleReport>(Json.TextOf(report)) is { actionApi.Length: > 0 } kept && kept.data.ContainsKey(KEY_REQUEST_ID)) analysisData[id] = kept;
    }

    /// <summary>Each report is a text of its own, so that one that cannot be read spoils no other.</summary>
    void SaveAnalyticsFile() => Files.Write(File, Json.Write(analysisData.ToDictionary(static known => known.Key, static known => Json.Write(known.Value))));
}
