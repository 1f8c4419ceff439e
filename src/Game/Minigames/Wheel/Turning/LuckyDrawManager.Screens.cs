using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

// The ways to the wheel: from the zoo's screen, from missions, by a ticket, and once a day by itself.
public sealed partial class LuckyDrawManager
{
    readonly GameWindow wheel = new("LuckyDrawSystem/LuckyDrawSystem"), prizes = new("LuckyDrawSystem/LuckyDrawDescribe"),
        results = new("LuckyDrawSystem/LuckyDrawResults"), tickets = new("LuckyDrawSystem/LuckyDrawTicketUI");

    LuckyDrawMainUI? Page => wheel.IsOpen ? wheel.Screen?.Get<LuckyDrawMainUI>() : null;

    public void OpenLuckyDraw()
    {
        if (!IsLuckDrawEnable()) return;
        wheel.Open();
        Report.Event(Names.BUFF, (Names.OPEN, Names.CLICK));
    }

    /// <summary>While luck lasts its button tells about it; a gift that waits lies beside the wheel.</summary>
    void OpenFromHome()
    {
        if (IsBuffDuration() && !giftCtr.HasGiftReward()) results.Open<LuckyDrawResultsUI>()?.RefreshView(activeLuckyDrawData!, isFresh: false);
        else OpenLuckyDraw();
    }

    internal void ShowPrizes() => prizes.Open();
    internal void ExitLuckdrawPart() => Page?.Close();

    /// <summary>He sees them in the zoo, after all that greets him there.</summary>
    public void AddDrawTicketNumber(int count)
    {
        GameData.DrawTicketNumber += count;
        hasTickets = GameData.DrawTicketNumber > 0;
        Cloud.Provider.Storage.Save();
        if (!IsLuckDrawEnable()) return;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(ShowTickets(count));
        if (GM.Instance.gameState == GameState.Zoo) UIPopupManager.Instance.ContinuePopupExecute();
    }

    Steps ShowTickets(int count)
    {
        while (RewardManager.Existing is { IsOnStage: true }) yield return NextFrame;
        // The queue outlives the zoo, and with it the wheel.
        if (!this.Alive) yield break;
        tickets.Open<LuckyDrawTicketUI>()?.RefreshView(count);
        while (tickets.IsOpen || wheel.IsOpen) yield return NextFrame;
    }

    /// <summary>Once a day, and only while it can be turned.</summary>
    public bool IsCanPush(int gameToZooCount) => IsCanDraw() && GameData.HasEnoughPopupNum
        && (gameToZooCount >= onlineLuckyDrawData.gameToZooCount || GM.Instance.PerDayGameCount >= onlineLuckyDrawData.oldGameCount);

    public Steps PopupQueue()
    {
        if (GM.Instance.gameState != GameState.Zoo || !IsLuckDrawEnable()) yield break;
        GameData.CurrentPopupNumber++;
        Cloud.Provider.Storage.Save();
        TellOfPush();
        yield return All(wheel.OpenUntilClosed());
    }

    static void TellOfPush() => Report.Event(Names.BUFF, (Names.OPEN, Names.PUSH));
}
