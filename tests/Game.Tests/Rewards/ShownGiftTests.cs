/*
 * Checks that a page shows the same gift after it was taken as before, whatever the player owned
 * already. The test gives the player his goods, loads a battle pass and a festival, and makes five
 * gifts ready to be taken: from the pass, the video milestones, a VIP level, a festival mission
 * and a round of the board. Each is a pair of a function that asks the page what it shows and an
 * action that takes it. One loop then runs through the pairs in order, on the same player.
 */
using Game.Tests.Events;

namespace Game.Tests.Rewards;

/// <summary>Pages that go on showing their gifts with a tick.</summary>
public class ShownGiftTests : FestivalGame
{
    /// <summary>A hat or an animal in place of badges, or one hat in place of another, was shown to those who owned it or had just taken it.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("hat_neonhelmet hat_e_hat_magic_female hat_e_hat_magic_male hat_pumpkin animal_elephant10")]
    [InlineData("hat_neonhelmet hat_phoenix hat_starsaucer")]
    public void A_gift_shows_what_comes_and_with_its_tick_what_came(string owned)
    {
        EnterTheZoo("late");
        KnowBadges();
        AnswerGreetings();
        // The goods must be owned before the events are loaded and the gifts are looked up,
        // because the test is about what a page offers to somebody who has them.
        foreach (string id in owned.Split(' ', StringSplitOptions.RemoveEmptyEntries)) RewardInfo.Create(id, id, 1)!.Handle("test", false, null);
        CheatOptions.Current.ForceCommonBP = true;
        Load(Pass("CommonBP202601"), Record("Halloween2026", EventType.Halloween, """ "WorldTheme": "Halloween/HalloweenWorldThemeConfig" """));
        var pass = Events.GetEvent<SpecialEventBattlePass>()!.data;
        PaymentManager.Instance.PurchaseSuccess(pass.Product, OfferPackType.None, "Purchase", "");
        pass.EarnTokenExp(pass.progress.StarsToTheTop, useLimit: false);
        var nothing = new Dictionary<int, string>();
        DailyGiftManager.Instance.DebugAddVideoCount(DailyGiftManager.MostVideos);
        var film = DailyGiftManager.Instance.Milestones[1];
        VipManager.Instance.vipUserData.AddVipExp(1000);
        var vip = VipManager.Instance.vipDatas[4];
        var mission = Festival.MissionCtr!.Missions.First(static one => one.missionData!.rewards[0].Type == RewardType.Hat);
        // Lifts the mission's count to its goal, so that it can be taken without playing.
        mission.count = mission.missionData!.count;
        BoardScenes.Open();
        Frames(5);
        var board = ChessboardManager.Instance.chessboardCtr!;
        var round = board.roundRewardCtr.chessboardRoundRewardItemDataList[1];
        round.Prize.See(isEarned: true);
        (Func<RewardInfo?> Shown, Action Take)[] gifts =
        [
            (() => pass.progress.RewardAt(20, golden: true, nothing), () => pass.Take(golden: true, 20)),
            (() => film.Reward, () => DailyGiftManager.Instance.CickItem(film)),
            (() => vip.NewHats.FirstOrDefault(), () => VipManager.Instance.DoVipReward(vip)),
            (() => mission.Rewards.Single(), () => Festival.MissionCtr!.Take(mission)),
            (() => round.Reward, () => board.Claim(round)),
        ];
        foreach (var (shown, take) in gifts)
        {
            // Shown is a function because the page has to be asked again after the gift was taken.
            // If it shows nothing, before is null: that passes the next check, and the page must
            // then still show nothing afterwards.
            var before = shown();
            Assert.NotEqual(true, before?.IsOwn());
            take();
            Frames(3);
            Assert.Equal(before?.RewardId, shown()?.RewardId);
        }
    }
}
