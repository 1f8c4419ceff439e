using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Adverts without advertisers: the game shows little films of its own, and nobody earns money.</summary>
public sealed partial class Adverts(LocalPublisher publisher)
{
    const int Start = 0, Event = 1, NativeKind = 4;
    const int NoAdvert = 3, NotLoaded = 4;

    readonly HashSet<AdKind> loaded = [], loading = [];
    readonly Kept<Programme> programme = publisher.Keep<Programme>("films.json");
    Address game;

    /// <summary>How many films still give the player something today.</summary>
    public int FilmsLeft => Math.Max(0, publisher.Rules.FilmsADay - (programme.Value.Day == publisher.Here.Date ? programme.Value.Watched : 0));

    /// <summary>The number of the next film.</summary>
    public int NextFilm => programme.Value.Shown;

    /// <summary>The game's settings for adverts. They are only written to the log.</summary>
    public void Configure(string config) => publisher.Analytics.Track("adverts", config, habits: false);

    /// <param name="key">The game's key with a real advertiser. It is not used here.</param>
    public void Begin(string key, Address to)
    {
        game = to;
        Send(Start, new JsonObject { ["success"] = 1, ["configuration"] = new JsonObject { ["userAge"] = 0 } });
    }

    public bool IsLoaded(AdKind kind) => loaded.Contains(kind);

    public void Load(AdKind kind)
    {
        if (loaded.Contains(kind) || !loading.Add(kind)) return;
        publisher.Agenda.After(publisher.Rules.VideoLoadSeconds, () =>
        {
            loading.Remove(kind);
            bool found = publisher.Rules is { Videos: true, Network: true } && (kind != AdKind.Rewarded || FilmsLeft > 0);
            if (found) loaded.Add(kind);
            Tell(kind, found ? AdEvent.Loaded : AdEvent.LoadFailed, found ? 0 : NoAdvert);
        });
    }

    /// <param name="request">The game's request as JSON. Its "customData" is sent back with each answer.</param>
    public void Show(AdKind kind, string request)
    {
        if (!loaded.Remove(kind))
        {
            Tell(kind, AdEvent.OpenFailed, NotLoaded);
            return;
        }
        string data = Json.Object(request)?["customData"]?.ToString() ?? "";
        var window = new VideoWindow(kind, publisher.Rules.VideoSeconds, programme.Value.Shown++, toTheEnd => Close(kind, toTheEnd, data));
        programme.Save();
        publisher.Windows.Show(window);
        Tell(kind, AdEvent.Opened, about: data);
        Tell(kind, AdEvent.PaidRevenue, about: data);
    }

    void Close(AdKind kind, bool toTheEnd, string data)
    {
        if (toTheEnd && kind == AdKind.Rewarded)
        {
            CountFilm();
            Tell(kind, AdEvent.Rewarded, about: data);
        }
        Tell(kind, AdEvent.Closed, about: data);
    }

    void CountFilm()
    {
        var now = programme.Value;
        if (now.Day != publisher.Here.Date) (now.Day, now.Watched) = (publisher.Here.Date, 0);
        now.Watched++;
        programme.Save();
    }

    /// <param name="about">The custom data of the game's request.</param>
    void Tell(AdKind kind, AdEvent what, int error = 0, string about = "")
    {
        var data = new JsonObject { ["type"] = (int)kind, ["code"] = (int)what };
        if (error > 0) data["error"] = Error(error);
        if (about != "") data["customData"] = about;
        if (what == AdEvent.PaidRevenue)
            data["adValue"] = new JsonObject { ["networkName"] = "test", ["revenue"] = 0, ["revenuePrecision"] = "exact", ["currency"] = "USD" };
        Send(Event, data);
    }

    static JsonObject Error(int code) =>
        new() { ["code"] = code, ["message"] = code == NoAdvert ? "No advert to be had" : "No advert is loaded" };

    void Send(int flag, JsonObject data) =>
        publisher.Answers.Send(game, () => new JsonObject { ["flag"] = flag, ["data"] = Json.Write(data) });

    sealed class Programme
    {
        public DateTime Day;
        public int Watched, Shown;
    }
}
