namespace Trovano;

// Reports clicks and purchases of a sale to the server. Reports that the server has not confirmed are kept on the device and sent again.
public sealed partial class LiveOpsManager
{
    const string File = "LiveOps_AnalysisData.json";
    const string ACTION_CLICK_EVENT = "clickEvent", ACTION_BUY_EVENT = "buyEvent", KEY_REQUEST_ID = "requestId";
    const int Successed = 0, RemoveAnalysisData = 97;
    const float Pause = 30;

    /// <summary>The reports that were not confirmed yet, by the ids that the server uses to confirm them.</summary>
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
        // The id is a time in seconds, so two reports of the same second need different ones.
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

    /// <param name="isLate">True for a report that is sent again: it then contains the time when the event happened.</param>
    void SendCustomEventData(SaleReport report, bool isLate)
    {
        var request = RequestDataBase.Create(report.actionApi, report.data);
        if (isLate) request.timestamp = report.timestamp;
        NetworkConnection.StartRequest(request, reply =>
        {
            // If the game has restarted in between it has read the file again, and will send this report itself.
            if (!this.Alive) return;
            if (reply.code is not (Successed or RemoveAnalysisData)) Run(TryLater());
            else if (analysisData.Remove(report.data[KEY_REQUEST_ID]))
            {
                SaveAnalyticsFile();
                CheckAndCommitData();
            }
        });
    }

    /// <summary>Sends the next report. Only one is on its way at a time: its answer sends the next.</summary>
    void CheckAndCommitData()
    {
        if (analysisData.Count > 0) SendCustomEventData(analysisData.Values.First(), isLate: true);
    }

    /// <summary>Waits before sending again, because the server may be down.</summary>
    Steps TryLater()
    {
        if (isWaiting) yield break;
        isWaiting = true;
        yield return RealSeconds(Pause);
        isWaiting = false;
        CheckAndCommitData();
    }

    /// <summary>Unreadable reports are left out, and disappear when the file is written the next time.</summary>
    void LoadAnalyticsFile()
    {
        foreach (var (id, report) in Json.Object(Files.ReadText(File)) ?? [])
            if (Json.Read<SaleReport>(Json.TextOf(report)) is { actionApi.Length: > 0 } kept && kept.data.ContainsKey(KEY_REQUEST_ID)) analysisData[id] = kept;
    }

    /// <summary>Each report is written as a separate text, so that an unreadable one does not spoil the others.</summary>
    void SaveAnalyticsFile() => Files.Write(File, Json.Write(analysisData.ToDictionary(static known => known.Key, static known => Json.Write(known.Value))));
}
