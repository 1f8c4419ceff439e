/*
 * Checks how presents are given, shown and remembered. RewardManager.Owe settles what the player
 * will get and writes it down as a promise, HandleRewards gives a list and shows it if asked, and
 * a promise that was not paid before the game closed is paid after the next start. Tests of that
 * last path call ComeBack, then TouchToStart, and play on until the goods arrive. Most tests build
 * their lists with Of and compare the managers' totals before and after.
 */
namespace Game.Tests.Rewards;

public class GivingTests : FreshGame
{
    static RewardManager Rewards => RewardManager.Instance;
    /// <summary>
    /// The amount is part of the id, as in "coinx500", so the count given to Create stays 1. An id
    /// that Create does not know would put a null into the list.
    /// </summary>
    static List<RewardInfo> Of(params string[] ids) => [.. ids.Select(static id => RewardInfo.Create(id, id, 1)!)];

    public GivingTests() => EnterTheZoo();

    [Fact]
    public void All_is_owned_before_any_of_it_is_shown()
    {
        int coins = EconomyManager.Instance.CurrentMoney;
        bool done = false;
        // No frame passes between this call and the assertions, so the goods must be owned when
        // the call returns, while the callback still waits for the show.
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
        // With nothing new to show, the callback runs within the call and no stage is made.
        Rewards.HandleRewards("test", Of("hat_crown"), () => done = true);
        Assert.True(done);
        Assert.Null(Scene.First<RewardUI>());
    }

    [Fact]
    public void Two_gifts_of_luck_are_two_hats()
    {
        // The second draw has to leave out the hat of the first, or the count would rise by one
        // only.
        int before = HatManager.Instance.numberOfUnlockedHats;
        Rewards.HandleRewards("test", Of("random_hat", "random_hat"), useRewardUI: false, showAni: false, null);
        Assert.Equal(before + 2, HatManager.Instance.numberOfUnlockedHats);
    }

    /// <summary>A wheel that still turns has promised the last hat, so that the next gift brings what replaces it.</summary>
    [Fact]
    public void A_hat_is_promised_only_once()
    {
        // Unlocks hats until a single one is left: with 30 available the loop stops at 29.
        var hats = HatManager.Instance;
        while (hats.numberOfUnlockedHats < hats.numberOfAvailableHats - 1) hats.UnlockRandomHat(HatCategory.standard);
        Assert.Single(Rewards.Owe("wheel", Of("random_hat")));
        var gift = RewardInfo.Create("random_hat", "random_hat", 1)!;
        gift.Replacement = "coinx500";
        // The last hat is promised to the wheel, so Owe finds none for this gift and turns it into
        // its Replacement, the coins.
        Assert.Equal(RewardType.Coin, Assert.Single(Rewards.Owe("gift", [gift])).Reward.Type);
    }

    [Fact]
    public void Two_gifts_of_luck_are_two_animals()
    {
        // All but two of the animals that can be drawn are given beforehand. If the two gifts drew
        // the same one, the list would not be empty at the end.
        foreach (string animal in ZooManager.Instance.GetRandomList().Skip(2)) ZooManager.Instance.AddDatabaseAnimal(animal);
        Rewards.HandleRewards("test", Of("random_animal", "random_animal"), useRewardUI: false, showAni: false, null);
        Assert.Empty(ZooManager.Instance.GetRandomList());
    }

    /// <summary>Only the last two animals are left, and three are given.</summary>
    [Fact]
    public void Luck_that_has_nothing_left_brings_what_replaces_it()
    {
        foreach (string animal in ZooManager.Instance.GetRandomList().Skip(2)) ZooManager.Instance.AddDatabaseAnimal(animal);
        int badges = BadgeManager.Instance.Badges;
        // Two of the three gifts use up the last animals, and the third becomes 50 badges.
        Rewards.HandleRewards("test", PackGoods.Named(["random_animal", "random_animal", "random_animal"]), useRewardUI: false, showAni: false, null);
        Assert.Equal(badges + 50, BadgeManager.Instance.Badges);
    }

    [Fact]
    public void A_hat_on_trial_can_still_be_won()
    {
        Rewards.HandleRewards("test", Of("try_3_hat_crown"), useRewardUI: false, showAni: false, null);
        int crown = HatManager.Instance.GetHatIndexByName("crown");
        // A hat on trial counts as unlocked, but its stored flag stays false. Giving must go by
        // the stored flag, or the hat would look owned and could not be won.
        Assert.Equal((true, false), (HatManager.Instance.IsHatUnlocked(crown), HatManager.Instance.hatsUnlocked[crown].Value));
        Rewards.HandleRewards("test", Of("hat_crown"), useRewardUI: false, showAni: false, null);
        Assert.True(HatManager.Instance.hatsUnlocked[crown].Value);
    }

    [Fact]
    public void Of_several_the_player_gets_the_first_that_he_lacks()
    {
        // The choices are tried from left to right: the first round gives the hat, the second the
        // bird, and the third the 500 coins, as both others are owned by then.
        const string prize = "hat_crown|reviveBird|coinx500";
        int coins = EconomyManager.Instance.CurrentMoney;
        for (int time = 0; time < 3; time++) Rewards.HandleRewards("test", [Rewards.GetReward(prize)!], useRewardUI: false, showAni: false, null);
        Assert.True(HatManager.Instance.hatsUnlocked[HatManager.Instance.GetHatIndexByName("crown")].Value);
        Assert.Equal((true, coins + 500), (ZooManager.Instance.HasAnimalById("reviveBird"), EconomyManager.Instance.CurrentMoney));
    }

    [Fact]
    public void A_promise_keeps_its_picture_and_what_replaces_it()
    {
        int coins = EconomyManager.Instance.CurrentMoney;
        var crown = RewardInfo.Create("hat_crown", "hat_crown", 1)!;
        (crown.UiIcon, crown.Replacement) = ("Ostrix/Textures/Icons/Other/pimbo", "coinx500|badgex5");
        string written = Assert.Single(Rewards.Owe("test", [crown])).ToString();
        Assert.Equal((crown.UiIcon, crown.Replacement), (OwedReward.Parse(written)!.Reward.UiIcon, OwedReward.Parse(written)!.Reward.Replacement));
        // The hat is unlocked only after it was promised, so the promise can no longer be paid
        // with it. The next start pays the first replacement, 500 coins, instead.
        HatManager.Instance.UnlockHat("crown");
        Cloud.Provider.Storage.Save();
        Frames(1);
        ComeBack();
        TouchToStart();
        PlayUntil(() => EconomyManager.Instance.CurrentMoney == coins + 500, atMost: 20);
    }

    [Fact]
    public void Tokens_that_no_festival_takes_are_coins()
    {
        int coins = EconomyManager.Instance.CurrentMoney;
        Rewards.HandleRewards("test", Of("special_tokenx40"), useRewardUI: false, showAni: false, null);
        // Forty tokens come out as twice RewardCoin.
        Assert.Equal(coins + 2 * Rewards.RewardCoin, EconomyManager.Instance.CurrentMoney);
    }

    [Fact]
    public void What_is_won_while_the_stage_shuts_gets_one_of_its_own()
    {
        Rewards.HandleRewards("test", Of("coinx500"), null);
        Frames(60);
        Scene.First<RewardUI>()!.ButtonClose();
        // Three frames after the close button the old stage is still on its way out. Diamonds put
        // on it would vanish with it, so they need a new stage, which holds them alone.
        Frames(3);
        Rewards.HandleRewards("test", Of("diamondx5"), null);
        Frames(120);
        Assert.Equal("x5", Assert.Single(Scene.First<RewardUI>()!.Object.All<RewardItemUI>()).desc!.Value);
    }

    /// <summary>A whole pass can bring sixty presents at once.</summary>
    [Fact]
    public void Of_very_many_presents_the_same_goods_lie_in_one_heap()
    {
        // Twelve gifts of two handfuls make 24 handfuls, and eight gifts of five badges make 40,
        // so 21 presents lie in three heaps.
        int handful = Rewards.RewardCoin;
        Rewards.HandleRewards("test", Of([.. Enumerable.Repeat("rewardcoinx2", 12), .. Enumerable.Repeat("badgex5", 8), "hat_crown"]),
            useRewardUI: true, showAni: false, null);
        Assert.Equal([$"x{24 * handful:n0}", "x40", Texts.Get("Hat/crown")],
            Scene.First<RewardUI>()!.Object.All<RewardItemUI>().Select(static present => present.desc!.Value));
    }

    [Fact]
    public void A_pet_arrives_as_an_egg()
    {
        Rewards.HandleRewards("test", Of("petowl"), useRewardUI: false, showAni: true, null);
        PlayUntil(static () => Scene.First<EvolutionRewardUI>() is { Object.Shown: true }, atMost: 10);
        // The egg is on show before the pet has an enclosure.
        Assert.Null(EvolutionManager.Instance.evolutionEnclosure);
    }

    [Fact]
    public void Badges_come_first_then_the_animal_is_visited_and_the_hat_is_put_on_last()
    {
        KnowBadges();
        bool done = false, visited = false, worn = false;
        // The list is given in another order than it is shown, so the order below comes from the
        // show and not from the caller.
        Rewards.HandleRewards("test", Of("hat_crown", "animal_reviveBird", "badgex5"), () => done = true);
        PlayUntil(static () => Scene.First<RewardUI>() is { Object.Shown: true }, atMost: 5);
        Frames(60);
        Assert.Equal(["x5", Texts.Get("Animal/reviveBirdName"), Texts.Get("Hat/crown")],
            Scene.First<RewardUI>()!.Object.All<RewardItemUI>().Select(static present => present.desc!.Value));
        Scene.First<RewardUI>()!.ButtonClose();
        PlayUntil(() =>
        {
            // The visit is over by the time the hat appears, so it is remembered from any earlier
            // frame. Playing stops at the hat, when the callback must not have run yet.
            visited |= ZooAirshipManager.Instance.GetAirship()?.selectedEnclosure is { Alive: true };
            worn = UIController.Instance.hatRewardRoot is { Shown: true };
            return worn;
        }, atMost: 30);
        Assert.Equal((true, false), (visited, done));
    }

    /// <summary>A wheel that turns for a second, followed by the whole show. The power may fail after any frame.</summary>
    [Fact]
    public void Closing_the_game_at_any_step_loses_nothing_and_pays_nothing_twice()
    {
        // Begins with the disk as it was before the prize and gains a copy whenever the saved
        // bytes change, so each state in which the power could fail is tried once.
        var disks = new List<byte[]> { Disk };
        bool done = false;
        // The claim is marked and the prize promised without a frame between them, so that no
        // saved state can hold one without the other.
        new CloudBool("test_claimed", false, PersistenceType.Highest).Value = true;
        int coins = EconomyManager.Instance.CurrentMoney;
        var promised = Rewards.Owe("test", Of("coinx500", "animal_reviveBird", "diamondx5"));
        for (int frame = 0; !done; frame++)
        {
            Assert.True(frame < 1800, "The show does not end");
            // The promise is made at once, but its show begins only after 60 frames, as if a wheel
            // had been turning. Frame 160 closes the stage so that the show can go on.
            if (frame == 60) Rewards.Run(Rewards.PresentAll(promised, true, true, () => done = true));
            if (frame == 160) Scene.First<RewardUI>()!.ButtonClose();
            Frames(1);
            if (!Disk.AsSpan().SequenceEqual(disks[^1])) disks.Add(Disk);
        }
        // The state before the prize and two later ones. Another save in between would be one more
        // moment to lose or double something.
        Assert.Equal(3, disks.Count);
        foreach (byte[] disk in disks)
        {
            ComeBack(daysLater: 0, disk);
            TouchToStart();
            bool isClaimed = new CloudBool("test_claimed", false, PersistenceType.Highest).Value;
            if (isClaimed) PlayUntil(() => EconomyManager.Instance.CurrentMoney > coins, atMost: 20);
            // Played on after the coins have come, so that a second payment would show in the
            // totals.
            Frames(60);
            // A disk without the claim must hold nothing of the prize, and a disk with it the
            // whole prize exactly once.
            Assert.Equal((isClaimed ? 500 : 0, isClaimed ? 5 : 0, isClaimed),
                (EconomyManager.Instance.CurrentMoney - coins, EvolutionManager.Instance.Diamond, ZooManager.Instance.HasAnimalById("reviveBird")));
        }
    }

    [Fact]
    public void A_promise_is_kept_at_the_next_start()
    {
        int coins = EconomyManager.Instance.CurrentMoney;
        // The promise is made but never presented, as if the game closed while the wheel was
        // turning.
        Rewards.Owe("wheel", Of("coinx500"));
        // Lets a frame pass before the restart, and shows that a promise by itself pays nothing.
        Frames(1);
        Assert.Equal(coins, EconomyManager.Instance.CurrentMoney);
        ComeBack();
        TouchToStart();
        PlayUntil(() => EconomyManager.Instance.CurrentMoney == coins + 500, atMost: 20);
        Frames(60);
        // The second start must find the promise settled. 300 frames leave time for a wrong second
        // payment to appear.
        ComeBack();
        TouchToStart();
        Frames(300);
        Assert.Equal(coins + 500, EconomyManager.Instance.CurrentMoney);
    }

    [Fact]
    public void A_hat_that_has_another_name_by_now_is_given_as_it_was_promised()
    {
        // Writes the promise in its stored form, with the old name "unicorn". The start has to
        // find the hat that is now called "unicornhood".
        new CloudString("RewardManager_owed", PersistenceType.Latest).Value = "wheel|Hat|unicorn|1|1|0|0";
        Cloud.Provider.Storage.Save();
        ComeBack();
        TouchToStart();
        PlayUntil(static () => HatManager.Instance.IsHatUnlocked(HatManager.Instance.GetHatByName("unicornhood")!), atMost: 20);
    }

    [Fact]
    public void What_is_won_while_somebody_looks_at_what_he_could_win_has_the_stage_to_itself()
    {
        // Goods that can still be won appear in a RewardPreview and not in a RewardUI, so the
        // badges won next do not join the coins on one stage.
        Rewards.ShowUncalimedRewardUI(Rewards.GetRewards("coinx800"));
        Assert.Equal((true, null), (Scene.First<RewardPreview>() is not null, Scene.First<RewardUI>()));
        Rewards.ShowRewardUI(Rewards.GetRewards("badgex5"));
        Assert.Single(Scene.First<RewardUI>()!.Object.All<RewardItemUI>());
    }
}
