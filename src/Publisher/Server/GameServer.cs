using System.Reflection;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The game's server. It reads signed requests and answers each with a code and data. It can run inside the game or as a program of its own.</summary>
public sealed class GameServer
{
    internal const int Failed = 1;
    const int WrongSignature = 2, UnknownAction = 3;

    /// <summary>The longest request, and the longest name of an action, a player or a language. The game's own are all shorter.</summary>
    const int LongestRequest = 64 << 10, LongestName = 100;

    readonly Disk disk;
    readonly bool shared;
    readonly Turns turns = new();
    readonly Shipped shipped;
    readonly PublisherRules rules;
    readonly Func<DateTime> now;
    readonly Action<string> complain;
    readonly Lazy<Neighbours> neighbours;
    readonly Dictionary<string, IKept> records = [];
    readonly Dictionary<string, Func<ServerRequest, object?>> actions = [];

    internal GameServer(Disk disk, Shipped shipped, PublisherRules rules, PublisherSettings settings, Func<DateTime> now)
    {
        (this.shipped, this.rules, this.now, complain, Rides) = (shipped, rules, now, settings.Complain, settings.Rides);
        IsForTests = settings.IsForTests;
        shared = settings.ServerFolder is not null;
        this.disk = disk = shared ? new Disk(settings.ServerFolder, complain) : disk;
        // The names are in thirteen files. They are read when they are first needed, so that the game's first picture need not wait.
        neighbours = new(() => new(Read<ClansFile>("Clans"), language => new Shipped(settings.Names, complain).Read<NamesFile>(language + ".json")));
        Files = new ServerFiles(disk, settings.ServerAddress);
        foreach (var type in typeof(ServerFeature).Assembly.GetTypes())
            if (type.IsSubclassOf(typeof(ServerFeature)) && !type.IsAbstract) Open(type);
    }

    /// <summary>All the invented people who seem to play on this server.</summary>
    internal Neighbours Neighbours => neighbours.Value;

    public ServerFiles Files { get; }

    /// <summary>The folder of recorded rides.</summary>
    internal string Rides { get; }

    public OfferCalendar? Offers { get; init; }

    /// <summary>Whether only developers play on this server. They can reach high ranks faster.</summary>
    internal bool IsForTests { get; }

    /// <summary>Called with the id of a player who deletes his account. All features delete what they store about him. The id is never used again.</summary>
    internal event Action<string>? Leaving;

    internal DateTime Now => now();

    internal void Forget(string gameUserId) => Leaving?.Invoke(gameUserId);

    /// <summary>A record that is kept on the disk. Features that use the same name share it.</summary>
    public Kept<T> Keep<T>(string name) where T : class, new()
    {
        if (!records.TryGetValue(name, out var kept)) records[name] = kept = new Kept<T>(disk, $"server/{name}.json", complain);
        return kept as Kept<T> ?? throw new ArgumentException($"The record \"{name}\" is of another kind than {typeof(T).Name}");
    }

    /// <summary>Records of which each player has one, in a file of his own.</summary>
    public KeptEach<T> KeepEach<T>(string name) where T : class, new()
    {
        string folder = $"server/{name}";
        if (!records.TryGetValue(folder, out var kept)) records[folder] = kept = new KeptEach<T>(disk, folder, complain);
        return kept as KeptEach<T> ?? throw new ArgumentException($"The records \"{name}\" are of another kind than {typeof(T).Name}");
    }

    /// <summary>Reads a file that a designer has written for the server, from content/Publisher/Server.</summary>
    public T Read<T>(string name) where T : class, new() => shipped.Read<T>($"Server/{name}.json");

    public string Answer(string body, string? signature)
    {
        if (body.Length > LongestRequest) return Reply(Failed, "The request is too long");
        if (signature != Sign(body)) return Reply(WrongSignature, "The signature is wrong");
        if (Json.Object(body) is not { } request
            || Array.Exists(names, name => Text(request, name).Length > LongestName) || !Words.IsLanguage(Text(request, "lang")))
            return Reply(Failed, "The request cannot be read");
        string name = Text(request, "action");
        using var turn = shared ? turns.Take(disk.Path("server/turn")) : null;
        if (shared)
        {
            if (turn is null) return Reply(Failed, "The server is busy");
            if (turn.ComesAfterAnother)
                foreach (var record in records.Values) record.Refresh();
        }
        try { return Answer(name, request); }
        finally { if (shared) disk.HandOver(); }
    }

    string Answer(string name, JsonObject request)
    {
        if (!actions.TryGetValue(name, out var action)) return Reply(UnknownAction, $"There is no action \"{name}\"");
        try
        {
            object? answer = action(new ServerRequest(Text(request, "deviceId"), Text(request, "gameUserId"),
                Text(request, "lang"), request["data"] as JsonObject ?? [], now()));
            return answer is ServerRefusal usual ? Reply(usual.Code, usual.Message) : Reply(0, Json.ToNode(answer));
        }
        catch (ServerRefusal refusal) { return Reply(refusal.Code, refusal.Message); }
        catch (Exception error)
        {
            complain($"the server's action {name}: {error}");
            foreach (var record in records.Values) record.Forget();
            return Reply(Failed, "The server failed");
        }
    }

    public string Sign(string body) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(rules.GameServerKey + body)));

    void Open(Type type)
    {
        object feature = type.GetConstructor([typeof(GameServer)])?.Invoke([this]) ?? Activator.CreateInstance(type)!;
        foreach (var method in type.GetMethods(BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            if (method.GetCustomAttribute<ActionAttribute>() is { } action)
                actions.Add(action.Name, ActionCall.Of(method, method.IsStatic ? null : feature));
    }

    /// <summary>The texts that every request has besides its data.</summary>
    static readonly string[] names = ["action", "deviceId", "gameUserId", "lang"];

    static string Text(JsonObject request, string key) => request[key]?.ToString() ?? "";

    static string Reply(int code, JsonNode? data) => Json.Write(new JsonObject { ["code"] = code, ["data"] = data });
}
