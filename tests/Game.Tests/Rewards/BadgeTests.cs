/*
 * Checks how badges are earned, spent and offered in the shop. The first tests ask BadgeManager
 * and its Offers directly, and the later ones open the shop window and press its buttons. The
 * constructor enters the zoo with the save "late", so expected balances are either relative to the
 * starting balance or rest on that save.
 */
namespace Game.Tests.Rewards;

public class BadgeTests : FreshGame
{
    static BadgeManager Badges => BadgeManager.Instance;

    public BadgeTests() => EnterTheZoo("late");

    [Fact]
    public void A_level_pays_its_badges_once()
    {
        int before = Badges.Badges;
        Badges.RewardByMapUnlock(Area.arctic, 4);
        // The second call must add nothing: the level pays 10 badges in all, and its remaining
        // reward is then 0. The call after the restart checks that this is remembered.
        Badges.RewardByMapUnlock(Area.arctic, 4);
        Frames(2);
        Assert.Equal((before + 10, 0), (Badges.Badges, Badges.GetMapReward(Area.arctic, 4)));
        ComeBack();
        Badges.RewardByMapUnlock(Area.arctic, 4);
        Assert.Equal(before + 10, Badges.Badges);
    }

    [Fact]
    public void The_shop_has_three_animals_and_hats_that_the_player_lacks_and_new_ones_the_next_day()
    {
        var animals = Badges.Offers.Of(BadgeKind.animal);
        // The number of animals may fall below three, whereas three hats are expected exactly.
        Assert.InRange(animals.Count, 1, 3);
        Assert.All(animals, static row => Assert.False(row.Reward.IsOwn()));
        Assert.Equal(3, Badges.Offers.Of(BadgeKind.hat).Count);
        Assert.Equal(BadgeRefresh.Free, Badges.Offers.NextWay(BadgeKind.animal));
        Badges.Offers.Refresh(BadgeKind.animal, BadgeRefresh.Free);
        // The free refresh is used up by one call and returns after a day. Until then NextWay has
        // to name another way.
        Assert.NotEqual(BadgeRefresh.Free, Badges.Offers.NextWay(BadgeKind.animal));
        Pass(TimeSpan.FromDays(1));
        Assert.Equal(BadgeRefresh.Free, Badges.Offers.NextWay(BadgeKind.animal));
    }

    [Fact]
    public void Nothing_is_sold_for_badges_that_are_not_there()
    {
        Badges.EarnBadge(100, "test");
        int all = Badges.Badges;
        // A refused payment must leave the balance alone, or paying the full amount on the next
        // line would fail.
        Assert.False(Badges.BadgePay(all + 1));
        Assert.True(Badges.BadgePay(all));
        Assert.Equal(0, Badges.Badges);
    }

    [Fact]
    public void The_shop_opens_and_sells()
    {
        Badges.EarnBadge(500, "test");
        Badges.OpenShop();
        Frames(30);
        NothingWentWrong();
        var sheet = Scene.First<BadgeSheet>()!;
        var bought = Badges.Offers.Of(BadgeKind.animal)[0];
        sheet.goods.Find(bought.Id)!.Find("Buy")!.Get<Button>()!.Click.Invoke();
        // The 260 depends on the starting balance and on the price of the first animal on offer.
        // With 0 badges at the start, 500 earned and 260 left mean a price of 240.
        Assert.Equal((true, 260), (ZooManager.Instance.HasAnimalById(bought.Goods), Badges.Badges));
    }

    /// <summary>The first press is free. The second would start a film of which the player knows nothing yet.</summary>
    [Fact]
    public void New_goods_pressed_twice_start_no_film()
    {
        OfferVideos();
        AnswerGreetings();
        Badges.OpenShop();
        Frames(60);
        // Measured once, so that all taps land on the same place even when the button changes
        // after the free refresh.
        var place = MiddleOf(Scene.First<BadgeSheet>()!.refresh);
        for (int press = 0; press < 2; press++)
        {
            Tap(place);
            Frames(12);
        }
        // The first tap used the free refresh, so a film is next. The second tap came 12 frames
        // later and must not have opened it, while a tap after a longer pause does.
        Assert.Equal(BadgeRefresh.Film, Badges.Offers.NextWay(BadgeKind.animal));
        Assert.Null(PublisherLink.Publisher.Windows.Top);
        Frames(60);
        Tap(place);
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is Publisher.VideoWindow, atMost: 2);
    }

    /// <summary>The decoration is put up already, so the player has to be shown what has changed.</summary>
    [Fact]
    public void Who_leaves_the_shop_with_a_decoration_sees_where_it_stands()
    {
        Badges.Debug_SkipTutorial();
        AnswerGreetings();
        Badges.EarnBadge(100, "test");
        Badges.OpenShop();
        Frames(30);
        // The enum value serves as the tab index, so the order of the tabs must follow BadgeKind.
        Scene.First<TabView>()!.SwitchTo((int)BadgeKind.ornament);
        Frames(5);
        Scene.Root.All<BadgeSheet>().Single(static sheet => sheet.kind == BadgeKind.ornament).goods
            .All<Button>().First(static button => button.Object.Name == "Buy").Click.Invoke();
        PlayUntil(static () => Scene.First<RewardUI>() is { Object.Shown: true }, atMost: 3);
        Assert.False(DecorationManager.Instance.decorationShipInfoUI.Live is { Object.Shown: true });
        // The condition also acts: as long as the decoration panel is not shown, each check closes
        // one window that lies in front of it.
        PlayUntil(static () =>
        {
            if (DecorationManager.Instance.decorationShipInfoUI.Live is { Object.Shown: true }) return true;
            CloseOne();
            return false;
        }, atMost: 15);
        NothingWentWrong();
    }
}
