using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Adverts without advertisers: little films of the game's own, and no money for anyone.</summary>
public sealed partial class Adverts(LocalPublisher publisher)
{
    const int Start = 0, Event = 1, NativeKind = 4;
    const int NoAdvert = 3, NotLoaded = 4;

    readonly HashSet<AdKind> loaded = [], loading = [];
    readonly Kept<Programme> programme = publisher.Keep<Programme>("films.json");
    Address game;

    /// <summary>Films that still pay something today.</summary>
    public int FilmsLeft => Math.Max(0, publisher.Rules.FilmsADay - (programme.Value.Day == publisher.Here.Date ? programme.Value.Watched : 0));

    /// <summary>Which film comes next: the number that its window will have.</summary>
    public int NextFilm => programme.Value.Shown;

    /// <summary>How the game wants its adverts; the log remembers it.</summary>
    public void Configure(string config) => publisher.Analytics.Track("adverts", config, habits: false);

    /// <param name="key">Names the game to real advertisers. A test video needs no name.</param>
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

    /// <param name="request">As the game writes it. What it says of itself comes back with each answer.</param>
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

    /// <param name="about">What the game said when it asked for this advert.</param>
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
