namespace Trovano;

/// <summary>What subscriptions add to the game. Each runs for a week after it was bought or given.</summary>
public sealed class SubscribeManager : Singleton<SubscribeManager>
{
    const int Term = 7 * SecondsIn.Day;
    const float SecondsBetweenChecks = 30;

    /// <summary>In the order of the catalogue. One that ends during a run helps until the player is home again.</summary>
    readonly List<SubscribeModel> active = [];

    public int upgrageEpicCount => 0;
    public SubscribeNotificationController notificationController { get; } = new();
    public SubscribeFunctionSwitch subscribeFunctionSwitch { get; } = new();
    public SubscribeEpicAnimalController epicAnimalController { get; } = new();

    public override void OnStart()
    {
        FindRunning();
        Run(EndInTheZoo());
    }

    /// <summary>Bought again, it runs for a week from now. False if there is no such subscription.</summary>
    public bool UnlockSubscribeById(string id)
    {
        if (!SubscribeModel.All.Any(known => known.Id == id)) return false;
        EventTimer.Instance.StartEventTimer(TimerOf(id));
        FindRunning();
        return true;
    }

    public bool HasActiveSubscribe() => active.Exists(IsRunning);
    public bool IsActiveSubscribeAnimal(string id) => false;

    /// <summary>Asked without the publisher: what was once given stays, also when nothing is sold any more.</summary>
    public bool IsSupportAddValueByType(SubscribePlusType type) => active.Count > 0 && Adding(type).Any();

    public bool IsSubscribeAddType(SubscribePlusType type, SubscribeAddType addType) =>
        active.Count > 0 && subscribeFunctionSwitch.IsSupportSubscribe() && Adding(type).Select(static plus => plus.AddType).Contains(addType);

    /// <summary>A percentage or a count; 0 changes nothing. The first that replaces the others decides alone, the rest add up.</summary>
    public int GetSubscribeAddValueByType(SubscribePlusType type)
    {
        if (active.Count == 0 || !subscribeFunctionSwitch.IsSupportSubscribe()) return 0;
        var all = Adding(type).ToList();
        return all.Find(static plus => plus.AddType == SubscribeAddType.Replace)?.Value ?? all.Sum(static plus => plus.Value);
    }

    public int GetDataItemIndexByAnimalId(string id) => 0;
    public Steps PopupQueue() { yield break; }
    public void SetSubscribeViewVisiable(bool visible, int index) { }

    // Apart from those who ask, the zoo's buttons in every frame: without a subscription no memory is taken.
    IEnumerable<SubscribeAddModel> Adding(SubscribePlusType type) => active.Select(card => card.Get(type)).OfType<SubscribeAddModel>();

    static string TimerOf(string id) => id + "_subscribe_timer";
    static bool IsRunning(SubscribeModel card) => EventTimer.Instance.TimeSinceEvent(TimerOf(card.Id)) < Term;

    void FindRunning()
    {
        var before = active.ToList();
        active.Clear();
        active.AddRange(SubscribeModel.All.Where(IsRunning));
        if (!active.SequenceEqual(before)) OstrixEventManager.Instance.PostNotify(OstrixEventKey.PAY_SUBSCRIBE_CHANGE);
    }

    Steps EndInTheZoo()
    {
        while (true)
        {
            yield return Waits.RealSeconds(SecondsBetweenChecks);
            if (active.Count > 0 && GM.Instance.gameState == GameState.Zoo) FindRunning();
        }
    }
}
