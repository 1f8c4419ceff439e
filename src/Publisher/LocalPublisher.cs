using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// Everything that a phone's publisher would do for the game, done on this computer: accounts, cloud, store, adverts, codes,
/// online parameters, analytics and the game's server. It lives by <see cref="Tick"/> and answers on a later frame, as text.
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

    /// <summary>The first reading of a file is slow, later ones are not. Mistakes in them are told when it opens.</summary>
    public static void ReadAhead(string content)
    {
        var shipped = new Shipped(content, static _ => { });
        shipped.Read<PublisherRules>("Rules.json");
        shipped.Read<ClansFile>("Server/Clans.json");
    }

    public PublisherSettings Settings { get; }

    /// <summary>Every store but one sells the edition for China.</summary>
    internal bool IsChina => Settings.Channel != "GooglePlay";

    public PublisherRules Rules { get; }
    public Disk Disk { get; }
    public DateTime Now { get; private set; }

    /// <summary>The same moment on the player's own clock, by which everything of the calendar is told.</summary>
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

    /// <summary>1 on the day of the first start. The days belong to the player's account: he is no beginner on his second device.</summary>
    public int PlayersDay => Accounts.FirstDay is { } ofHisAccount ? DaysSince(ofHisAccount, DaysHere) : DaysHere;

    /// <summary>Who has played before there was a publisher comes with his days.</summary>
    int DaysHere => DaysSince(firstDay, Settings.PlayersDay);

    /// <summary>A first day that lies ahead comes from a clock that was wrong on it.</summary>
    int DaysSince(Kept<FirstDay> first, int usual)
    {
        if (first.Value.Day is { } day && day <= Here.Date) return (Here.Date - day).Days + 1;
        int days = first.Value.Day is null ? usual : 1;
        first.Value.Day = Here.Date.AddDays(1 - days);
        first.Save();
        return days;
    }

    /// <summary>What lies over the game now.</summary>
    public WindowQueue Windows { get; } = new();

    internal Agenda Agenda { get; }
    internal Answers Answers { get; }

    /// <summary>An answer for the game has arrived.</summary>
    public event Action<Address, string>? Answered
    {
        add => Answers.Arrived += value;
        remove => Answers.Arrived -= value;
    }

    /// <summary>Once a frame, with the hour it is now.</summary>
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
