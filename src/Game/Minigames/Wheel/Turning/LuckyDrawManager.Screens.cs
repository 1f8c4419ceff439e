using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

// The ways to the wheel: from the zoo's screen, from missions, with a ticket, and once a day by itself.
public sealed partial class LuckyDrawManager
{
    readonly GameWindow wheel = new("LuckyDrawSystem/LuckyDrawSystem"), prizes = new("LuckyDrawSystem/LuckyDrawDescribe"),
        results = new("LuckyDrawSystem/LuckyDrawResults"), tickets = new("LuckyDrawSystem/LuckyDrawTicketUI");

    /// <summary>Tickets of which the player has not been told yet. He may get several at once, and is told of all of them together.</summary>
    int newTickets;

    LuckyDrawMainUI? Page => wheel.IsOpen ? wheel.Screen?.Get<LuckyDrawMainUI>() : null;

    public void OpenLuckyDraw()
    {
        if (!IsLuckDrawEnable()) return;
        wheel.Open();
        Report.Event(Names.BUFF, (Names.OPEN, Names.CLICK));
    }

    /// <summary>While an effect lasts the wheel's button shows it. If a gift waits the wheel itself opens, because the gift lies beside it.</summary>
    void OpenFromHome()
    {
        if (IsBuffDuration() && !giftCtr.HasGiftReward()) results.Open<LuckyDrawResultsUI>()?.RefreshView(activeLuckyDrawData!, isFresh: false);
        else OpenLuckyDraw();
    }

    internal void ShowPrizes() => prizes.Open();
    internal void ExitLuckdrawPart() => Page?.Close();

    /// <summary>Adds tickets. The player is told about them in the zoo, after all other greetings.</summary>
    public void AddDrawTicketNumber(int count)
    {
        GameData.DrawTicketNumber += count;
        hasTickets = GameData.DrawTicketNumber > 0;
        Cloud.Provider.Storage.Save();
        if (!IsLuckDrawEnable()) return;
        newTickets += count;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(ShowTickets());
        if (GM.Instance.gameState == GameState.Zoo) UIPopupManager.Instance.ContinuePopupExecute();
    }

    Steps ShowTickets()
    {
        while (RewardManager.Existing is { IsOnStage: true }) yield return NextFrame;
        // The queue of greetings goes on after the zoo is closed, when the wheel no longer exists.
        if (!this.Alive || newTickets == 0) yield break;
        tickets.Open<LuckyDrawTicketUI>()?.RefreshView(newTickets);
        newTickets = 0;
        while (tickets.IsOpen || wheel.IsOpen) yield return NextFrame;
    }

    /// <summary>True if the wheel may open by itself: once a day, and only if it can be turned.</summary>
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
