using Publisher;

namespace Trovano;

/// <summary>
/// The only connection between the game and its publisher. Calls go out here, and answers come in as texts for objects with a certain name.
/// </summary>
static class PublisherLink
{
    static readonly PerGame<LocalPublisher> publisher = new(Open);
    static readonly PerGame<string> channel = new(static () => "GooglePlay");
    static readonly PerGame<string?> serverFolder = new(static () => null);
    static readonly PerGame<int> playersDay = new(static () => 1);

    static PublisherLink()
    {
        Loop.Arriving += Tick;
        Loop.Quitting += static () => Publisher.Disk.Flush();
    }

    /// <summary>The store from which this copy of the game came. Set it before the publisher is first used.</summary>
    public static string Channel { get => channel.Value; set => channel.Value = value; }

    /// <summary>Games with the same folder share one server. Set it before the publisher is first used.</summary>
    public static string? ServerFolder { get => serverFolder.Value; set => serverFolder.Value = value; }

    /// <summary>Only for prepared saves: on which day since his first start the player is.</summary>
    public static int PlayersDay { get => playersDay.Value; set => playersDay.Value = value; }

    public static LocalPublisher Publisher => publisher.Value;

    public static string ShippedFolder => Path.Combine(Content.Folder, "Publisher");

    static void Tick()
    {
        Publisher.Tick(Time.Calendar);
        if (Publisher.Windows.Top is not null || Publisher.Adverts.Stills.Count > 0) PublisherScreens.Instance.Follow();
    }

    static LocalPublisher Open()
    {
        var opened = new LocalPublisher(new PublisherSettings
        {
            Folder = Files.OnDisk ? Path.Combine(Files.Folder, "publisher") : null,
            ServerFolder = ServerFolder,
            IsForTests = Application.IsForDevelopers,
            Content = ShippedFolder,
            Names = Path.Combine(Content.Folder, "Names"),
            Rides = Path.Combine(Content.Folder, "Races", "Rides"),
            Products = Path.Combine(Content.Folder, "Ostrix", "Config", "IapConfig.csv"),
            PriceIn = static (currency, dollars) => PriceTable.Shipped.In(currency, dollars),
            Channel = Channel,
            PlayersDay = PlayersDay,
            DeviceId = Application.DeviceId,
            Version = Application.Version,
            ServerAddress = NetworkConfig.OwnAddress,
            LocalOffset = static () => Time.LocalOffset,
            KeepPicture = SharedPictures.Keep,
            Texts = Texts.Get,
            Copy = static words => Application.Clipboard = words,
            Complain = static text => Log.Error(text),
        }, Time.Calendar);
        opened.Answered += Deliver;
        opened.Notifications.Shown += static note => Application.Computer?.Notify(note.Title, note.Message);
        Application.NetworkReachable = opened.Rules.Network;
        Web.Serve(NetworkConfig.OwnHost, call => opened.Rules.Network ? Answer(opened.Server, call) : new(0, ""));
        // The publisher's rules name a server outside of this program, so the game may use the internet.
        if (opened.Rules.GameServer.Length + opened.Rules.GameServerForTests.Length > 0) Web.IsOpen = true;
        return opened;
    }

    /// <summary>Answers the calls to the game's own server: requests come as POST, and files are stored and read with PUT and GET.</summary>
    static WebAnswer Answer(GameServer server, WebCall call)
    {
        const int good = 200, refused = 400, notThere = 404;
        return call.Method switch
        {
            "POST" => new(good, server.Answer(call.Text, call.Headers.GetValueOrDefault("sign"))),
            "PUT" => new(server.Files.Receive(call.Address.PathAndQuery, call.Body) ? good : refused, ""),
            _ => server.Files.Get(call.Address.AbsolutePath) is { } file ? new(good, file) : new(notThere, ""),
        };
    }

    static void Deliver(Address to, string text)
    {
        foreach (var o in Scene.Root.Children)
        {
            if (o.Name != to.Object) continue;
            ByName.Call(o, to.Method, text);
            return;
        }
        Log.Warning($"There is no \"{to.Object}\" for an answer of the publisher");
    }
}
