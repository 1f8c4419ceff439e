/*
 * Runs a LocalPublisher on a temporary folder and a clock of its own, so that tests can let months
 * go by at once. Time reaches the publisher only through Tick, either frame by frame in Pass or in
 * one jump in Later and Wait. Restart replaces the publisher but keeps the folder and the time,
 * which is how tests find out what was really stored. Answers are collected in Heard until the
 * next Restart or Answer clears it.
 */
using System.Text.Json.Nodes;

namespace Publisher.Tests;

/// <summary>A computer with the publisher's services. Its folder outlives restarts, and every answer to the game is recorded.</summary>
sealed class Computer : IDisposable
{
    static readonly Address game = new("game", "Hear");

    readonly string folder = Directory.CreateTempSubdirectory("publisher-test").FullName;
    readonly Action<PublisherRules>? change;
    readonly string? server;
    DateTime now = new(2026, 12, 26, 12, 0, 0, DateTimeKind.Utc);

    public Computer(Action<PublisherRules>? change = null, string? server = null)
    {
        this.server = server;
        this.change = change;
        Restart();
    }

    public LocalPublisher Publisher { get; private set; } = null!;
    public List<JsonObject> Heard { get; } = [];
    public List<string> Complaints { get; } = [];
    public Address Game => game;

    /// <summary>Starts the game again after it ended without saying goodbye.</summary>
    public void Restart()
    {
        // What is still waiting must be in the files before the next publisher reads them. The
        // first call comes from the constructor, when there is no publisher yet.
        Publisher?.Disk.Flush();
        Heard.Clear();
        Publisher = new LocalPublisher(new PublisherSettings
        {
            Folder = folder, ServerFolder = server, Content = Content("Publisher"), Names = Content("Names"),
            Rides = Content("Races/Rides"), Products = Content("Ostrix/Config/IapConfig.csv"),
            DeviceId = "test-device", Complain = Complaints.Add,
        }, now);
        // Every restart brings a new publisher with new rules, so the change is applied again.
        change?.Invoke(Publisher.Rules);
        Publisher.Answered += (_, text) => Heard.Add(JsonNode.Parse(text)!.AsObject());
    }

    public void Pass(double seconds)
    {
        const double frame = 1 / 60.0;
        for (double gone = 0; gone < seconds; gone += frame) Publisher.Tick(now = now.AddSeconds(frame));
    }

    /// <summary>Goes there in one step, without frames in between.</summary>
    public void Later(double seconds) => Wait(now.AddSeconds(seconds));

    /// <summary>
    /// The moment may also lie in the past; some tests set the clock back.
    /// </summary>
    public void Wait(DateTime until) => Publisher.Tick(now = until);

    /// <summary>The one answer that comes within a second.</summary>
    public JsonObject Answer(Action<LocalPublisher> question)
    {
        Heard.Clear();
        question(Publisher);
        // Nothing may be heard before the first tick: answers have to come with the frames and not
        // from within the call.
        Assert.Empty(Heard);
        Pass(1);
        return Assert.Single(Heard);
    }

    /// <summary>The contents of all files of the game's server.</summary>
    public string Records
    {
        get
        {
            Publisher.Disk.Flush();
            // Sorting by path gives equal folders equal text, so two states can be compared as
            // strings.
            return string.Concat(Directory.GetFiles(Path.Combine(server ?? folder, "server"), "*.json", SearchOption.AllDirectories).Order()
                .Select(static file => Path.GetFileName(file) + File.ReadAllText(file)));
        }
    }

    public T Window<T>() where T : Window => Assert.IsType<T>(Publisher.Windows.Top);

    public void Dispose()
    {
        Publisher.Disk.HandOver();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>
    /// Climbs from the folder of the test program until one contains "content". If none does, the
    /// path ends as null and Path.Combine throws.
    /// </summary>
    public static string Content(string path)
    {
        string? above = AppContext.BaseDirectory;
        while (!Directory.Exists(Path.Combine(above!, "content"))) above = Path.GetDirectoryName(above);
        return Path.Combine(above!, "content", path);
    }
}
