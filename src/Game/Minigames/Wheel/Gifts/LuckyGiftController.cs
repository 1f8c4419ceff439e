using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

/// <summary>Counts turns of the wheel for the ladder of gifts, which begins again after its last gift, and for the special prizes of a lucky event.</summary>
sealed class LuckyGiftController
{
    internal const string Source = "Lucky_Gift";

    readonly CloudCurrencyInt rewardBuffCount = new("LuckyGiftController_rewardBuffCount");
    readonly List<LuckyGiftData> luckyGiftDatas = [.. ConfigTable.Rows<LuckyGiftData>(LuckyGiftData.Table)];
    CloudInt? luckyPoint;

    IEnumerable<LuckyGiftData> Ladder => luckyGiftDatas.Where(static gift => gift.IsForBadges == BadgeManager.Instance.IsEnable());

    public int GetCurrentArriveNnm() => rewardBuffCount.Value;

    /// <summary>The turns in the current lucky event. Each event has its own count, and may begin while the game runs.</summary>
    CloudInt? Points
    {
        get
        {
            if (LuckyDrawManager.Instance.GetLuckyDrawEndTime() is not { Length: > 0 } end) return null;
            string key = "LuckyGiftController_luckyPoint_" + end;
            return luckyPoint?.Key == key ? luckyPoint : luckyPoint = new(key, 0, PersistenceType.HighestAndLatest);
        }
    }

    public int GetLuckyPoint() => Points?.Value ?? 0;

    public void DoRewardBuff()
    {
        rewardBuffCount.Value++;
        if (Points is { } points) points.Value++;
    }

    public LuckyGiftData? GetCurrentGiftData() => Ladder.FirstOrDefault(static gift => !gift.IsReceived || !gift.IsArriveRewardCount());

    /// <summary>True if a gift can be taken. Called twice a second.</summary>
    public bool HasGiftReward()
    {
        bool isForBadges = BadgeManager.Instance.IsEnable();
        foreach (var gift in luckyGiftDatas)
            if (gift.IsForBadges == isForBadges && !gift.IsReceived && gift.IsArriveRewardCount()) return true;
        return false;
    }

    public void DoReward(LuckyGiftData gift)
    {
        if (gift.IsReceived || !gift.IsArriveRewardCount()) return;
        gift.Receive();
        RewardManager.Instance.HandleRewards(Source, gift.Open(), null);
        CheckAndResetReceiveStatus();
        Report.Event(Names.BUFF, (Names.CUMULATIVE_REWARD, Names.CUMULATIVE_VALUE + gift.draws));
    }

    public void CheckAndResetReceiveStatus()
    {
        if (luckyGiftDatas is not [.., { IsReceived: true }]) return;
        foreach (var gift in Ladder) gift.ResetReceiveStatus();
        rewardBuffCount.Value = 0;
    }

    public void SetDebugRewardBuffCount(int turns)
    {
        rewardBuffCount.Value = turns;
        if (Points is { } points) points.Value = turns;
        Cloud.Provider.Storage.Save();
    }
}
