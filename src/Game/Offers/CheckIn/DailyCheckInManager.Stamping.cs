using System.Globalization;

namespace Trovano;

// The server marks a day as stamped, and then the game gives its gift. If the game is closed in between, the next start brings the gift.
public sealed partial class DailyCheckInManager
{
    const float StampSeconds = 1;

    bool isGiving;

    /// <summary>The price of a missed day, in coins.</summary>
    public static int MissedDayPrice => 5 * RewardManager.Instance.RewardCoin;

    public void CheckInToday(DailyCheckInRewardItem day) => Stamp(day, 0);

    /// <param name="price">0 if the player has watched a film for it.</param>
    public void CheckInMissedDay(DailyCheckInRewardItem day, int price) => Stamp(day, price);

    void Stamp(DailyCheckInRewardItem day, int price)
    {
        if (isGiving || data.RewardOf(day) is not { } reward) return;
        isGiving = true;
        string stamp = string.Create(CultureInfo.InvariantCulture, $"{data.Cycle}|{day.id}|{price}");
        // If the server refuses, the player can try again.
        ServerClaims.Take(DailyCheckInNetController.ACTION_CHECKIN_TODAY, stamp, reward.RewardId, Source, reply => isGiving &= reply.IsSuccess);
    }

    static (int Cycle, int Day, int Price) Read(string stamp) => stamp.Split('|') is [var cycle, var day, var price]
        ? (OstrixNumbersUtils.ToInt(cycle), OstrixNumbersUtils.ToInt(day), OstrixNumbersUtils.ToInt(price)) : default;

    /// <summary>The server no longer answers for a calendar that is over. Then the gift is given without asking.</summary>
    internal void Ask(string stamp, Action<ResponseDataBase> then)
    {
        var (cycle, day, _) = Read(stamp);
        if (cycle == data.Cycle) net.Stamp(day, isMissed: day < data.Today, then);
        else then(new());
    }

    /// <summary>Marks the day as taken and takes its price, in the save that brings the gift.</summary>
    internal bool Mark(string stamp)
    {
        var (cycle, day, price) = Read(stamp);
        if (cycle == data.Cycle) data.ClaimedItem(data.config!.checkinList.Find(item => item.id == day));
        int coins = Math.Min(price, EconomyManager.Instance.CurrentMoney);
        if (coins > 0) EconomyManager.Instance.MakePayment(coins, "coinAddMoreMission", "");
        return true;
    }

    internal void Give(List<RewardInfo> rewards) =>
        Run(Show(RewardManager.Instance.ProcessHandleRewards(Source, rewards, useRewardUI: true, showAni: true, null)));

    /// <summary>The stamp appears, and a moment later the present.</summary>
    Steps Show(Steps presents)
    {
        AudioGlobal.UIConfirm();
        yield return RealSeconds(StampSeconds);
        if (window.IsOpen) yield return All(CloseAfter(presents));
        else
        {
            // Whoever has closed the calendar may be on a ride by now.
            UIPopupManager.Instance.EnqueuePopupExecuteQueue(presents, isOwed: true);
            UIPopupManager.Instance.PopupQueueExecute();
        }
        isGiving = false;
    }

    Steps CloseAfter(Steps presents)
    {
        yield return All(presents);
        if (!data.HasMore) HideMainUI();
    }
}
