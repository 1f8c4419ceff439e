/*
 * Earns something in many features, quits, starts the game again a week or a year later and checks
 * that nothing was lost. Two tables drive the single test: in waiting the numbers must be the same
 * after the absence, in coming they must have grown. Each entry pairs an action that earns with a
 * function that reads the result, so another feature needs only another entry. The functions look
 * up their managers at each call and therefore work after the second start too.
 */
namespace Game.Tests.Offers;

/// <summary>A player who has earned or paid for something in every feature that knows a day or an end, and then stays away.</summary>
public sealed class AwayTests : DaysGame
{
    static readonly DateTime inDecember = new(2026, 12, 16, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// These are properties and not fields, because the game is started twice and a kept manager
    /// would belong to the first start.
    /// </summary>
    static LuckyDrawManager Wheel => LuckyDrawManager.Instance;
    /// <summary>
    /// The lasso is searched anew at each use. Buying tries must leave it locked, or TriesLeft
    /// would be read from another one. First throws if no lasso fits.
    /// </summary>
    static LassoData Lent => LassoManager.Instance.lassoDatas.First(static lasso => !lasso.IsUnlockLasso() && lasso.coinExchangeTimesDatas.Count > 0);
    static AnimalVariantMeta Parent => AnimalManager.Instance.GetAnimalVariant("zebra2")!;

    static void Buy(string product) => PaymentManager.Instance.PurchaseSuccess(product, OfferPackType.None, "Purchase", "");

    /// <summary>What waits until the player takes or uses it.</summary>
    static readonly (string Name, Action Earn, Func<int> Left)[] waiting =
    [
        ("tickets for the wheel", static () => Wheel.AddDrawTicketNumber(3), static () => Wheel.GetDrawTicketNumber()),
        ("the wheel's gift", static () => Wheel.giftCtr.SetDebugRewardBuffCount(12), static () => Wheel.giftCtr.HasGiftReward() ? 1 : 0),
        ("the growth fund", static () => Buy("iap_growthfund"),
            static () => GrowthFundManager.Instance.levelDatas.Count(GrowthFundManager.Instance.IsClaimable)),
        ("gifts of honour", static () => VipManager.Instance.vipUserData.AddVipExp(20), static () => VipManager.Instance.LevelsToTake),
        ("boosts", static () => BoostEventManager.Instance.AddBuffCountByBoostPackage(5),
            static () => BoostEventManager.Instance.buffListData.Sum(static boost => boost.Count)),
        ("trophies", static () => SpecialBossManager.Instance.AddPresent(7, true), static () => SpecialBossManager.Instance.localData.presents),
        ("a lasso's tries", static () => LassoManager.Instance.BuyTries(Lent, Lent.coinExchangeTimesDatas[0]), static () => Lent.TriesLeft),
        ("energy beyond the brim", static () => EnergyManager.Instance.Energy = 5000, static () => EnergyManager.Instance.Energy),
    ];

    /// <summary>What comes by itself when its day or its end has passed, and the purse into which it comes.</summary>
    static readonly (string Name, Action Earn, Func<int> Has)[] coming =
    [
        ("the day's challenges", static () =>
        {
            foreach (var challenge in DailyMissionManager.Instance.dataController.GetUnselectedMissions())
                DailyMissionManager.Instance.AddProgress(challenge.missionType, 1_000_000, suppressNotification: true);
        }, static () => EconomyManager.Instance.CurrentMoney),
        ("a week's films", static () =>
        {
            DailyGiftManager.Instance.UpdateDailyGiftData();
            DailyGiftManager.Instance.DebugAddVideoCount(15);
        }, static () => HatManager.Instance.numberOfUnlockedHats),
        ("the daily deal", static () => Buy("iap_newbie_offer"), static () => EvolutionManager.Instance.Diamond),
        ("a baby", static () =>
        {
            // The flag is also what is measured, so it has to be 0 before the breeding begins.
            Parent.hasBeenBred.Reset();
            BreedingManager.Instance.breedingData.Breeding(Parent);
        }, static () => Parent.hasBeenBred.Value ? 1 : 0),
    ];

    [Theory, InlineData(7), InlineData(365)]
    public void All_of_it_is_there_when_he_comes_back(int daysLater)
    {
        Come(inDecember);
        AnswerGreetings();
        EconomyManager.Instance.EarnMoney(100_000, "test", "test");
        foreach (var (_, earn, _) in waiting.Concat(coming)) earn();
        AnswerGreetings();
        // Both are read after everything has been earned, so what an action pays at once is
        // already in the purse and does not pass for something that came later.
        int[] left = [.. waiting.Select(static one => one.Left())], had = [.. coming.Select(static one => one.Has())];
        // With a zero here the comparison after the return would prove nothing.
        Assert.All(left, static count => Assert.True(count > 0));
        Leave();

        Come(inDecember.AddDays(daysLater));
        AnswerGreetings();
        // The names are part of the compared texts, so a failure tells which feature has lost
        // something.
        Assert.Equal(waiting.Zip(left, static (one, count) => $"{one.Name}: {count}"), waiting.Select(static one => $"{one.Name}: {one.Left()}"));
        // Only a rise is asked for, not its size. For the baby it can only be from 0 to 1.
        Assert.All(coming.Zip(had), static one => Assert.True(one.First.Has() > one.Second, one.First.Name));
        NothingWentWrong();
    }
}
