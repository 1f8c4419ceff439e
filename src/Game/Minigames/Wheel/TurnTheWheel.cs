namespace Trovano;

/// <summary>The bot turns the wheel whenever that is free, takes its gifts, and rides while its luck lasts.</summary>
sealed class TurnTheWheel : Errand
{
    static LuckyDrawManager? Luck => LuckyDrawManager.Existing;

    public override int Urgency => 40;
    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Luck is { } luck && luck.IsLuckDrawEnable()
        && (luck.IsTurning || luck.IsCanFreeObtain() || luck.IsCanDrawTicket() || luck.giftCtr.HasGiftReward());

    public override Wish[] Way =>
    [
        new("LuckyDrawResultsUI/Done", 95), new("Gift/Take", 92), new("Footer/Free", 90), new("Footer/Ticket", 88), new("RightPanel/Wheel", 40),
        // While the wheel turns the bot only watches.
        new("LuckyDrawMainUI", Luck?.IsTurning == true ? 0 : 1),
    ];
}
