using System.Collections.Concurrent;
using System.Text;

namespace Engine;

/// <summary>
/// Sends requests to servers. Some servers are part of this program. They answer after a fixed number of frames, so that the same seed plays the same game.
/// </summary>
public static class Web
{
    const int FramesToAnswer = 2;
    const float Limit = 15, HeadLimit = 5;
    const long LargestAnswer = 8 << 20, LargestDownload = 512 << 20;

    sealed class Line
    {
        public readonly Dictionary<string, Func<WebCall, WebAnswer>> Servers = new(StringComparer.OrdinalIgnoreCase);
        public readonly Queue<(WebRequest Request, int Frame)> Inside = [];
        public readonly ConcurrentQueue<(WebRequest Request, WebAnswer Answer)> Arrived = [];
        public bool IsOpen;
    }

    static readonly PerGame<Line> line = new(() => new());
    static readonly Dictionary<string, string> noHeaders = [];
    static readonly Uri nowhere = new("http://nowhere/");

    static Web() => Loop.Arriving += Deliver;

    /// <summary>
    /// Whether requests may leave the program. They never do in tests, for the bot, or while the publisher is simulated on this computer: the
    /// addresses in its data belong to others.
    /// </summary>
    public static bool IsOpen { get => line.Value.IsOpen; set => line.Value.IsOpen = value; }

    /// <summary>Answers all requests to this host within the program, on the game's own thread.</summary>
    public static void Serve(string host, Func<WebCall, WebAnswer> server) => line.Value.Servers[host] = server;

    public static WebRequest Get(string address, Action<WebAnswer>? then = null, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(new("GET", To(address), headers ?? noHeaders, []), then, Limit);

    /// <summary>Asks only how long the answer would be.</summary>
    public static WebRequest Head(string address, Action<WebAnswer>? then = null) =>
        Send(new("HEAD", To(address), noHeaders, []), then, HeadLimit);

    public static WebRequest Put(string address, byte[] body, Action<WebAnswer>? then = null, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(new("PUT", To(address), headers ?? noHeaders, body), then, Limit);

    public static WebRequest Post(string address, string text, Action<WebAnswer>? then = null, IReadOnlyDictionary<string, string>? headers = null) =>
        Send(new("POST", To(address), headers ?? noHeaders, Encoding.UTF8.GetBytes(text)), then, Limit);

    /// <summary>Downloads into a file of the player's folder. The file is written only when everything has arrived.</summary>
    public static WebRequest Download(string address, string file, Action<WebAnswer>? then = null) =>
        Send(new("GET", To(address), noHeaders, []), then, Limit, file);

    static Uri To(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https" ? uri! : nowhere;

    internal static WebRequest Send(WebCall call, Action<WebAnswer>? then, float limit, string? file = null)
    {
        var now = line.Value;
        var request = new WebRequest(call, then, file);
        if (now.IsOpen && call.Address != nowhere && !now.Servers.ContainsKey(call.Address.Host))
            SendOut(now, request, TimeSpan.FromSeconds(limit), isLong: file is not null);
        else now.Inside.Enqueue((request, Time.Frame + FramesToAnswer));
        return request;
    }

    // The answer goes to the game that sent the request. Another game that begins in the same process never gets it.
    static void SendOut(Line from, WebRequest request, TimeSpan limit, bool isLong) =>
        Task.Run(async () => from.Arrived.Enqueue((request, await WebClient.Send(request, limit, isLong, isLong ? LargestDownload : LargestAnswer))));

    static void Deliver()
    {
        var now = line.Value;
        while (now.Inside.TryPeek(out var next) && next.Frame <= Time.Frame)
        {
            now.Inside.Dequeue();
            next.Request.Deliver(AnswerHere(now, next.Request));
        }
        while (now.Arrived.TryDequeue(out var arrived)) arrived.Request.Deliver(arrived.Answer);
    }

    static WebAnswer AnswerHere(Line now, WebRequest request)
    {
        var call = request.Call;
        if (request.IsCancelled || !now.Servers.TryGetValue(call.Address.Host, out var server)) return WebAnswer.None($"{call.Address.Host} cannot be reached");
        try
        {
            var answer = server(call);
            return call.Method == "HEAD" ? answer with { Body = [], Length = answer.Length } : answer;
        }
        catch (Exception error)
        {
            Log.Error($"{call.Address} cannot answer", error);
            return new(500, "");
        }
    }
}
