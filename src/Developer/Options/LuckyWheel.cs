namespace Trovano;

[Option("LuckyDraw")]
static class LuckyWheel
{
    static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    /// <summary>Turns of the wheel since the last ladder of gifts began.</summary>
    [Between(0, 100)]
    public static int LuckyGiftCount { get => LuckyDrawManager.Existing?.giftCtr.GetCurrentArriveNnm() ?? 0; set => Luck.giftCtr.SetDebugRewardBuffCount(value); }

    [Between(0, 100)]
    public static int EveryDayLuckyDrawNumber { get => LuckyDrawManager.Existing?.GameData.EveryDayLuckyDrawNumber ?? 0; set => Luck.GameData.EveryDayLuckyDrawNumber = value; }

    public static void AddDrawTickets() => Luck.AddDrawTicketNumber(5);

    /// <summary>Until the game is started anew.</summary>
    public static void AddDayNumberLimit() => Luck.onlineLuckyDrawData.everyDayCount += 5;

    public static void EndLuck() => Luck.GameData.EndBuff();
}
