namespace Trovano;

/// <summary>
/// On some weekends the player may take a boost along on a ride. He chooses it before the ride; it is used up when the ride begins, and ends with it.
/// </summary>
public sealed class BoostEventManager : Singleton<BoostEventManager>, ITraveller
{
    readonly GameWindow mainUI = new("BoostEvent/BoostMainUI"), buyBuffUI = new("BoostEvent/BoostBuyBuffUI"), ruleUI = new("BoostEvent/BoostRuleUI");

    /// <summary>True once the chosen boost has been used up for the ride that begins.</summary>
    bool isOnTheWay;

    internal BoostBuff[] buffListData { get; private set; } = [];
    internal BoostBuff? currentSelectBuffData { get; private set; }

    public override void OnCreate() => buffListData = [.. LuckyDrawData.Load("Ostrix/Config/BoostEventBuffData").Select(static row => new BoostBuff(row))];

    public LuckyDrawBuffType GetCurrentSelectBuffType() => currentSelectBuffData?.Row.buffType ?? LuckyDrawBuffType.None;
    public int GetCurrentSelectBuffValue() => currentSelectBuffData?.Row.GetEffectValue() ?? 0;

    /// <summary>Lets the ride begin farther along the track.</summary>
    public void BuffEffectStarFrom(float positionZ) => (Player.Instance.cannonDist, Player.Instance.powderAdded) = (positionZ, true);

    public void AddBuffCountByBoostPackage(int count)
    {
        foreach (var buff in buffListData) buff.Count += count;
    }

    /// <summary>Opens the choice of boosts. The play button does this before a ride.</summary>
    public void ShowMainUI()
    {
        RefreshBuffSelectUnselectState(null);
        mainUI.Open();
    }

    internal void RefreshBuffSelectUnselectState(BoostBuff? chosen) => (currentSelectBuffData, isOnTheWay) = (chosen, false);

    internal void ShowPurchasePanel(BoostBuff buff) => buyBuffUI.Open<BoostBuyBuffUI>()?.InitData(buff);

    internal void ShowRules() => ruleUI.Open();

    /// <summary>Begins the ride. If the game refuses to start it, the choice stays and no boost is used up.</summary>
    internal void StartGame()
    {
        var chosen = currentSelectBuffData;
        mainUI.Close();
        RefreshBuffSelectUnselectState(chosen);
        GM.Instance.TransitionZooToGame();
    }

    void ITraveller.OnGameTransition()
    {
        if (isOnTheWay) RefreshBuffSelectUnselectState(null);
        if (currentSelectBuffData is not { Count: > 0 } chosen) return;
        isOnTheWay = true;
        chosen.Count--;
        Deeds.TookABoost();
        Report.Event(BoostEventConstants.EVENT_ID, (BoostEventConstants.BUFF_USE, chosen.Row.buffId));
    }

    void ITraveller.OnGameRetry() => RefreshBuffSelectUnselectState(null);
    void ITraveller.OnGameEnd() => RefreshBuffSelectUnselectState(null);
    void ITraveller.OnZooTransition() => RefreshBuffSelectUnselectState(null);
}
