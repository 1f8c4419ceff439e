using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Sends answers to the game. Each is a text that arrives on a later frame.</summary>
sealed class Answers(Agenda agenda, PublisherRules rules)
{
    public event Action<Address, string>? Arrived;

    /// <param name="compose">Called when the answer is sent, so that it says what is true at that moment.</param>
    public void Send(Address to, Func<JsonObject> compose) =>
        agenda.After(rules.AnswerSeconds, () => Arrived?.Invoke(to, Json.Write(compose())));

    public void SendText(Address to, string text) =>
        agenda.After(rules.AnswerSeconds, () => Arrived?.Invoke(to, text));

    public void Send(Address to, ResultType type, int code, JsonObject? more = null) =>
        Send(to, () => Result(type, code, more));

    /// <summary>The form of every answer. The game reads "resulType", so that is how its first key has to be written.</summary>
    public static JsonObject Result(ResultType type, int code, JsonObject? more = null)
    {
        var text = new JsonObject { ["resulType"] = (int)type, ["code"] = code };
        foreach (var (key, value) in more ?? []) text[key] = value?.DeepClone();
        return text;
    }
}

enum ResultType
{
    Payment = 2001,
    Products = 2003,
    Promotion = 2011,
    GoodsDelivered = 2013,
    GoodsFailed = 2014,
    Exit = 3000,
    Login = 3001,
    Logout = 3002,
    RecorderReady = 5001,
    RecordingStarted = 5002,
    RecordingStopped = 5003,
    RecordingShown = 5004,
    CloudLoaded = 6001,
    CloudSaved = 6002,
    Code = 7001,
    Consent = 8001,
}
