using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Writes analytics events to a file on this computer, one event a line. People and tests can read it.</summary>
public sealed class Analytics
{
    public const string File = "analytics.log";
    const long Longest = 4 << 20;

    readonly LocalPublisher publisher;

    internal Analytics(LocalPublisher publisher)
    {
        this.publisher = publisher;
        StartAfreshIfLong();
    }

    /// <summary>Notes that the game has started, and which edition it is.</summary>
    public void Begin(string config) => Write("start", publisher.Settings.Version, config);

    /// <param name="habits">Whether the event is also meant for the service that analyses how people play.</param>
    public void Track(string name, string? values, bool habits) => Write(habits ? "event" : "quiet", name, values);
    public void TrackAcquisition(string name, string? values) => Write("acquisition", name, values);

    public void TrackAdRevenue(string source, string currency, string revenue, string network, string unit, string placement) =>
        Write("revenue", source, Json.Write(new JsonObject
        {
            ["currency"] = currency, ["revenue"] = revenue, ["network"] = network, ["unit"] = unit, ["placement"] = placement,
        }));

    void Write(string kind, string name, string? values) => publisher.Disk.AddLine(File, Json.Write(new JsonObject
    {
        ["at"] = publisher.Now.ToString("s"), [kind] = name, ["values"] = Json.Object(values),
    }));

    // Starts a new log if the old one has become too long. Only the last old one is kept.
    void StartAfreshIfLong()
    {
        if (publisher.Settings.Folder is null) return;
        var log = new FileInfo(publisher.Disk.Path(File));
        if (!log.Exists || log.Length <= Longest) return;
        try { log.MoveTo(log.FullName + ".old", overwrite: true); }
        // The log then simply goes on growing. That must not keep the game from starting.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            publisher.Settings.Complain($"{File} cannot be put aside: {error.Message}");
        }
    }
}
