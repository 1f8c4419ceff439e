using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The game's server. It reads signed requests and answers each with a code and data, wherever it runs.</summary>
public sealed class GameServer
{
    /// <summary>Shared with the game; every request is signed with it.</summary>
    public const string Salt = "Tv2#mQ";

    const int Failed = 1, WrongSignature = 2, UnknownAction = 3;

    readonly Func<DateTime> now;
    readonly Disk disk;
    readonly Action<string> complain;
    readonly Dictionary<string, ServerAction> actions;

    public GameServer(Disk disk, Func<DateTime> now, Action<string> complain)
    {
        (this.disk, this.now, this.complain) = (disk, now, complain);
        actions = typeof(ServerAction).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(ServerAction)) && !type.IsAbstract)
            .Select(type => (ServerAction)Activator.CreateInstance(type)!)
            .SelectMany(action => action.Names, (action, name) => (action, name))
            .ToDictionary(known => known.name, known => known.action);
    }

    public OfferCalendar? Offers { get; init; }

    /// <summary>A record that an action keeps between requests and restarts.</summary>
    public Kept<T> Keep<T>(string name) where T : class, new() => new(disk, $"server/{name}.json", complain);

    public string Answer(string body, string? signature)
    {
        if (signature != Sign(body)) return Reply(WrongSignature, "The signature is wrong");
        if (Json.Object(body) is not { } request) return Reply(Failed, "The request cannot be read");
        string name = Text(request, "action");
        if (!actions.TryGetValue(name, out var action)) return Reply(UnknownAction, $"There is no action \"{name}\"");
        try
        {
            return Reply(0, action.Answer(new ServerRequest(Text(request, "deviceId"), Text(request, "gameUserId"),
                Text(request, "lang"), request["data"] as JsonObject ?? [], now(), this, name)));
        }
        catch (ServerRefusal refusal) { return Reply(refusal.Code, refusal.Message); }
        catch (Exception error)
        {
            complain($"the server's action {name}: {error}");
            return Reply(Failed, "The server failed");
        }
    }

    public static string Sign(string body) => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(Salt + body)));

    static string Text(JsonObject request, string key) => request[key]?.ToString() ?? "";

    static string Reply(int code, JsonNode? data) => Json.Write(new JsonObject { ["code"] = code, ["data"] = data });
}
