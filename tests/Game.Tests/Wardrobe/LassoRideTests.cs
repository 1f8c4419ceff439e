/*
 * Plays whole rides on the road with a lasso on trial and follows its tries through start, fall,
 * results and the way home. Try sets the counts and equips the lasso, and the tests then use taps
 * and waits as a player would. A try is used up when the ride starts, but the lasso changes hands
 * or is won only after it.
 */
using Game.Tests.Road;

namespace Game.Tests.Wardrobe;

/// <summary>Rides with a lasso that the player is only trying.</summary>
public sealed class LassoRideTests : RoadGame
{
    static LassoManager Lassos => LassoManager.Instance;
    static string InHand => Lassos.curLasso!.lassoData!.id;

    static LassoData Try(string id, int owned, int played)
    {
        // The tries left are owned less played, so 2 and 1 leave a single ride.
        var lasso = Lassos.GetLassoData(id)!;
        (lasso.lassoLocalData.ownedTimes.Value, lasso.lassoLocalData.playedTimes.Value) = (owned, played);
        PlayerCustomizer.Instance.SwitchToLasso(id);
        PlayerCustomizer.Instance.EquipLasso();
        return lasso;
    }

    static void GoHome()
    {
        Touch("Results/bar_bot/Button_Zoo");
        Travel(static () => HudState() == "UI_zooOpen" && IsUncovered);
    }

    [Fact]
    public void The_last_try_is_ridden_and_another_one_may_be_watched_for()
    {
        OpenTheZoo();
        KnowMissions();
        OfferVideos();
        Lassos.lassoTutorialController.SetLassoTutorialState(LassoTutorialState.LassoTutorialcomplete);
        var ice = Try("lasso1006", owned: 2, played: 1);
        Ride();
        Assert.Equal((ice.id, 0), (InHand, ice.TriesLeft));
        FallAndSeeTheResults();

        var offer = Hud.offerBarList!.All<OfferBar>().Single(static bar => bar.offerText!.Value == Texts.Get("LassoResult_2"));
        // The place is worked out once and tapped twice. The first tap happens without a network
        // and must bring no try, yet leave the offer where it is, so that the second can succeed.
        var watch = MiddleOf(offer.Object.GetInChildren<Button>()!.Object);
        PublisherLink.Publisher.Rules.Network = false;
        Tap(watch);
        WindowScreen.CloseAll();
        Frames(30);
        PublisherLink.Publisher.Rules.Network = true;
        Tap(watch);
        PlayUntil(() => ice.TriesLeft > 0, atMost: 40);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 10);
        Frames(60);
        PlayUntil(() => !offer.Object.On, atMost: 2);
        Touch("Results/bar_bot/Next/Retry");
        Travel(static () => Rider.state == PlayerState.riding && HudState() == "UI_gameStart");
        // The film gave one try and the new ride has already taken it, so none is left although
        // the lasso is in hand.
        Assert.Equal((ice.id, 0), (InHand, ice.TriesLeft));

        FallAndSeeTheResults();
        GoHome();
        Assert.Equal((LassoManager.UsualLasso, LassoManager.UsualLasso), (InHand, Lassos.curLassoId.Value));
        NothingWentWrong();
    }

    [Fact]
    public void The_ride_that_wins_a_lasso_ends_on_the_stage()
    {
        OpenTheZoo();
        var vine = Try("lasso1003", owned: 3, played: 2);
        Ride();
        // This is the third of three rides, but the lasso is not his while it lasts. The fall
        // completes it and opens the stage.
        Assert.False(vine.IsUnlockLasso());
        Fall();
        var stage = Hud.hatRewardRoot!.Get<HatRewardScreen>()!;
        PlayUntil(() => stage.options!.Shown, atMost: 20);
        Assert.Equal((true, vine.Name), (vine.IsUnlockLasso(), stage.newHatText!.Value));
        stage.Equip();
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
        Frames(40);
        GoHome();
        Assert.Equal(vine.id, InHand);
        NothingWentWrong();
    }
}
