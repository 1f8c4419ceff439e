using System.Globalization;

namespace Trovano;

// A stamp is noted by the server and its gift given by the game. Whenever the game ends in between, the next start brings the gift.
public sealed partial class DailyCheckInManager
{
    const float StampSeconds = 1;

    bool isGiving;

    /// <summary>Coins for a day that was missed.</summary>
    public static int MissedDayPrice => 5 * RewardManager.Instance.RewardCoin;

    public void CheckInToday(DailyCheckInRewardItem day) => Stamp(day, 0);

    /// <param name="price">0 for who has watched a film for it.</param>
    public void CheckInMissedDay(DailyCheckInRewardItem day, int price) => Stamp(day, price);

    void Stamp(DailyCheckInRewardItem day, int price)
    {
        if (isGiving || data.RewardOf(day) is not { } reward) return;
        isGiving = true;
        string stamp = string.Create(CultureInfo.InvariantCulture, $"{data.Cycle}|{day.id}|{price}");
        // A refusal takes no coins.
        ServerClaims.Take(DailyCheckInNetController.ACTION_CHECKIN_TODAY, stamp, reward.RewardId, Source, reply => isGiving &= reply.IsSuccess);
    }

    static (int Cycle, int Day, int Price) Read(string stamp) => stamp.Split('|') is [var cycle, var day, var price]
        ? (OstrixNumbersUtils.ToInt(cycle), OstrixNumbersUtils.ToInt(day), OstrixNumbersUtils.ToInt(price)) : default;

    /// <summary>A calendar that is over can no longer be asked, and then the player is believed.</summary>
    internal void Ask(string stamp, Action<ResponseDataBase> then)
    {
        var (cycle, day, _) = Read(stamp);
        if (cycle == data.Cycle) net.Stamp(day, isMissed: day < data.Today, then);
        else then(new());
    }

    /// <summary>In the save that brings the gift.</summary>
    internal bool Mark(string stamp)
    {
        var (cycle, day, price) = Read(stamp);
        if (cycle == data.Cycle) data.ClaimedItem(data.config!.checkinList.Find(item => item.id == day));
        int coins = Math.Min(price, EconomyManager.Instance.CurrentMoney);
        if (coins > 0) EconomyManager.Instance.MakePayment(coins, "coinAddMoreMission", "");
        return true;
    }

    internal void Give(List<RewardInfo> rewards) => Run(Show(RewardManager.Instance.ProcessHandleRewards(Source, rewards, useRewardUI: true, showAni: true, null)));

    /// <summary>The stamp falls, and a moment later the present comes into the light.</summary>
    Steps Show(Steps presents)
    {
        AudioGlobal.UIConfirm();
        yield return RealSeconds(StampSeconds);
        yield return All(CloseAfter(presents));
        isGiving = false;
    }

    Steps CloseAfter(Steps presents)
    {
        yield return All(presents);
        if (!data.HasMore) HideMainUI();
    }
}
