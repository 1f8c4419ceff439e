namespace Trovano;

/// <summary>What is saved about the wheel. The turns of a day begin again at 0:00 UTC.</summary>
sealed class LuckyDrawGameData
{
    const string BuffTimer = "luckydraw_buffCD_start";

    readonly DailyCount
        everyDayLuckyDrawNumber = new("luckydraw_EveryDayLuckyDrawNumber", isUniversal: true),
        everyDayFreeObtainNumber = new("luckydraw_EveryDayFreeObtainNumber", isUniversal: true),
        currentPopupNumber = new("luckydraw_CurrentPopupNumber", isUniversal: true);

    readonly CloudCurrencyInt drawTicketNumber = new("luckydraw_DrawTicketNumber");
    readonly CloudInt buffDuration = new("luckydraw_BuffDuration", 0, PersistenceType.Latest);
    readonly CloudString buffEffect = new("luckydraw_buffEffect", PersistenceType.Latest), buffId = new("luckydraw_buffId", PersistenceType.Latest);
    readonly CloudInt hideWithAniNumber = new("luckydraw_HideWithAniNumber", 0, PersistenceType.Highest);
    readonly CloudBool isNeedGuide = new("luckydraw_IsNeedGuide", true, PersistenceType.Latest);

    public int EveryDayLuckyDrawNumber { get => everyDayLuckyDrawNumber.Value; set => everyDayLuckyDrawNumber.Value = value; }
    public int EveryDayFreeObtainNumber { get => everyDayFreeObtainNumber.Value; set => everyDayFreeObtainNumber.Value = value; }
    public int CurrentPopupNumber { get => currentPopupNumber.Value; set => currentPopupNumber.Value = value; }
    public int DrawTicketNumber { get => drawTicketNumber.Value; set => drawTicketNumber.Value = value; }
    public bool HasEnoughPopupNum => CurrentPopupNumber < 1;

    /// <summary>True until the player has once seen the wheel fly to its button.</summary>
    public bool IsHideWithAni { get => hideWithAniNumber.Value < 1; set => hideWithAniNumber.Value = value ? 0 : 1; }
    public bool IsNeedGuide { get => isNeedGuide.Value; set => isNeedGuide.Value = value; }

    /// <summary>
    /// How long the effect of the last turn still lasts; below 0 it is over. If the player turns his clock back it lasts once more, but not for
    /// years.
    /// </summary>
    public int BuffSecondsLeft => buffDuration.Value - EventTimer.Used(EventTimer.Instance.TimeSinceEvent(BuffTimer), buffDuration.Value);

    /// <summary>The effect of the last turn begins now.</summary>
    public static void StartBuff() => EventTimer.Instance.StartEventTimer(BuffTimer);

    public void EndBuff(int inSeconds = -1) => buffDuration.Value += inSeconds - BuffSecondsLeft;

    public void Keep(LuckyDrawData drawn)
    {
        buffDuration.Value = drawn.buffDuration * SecondsIn.Minute;
        buffEffect.Value = string.Concat(drawn.buffEffect.Select(static number => $",{number}"));
        buffId.Value = drawn.buffId;
        StartBuff();
    }

    /// <summary>The effect that still lasts after a restart; null if there is none.</summary>
    public LuckyDrawData? Running(IEnumerable<LuckyDrawData> rows)
    {
        if (rows.FirstOrDefault(row => row.buffId == buffId.Value) is not { } running || BuffSecondsLeft < 0) return null;
        running.buffEffect = [.. buffEffect.Value.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(OstrixNumbersUtils.ToInt)];
        return running;
    }
}
