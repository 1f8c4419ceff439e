using System.Globalization;
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>
/// The register of players in the edition for China. It decides who is an adult, how long minors may play and how much they may pay. For each
/// account it stores an age and nothing else about the person.
/// </summary>
public sealed class PlayLimits
{
    const int Success = 1, Resume = 0, End = 1;

    /// <summary>After how many days a minor is asked for his age again, because he may be older by then.</summary>
    const int DaysOfAge = 30;

    const int DaysKept = 14, WholeDay = 86_400;

    static readonly TimeSpan beijing = TimeSpan.FromHours(8), correction = TimeSpan.FromMinutes(10), notice = TimeSpan.FromMinutes(10);

    readonly LocalPublisher publisher;
    readonly MinorRules rules;
    readonly Kept<Register> register;
    readonly Kept<List<JsonObject>> receipts;

    /// <summary>Where the game wants to be told that the time for playing is over.</summary>
    Address game;

    /// <summary>The account that asked last.</summary>
    string account = "";

    /// <summary>Whether this account may play at the moment.</summary>
    bool isLetIn;

    bool isOnline, isWarned, isReached = true;

    /// <summary>Whether a minor's time for playing has ended while he played.</summary>
    public bool IsTimeOver => isOnline && !isLetIn && IsMinor;

    double unsaved;

    internal PlayLimits(LocalPublisher publisher, MinorRules rules)
    {
        (this.publisher, this.rules) = (publisher, rules);
        register = publisher.Keep<Register>("players.json");
        receipts = publisher.Keep<List<JsonObject>>("receipts.json");
    }

    /// <summary>Always false: nobody plays here without having told his age.</summary>
    public static bool IsGuest => false;

    DateTime Now => publisher.Now + beijing;

    public void Begin(Address to)
    {
        game = to;
        Answer(to, LimitResult.Ready);
    }

    /// <summary>Lets the player in, or tells him when he may play.</summary>
    public void Certify(string account, Address to)
    {
        (this.account, isLetIn, isWarned) = (account, false, false);
        if (HasToldHisAge) Decide(to);
        else AskForTheAge(to);
    }

    void AskForTheAge(Address to) => publisher.Windows.Show(new AgeWindow(years =>
    {
        if (years is not { } age) Answer(to, LimitResult.Certified, action: End);
        else if (age >= rules.Adult) Enter(age, to);
        // A typing error would keep an adult out for thirty days, so he can correct it here. Later, when he knows the consequences, any child
        // would just try another age.
        else publisher.Windows.Show(new YoungWindow(age, isRight =>
        {
            if (isRight) Enter(age, to);
            else AskForTheAge(to);
        }));
    }));

    void Enter(int age, Address to)
    {
        register.Value.Players[account] = new() { Age = age, Asked = Now.Date };
        register.Save();
        Decide(to);
    }

    /// <summary>The game reports that the player has come or gone. Without a network nobody can come, but a player who is there can go on.</summary>
    public void Behave(bool isOnline, Address to)
    {
        bool isHeard = publisher.Rules.Network;
        if (isHeard || !isOnline) (this.isOnline, isWarned) = (isOnline, false);
        register.Save();
        Answer(to, LimitResult.Behaved, isHeard);
    }

    /// <param name="cents">The price in hundredths of a yuan. It may be imprecise, such as 4999.9999 for 50 yuan.</param>
    public void Check(double cents, Address to)
    {
        decimal price = Math.Round((decimal)cents) / 100;
        if (!IsMinor) { Answer(to, LimitResult.PurchaseChecked); return; }
        var rule = rules.PaymentAt(Player!.Age);
        decimal paid = publisher.Store.Orders.Where(order => IsOfThisMonth(order.Paid + beijing)).Sum(static order => (decimal)order.Price);
        string? refusal = rule.Once == 0 ? "limitPayNever" : price > rule.Once ? "limitPayOnce" : paid + price > rule.Month ? "limitPayMonth" : null;
        Answer(to, LimitResult.PurchaseChecked, refusal is null, refusal is null ? "" : Say(refusal, rule.Once, rule.Month));
    }

    public void Report(string receipt)
    {
        if (Json.Object(receipt) is not { } bought) return;
        receipts.Value.Add(bought);
        receipts.Save();
    }

    internal void Tick(double seconds)
    {
        if (isOnline) WatchTheLine();
        if (!isOnline || !isLetIn || !IsMinor) return;
        // Time in which the computer slept does not count as playing.
        Count(Math.Min(seconds, 1));
        if (!MayPlay)
        {
            isLetIn = false;
            register.Save();
            Notify(End, Say("limitOver", NextHour()));
        }
        else if (!isWarned && rules.HourAt(Now).To - Now <= notice)
        {
            isWarned = true;
            Notify(Resume, Say("limitSoon", $"{rules.HourAt(Now).To:HH:mm}"));
        }
    }

    /// <summary>Tells the player once that the network is gone. A minor's time goes on, so pulling the plug gains nothing.</summary>
    void WatchTheLine()
    {
        bool wasReached = isReached;
        isReached = publisher.Rules.Network;
        if (wasReached && !isReached) Answer(game, LimitResult.Disconnected, title: Say("limitTitle"), content: Say("noNetMessage"));
    }

    /// <summary>
    /// In how many of the last so many seconds the player was allowed to play. What he was given for days is counted in days on which he was.
    /// </summary>
    public double TimeToPlay(double seconds, bool inDays) => IsMinor ? rules.TimeBetween(Now.AddSeconds(-seconds), Now, inDays).TotalSeconds : seconds;

    /// <summary>Until somebody asks to be let in, this is who played last.</summary>
    KnownPlayer? Player => register.Value.Players.GetValueOrDefault(account != "" ? account : publisher.Accounts.UserId);
    bool IsMinor => Player?.Age < rules.Adult;
    bool HasToldHisAge => Player is { } player && (player.Age >= rules.Adult || (Now.Date - player.Asked).Duration().TotalDays < DaysOfAge);

    bool MayPlay => rules.HourAt(Now) is var hour && hour.Contains(Now) && register.Value.Played.GetValueOrDefault(Today) < (hour.To - hour.From).TotalSeconds;

    void Decide(Address to)
    {
        if (IsMinor)
        {
            Count(0);
            register.Save();
        }
        isLetIn = !IsMinor || MayPlay;
        if (isLetIn) Answer(to, LimitResult.Certified);
        else
            publisher.Windows.Show(new AlertWindow(Say("limitTitle"), Say("limitClosed", NextHour()),
                [Say("ok")], _ => Answer(to, LimitResult.Certified, action: End)));
    }

    string Today => Now.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);

    /// <summary>
    /// Adds to the time that minors have played today. A day has its hour only once, even if the clock is set back and passes it again. If it
    /// was set back, the whole day counts as played, but nobody has to wait until the calendar has caught up.
    /// </summary>
    void Count(double seconds)
    {
        var (book, day) = (register.Value, Today);
        book.Played[day] = book.Latest - Now > correction ? WholeDay : book.Played.GetValueOrDefault(day) + seconds;
        if (book.Played.Count > DaysKept) book.Played.Remove(book.Played.Keys.First(other => other != day));
        book.Latest = Now;
        if ((unsaved += seconds) < 60) return;
        unsaved = 0;
        register.Save();
    }

    bool IsOfThisMonth(DateTime day) => (day.Year, day.Month) == (Now.Year, Now.Month);

    /// <summary>When the next time for playing begins. The current one is used up.</summary>
    string NextHour()
    {
        var hour = rules.HourAt(Now);
        if (hour.Contains(Now)) hour = rules.HourAt(hour.To);
        return Say("limitMoment", Say($"limitDay{(int)hour.From.DayOfWeek}"), $"{hour.From:HH:mm}");
    }

    string Say(string term, params object[] values) => string.Format(CultureInfo.InvariantCulture, publisher.Settings.Texts(term), values);

    void Notify(int action, string content) => Answer(game, LimitResult.TimeLimit, content: content, action: action, title: Say("limitTitle"));

    void Answer(Address to, LimitResult type, bool state = true, string content = "", int action = Resume, string title = "") =>
        publisher.Answers.Send(to, () => new JsonObject
        {
            ["result_type"] = (int)type, ["code"] = Success, ["state"] = state, ["title"] = title, ["content"] = content, ["event_action"] = action,
        });

    enum LimitResult { Ready = 8001, TimeLimit = 8002, Certified = 8003, PurchaseChecked = 8004, Disconnected = 8005, Behaved = 8006 }

    sealed class Register
    {
        public Dictionary<string, KnownPlayer> Players = [];

        /// <summary>How many seconds minors have played on each day, and the latest time at which one did.</summary>
        public SortedDictionary<string, double> Played = new(StringComparer.Ordinal);
        public DateTime Latest;
    }

    sealed class KnownPlayer
    {
        public int Age;
        public DateTime Asked;
    }
}
