namespace Trovano;

[Option("LuckyDraw")]
static class LuckyWheel
{
    static CheatOptions Cheats => CheatOptions.Current;
    static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    /// <summary>So many turns more on each day, whenever it is set, until the game is started anew.</summary>
    public static int EveryDayNumber
    {
        get => Cheats.EveryDayNumber;
        set => Luck.onlineLuckyDrawData.everyDayCount += Cheats.EveryDayNumber = value;
    }

    /// <summary>The luck of the last turn ends in so many seconds.</summary>
    public static int DurationSeconds
    {
        get => Cheats.DurationSeconds;
        set
        {
            Luck.GameData.EndBuff(Cheats.DurationSeconds = value);
            Cloud.Provider.Storage.Save();
        }
    }

    public static void ClearCurNumber()
    {
        Luck.GameData.EveryDayLuckyDrawNumber = 0;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Turns since the last ladder of gifts began.</summary>
    public static void SetArriveGiftNum() => Luck.giftCtr.SetDebugRewardBuffCount(Cheats.ArriveGiftCount);

    public static void AddLuckyDrawTicket() => Luck.AddDrawTicketNumber(Cheats.LuckyDrawTicket);
}
