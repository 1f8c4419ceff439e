namespace Trovano;

[Option("LuckyDraw")]
static class LuckyWheel
{
    static CheatOptions Cheats => CheatOptions.Current;
    static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    /// <summary>Adds this many turns for each day. They are added every time the value is set, and stay until the game is restarted.</summary>
    public static int EveryDayNumber
    {
        get => Cheats.EveryDayNumber;
        set => Luck.onlineLuckyDrawData.everyDayCount += Cheats.EveryDayNumber = value;
    }

    /// <summary>Lets the luck of the last turn end in this many seconds.</summary>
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

    /// <summary>Sets how many turns were made since the current series of gifts began.</summary>
    public static void SetArriveGiftNum() => Luck.giftCtr.SetDebugRewardBuffCount(Cheats.ArriveGiftCount);

    public static void AddLuckyDrawTicket() => Luck.AddDrawTicketNumber(Cheats.LuckyDrawTicket);
}
