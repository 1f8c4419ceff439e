namespace Game.Tests.Rewards;

public class GivingTests : FreshGame
{
    static RewardManager Rewards => RewardManager.Instance;
    static List<RewardInfo> Of(params string[] ids) => [.. ids.Select(static id => RewardInfo.Create(id, id, 1)!)];

    public GivingTests() => EnterTheZoo();

    [Fact]
    public void All_is_owned_before_any_of_it_is_shown()
    {
        int coins = EconomyManager.Instance.CurrentMoney;
        bool done = false;
        Rewards.HandleRewards("test", Of("coinx500", "hat_crown", "diamondx5"), () => done = true);
        Assert.Equal(coins + 500, EconomyManager.Instance.CurrentMoney);
        Assert.True(HatManager.Instance.hatsUnlocked[HatManager.Instance.GetHatIndexByName("crown")].Value);
        Assert.False(done);
        NothingWentWrong();
    }

    [Fact]
    public void Who_owns_everything_sees_nothing()
    {
        HatManager.Instance.UnlockHat("crown");
        bool done = false;
        Rewards.HandleRewards("test", Of("hat_crown"), () => done = true);
        Assert.True(done);
        Assert.Null(Scene.First<RewardUI>());
    }

    [Fact]
    public void Two_gifts_of_luck_are_two_hats()
    {
        int before = HatManager.Instance.numberOfUnlockedHats;
        Rewards.HandleRewards("test", Of("random_hat", "random_hat"), false, false, null);
        Assert.Equal(before + 2, HatManager.Instance.numberOfUnlockedHats);
    }

    [Fact]
    public void A_hat_on_trial_can_still_be_won()
    {
        Rewards.HandleRewards("test", Of("try_3_hat_crown"), false, false, null);
        int crown = HatManager.Instance.GetHatIndexByName("crown");
        Assert.Equal((true, false), (HatManager.Instance.IsHatUnlocked(crown), HatManager.Instance.hatsUnlocked[crown].Value));
        Rewards.HandleRewards("test", Of("hat_crown"), false, false, null);
        Assert.True(HatManager.Instance.hatsUnlocked[crown].Value);
    }

    /// <summary>The frames between the promise and the end of the show, some of them while the stage opens.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(30)]
    [InlineData(200)]
    public void Closing_the_game_loses_nothing_and_pays_nothing_twice(int framesSeen)
    {
        var claimed = new CloudBool("test_claimed", false, PersistenceType.Highest);
        int coins = EconomyManager.Instance.CurrentMoney;
        claimed.Value = true;
        Rewards.HandleRewards("test", Of("coinx500", "random_hat", "diamondx5"), null);
        Frames(framesSeen);
        ComeBack();
        Frames(120);
        bool isClaimed = new CloudBool("test_claimed", false, PersistenceType.Highest).Value;
        Assert.Equal((isClaimed ? 500 : 0, isClaimed ? 5 : 0), (EconomyManager.Instance.CurrentMoney - coins, EvolutionManager.Instance.Diamond));
    }

    [Fact]
    public void A_promise_is_kept_at_the_next_start()
    {
        int coins = EconomyManager.Instance.CurrentMoney;
        Rewards.Owe("wheel", Of("coinx500"));
        Frames(1);
        Assert.Equal(coins, EconomyManager.Instance.CurrentMoney);
        ComeBack();
        TouchToStart();
        PlayUntil(() => EconomyManager.Instance.CurrentMoney == coins + 500, atMost: 20);
        Frames(60);
        ComeBack();
        TouchToStart();
        Frames(300);
        Assert.Equal(coins + 500, EconomyManager.Instance.CurrentMoney);
    }

    static void TouchToStart()
    {
        PlayUntil(static () => Scene.First<OstrixGameTouchStart>() is not null, atMost: 20);
        Scene.First<OstrixGameTouchStart>()!.OnGameTouchStart();
    }
}
