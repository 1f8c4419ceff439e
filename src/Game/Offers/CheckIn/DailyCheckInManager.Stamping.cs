using System.Globalization;

namespace Trovano;

// A stamp is noted by the server and its gift given by the game. Whenever the game ends in between, the next start brings the gift.
public sealed partial class DailyCheckInManager
{
    const float StampSeconds = 1;

    /// <summary>The day that the server was asked about, until its gift was given: "calendar|day|price".</summary>
    readonly CloudString asked = new("DailyCheckInManager_asked", PersistenceType.Latest);

    bool isGiving;

    /// <summary>Coins for a day that was missed.</summary>
    public static int MissedDayPrice => 5 * RewardManager.Instance.RewardCoin;

    public void CheckInToday(DailyCheckInRewardItem day) => Run(Stamp(day, 0, net.CheckInToday));

    /// <param name="price">0 for who has watched a film for it.</param>
    public void CheckInMissedDay(DailyCheckInRewardItem day, int price) => Run(Stamp(day, price, net.CheckInMissedDay));

    Steps Stamp(DailyCheckInRewardItem day, int price, Action<int, Action<bool>> ask)
    {
        if (isGiving) yield break;
        isGiving = true;
        asked.Value = string.Create(CultureInfo.InvariantCulture, $"{data.Cycle}|{day.id}|{price}");
        Cloud.Provider.Storage.Save();
        yield return All(Cloud.Kept());
        bool? answer = null;
        ask(day.id, yes => answer = yes);
        while (answer is null) yield return NextFrame;
        // A refusal takes no coins. Should the server have noted the day all the same, the next start finds out.
        if (answer == true) yield return All(Give(day, price));
        isGiving = false;
    }

    /// <summary>The stamp falls, and a moment later the present comes into the light.</summary>
    Steps Give(DailyCheckInRewardItem day, int price)
    {
        var reward = data.RewardOf(day);
        asked.Value = "";
        if (!data.ClaimedItem(day) || reward is null) yield break;
        if (price > 0) EconomyManager.Instance.MakePayment(price, "coinAddMoreMission", "");
        var show = RewardManager.Instance.ProcessHandleRewards(Source, [reward], useRewardUI: true, showAni: true, null);
        AudioGlobal.UIConfirm();
        yield return RealSeconds(StampSeconds);
        yield return All(show);
        if (!data.HasMore) HideMainUI();
    }

    void Give(RewardInfo? reward)
    {
        if (reward is not null) RewardManager.Instance.HandleRewards(Source, [reward], null);
    }

    /// <summary>The game ended between the server's yes and the gift. A calendar that is over can no longer be asked, and then the player is believed.</summary>
    void GiveWhatWasNoted()
    {
        if (asked.Value.Split('|') is not [var cycle, var id, var price]) return;
        asked.Value = "";
        var day = data.config!.checkinList.Find(day => $"{day.id}" == id);
        if (day is null || cycle == $"{data.Cycle}" && !day.isClaimed) return;
        int coins = Math.Min(OstrixNumbersUtils.ToInt(price), EconomyManager.Instance.CurrentMoney);
        if (coins > 0) EconomyManager.Instance.MakePayment(coins, "coinAddMoreMission", "");
        if (data.RewardOf(day) is not { } reward) return;
        RewardManager.Instance.Owe(Source, [reward]);
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(RewardManager.Instance.PopupQueue(), isOwed: true);
        UIPopupManager.Instance.PopupQueueExecute();
    }
}
