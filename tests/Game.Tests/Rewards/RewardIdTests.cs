/*
 * Checks what RewardInfo.Create and RewardManager.GetReward read out of the text of a reward id:
 * type, goods, amount and the days of a loan. The constructor enters the zoo first, and xUnit
 * builds a new instance for each case, so the cases don't share a player. Some tests compare exact
 * values, others just ask whether a reward or a card title comes out at all. The last one depends
 * on the game's clock.
 */
namespace Game.Tests.Rewards;

public class RewardIdTests : FreshGame
{
    public RewardIdTests() => EnterTheZoo();

    [Theory]
    [InlineData("coinx500", 4, RewardType.Coin, "coin", 500)]
    [InlineData("coin", 4, RewardType.Coin, "coin", 4)]
    [InlineData("coin_box", 1, RewardType.Coin, "coin_box", 1)]
    [InlineData("diamondx150", 1, RewardType.Diamond, "diamond", 150)]
    [InlineData("few_energys", 2, RewardType.Energy, "few_energys", 500)]
    [InlineData("zebra2x3", 1, RewardType.Animal, "zebra2", 1)]
    [InlineData("hat_crown", 1, RewardType.Hat, "crown", 1)]
    [InlineData("none", 1, RewardType.UnlockArea, "none", 1)]
    [InlineData("buff_missionmule", 1, RewardType.Buff, "buff_missionmule", 86_400)]
    public void An_id_tells_what_it_is_and_how_much(string id, int count, RewardType type, string goods, int units)
    {
        // An amount written in the id beats the count that is passed: "coinx500" with 4 gives 500,
        // while plain "coin" with 4 stays 4. An animal's suffix does not count this way, so
        // "zebra2x3" is still one zebra2. For a buff the amount is seconds, here one day.
        var reward = RewardInfo.Create(id, id, count)!;
        Assert.Equal((type, goods, units), (reward.Type, reward.GoodsId, reward.RewardCount));
    }

    [Theory]
    [InlineData("try_3_area_jurassic", "jurassic", 3, 0)]
    [InlineData("try_2_animal_kangaroo1", "kangaroo1", 2, 0)]
    [InlineData("sub_7_animal_fox1", "fox1", 0, 7)]
    public void What_is_lent_tells_its_days(string id, string goods, int days, int subscribed)
    {
        // The number behind "try" ends up in TryDay and the one behind "sub" in SubscribeTryDay,
        // while the other stays 0. The kind in the middle, such as "animal", is cut from the goods
        // id.
        var reward = RewardInfo.Create(id, id, 1)!;
        Assert.Equal((goods, days, subscribed), (reward.GoodsId, reward.TryDay, reward.SubscribeTryDay));
    }

    [Fact]
    public void A_table_may_pay_whatever_there_is() => Assert.All(
    [
        "rewardcoinx2", "pvp_ticketx5", "pvp_ticket_dayx3", "vip_expx20", "lucky_ticketx3", "special_tokenx10", "special_token_Halloween2027x100",
        "puzzle_lion2x4", "buff_missionmule", "buff_moregold50x3", "avatar_pirate", "baby_zebra2", "jurassic", "area_greatwall", "unicorn",
        "sub_3_unicorn", "try_3_hat_crown", "try_7_area_jurassic", "lion5|random_animal|rewardcoinx20",
    ], reward =>
    {
        RewardChecks.Require(reward, this);
        // The last entry joins three ids with '|', and GetReward must still give one reward for
        // it.
        Assert.NotNull(RewardManager.Instance.GetReward(reward));
    });

    /// <summary>Also the goods that take the place of others that the player owns already.</summary>
    [Fact]
    public void All_that_festivals_sell_has_a_name_on_its_card() => Assert.All(
        Content.Lines<FestivalGoods>("Ostrix/Config/SpecialExchange.csv").SelectMany(static row => row.Reward.Split('|')), static id =>
        {
            var card = RewardCard.Build(id, RewardManager.Instance.GetReward(id)!, 300, "star", 0, static _ => { });
            Assert.NotEqual("", card.Find("Title")!.Get<Text>()!.Value);
        });

    sealed record FestivalGoods(string Reward, int Tokens, string Group);

    [Fact]
    public void What_names_nothing_is_no_reward()
    {
        Assert.Null(RewardInfo.Create("pebble", "pebble", 1));
        Assert.Null(RewardManager.Instance.GetReward(""));
        Assert.Null(RewardInfo.Create("coin,coin,coin"));
        NothingWentWrong();
    }

    [Fact]
    public void The_clans_discount_lasts_until_they_meet_again()
    {
        // A Friday at noon, which is six days and an hour before the next Thursday at one.
        Pass(TimeSpan.FromDays(1));
        var discount = RewardInfo.Create("buff_clandiscount", "buff_clandiscount", 1)!;
        // The amount is the seconds left: six days and one hour make 522,000, and the lower limit
        // of 518,400 leaves room for the clock to have moved on by up to an hour.
        Assert.InRange(discount.RewardCount, 6 * 86_400, 6 * 86_400 + 3_600);
    }
}
