using System.Globalization;

namespace Trovano;

/// <summary>
/// Sees to it that the end of an event takes nothing from the player. Whenever the game is saved, it writes down what he would still get from
/// each event that he has met. At the first start after the end all of it is paid, once, and one window tells it.
/// </summary>
public sealed class EventEnds : Singleton<EventEnds>
{
    /// <summary>
    /// The names of the saved values begin with this. There is one for each event, so a device without the event
    /// keeps what another device wrote.
    /// </summary>
    const string Of = "EventEnds_of_", Paid = "paid";

    /// <summary>Earlier versions kept all events together in these two values.</summary>
    const string AllDebts = "EventEnds_debts", AllPaid = "EventEnds_paid";

    readonly List<EndingEvent> running = [];

    sealed record Debt(string Id, long Ends, string Title, string[] Rewards)
    {
        /// <summary>
        /// Null for a debt that was paid. A reward may itself contain the mark, as in "hat_a|hat_b", so only the first two divide the text.
        /// </summary>
        public static Debt? Parse(string id, string text) => text.Split('|', 3) is [var ends, var title, var rewards]
            && long.TryParse(ends, CultureInfo.InvariantCulture, out long time)
            ? new(id, time, title, rewards.Split(',', StringSplitOptions.RemoveEmptyEntries)) : null;

        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Ends}|{Title}|{string.Join(',', Rewards)}");
    }

    static CloudString Book(string id) => new(Of + id, PersistenceType.Latest);

    static List<Debt> Debts =>
        [.. DataManager.KeysOf(Of).Select(static key => key[Of.Length..]).Select(static id => Debt.Parse(id, Book(id).Value)).OfType<Debt>()];

    /// <summary>The reward that replaces the tokens which are left when a festival ends: coins.</summary>
    public static string? CoinsFor(int tokens) =>
        tokens > 0 ? string.Create(CultureInfo.InvariantCulture, $"rewardcoinx{tokens * RewardKinds.Of(RewardType.SpeicalPresent).MinutesEach:0.##}") : null;

    public override void OnCreate()
    {
        TakeOver(AllDebts, ';', static line => line.Split('|', 2) is [var id, var debt] ? (id, debt) : default);
        TakeOver(AllPaid, ',', static id => (id, Paid));
        Cloud.Provider.Storage.Saving += WriteDown;
    }

    static void TakeOver(string all, char between, Func<string, (string Id, string Text)> read)
    {
        if (!DataManager.HasKey(all)) return;
        var earlier = new CloudString(all, PersistenceType.Latest);
        foreach (var (id, text) in earlier.Value.Split(between, StringSplitOptions.RemoveEmptyEntries).Select(read))
            if (id is { Length: > 0 } && Book(id) is { Value: "" } book) book.Value = text;
        earlier.Value = "";
    }

    public override void OnDestroy()
    {
        Cloud.Provider.Storage.Saving -= WriteDown;
        base.OnDestroy();
    }

    readonly GameWindow goodbye = new("EventEnds");

    /// <summary>True if this start has said goodbye to an event. Then nothing new is introduced.</summary>
    public bool HasSaidGoodbye { get; private set; }

    /// <summary>Called by each event that begins to run.</summary>
    public void Watch(EndingEvent special)
    {
        running.Add(special);
        var book = Book(special.Id);
        if (book.Value != Paid) return;
        special.CountAsPaid();
        book.Value = "";
        Cloud.Provider.Storage.Save();
    }

    void WriteDown()
    {
        foreach (var special in running)
        {
            var (book, debt) = (Book(special.Id), new Debt(special.Id, special.EndsAt(), special.Title, [.. special.Unfetched()]));
            // A new device has nothing to write yet, and must not replace what the cloud will bring.
            if (debt.Rewards.Length > 0 || book.Value != "") book.Value = debt.ToString();
        }
    }

    /// <summary>Adds what the game's server has sent for something that is over.</summary>
    public void Owe(string id, string title, string rewards)
    {
        Book(id).Value = new Debt(id, 0, title, rewards.Split(',')).ToString();
        Cloud.Provider.Storage.Save();
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(PopupQueue(), isOwed: true);
        if (ZooAirshipManager.Instance.IsAtRest) UIPopupManager.Instance.PopupQueueExecute();
    }

    /// <summary>Pays what the player still had coming from events that are over, and shows it to him.</summary>
    public Steps PopupQueue()
    {
        long now = EventTimer.Instance.GetCurrTimeLocal();
        var over = Debts.FindAll(debt => debt.Ends < now && !running.Exists(special => special.Id == debt.Id));
        if (over.Count == 0) yield break;
        // The debt is promised, marked as paid and paid in one frame, and so in one save.
        var promised = RewardManager.Instance.Owe("event_over", over.SelectMany(static debt => RewardManager.Instance.GetRewards(debt.Rewards)));
        foreach (var debt in over) Book(debt.Id).Value = Paid;
        var given = RewardManager.Instance.Pay(promised);
        if (given.Count == 0) yield break;
        HasSaidGoodbye = true;
        goodbye.Open<EventEndsScreen>()?.Show(over.Where(static debt => debt.Rewards.Length > 0).Select(static debt => debt.Title), given);
        while (goodbye.IsOpen) yield return NextFrame;
    }
}
