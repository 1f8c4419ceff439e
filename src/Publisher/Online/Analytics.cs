using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Events stay on this computer: one line each in a file that people and tests can read.</summary>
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

    /// <summary>A game has started, and says which edition it is.</summary>
    public void Begin(string config) => Write("start", publisher.Settings.Version, config);

    /// <param name="habits">Whether the event also goes to the service that counts how players get on.</param>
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

    // The last log is kept beside the new one; older ones go.
    void StartAfreshIfLong()
    {
        if (publisher.Settings.Folder is null) return;
        var log = new FileInfo(publisher.Disk.Path(File));
        if (!log.Exists || log.Length <= Longest) return;
        try { log.MoveTo(log.FullName + ".old", overwrite: true); }
        // A log that grows on is no reason to start no game.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { publisher.Settings.Complain($"{File} cannot be put aside: {error.Message}"); }
    }
}
