/*
 * Covers the game's requests to its server, from the signed text that is sent to the callbacks
 * that hear the reply. Some tests put a reply of their own in place with Web.Serve, others let the
 * publisher's built-in server answer, and one sends the request over real HTTP on the local
 * machine. Replies are delivered by the game loop, so a test has to run Frames before it looks at
 * them.
 */
using System.Reflection;
using System.Text.Json.Nodes;

namespace Game.Tests.PublisherSdk;

public class GameServerTests : SdkGame
{
    /// <summary>
    /// The property is spelled like the key in the JSON, "score".
    /// </summary>
    sealed class Reply
    {
        public int score { get; set; }
    }

    [Fact]
    public void A_request_is_signed_and_says_where_it_comes_from()
    {
        WebCall? call = null;
        // The value is dropped, so the read matters only for what the getter sets up; it stands
        // before Web.Serve so that the test's own reply is registered last.
        _ = Publisher;
        Web.Serve(NetworkConfig.OwnHost, sent => { call = sent; return new(200, "{}"); });
        // Keys and values alternate after the action; "left over" has no partner and does not
        // appear in the data.
        NetworkConnection.StartRequest(RequestDataBase.CreateKV("ride", "animal", "Zoë's \"zebra\"", "metres", 42, "left over")!, null);
        Frames(3);

        // The text is compared to the letter, because the signature is taken over exactly these
        // characters: order of fields, null and the unescaped ë included.
        Assert.Equal("""{"gameId":"trovano2","action":"ride","timestamp":0,"version":"1.0.0","country":"US","platform":"GooglePlay","deviceId":"device","gameUserId":null,"channel":"GooglePlay","notificationChannel":"googleplay","lang":"en","aliDeviceId":"","data":{"animal":"Zoë's \"zebra\"","metres":42}}""", call!.Text);
        Assert.Equal(NetworkUtils.GenerateMD5(NetworkConfig.MD5_PREFIX + call.Text), call.Headers["sign"]);
        // The line above uses GenerateMD5 on both sides, so this well-known digest of "abc" checks
        // the function itself.
        Assert.Equal("900150983cd24fb0d6963f7d28e17f72", NetworkUtils.GenerateMD5("abc"));
    }

    /// <summary>
    /// Code 0 alone is not success: data that is missing or does not fit Reply goes to the error
    /// callback, still with code 0. A text in data becomes the message, an empty one gives "Error
    /// code : 5", and a reply that is no JSON counts as code 1 with the raw text as message.
    /// </summary>
    [Theory]
    [InlineData("""{"code":0,"data":{"score":7}}""", "7")]
    [InlineData("""{"code":0,"data":[7]}""", "0 Parse error for Reply :\n[7]")]
    [InlineData("""{"code":0}""", "0 Error code : 0")]
    [InlineData("""{"code":5,"data":"full"}""", "5 full")]
    [InlineData("""{"code":5,"data":""}""", "5 Error code : 5")]
    [InlineData("<html>", "1 <html>")]
    [InlineData("", "1 Error code : 1")]
    public void A_typed_request_calls_exactly_one_of_its_callbacks(string reply, string expected)
    {
        var heard = new List<string>();
        _ = Publisher;
        Web.Serve(NetworkConfig.OwnHost, _ => new(200, reply));
        NetworkConnection.StartRequest<Reply>(RequestDataBase.Create("score", null), r => heard.Add($"{r.score}"), (code, text) => heard.Add($"{code} {text}"));
        // No callback may run inside the request itself.
        Assert.Empty(heard);
        Frames(3);
        Assert.Equal([expected], heard);
    }

    [Fact]
    public void The_server_in_the_game_knows_the_hour()
    {
        JsonNode? data = null;
        NetworkConnection.StartRequest(RequestDataBase.Create("getUnixTimestamp", null), reply => data = reply.data);
        Frames(3);
        Assert.Equal(new DateTimeOffset(Time.Calendar).ToUnixTimeSeconds(), (long)data!["unixTimestamp"]!);
    }

    /// <summary>The names of the actions are constants that begin with ACTION_.</summary>
    [Fact]
    public void The_server_knows_every_action_that_the_game_asks_for()
    {
        const BindingFlags any = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        // IsLiteral picks constants only, private ones included, and their values can be read
        // without creating an object.
        string[] actions = [.. from type in typeof(NetworkConnection).Assembly.GetTypes()
            from field in type.GetFields(any)
            where field.IsLiteral && field.Name.StartsWith("ACTION_", StringComparison.Ordinal)
            select (string)field.GetRawConstantValue()!];
        // Without this check a renamed prefix would leave the loop empty and the test would pass
        // having checked nothing.
        Assert.NotEmpty(actions);
        foreach (string action in actions)
        {
            // Other error codes are accepted, since the actions are sent without the data they may
            // need.
            const int unknown = 3;
            ResponseDataBase? heard = null;
            NetworkConnection.StartRequest(RequestDataBase.Create(action, null), reply => heard = reply);
            Frames(3);
            Assert.True(heard!.code != unknown, heard.GetStrData());
        }
    }

    [Fact]
    public void What_is_left_with_the_server_can_be_fetched_and_nothing_else()
    {
        bool sent = false;
        var fetched = new List<int?>();
        string address = Publisher.Server.Files.AddressOf("rival.dat");
        // The name is announced with Await before the upload. "a zoo" is five bytes long, which
        // the download returns, while the name nobody uploaded yields null.
        NetworkConnection.UploadContent(Publisher.Server.Files.Await("rival.dat"), "a zoo", good => sent = good);
        Frames(3);
        foreach (string name in (string[])[address, Publisher.Server.Files.AddressOf("nobody.dat")])
            NetworkConnection.DownloadFile(name, bytes => fetched.Add(bytes?.Length));
        Frames(3);
        Assert.True(sent);
        Assert.Equal([5, null], fetched);
    }

    [Fact]
    public void A_file_that_is_not_there_is_not_uploaded()
    {
        // Nullable, so that a missing answer differs from a refusal; the refusal comes without a
        // frame.
        bool? sent = null;
        NetworkConnection.UploadFile("https://files.example/", "nothing.jpg", good => sent = good);
        Assert.False(sent);
    }

    [Fact]
    public async Task An_address_in_the_rules_sends_the_same_requests_over_the_network()
    {
        using var outside = new System.Net.HttpListener();
        string address = $"http://localhost:{FreePort()}/";
        outside.Prefixes.Add(address);
        outside.Start();
        var server = Task.Run(async () =>
        {
            var call = await outside.GetContextAsync();
            string body = await new StreamReader(call.Request.InputStream).ReadToEndAsync();
            // Disposing the writer flushes it and closes the response, which completes the answer
            // for the client.
            await using var answer = new StreamWriter(call.Response.OutputStream);
            await answer.WriteAsync(Publisher.Server.Answer(body, call.Request.Headers["sign"]));
        });

        (Publisher.Rules.GameServer, Web.IsOpen) = (address, true);
        ResponseDataBase? heard = null;
        NetworkConnection.StartRequest(RequestDataBase.Create("getUnixTimestamp", null), reply => heard = reply);
        // The network needs real time and the reply needs a frame to be delivered, so the loop
        // gives both in turn.
        while (heard is null)
        {
            Thread.Sleep(1);
            Frames(1);
        }
        Assert.True(heard.IsSuccess, heard.GetStrData());
        // Awaiting the task brings an exception from the server side into the test.
        await server;
    }

    static int FreePort()
    {
        // Port 0 makes the system choose a free port. The probe is closed on return, so that
        // HttpListener, which needs a fixed number, can take it.
        using var probe = new System.Net.Sockets.TcpListener(System.Net.IPAddress.Loopback, 0);
        probe.Start();
        return ((System.Net.IPEndPoint)probe.LocalEndpoint).Port;
    }
}
