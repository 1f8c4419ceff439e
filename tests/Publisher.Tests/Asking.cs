using System.Text.Json.Nodes;

namespace Publisher.Tests;

/// <summary>Sends requests to the game's server in the way the game does.</summary>
static class Asking
{
    public static JsonObject Ask(this Computer computer, string player, string action, string data = "{}", string device = "phone", string language = "en")
    {
        var server = computer.Publisher.Server;
        string body = $$"""{"action":"{{action}}","gameUserId":"{{player}}","deviceId":"{{device}}","lang":"{{language}}","data":{{data}}}""";
        string reply;
        // On a very busy machine two games block each other, and ask once more.
        do reply = server.Answer(body, server.Sign(body));
        while (reply.Contains("The server is busy"));
        return JsonNode.Parse(reply)!.AsObject();
    }

    public static int Code(this Computer computer, string player, string action, string data = "{}") => (int)computer.Ask(player, action, data)["code"]!;

    /// <summary>The answer to a request that the server must not refuse.</summary>
    public static JsonObject Get(this Computer computer, string player, string action, string data = "{}")
    {
        var reply = computer.Ask(player, action, data);
        Assert.True((int)reply["code"]! == 0, $"{action}: {reply.ToJsonString()}");
        return reply["data"]!.AsObject();
    }

    public static string LogIn(this Computer computer, string account)
    {
        string id = (string)computer.Get("", "login", $$"""{"channel":"GooglePlay","tokenId":"{{account}}"}""")["gameUserId"]!;
        computer.Get(id, "updateProfile", $$"""{"name":"[en]Rider {{account}}","nickname":"","avatar":"avatar0001"}""");
        return id;
    }

    public static string Found(this Computer computer, string player, string name) =>
        $"{computer.Get(player, "createClan", $$"""{"clanName":"{{name}}","avatar":"clanavatar0001","description":""}""")["clanId"]}";
}
