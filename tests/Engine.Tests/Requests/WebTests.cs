/*
 * Runs web requests frame by frame, first against servers that live inside the program and then
 * against a TCP listener on this computer. Listen turns each answer into one line of text, so a
 * test can compare a whole exchange as strings. Answers come in while Loop.Frame runs, so a test
 * starts its requests, steps some frames and then looks at what was heard. Echo plays the real
 * server and sends back what it was asked.
 */
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Engine.Tests.Requests;

public class WebTests : Fresh
{
    const string Picture = "https://cdn.example.com/lion.png";

    /// <summary>
    /// The list is returned empty and fills later, when frames pass answers to the callback. Text
    /// and trouble share the last place: "200 4 GET " is status 200, length 4 and the text "GET ",
    /// while "0 0 cancelled" has no text and names the trouble.
    /// </summary>
    static List<string> Listen(out Action<WebAnswer> answers)
    {
        var heard = new List<string>();
        answers = a => heard.Add($"{a.Status} {a.Length} {a.Text}{a.Trouble}");
        return heard;
    }

    [Fact]
    public void A_server_in_the_program_answers_on_the_second_frame()
    {
        // The throw stands for a server that fails: the request for zebra.png below must come back
        // as status 500 with no text, and the exception must not reach the test.
        Web.Serve("cdn.example.com", call => call.Address.AbsolutePath == "/lion.png"
            ? new(200, $"{call.Method} {call.Text}") : throw new InvalidOperationException("on purpose"));
        var heard = Listen(out var answers);
        var request = Web.Get(Picture, answers);
        Web.Post(Picture, "roar", answers);
        Web.Head(Picture, answers);
        Loop.Frame();
        Assert.Empty(heard);
        Assert.False(request.Done);
        Loop.Frame();
        // The answers keep the order of the requests. HEAD reports the length of "HEAD ", which is
        // 5, but brings no text.
        Assert.Equal(["200 4 GET ", "200 9 POST roar", "200 5 "], heard);
        Assert.Equal((true, 1f, "GET "), (request.Done, request.Progress, request.Answer!.Text));

        Web.Get("https://cdn.example.com/zebra.png", answers);
        Web.Get("https://elsewhere.example.com/", answers);
        Web.Get("no address", answers);
        Web.Get(Picture, answers).Cancel();
        // Clearing after the calls and before the frames shows that even the refused and the
        // cancelled requests answer during a frame, not inside the call.
        heard.Clear();
        Frames(5);
        Assert.Equal(["500 0 ", "0 0 elsewhere.example.com cannot be reached", "0 0 nowhere cannot be reached", "0 0 cancelled"], heard);
    }

    [Fact]
    public void A_download_writes_its_file_when_all_of_it_has_come()
    {
        Web.Serve("cdn.example.com", call => call.Address.AbsolutePath == "/lion.png" ? new(200, "lion") : new(404, "no such page"));
        Web.Download(Picture, "DownloadRes/lion.png");
        Web.Download("https://cdn.example.com/gnu.png", "DownloadRes/gnu.png");
        WebAnswer? astray = null;
        // This path leads out of the folder, so the answer must not be good although the server
        // has the page.
        Web.Download(Picture, "../lion.png", answer => astray = answer);
        Frames(3);
        Assert.False(astray!.Good);
        Assert.Equal("lion", Files.ReadText("DownloadRes/lion.png"));
        // The 404 had a text, which must not end up in the file.
        Assert.False(Files.Exists("DownloadRes/gnu.png"));
    }

    /// <summary>A real server on this computer that answers with the request it has received. It never answers /silent.</summary>
    static async Task Echo(TcpListener listener)
    {
        // One connection is served at a time. The loop ends when the test disposes the listener,
        // because the waiting accept then throws.
        while (true)
        {
            using var client = await listener.AcceptTcpClientAsync();
            var stream = client.GetStream();
            string asked = "";
            byte[] part = new byte[4096];
            // A request may arrive in pieces, so reading goes on to the empty line after the
            // headers. For POST and PUT it goes on until the text ends in "!", so a body sent to
            // this server has to end that way.
            do asked += Encoding.UTF8.GetString(part, 0, await stream.ReadAsync(part));
            while (!asked.Contains("\r\n\r\n") || (asked.StartsWith('P') && !asked.EndsWith('!')));
            // This holds up the only accept loop until the client closes its connection, so a
            // cancelled or timed-out request must really hang up before the next one can be
            // answered.
            if (asked.Contains("/silent"))
                while (await stream.ReadAsync(part) > 0) { }
            else
            {
                // A POST of "roar!" with the header X-Name: gnu comes back as "POST gnu roar!", 14
                // characters long, which shows that method, header and body all arrived.
                string body = asked.StartsWith("HEAD") ? ""
                    : asked.Split(' ')[0] + (asked.Contains("X-Name: gnu") ? " gnu " : " ") + asked.Split("\r\n\r\n")[1];
                string status = asked.Contains("/missing") ? "404 Not Found" : "200 OK";
                await stream.WriteAsync(
                    Encoding.UTF8.GetBytes($"HTTP/1.1 {status}\r\nConnection: close\r\nContent-Length: {(body == "" ? 1234 : body.Length)}\r\n\r\n{body}"));
            }
        }
    }

    [Fact]
    public void The_real_network_answers_every_request_once()
    {
        // Port 0 lets the system choose a free port, which is read back below.
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        _ = Echo(listener);
        string host = $"http://127.0.0.1:{((IPEndPoint)listener.LocalEndpoint).Port}";
        Web.IsOpen = true;

        string Ask(Func<Action<WebAnswer>, WebRequest> ask)
        {
            var heard = Listen(out var answers);
            var request = ask(answers);
            // Real answers take time, so each turn sleeps for a millisecond, and after 10,000
            // turns the wait is given up. The three frames after it give a second answer the
            // chance to show itself, and Assert.Single refuses both none and two.
            for (int i = 0; i < 10_000 && !request.Done; i++)
            {
                Thread.Sleep(1);
                Loop.Frame();
            }
            Frames(3);
            return Assert.Single(heard);
        }

        var name = new Dictionary<string, string> { ["X-Name"] = "gnu", ["Content-Type"] = "application/json" };
        Assert.Equal("200 4 GET ", Ask(a => Web.Get(host, a)));
        Assert.Equal("200 1234 ", Ask(a => Web.Head(host, a)));
        Assert.Equal("200 10 PUT bytes!", Ask(a => Web.Put(host, "bytes!"u8.ToArray(), a)));
        Assert.Equal("200 14 POST gnu roar!", Ask(a => Web.Post(host, "roar!", a, name)));
        Assert.Equal("404 4 GET ", Ask(a => Web.Get(host + "/missing", a)));
        Assert.StartsWith("0 0 ", Ask(a => Web.Get("http://127.0.0.1:1/", a)));
        Assert.Equal("0 0 cancelled", Ask(a =>
        {
            var request = Web.Download(host + "/silent", "never.txt", a);
            request.Cancel();
            return request;
        }));
        Assert.Equal("0 0 no answer in 0.05 s", Ask(a => Web.Send(new("GET", new(host + "/silent"), name, []), a, 0.05f)));
    }
}
