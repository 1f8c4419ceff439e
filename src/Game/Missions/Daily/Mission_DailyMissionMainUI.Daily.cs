/*
 * Builds the rows of the challenge page from the state in dataController and pays what is claimed.
 * RefreshUI replaces all rows at once, so lasting state belongs in the data and not in a row. A
 * claim first marks the reward as taken, then Pay books and saves the coins, and Celebrate calls
 * RefreshUI when they have flown. Until then the old buttons are still on the page, so the claim
 * methods check the state again before they pay.
 */
using static Engine.Anchor;
using Names = Trovano.ThinkingDataMissionDailyMissionConstants;

namespace Trovano;

// The page with the day's challenges.
public sealed partial class Mission_DailyMissionMainUI
{
    const int maxAdCount = 2;

    /// <summary>The rows change when the coins have flown for this long.</summary>
    const float CoinSeconds = 1.1f;

    static DailyMissionDataController Challenges => DailyMissionManager.Instance.dataController;
    static int ShipLevel => ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel();

    /// <summary>True if several rewards wait. Then one button takes them all, and the rows stand closer to make room for it.</summary>
    static bool CanClaimAll => Challenges.ToClaim > 1;

    public void ShowToday() => tabView.SwitchTo(1);

    public void RefreshUI()
    {
        // The gap follows the same count that decides on the button for all: one waiting reward
        // gives 22, two give 12.
        dailyItems.Get<Column>()!.Gap = CanClaimAll ? 12 : 22;
        dailyItems.Refill(DailyItems());
    }

    IEnumerable<GameObject> DailyItems()
    {
        var today = Challenges.GetUnselectedMissions();
        // The closing note only comes when the extra reward is taken and nothing else waits.
        // Someone who takes the extra reward first can thus still claim the single ones.
        if (!Challenges.IsExtraRewardClaimed || Challenges.ToClaim > 0)
        {
            if (today.Count > 0) yield return AllThree(today);
            foreach (var challenge in today) yield return Item(challenge);
        }
        else
        {
            yield return Kit.Box("Claimed").Sized(0, 300).With(Kit.Tick("Done", 130).At(Centre, 0, 40),
                Kit.Text("Text", Texts.Get("challengesDone"), Theme.Head.At(30), wraps: true).Wide(Bottom, 10, 90, 20, 20));
        }
        yield return Tomorrow(today);
        if (CanClaimAll) yield return ClaimAll();
    }

    /// <summary>The row with the extra reward for doing all three challenges.</summary>
    GameObject AllThree(List<DailyMissionData> today)
    {
        int done = today.Count(static challenge => challenge.IsFinish), coins = Challenges.GetMissionAdditionReward(ShipLevel);
        // DailyItems only calls this with at least one challenge. With an empty list 0 >= 0 would
        // hold, and the reward could be claimed for nothing.
        bool taken = Challenges.IsExtraRewardClaimed, ready = !taken && done >= today.Count && coins > 0;
        var button = Kit.Button("Claim", Hue.Green, $"{coins:N0}", "coin", style: Theme.Label.At(28)).At(Right, -14, 0, 150, 80);
        // The offset is counted from the middle of the row, 28 for a height of 148 and 49 for 190,
        // so title and bar stay together when the row grows.
        float height = CanClaimAll ? 148 : 190, edge = height / 2 - 46;
        return Kit.Panel("AllThree", Look.Banner, Hue.Violet, 24).AsRow(height).With(
            Kit.Icon("Icon", "chest", height - 26).At(Left, 8, 2),
            Kit.Text("Title", Texts.Get("challengesAll"), Theme.Label.At(32).On(Hue.Violet), Left).Wide(Top, -edge, 44, height, 172),
            Kit.Bar("Bar", MissionRow.Share(done, today.Count), Hue.Gold, $"{done} / {today.Count}").Wide(Bottom, edge, 36, height, 172),
            ready ? button.OnClick(() => ClaimExtra(button))
                : taken ? Kit.Tick("Done", 70).At(Right, -54)
                : Pages.Reward("coin", $"{coins:N0}", 100).At(Right, -38));
    }

    GameObject Item(DailyMissionData challenge)
    {
        // Worked out at each build, so the pay follows the present ship level. ClaimReward pays
        // this stored amount, which is the one on the button.
        challenge.rewardCount = Challenges.GetMissionReward(ShipLevel, challenge.difficulty);
        string coins = $"{challenge.rewardCount:N0}";
        bool ready = challenge.IsFinish && !challenge.IsGetReward;
        return MissionRow.Build("Challenge" + challenge.difficulty, MissionPicture.Build(challenge, 114),
            challenge.Description, challenge.Reached, challenge.missionTarget,
            ready ? Hue.Gold : challenge.IsGetReward ? Hue.Grey : null, Right()).TellsBest(challenge.ShowsBest);

        GameObject Right()
        {
            if (challenge.IsGetReward) return Kit.Box("Right").With(Kit.Tick().At(Centre));
            // Away from the zoo the row shows its pay without a button to go.
            if (!ready) return MissionRow.PayAndGo(Pages.Reward("coin", coins, 76), IsInTheZoo ? WayTo(challenge) : null);
            var button = Kit.Button("Claim", Hue.Green, coins, "coin", style: Theme.Label.At(28));
            return Kit.Box("Right").With(button.At(Centre, 0, 0, 150, 88).OnClick(() => ClaimReward(challenge, button)));
        }
    }

    static GameObject WayTo(DailyMissionData challenge) =>
        Kit.RoundButton("Go", Hue.Blue, DailyMissionManager.IsDoneInARide(challenge.missionType) ? "play" : "right", 66).OnClick(() => Go(challenge));

    static void Go(DailyMissionData challenge)
    {
        // The window closes first, so that it does not cover the screen or the ride that opens
        // next.
        DailyMissionManager.Instance.HideMain();
        DailyMissionManager.Instance.GotoEvent_DailyMission(challenge.missionType, challenge.runModel);
    }

    /// <summary>The row that tells when new challenges come. A film replaces those that are not done yet.</summary>
    GameObject Tomorrow(List<DailyMissionData> today)
    {
        // When all challenges are finished there is nothing to replace, so the button is missing
        // even if a film is ready.
        bool film = AdManager.Instance.IsVideoAdReady() && today.Exists(static challenge => !challenge.IsFinish);
        var button = film
            ? Kit.Button("Film", Hue.Violet, "", FilmSign.Video, style: Theme.Label.At(28)).Term("missionNow").ForFilms().At(Right, -14, 0, 150, 74)
            : null;
        // After two films the button can still be seen but no longer pressed.
        if (button is not null) button.OnClick(RefreshDailyMissionByAD).Get<Button>()!.Interactable = Challenges.AdCount < maxAdCount;
        return Kit.Panel("Tomorrow", Look.Well, radius: 24).AsRow(film ? 116 : 96).With(
            Kit.Icon("Icon", "hourglass", 62).At(Left, 34),
            Kit.Text("Title", Texts.Get("challengesNext"), Theme.Head.At(25), Left).Wide(Top, -14, 34, 128, 172),
            CountdownText.Build(static () => DailyMissionManager.Instance.GetSecondsTillNextDay())
                .Set<Text>(static t => t.Align = Left).Wide(Top, -48, 30, 128, 172),
            // "1/2" on the button would look like the progress of a challenge.
            film
                ? Kit.Text("Swaps", Texts.Format("challengesSwaps", maxAdCount - Challenges.AdCount), Theme.Small, Left).BestFit()
                    .Wide(Bottom, 12, 26, 128, 172)
                : null,
            button);
    }

    GameObject ClaimAll()
    {
        var button = Kit.Button("ClaimAll", Hue.Green, "", "coin", style: Theme.Label.At(34)).Term("challengesClaimAll").Main();
        return Kit.Box("All").Sized(0, 116).With(button.OnClick(() => ClaimAllRewardButtonOnClick_DailyMission(button)).Wide(Bottom, 0, 96, 40, 40));
    }

    void ClaimReward(DailyMissionData challenge, GameObject from)
    {
        // The button stays for 1.1 seconds after a claim, so a second press can come here and must
        // not pay again.
        if (!challenge.IsFinish || challenge.IsGetReward) return;
        challenge.MarkPaid();
        Pay(challenge.rewardCount, from);
    }

    void ClaimExtra(GameObject from)
    {
        int coins = Challenges.GetMissionAdditionReward(ShipLevel);
        if (Challenges.IsExtraRewardClaimed || coins == 0) return;
        // Pay saves and reads this mark for its event, so it has to be set before.
        Challenges.MarkExtraClaimed();
        Pay(coins, from);
    }

    /// <summary>Takes all rewards at once, including the extra one if all three are done.</summary>
    void ClaimAllRewardButtonOnClick_DailyMission(GameObject from)
    {
        int coins = Challenges.TakeAll();
        if (coins == 0) return;
        Pay(coins, from);
        Report.Event(Names.EVENTID, (Names.EVENTKEY_CHALLENGE_REWARD_CLAIM, Names.EVENTVALUE_CHALLENGE_REWARD_CLAIM));
    }

    /// <summary>Call this in the frame in which the claim is marked, so that both are saved together.</summary>
    void Pay(int coins, GameObject from)
    {
        // The amount is part of the name: 250 coins are asked for as coinx250.
        if (RewardManager.Instance.GetReward($"coinx{coins}") is { } reward)
            RewardManager.Instance.HandleRewards("DailyChallange", [reward], useRewardUI: false, showAni: true, null);
        StartScreenManager.Instance.TotalFreeCoin.Value += coins;
        Cloud.Provider.Storage.Save();
        // The event carries true as long as the extra reward is not taken.
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.MISSION_DAILYMISSION_NOTI, new OstrixAny<bool>(!Challenges.IsExtraRewardClaimed));
        HomeButtons.Refresh();
        Celebrate(from, RefreshUI);
    }

    /// <summary>Coins fly to the counter at the top before the rows change.</summary>
    void Celebrate(GameObject from, Action refresh)
    {
        // Without a counter on the screen no coins fly, but the sound and the delayed refresh
        // still come.
        if (Object.Find("Counters/coin/Icon") is { } purse) Kit.FlyCoins(Object, from.Rect, purse.Rect);
        AudioGlobal.FXCurrency(20, false);
        Later(CoinSeconds, refresh);
    }

    void RefreshDailyMissionByAD() => AdManager.Instance.GiveForVideo("DailyChallangeRefresh", () =>
    {
        // Counted before RefreshUI, which reads it for the swaps that are left: after the first
        // film 2 - 1 = 1.
        Challenges.AdCount++;
        DailyMissionManager.Instance.BringOthers();
        RefreshUI();
    }, reportedAs: "daily_challenge_ad");
}
