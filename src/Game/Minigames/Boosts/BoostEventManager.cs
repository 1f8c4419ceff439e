namespace Trovano;

/// <summary>On some weekends the player may take a boost along. It is chosen before the ride, used up when that begins, and over with it.</summary>
public sealed class BoostEventManager : Singleton<BoostEventManager>, ITraveller
{
    readonly GameWindow mainUI = new("BoostEvent/BoostMainUI"), buyBuffUI = new("BoostEvent/BoostBuyBuffUI"), ruleUI = new("BoostEvent/BoostRuleUI");

    /// <summary>The chosen one has been paid for.</summary>
    bool isOnTheWay;

    internal BoostBuff[] buffListData { get; private set; } = [];
    internal BoostBuff? currentSelectBuffData { get; private set; }

    public override void OnCreate() => buffListData = [.. LuckyDrawData.Load("Ostrix/Config/BoostEventBuffData").Select(static row => new BoostBuff(row))];

    public LuckyDrawBuffType GetCurrentSelectBuffType() => currentSelectBuffData?.Row.buffType ?? LuckyDrawBuffType.None;
    public int GetCurrentSelectBuffValue() => currentSelectBuffData?.Row.GetEffectValue() ?? 0;

    /// <summary>The ride begins further on.</summary>
    public void BuffEffectStarFrom(float positionZ) => (Player.Instance.cannonDist, Player.Instance.powderAdded) = (positionZ, true);

    public void AddBuffCountByBoostPackage(int count)
    {
        foreach (var buff in buffListData) buff.Count += count;
    }

    /// <summary>The play button leads here first.</summary>
    public void ShowMainUI()
    {
        RefreshBuffSelectUnselectState(null);
        mainUI.Open();
    }

    internal void RefreshBuffSelectUnselectState(BoostBuff? chosen) => (currentSelectBuffData, isOnTheWay) = (chosen, false);

    internal void ShowPurchasePanel(BoostBuff buff) => buyBuffUI.Open<BoostBuyBuffUI>()?.InitData(buff);

    internal void ShowRules() => ruleUI.Open();

    /// <summary>The way may be refused. Then the choice stays, and nothing is used up.</summary>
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
