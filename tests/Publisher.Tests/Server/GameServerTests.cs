namespace Publisher.Tests.Server;

public class GameServerTests
{
    const string Request = """{"action":"getUnixTimestamp","data":{}}""";

    public static readonly TheoryData<string, string, string> Requests = new()
    {
        { Request, GameServer.Sign(Request), """{"code":0,"data":{"unixTimestamp":1798286400}}""" },
        { Request + " ", GameServer.Sign(Request), """{"code":2,"data":"The signature is wrong"}""" },
        { "{", GameServer.Sign("{"), """{"code":1,"data":"The request cannot be read"}""" },
        { """{"action":"fly"}""", GameServer.Sign("""{"action":"fly"}"""), """{"code":3,"data":"There is no action \"fly\""}""" },
    };

    [Theory, MemberData(nameof(Requests))]
    public void Every_request_gets_a_reply(string body, string signature, string reply)
    {
        using var computer = new Computer();
        Assert.Equal(reply, computer.Publisher.Server.Answer(body, signature));
    }
}
