/*
 * Checks the offer to ride on after a fall: its price, its ways to pay, its seconds to answer and
 * the return into the saddle. Some tests play the whole path, from Fall through a touched option
 * and the Restart button back to riding, which RideOnBy holds for them. Others set the rider to
 * crashed by hand and start the bar or its countdown directly, so nothing but the offer is under
 * test.
 */
namespace Game.Tests.Road;

public class ReviveTests : RoadGame
{
    /// <summary>
    /// 365 comes down to 350 and 12,345 to 10,000, but 40 is raised to 100 and 0 to 25, so small
    /// values meet a least price instead of being cut.
    /// </summary>
    [Theory]
    [InlineData(365, 2, 350)]
    [InlineData(40, 3, 100)]
    [InlineData(12_345, 3, 10_000)]
    [InlineData(0, 0, 25)]
    public void The_price_is_cut_down_to_a_round_step(int value, int level, int price) => Assert.Equal(price, UIController.ReviveCost(value, level));

    [Fact]
    public void Coins_bring_a_rider_back_into_the_saddle_once()
    {
        OpenTheZoo("zoo");
        EconomyManager.Instance.EarnMoney(1_000, "", "");
        Ride();
        Frames(60);
        int before = EconomyManager.Instance.CurrentMoney;
        Fall(1_200);
        RideOnBy("yesMoney");
        // Without this check a price of zero would satisfy the next line, although nothing had
        // been paid.
        Assert.NotEqual(0, Hud.GetReviveCost());
        Assert.Equal(before - Hud.GetReviveCost(), EconomyManager.Instance.CurrentMoney);
        Assert.Equal("UI_gameStart", HudState());

        // The return is granted once per ride, so this second fall has to reach the results with
        // no offer on the screen.
        Fall(1_300);
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 10);
        Assert.Equal((1_300, false), (State.Ride.RecordBeatenBy, Hud.reviveOfferBar!.Shown));
        NothingWentWrong();
    }

    /// <summary>The key for jumping used to press "No, thank you".</summary>
    [Fact]
    public void Whoever_rides_by_keys_rides_on_by_the_same_key()
    {
        OpenTheZoo("zoo");
        EconomyManager.Instance.EarnMoney(1_000, "", "");
        Ride();
        Frames(60);
        Fall(State.finalRunDist + 400);
        PlayUntil(static () => Hud.reviveOfferBar is { Shown: true }, atMost: 2);
        for (int press = 0; press < 2; press++)
        {
            Frames(45);
            Input.Feed(Key.Space, down: true);
            Frames(2);
            Input.Feed(Key.Space, down: false);
        }
        PlayUntil(static () => Hud.reviveOfferBarRestartObject!.Shown, atMost: 20);
    }

    /// <summary>A click, a finger that rests for a while, and the space bar.</summary>
    [Theory]
    [InlineData(0.1f, false)]
    [InlineData(1.8f, false)]
    [InlineData(0.1f, true)]
    public void One_press_after_a_paid_return_never_throws_the_rider_off(float held, bool byKey)
    {
        OpenTheZoo("zoo");
        EconomyManager.Instance.EarnMoney(1_000, "", "");
        Ride();
        Frames(60);
        float metres = State.finalRunDist + 400;
        Fall(metres);
        PlayUntil(static () => Hud.reviveOfferBar is { Shown: true }, atMost: 2);
        int coins = EconomyManager.Instance.CurrentMoney;
        // Enter comes down just after the bar appears. So early a press must neither spend coins
        // nor dismiss the offer, which is why the purse and the bar are both compared.
        Input.Feed(Key.Enter, down: true);
        Frames(2);
        Input.Feed(Key.Enter, down: false);
        Assert.Equal((coins, true), (EconomyManager.Instance.CurrentMoney, Hud.reviveOfferBar!.Shown));
        Frames(40);
        Touch("ReviveOfferBar/Offer/Options/yesMoney");
        PlayUntil(static () => Hud.reviveOfferBarRestartObject!.Shown, atMost: 15);
        Frames(30);

        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        if (byKey) Input.Feed(Key.Space, down: true);
        else Input.Feed(0, middle, down: true);
        // Seconds become frames at 60 a second: 0.1 is held for 6 frames and 1.8 for 108.
        Frames((int)(held * 60));
        if (byKey) Input.Feed(Key.Space, down: false);
        else Input.Feed(0, middle, down: false);
        bool hasCompany = false;
        List<Animal> herd = [];
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 2);
        // For two seconds every frame must find the rider in the saddle and the distance no
        // shorter than at the fall. An animal running less than 25 ahead and 9 to the side need be
        // seen only once, so hasCompany gathers its answer over the frames.
        for (int frame = 0; frame < 120; frame++)
        {
            Loop.Frame();
            Assert.Equal(PlayerState.riding, Rider.state);
            Assert.True(State.finalRunDist >= metres);
            herd.Clear();
            Scene.GetAll(herd);
            hasCompany |= herd.Exists(static animal => animal.state == AnimalState.running
                && animal.Position.Z - Rider.Position.Z is > 0 and < 25 && MathF.Abs(animal.Position.X - Rider.Position.X) < 9);
        }
        Assert.True(hasCompany);
    }

    [Fact]
    public void A_video_brings_back_a_rider_without_coins()
    {
        OpenTheZoo("zoo");
        OfferVideos();
        Ride();
        Frames(60);
        Fall(1_200);
        // Emptied after the fall, so that coins found on the ride cannot pay for the return
        // either.
        EconomyManager.Instance.ClearMoney();
        RideOnBy("yesAd");
        NothingWentWrong();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_coins_or_a_video_only_a_bird_is_offered(bool ownsBird)
    {
        OpenTheZoo();
        Ride();
        Frames(60);
        Rider.state = PlayerState.crashed;
        // The price is one coin more than the purse holds, and no videos were set up. The buttons
        // are read without a frame in between, so the coroutine has to set them in its first step.
        Hud.Run(Hud.ReviveCoroutine_OptionUI(EconomyManager.Instance.CurrentMoney + 1, ownsBird));
        Assert.Equal((ownsBird, false, false), (Hud.reviveBirdButton!.Shown, Hud.reviveMoneyButton!.Shown, Hud.reviveAdButton!.Shown));
    }

    static void RideOnBy(string option)
    {
        PlayUntil(static () => Hud.reviveOfferBar is { Shown: true }, atMost: 2);
        // The bar is visible before it takes an answer, so an option touched at once would be
        // lost.
        Frames(40);
        Touch("ReviveOfferBar/Offer/Options/" + option);
        PlayUntil(static () => Hud.reviveOfferBarRestartObject!.Shown, atMost: 15);
        Frames(30);
        Assert.False(Scene.First<Dusk>()!.Veil.Object.Shown);
        Touch("ReviveOfferBar/Restart");
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
    }

    /// <summary>The rider lies on the ground and is asked whether he wants to go on.</summary>
    void FallAndBeAsked()
    {
        OpenTheZoo();
        Ride();
        Rider.state = PlayerState.crashed;
        Hud.ShowReviveBar(100, ownsReviveBird: true, adReady: false, canPay: false);
    }

    /// <summary>Near a record the words are about the record, and blame nobody.</summary>
    [Theory]
    [InlineData("ostrich0", 0, "ostrich0")]
    [InlineData("ostrich0", 100, null)]
    [InlineData(null, 0, null)]
    public void The_offer_shows_whom_its_words_blame_or_else_the_steed(string? missed, int best, string? shown)
    {
        OpenTheZoo();
        Ride();
        // The distance to beat decides about the words: with 0 the missed ostrich is shown, with
        // 100 the same fall shows the steed.
        LevelSpawner.Instance.bestDistances[(int)LevelSpawner.Instance.LoadedArea].Value = best;
        var steed = Rider.steed!.animalVariantMeta!;
        Rider.state = PlayerState.crashed;
        // The fall has to be reported before the bar opens, because the bar picks its picture by
        // the cause and the animal given here.
        State.Ride.Fell(missed is null ? new(FallCause.Nobody, "") : new(FallCause.Missed, "", Animal(missed)));
        Hud.ShowReviveBar(100, ownsReviveBird: true, adReady: false, canPay: false);
        Assert.Equal(AnimalFace.Of(shown is null ? steed : Animal(shown)), Hud.reviveOfferBar!.GetInChildren<SteedPicture>()!.Get<Image>()!.Sprite);

        static AnimalVariantMetaBase Animal(string id) => AnimalManager.Instance.GetAnimalVariant(id)!;
    }

    [Fact]
    public void The_seconds_to_answer_are_the_players_own()
    {
        FallAndBeAsked();
        var counting = Hud.Run(Hud.CountReviveDown());
        double begun = Time.Real;
        int stalls = 0;
        while (!counting.Done)
        {
            // Now and then a frame takes a tenth of a second.
            if (++stalls % 20 == 0) Loop.Frame(0.1f);
            else Loop.Frame();
        }
        // The whole division counts the long frames: after 310 frames there were 15, so 1.5
        // seconds are taken off. What remains must be the five seconds the player was promised.
        double stalled = stalls / 20 * 0.1;
        Assert.Equal(5, Time.Real - begun - stalled, 0.15);

        counting = Hud.Run(Hud.CountReviveDown());
        begun = Time.Real;
        // A tap shortens the count by one second, hence four instead of five.
        Hud.SkipReviveTap();
        while (!counting.Done) Loop.Frame();
        Assert.Equal(4, Time.Real - begun, 0.15);
    }

    /// <summary>If every frame takes long, none of them counts as a stall.</summary>
    [Fact]
    public void A_slow_machine_counts_too()
    {
        FallAndBeAsked();
        var counting = Hud.Run(Hud.CountReviveDown());
        double begun = Time.Real;
        while (!counting.Done) Loop.Frame(0.1f);
        // With frames of a tenth of a second the end can only fall on such a step, so the
        // tolerance is wider than in the test with single stalls.
        Assert.Equal(5, Time.Real - begun, 0.25);
    }

    /// <summary>The offer used to run out behind the words that nothing was paid.</summary>
    [Fact]
    public void The_offer_waits_for_whoever_reads_that_nothing_was_paid()
    {
        FallAndBeAsked();
        var counting = Hud.Run(Hud.CountReviveDown());
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_PAY_CANCEL_DIALOG);
        // Ten seconds, twice the length of the whole count. It must still be running, and may end
        // only after the dialog is confirmed.
        Frames(600);
        Assert.False(counting.Done);
        Scene.First<OstrixDialogUI>()!.OnConfirmClick();
        PlayUntil(() => counting.Done, atMost: 6);
    }
}
