using System.Globalization;

namespace Trovano;

/// <summary>
/// Sees to it that the end of an event takes nothing from the player. Whenever the game is saved, it writes down what he would still get from
/// each event that he has met. At the first start after the end all of it is paid, once, and one window tells it.
/// </summary>
public sealed class EventEnds : Singleton<EventEnds>
{
    readonly CloudString debts = new("EventEnds_debts", PersistenceType.Latest), paid = new("EventEnds_paid", PersistenceType.Latest);
    readonly List<EndingEvent> running = [];

    sealed record Debt(string Id, int Ends, string Title, string[] Rewards)
    {
        /// <summary>A reward may be "hat_a|hat_b", so only the first three marks divide.</summary>
        public static Debt? Parse(string line) => line.Split('|', 4) is [var id, var ends, var title, var rewards]
            && int.TryParse(ends, NumberStyles.Integer, CultureInfo.InvariantCulture, out int time) ? new(id, time, title, rewards.Split(',', StringSplitOptions.RemoveEmptyEntries)) : null;

        public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{Id}|{Ends}|{Title}|{string.Join(',', Rewards)}");
    }

    IEnumerable<Debt> Debts
    {
        get => debts.Value.Split(';').Select(Debt.Parse).OfType<Debt>();
        set => debts.Value = string.Join(';', value);
    }

    /// <summary>What is left of a festival's tokens becomes coins.</summary>
    public static string? CoinsFor(int tokens) =>
        tokens > 0 ? string.Create(CultureInfo.InvariantCulture, $"rewardcoinx{tokens * RewardKinds.Of(RewardType.SpeicalPresent).MinutesEach:0.##}") : null;

    public override void OnCreate() => Cloud.Provider.Storage.Saving += WriteDown;
    public override void OnDestroy()
    {
        Cloud.Provider.Storage.Saving -= WriteDown;
        base.OnDestroy();
    }

    readonly GameWindow goodbye = new("EventEnds");

    /// <summary>On a start with a goodbye nothing new is introduced.</summary>
    public bool HasSaidGoodbye { get; private set; }

    /// <summary>Told by each event that begins to run.</summary>
    public void Watch(EndingEvent special)
    {
        running.Add(special);
        string[] before = paid.Value.Split(',');
        if (!before.Contains(special.Id)) return;
        special.CountAsPaid();
        paid.Value = string.Join(',', before.Where(id => id != special.Id));
        Cloud.Provider.Storage.Save();
    }

    void WriteDown()
    {
        if (running.Count == 0) return;
        string[] renewed = [.. running.Select(static special => special.Id)];
        Debts = [.. Debts.Where(debt => !renewed.Contains(debt.Id)), .. running.Select(static special => new Debt(special.Id, special.EndsAt(), special.Title, [.. special.Unfetched()]))];
    }

    /// <summary>Greets the player after the end of events.</summary>
    public Steps PopupQueue()
    {
        int now = EventTimer.Instance.GetCurrTimeLocal();
        var (over, others) = (new List<Debt>(), new List<Debt>());
        foreach (var debt in Debts) (debt.Ends < now && !running.Exists(special => special.Id == debt.Id) ? over : others).Add(debt);
        if (over.Count == 0) yield break;
        // Promised, struck out and paid in one frame, and so in one save.
        var promised = RewardManager.Instance.Owe("event_over", over.SelectMany(static debt => RewardManager.Instance.GetRewards(debt.Rewards)));
        Debts = others;
        paid.Value = string.Join(',', paid.Value.Split(',', StringSplitOptions.RemoveEmptyEntries).Concat(over.Select(static debt => debt.Id)));
        var given = RewardManager.Instance.Pay(promised);
        if (given.Count == 0) yield break;
        HasSaidGoodbye = true;
        goodbye.Open<EventEndsScreen>()?.Show(over.Where(static debt => debt.Rewards.Length > 0).Select(static debt => debt.Title), given);
        while (goodbye.IsOpen) yield return NextFrame;
    }
}
