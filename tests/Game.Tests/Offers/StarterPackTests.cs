/*
 * Switches on one-time packs through publisher records and checks how long they are offered, what
 * a purchase pays and how they announce themselves. Open changes the records first and then runs
 * OnCreate on the pack managers, so a test calls it after OpenTheZoo and after any days that
 * should lie before the offer. From then on the tests move the clock with Pass and ask the
 * manager, the home button or the scene.
 */
using Game.Tests.Road;

namespace Game.Tests.Offers;

/// <summary>Packs that each player can buy only once, within two days.</summary>
public class StarterPackTests : RoadGame
{
    static BoostMediumGiftManager Pack => BoostMediumGiftManager.Instance;
    static int Coins => EconomyManager.Instance.CurrentMoney;

    /// <summary>Switches the packs on, as if the publisher had done it before the start.</summary>
    static void Open(params string[] records)
    {
        foreach (string record in records) PublisherLink.Publisher.Parameters.Change(record, """{ "open": "on", "level": 0 }""");
        foreach (var pack in (IStarterPack[])[NewUserZooExpansionGiftManager.Instance, BoostSmallExpansionGiftManager.Instance, Pack])
            ((Component)pack).OnCreate();
        Frames(60);
    }

    [Fact]
    public void It_stays_for_two_days_from_the_first_look_and_not_a_second_more()
    {
        OpenTheZoo();
        // These twenty days lie before the offer, so its two days cannot be counted from the
        // player's first start.
        Pass(TimeSpan.FromDays(20));
        Open(OnlineParameConstants.BOOST_MEDIUM_EXPANSION_GIFT);
        Assert.True(Pack.IsAvailable());
        int left = HomeButtons.All.Single(static b => b.Name == "BigBoostPack").SecondsLeft();
        // Two days are 172,800 seconds; the two seconds of slack cover the frames that Open runs.
        Assert.InRange(left, 172_798, 172_800);
        Pass(TimeSpan.FromSeconds(left - 1));
        Assert.True(Pack.IsAvailable());
        Pass(TimeSpan.FromSeconds(1));
        Assert.False(Pack.IsAvailable());
    }

    [Fact]
    public void Whoever_pays_in_its_last_second_gets_it_all_the_same_and_once()
    {
        OpenTheZoo();
        Open(OnlineParameConstants.BOOST_MEDIUM_EXPANSION_GIFT);
        // Three days outlast the two of the offer, so the payment is confirmed when the pack is no
        // longer sold.
        Pass(TimeSpan.FromDays(3));
        int before = Coins, pack = EconomyManager.Instance.GetMedSpecialTourValue();
        // Both confirmations carry the same order id, so coins and boosts may be given only for
        // the first.
        for (int i = 0; i < 2; i++) PaymentManager.Instance.PurchaseSuccess("iap_boost_mediumpack", OfferPackType.None, "Purchase", "order 1");
        Frames(5);
        Assert.Equal(before + pack, Coins);
        Assert.Equal([10, 10, 10], BoostEventManager.Instance.buffListData.Select(static boost => boost.Count));
        NothingWentWrong();
    }

    [Fact]
    public void After_an_upgrade_only_one_of_them_speaks_up()
    {
        OpenTheZoo();
        KnowBadges();
        Pass(TimeSpan.FromDays(7));
        Open(OnlineParameConstants.NEW_USER_EXPANSION_GIFT, OnlineParameConstants.BOOST_SMALL_EXPANSION_GIFT,
            OnlineParameConstants.BOOST_MEDIUM_EXPANSION_GIFT);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.AIRSHIP_TRANSITION_IN_COMPLETE, new OstrixAny<bool>(true));
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.NEW_USER_GIFT);
        PlayUntil(static () => Scene.First<PackWindow>() is not null, atMost: 3);
        Scene.First<PackWindow>()!.Close();
        // The other two packs are on as well and get 120 frames in which they could wrongly
        // follow.
        Frames(120);
        Assert.Null(Scene.First<PackWindow>());
        NothingWentWrong();
    }
}
