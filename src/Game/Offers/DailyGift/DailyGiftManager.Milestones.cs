using Names = Trovano.DailyGiftConstants;

namespace Trovano;

// The extra gifts after 9, 15 and 21 films.
public sealed partial class DailyGiftManager
{
    const int BADGE_COUNT_9 = 50;

    public sealed class Milestone(int videos, string saved, string hat = "")
    {
        readonly CloudBool taken = new(saved, false, PersistenceType.Latest);
        readonly ShownGifts gifts = new(saved + "_gift");

        public int Videos => videos;

        /// <summary>Empty for the first gift, which is badges or coins.</summary>
        public string Hat => hat;

        public bool IsTaken { get => taken.Value; set => taken.Value = value; }
        public bool IsReady => Instance.VideoCount >= videos && !IsTaken;

        string Ids => hat != "" ? hat + "|badgex25" : BadgeManager.Instance.IsEnable() ? $"badgex{BADGE_COUNT_9}" : "few_coinsx1";

        /// <summary>What the player gets, or what he got.</summary>
        public RewardInfo Reward => gifts.Of(saved, Ids, IsTaken)!;

        public RewardInfo Take()
        {
            IsTaken = true;
            return gifts.Take(saved, Ids)!;
        }
    }

    public readonly Milestone[] Milestones =
        [new(9, "DailyGiftGotItem1"), new(15, "DailyGiftGotItem2", "hat_e_hat_magic_female"), new(21, "DailyGiftGotItem3", "hat_e_hat_magic_male")];

    Milestone Hat15 => Milestones[1];

    public bool isGotAllRewards()
    {
        foreach (var milestone in Milestones)
            if (!milestone.IsTaken) return false;
        return true;
    }

    bool HasMilestone
    {
        get
        {
            foreach (var milestone in Milestones)
                if (milestone.IsReady) return true;
            return false;
        }
    }

    /// <summary>Gives the gift, or only shows it if it is not earned yet. If it is coins, another film can double them.</summary>
    public void CickItem(Milestone milestone)
    {
        if (milestone.IsTaken) return;
        if (!milestone.IsReady) RewardManager.Instance.ShowUncalimedRewardUI([milestone.Reward]);
        else if (milestone.Reward.Type == RewardType.Coin && AdManager.Instance.IsVideoAdReady()) DoubleWatchVideo(milestone);
        else GetRewards(milestone, isDouble: false);
    }

    void DoubleWatchVideo(Milestone milestone)
    {
        OstrixDialogUI.ShowDialog("", Texts.Get("dailyGiftDouble"), answer =>
        {
            if (answer == 0) AdManager.Instance.GiveForVideo("DailyGiftDoubleVideo", () => GetRewards(milestone, isDouble: true));
            else GetRewards(milestone, isDouble: false);
        }, Texts.Get("freeGiftWatch"), Texts.Get("rewardTake"));
        CustomEvent(Names.DAILY_GIFT_REWARD_DOUBLE, "show");
    }

    /// <summary>
    /// Called when the week is over: gives what the player has earned in it and not taken. Another week may begin, unless he has won a hat.
    /// </summary>
    public Steps EndTheWeek()
    {
        if (!week.HasBegun || IsActive()) yield break;
        RewardInfo[] earned = [.. Milestones.Where(static milestone => milestone.IsReady).Select(static milestone => milestone.Take())];
        if (record.IsEnable() && !Hat15.IsTaken) ResetDailyGift();
        if (earned.Length > 0)
            yield return All(RewardManager.Instance.ProcessHandleRewards(Source, [.. earned], useRewardUI: true, showAni: false, null));
    }

    void GetRewards(Milestone milestone, bool isDouble)
    {
        if (!milestone.IsReady) return;
        var reward = milestone.Take();
        RewardManager.Instance.HandleRewards(Source, isDouble ? [reward, reward] : [reward], null);
        if (milestone.Hat != "") HideInterstitial();
        CustomEvent(Names.DAILY_GIFT_REWARD, milestone.Videos);
    }
}
