using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Does on this computer everything that a phone's publisher would do for the game: accounts, cloud, store, adverts, gift codes, online
/// parameters, analytics and the game's server. <see cref="Tick"/> has to be called in every frame. Answers arrive as text on a later frame.
/// </summary>
public sealed class LocalPublisher
{
    readonly Kept<FirstDay> firstDay;

    public LocalPublisher(PublisherSettings settings, DateTime now)
    {
        (Settings, Now) = (settings, now);
        var shipped = new Shipped(settings.Content, settings.Complain);
        Rules = shipped.Read<PublisherRules>("Rules.json");
        Disk = new Disk(settings.Folder, settings.Complain);
        Agenda = new Agenda(settings.Complain);
        Answers = new Answers(Agenda, Rules);
        firstDay = Keep<FirstDay>("first-day.json");
        Parameters = new OnlineParameters(shipped.Folder<Dictionary<string, JsonNode?>>("Online").Prepend(
            shipped.Read<Dictionary<string, JsonNode?>>("OnlineParameters.json")), IsChina, () => Here, () => PlayersDay, settings.Complain);
        Accounts = new Accounts(this);
        _ = PlayersDay;
        Device = new Device(this);
        Cloud = new CloudFiles(this);
        Achievements = new Achievements(this);
        Leaderboards = new Leaderboards(this);
        if (IsChina) Rules.PlayMoneyAMonth = Rules.PlayYuanAMonth;
        Store = new Store(this, new Catalogue(settings, IsChina ? "CNY" : "USD"));
        Adverts = new Adverts(this);
        Social = new Social(this);
        Limits = new PlayLimits(this, shipped.Read<MinorRules>("PlayLimits.json"));
        Recorder = new Recorder(this);
        Codes = new RedeemCodes(this, shipped.Read<Dictionary<string, RedeemCode>>("RedeemCodes.json"));
        Dialogs = new Dialogs(this);
        Notifications = new Notifications(this);
        Analytics = new Analytics(this);
        Server = new GameServer(Disk, shipped, Rules, settings, () => Now)
        {
            Offers = new OfferCalendar(shipped.Read<Dictionary<string, JsonNode?>>("Offers.json"), IsChina, () => Here, () => PlayersDay),
        };
    }

    /// <summary>
    /// Reads the largest files once on another thread, because only the first time is slow. Mistakes in them are reported later, when the
    /// publisher itself reads them.
    /// </summary>
    public static void ReadAhead(string content)
    {
        var shipped = new Shipped(content, static _ => { });
        shipped.Read<PublisherRules>("Rules.json");
        shipped.Read<ClansFile>("Server/Clans.json");
    }

    public PublisherSettings Settings { get; }

    /// <summary>Whether this is the edition for China. Every store except one sells that.</summary>
    internal bool IsChina => Settings.Channel != "GooglePlay";

    public PublisherRules Rules { get; }
    public Disk Disk { get; }
    public DateTime Now { get; private set; }

    /// <summary>The time on the player's own clock. Everything that depends on the date uses it.</summary>
    public DateTime Here => ToHere(Now);
    internal DateTime ToHere(DateTime moment) => moment + Settings.LocalOffset();

    public Device Device { get; }
    public Accounts Accounts { get; }
    public CloudFiles Cloud { get; }
    public Achievements Achievements { get; }
    public Leaderboards Leaderboards { get; }
    public Store Store { get; }
    public Adverts Adverts { get; }
    public Social Social { get; }
    public PlayLimits Limits { get; }
    public Recorder Recorder { get; }
    public RedeemCodes Codes { get; }
    public Dialogs Dialogs { get; }
    public Notifications Notifications { get; }
    public OnlineParameters Parameters { get; }
    public Analytics Analytics { get; }
    public GameServer Server { get; }

    /// <summary>
    /// The day of the player in the game, from 1 on the day of his first start. It belongs to his account, so that he is no beginner on a
    /// second device.
    /// </summary>
    public int PlayersDay => Accounts.FirstDay is { } ofHisAccount ? DaysSince(ofHisAccount, DaysHere) : DaysHere;

    /// <summary>The player's day on this device. One who has played before the game had this publisher begins with the days he had then.</summary>
    int DaysHere => DaysSince(firstDay, Settings.PlayersDay);

    /// <summary>The day that it is, counted from the first one. A first day that lies in the future was set by a wrong clock and is replaced.</summary>
    int DaysSince(Kept<FirstDay> first, int usual)
    {
        if (first.Value.Day is { } day && day <= Here.Date) return (Here.Date - day).Days + 1;
        int days = first.Value.Day is null ? usual : 1;
        first.Value.Day = Here.Date.AddDays(1 - days);
        first.Save();
        return days;
    }

    /// <summary>The windows that the publisher shows over the game.</summary>
    public WindowQueue Windows { get; } = new();

    internal Agenda Agenda { get; }
    internal Answers Answers { get; }

    /// <summary>Called when an answer for the game has arrived.</summary>
    public event Action<Address, string>? Answered
    {
        add => Answers.Arrived += value;
        remove => Answers.Arrived -= value;
    }

    /// <summary>Called once a frame, with the current time.</summary>
    public void Tick(DateTime now)
    {
        double seconds = Math.Max(0, (now - Now).TotalSeconds);
        Now = now;
        Windows.Tick(seconds);
        Notifications.Tick();
        Limits.Tick(seconds);
        Agenda.Tick(seconds);
    }

    internal Kept<T> Keep<T>(string name) where T : class, new() => new(Disk, name, Settings.Complain);

}
