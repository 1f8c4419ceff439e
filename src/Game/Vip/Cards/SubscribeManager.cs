namespace Trovano;

/// <summary>What memberships add to the game. Each runs for a week after it was bought, or for as many days as a gift lends it.</summary>
public sealed partial class SubscribeManager : Singleton<SubscribeManager>
{
    internal const string Timer = "_subscribe_timer";
    const int Term = 7 * SecondsIn.Day;
    const float SecondsBetweenChecks = 30;

    readonly List<SubscribeModel> _subcribeList = [];

    /// <summary>
    /// The running memberships in the order of the catalogue. If one ends during a run, it stays in this list until the player is home again.
    /// </summary>
    readonly List<SubscribeModel> _curentActiveList = [];

    readonly Dictionary<string, (CloudDouble Term, CloudDouble Bought)> purchases = [];
    readonly SubscribeAnalytic _subscribeAnalytic = new();

    [Reported] static int MembershipsRunning => Existing?._curentActiveList.Count ?? 0;

    public int upgrageEpicCount => 0;
    public SubscribeNotificationController notificationController => field ??= new();
    public SubscribeFunctionSwitch subscribeFunctionSwitch { get; } = new();
    public SubscribeEpicAnimalController epicAnimalController { get; } = new();

    public IReadOnlyList<SubscribeModel> curentActiveList => _curentActiveList;
    public IReadOnlyList<SubscribeModel> GetSubscribeList() => _subcribeList;
    public SubscribeModel? GetSubscribeModel(string id) => _subcribeList.Find(card => card.Id == id);

    public override void OnCreate()
    {
        _subcribeList.AddRange(SubscribeModel.All.Where(static card => card.Enable).OrderBy(static card => card.Index));
        foreach (var card in _subcribeList)
        {
            purchases[card.Id] =
                (new(card.Id + "_Subscribe_expiresTimeS", 0, PersistenceType.Latest), new(card.Id + "_Subscribe_purchaseDateMsS", 0, PersistenceType.Latest));
            epicAnimalController.AddUpgradeAnimalData(card.BaseAnimalId, card.UpgradeAnimalId);
        }
        AddHomeButton();
    }

    public override void OnStart()
    {
        _curentActiveList.AddRange(_subcribeList.Where(static card => IsLent(card) || IsBought(card)));
        ZooManager.Instance.UpdateTicketRadio();
        Run(EndInTheZoo());
    }

    /// <summary>
    /// Starts a membership. If it is bought again it runs for a week from now. A trial does not change what was bought. Returns false if there is no
    /// such membership.
    /// </summary>
    public bool UnlockSubscribeById(string subscribeIdOrAnimalId, bool tryOnly = false)
    {
        if (subscribeIdOrAnimalId == "" || _subcribeList.Find(c => c.Id == subscribeIdOrAnimalId || c.BaseAnimalId == subscribeIdOrAnimalId) is not { } card)
            return false;
        if (!tryOnly)
        {
            (purchases[card.Id].Bought.Value, purchases[card.Id].Term.Value) = (EventTimer.Instance.GetCurrTime() * 1000.0, Term);
            EventTimer.Instance.StartEventTimer(TimerOf(card), save: false);
            if (card.GetCoinPackValue() is > 0 and var coins) EconomyManager.Instance.EarnMoney(coins, PaymentManager.SOURCE_PURCHASE, card.Id, save: false);
        }
        Begin(card);
        epicAnimalController.IsPurchase = true;
        return true;
    }

    void Begin(SubscribeModel card)
    {
        bool livesHere = _curentActiveList.Remove(card) || epicAnimalController.HasForGood(card.BaseAnimalId);
        _curentActiveList.Add(card);
        _curentActiveList.Sort(static (a, b) => a.Index.CompareTo(b.Index));
        if (card.BaseAnimalId != "") Run(epicAnimalController.RefreshSubscribeAnimal(card, livesHere));
        Cloud.Provider.Storage.Save();
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.PAY_SUBSCRIBE_CHANGE);
    }

    /// <summary>True if the player has bought a membership that still runs. One that is only on trial does not count.</summary>
    public bool HasActiveSubscribe() => _curentActiveList.Exists(IsBought);
    public bool HasActiveSubscribe(SubscribeModel? card) => card is null ? HasActiveSubscribe() : _curentActiveList.Contains(card) && IsBought(card);

    /// <summary>True if the player has already bought it. One on trial can still be bought.</summary>
    public static bool IsPaidFor(SubscribeModel card) => IsBought(card);

    public bool IsActiveSubscribeAnimal(string id) => id != "" && Lending(id) is not null;

    internal SubscribeModel? Lending(string animalId)
    {
        foreach (var card in _curentActiveList)
            if (card.BaseAnimalId == animalId) return card;
        return null;
    }

    public int GetDataItemIndexByAnimalId(string id) => Math.Max(_subcribeList.FindIndex(card => card.BaseAnimalId == id), 0);

    /// <summary>How many seconds a bought membership still runs. Without a card this is the first one that runs.</summary>
    public int SecondsLeft(SubscribeModel? card) =>
        (card ?? _curentActiveList.Find(IsBought)) is { } one && IsBought(one) ? Term - EventTimer.Instance.TimeSinceEvent(TimerOf(one)) : 0;

    /// <summary>For how many seconds a bought membership still lends this animal.</summary>
    public int SecondsOf(string animalId) => Lending(animalId) is { } card ? SecondsLeft(card) : 0;

    static string TimerOf(SubscribeModel card) => card.Id + Timer;
    static bool IsBought(SubscribeModel card) => EventTimer.Instance.TimeSinceEvent(TimerOf(card)) < Term;
    internal static bool IsLent(SubscribeModel card) => card.BaseAnimalId != "" && TryManager.Instance.IsRewardTarget(card.BaseAnimalId);

    /// <summary>The opposite of <see cref="IsBought"/>, apart from the exact last second, in which the membership still runs until the next check.</summary>
    static bool IsOver(SubscribeModel card) => !IsLent(card) && EventTimer.Instance.TimeSinceEvent(TimerOf(card)) > Term;

    Steps EndInTheZoo()
    {
        yield return Waits.Seconds(0.01f);
        // Before the ship is there, the managers that this needs do not exist.
        while (ZooAirshipManager.Existing?.GetAirship() is null) yield return Waits.NextFrame;
        foreach (var card in _curentActiveList)
            if (!IsLent(card)) _subscribeAnalytic.AnalyticSubscrbeById(card.Id, purchases[card.Id].Term.Value * 1000 + purchases[card.Id].Bought.Value);
        // If the animal came before there was a manager for names, it gets its name now.
        foreach (var card in _curentActiveList) epicAnimalController.GiveName(card);
        while (true)
        {
            if (GM.Instance.gameState == GameState.Zoo)
            {
                if (_curentActiveList.Find(IsOver) is { } over) End(over);
                // A membership can also arrive from the cloud, if it was bought on another device.
                if (_subcribeList.Find(card => IsBought(card) && !_curentActiveList.Contains(card)) is { } arrived) Begin(arrived);
                TryManager.Instance.LookForEnds();
            }
            yield return Waits.RealSeconds(SecondsBetweenChecks);
        }
    }

    /// <summary>For developers: ends all memberships.</summary>
    internal void EndAllWeeks()
    {
        foreach (var card in _subcribeList) EventTimer.Instance.StartEventTimer(TimerOf(card), Term + 1);
    }

    void End(SubscribeModel card)
    {
        _curentActiveList.Remove(card);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.PAY_SUBSCRIBE_CHANGE);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_EPIC_ANIMAL);
    }
}
