namespace Trovano;

/// <summary>A wheel that brings coins, or a quarter of an hour of luck. It turns once a day for free, and some more times for a film or a ticket.</summary>
public sealed partial class LuckyDrawManager : Singleton<LuckyDrawManager>
{
    const int SmallestZoo = 2;

    bool hasTickets;

    internal List<LuckyDrawData> LuckyDrawList { get; private set; } = [];
    internal OnlineLuckyDrawData onlineLuckyDrawData { get; private set; } = new();
    internal LuckyDrawGameData GameData { get; private set; } = null!;
    internal LuckyGiftController giftCtr { get; private set; } = null!;

    internal static bool HasUseForEnergy => ZooAirshipManager.Instance.IsAirshipUnlocked(ZooAirshipType.SPACE);

    public override void OnCreate()
    {
        (GameData, giftCtr) = (new(), new());
        Load(OnlineParameter.Record<OnlineLuckyDrawData>(OnlineParameConstants.LUCKYDRAW_DATA));
        HomeButtons.Add(new("Wheel", HomePlace.Live, 4, "wheel")
        {
            Shown = IsLuckDrawEnable, SecondsAway = () => BuffSecondsLeft, Click = OpenFromHome, Beckons = IsCanDraw,
            ToTake = () => (IsCanFreeObtain() ? 1 : 0) + (giftCtr.HasGiftReward() ? 1 : 0),
        });
    }

    /// <summary>Loads the publisher's settings, and the effect that still lasts.</summary>
    internal void Load(OnlineLuckyDrawData record)
    {
        LuckyDrawList = LuckyDrawData.Load(LuckyDrawRow.Table);
        onlineLuckyDrawData = record;
        activeLuckyDrawData = GameData.Running(LuckyDrawList);
        foreach (var row in LuckyDrawList)
            if (onlineLuckyDrawData.GetItemData(row.buffId) is { } item) row.UpdateData(item);
    }

    public override void OnStart()
    {
        if (IsLuckDrawEnable()) PushMessageManager.Instance.PushMessage(PushMessageManager.messagePush_LuckWheel_Active_ID, SecondsIn.Day, "", "");
    }

    /// <summary>False for beginners, who get the wheel after a few rides, or with their first ticket.</summary>
    public bool IsLuckDrawEnable() => onlineLuckyDrawData.IsEnable()
        && (hasTickets || GM.Instance.TotalGameCount >= onlineLuckyDrawData.newGameCount || ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= SmallestZoo);

    public bool IsNumberEnough() => IsUnlimited() || GetRemainCount() > 0;
    public bool IsUnlimited() => onlineLuckyDrawData.everyDayCount < 1;
    public int GetRemainCount() => Math.Max(0, onlineLuckyDrawData.everyDayCount - GameData.EveryDayLuckyDrawNumber);
    public int GetDrawTicketNumber() => GameData.DrawTicketNumber;

    /// <summary>The effect of the last turn has to end before the next one.</summary>
    public bool IsCanDraw() => IsLuckDrawEnable() && IsNumberEnough() && !IsBuffDuration() && !IsTurning;
    public bool IsCanFreeObtain() =>
        IsCanDraw() && onlineLuckyDrawData.IsLuckyFreeEnable() && GameData.EveryDayFreeObtainNumber < onlineLuckyDrawData.GetLuckyFreeCount();
    public bool IsCanDrawTicket() => IsCanDraw() && GameData.DrawTicketNumber >= 1;

    /// <summary>Seconds until the next day begins at 0:00 UTC, which brings new turns.</summary>
    public static int SecondsToNewTurns => SecondsIn.Day - (int)(EventTimer.Instance.GetCurrTime() % SecondsIn.Day);

    public bool IsLuckyDrawEventEnable() => onlineLuckyDrawData.IsEnable() && onlineLuckyDrawData.onlineLuckyEventData?.IsEnable() == true;
    public int GetLuckyDrawEventLeftTime() => IsLuckyDrawEventEnable() ? onlineLuckyDrawData.onlineLuckyEventData!.GetRemindSeconds() : -1;
    public string GetLuckyDrawEndTime() => IsLuckyDrawEventEnable() ? onlineLuckyDrawData.onlineLuckyEventData!.endTimeStr : "";
    internal List<LuckyDrawData> GetLuckyDrawEventReward() =>
        IsLuckyDrawEventEnable() ? [.. LuckyDrawList.Where(static row => row.openType == OpenType.luckyEvent).OrderBy(static row => row.luckyPoint)] : [];
}
