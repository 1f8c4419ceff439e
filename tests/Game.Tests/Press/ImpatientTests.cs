using System.Text;

namespace Game.Tests.Press;

/// <summary>
/// A player presses four times a second, always at the same place, and something appears there that he has not read. He must lose nothing by it. The
/// table has the places at which something used to be lost; the README tells how to try the whole window.
/// </summary>
public class ImpatientTests : Moments
{
    const int Down = 5, Up = 10, SlowlyUp = 25;

    /// <summary>Where the offer after a fall has its button for coins.</summary>
    static readonly Vector2 rideOn = new(360, 282);

    [Theory]
    [InlineData("fall", 360, 282)]
    [InlineData("fall", 360, 128)]
    [InlineData("fall", 100, 700)]
    [InlineData("fall in China", 360, 440)]
    [InlineData("stored revive in China", 360, 380)]
    [InlineData("match", 162, 338)]
    [InlineData("match", 673, 1027)]
    [InlineData("results", 560, 305)]
    [InlineData("race", 360, 100)]
    [InlineData("race", 652, 393)]
    [InlineData("photo", 360, 97)]
    [InlineData("photo", 585, 128)]
    [InlineData("present", 360, 118)]
    [InlineData("badges", 360, 133)]
    [InlineData("price", 360, 440)]
    [InlineData("visitors", 360, 124)]
    [InlineData("wheel", 360, 146)]
    public void Nothing_is_lost_by_a_finger(string moment, int x, int y) => Assert.Equal("", Lost(moment, at: new(x, y)));

    [Theory]
    [InlineData("fall", 360, 167)]
    [InlineData("results", 607, 570)]
    [InlineData("race", 360, 82)]
    [InlineData("photo", 585, 128)]
    [InlineData("visitors", 360, 124)]
    [InlineData("wheel", 360, 146)]
    public void Nothing_is_lost_by_two_presses_a_second(string moment, int x, int y) => Assert.Equal("", Lost(moment, at: new(x, y), up: SlowlyUp));

    [Theory]
    [InlineData("fall", Key.Space)]
    [InlineData("results", Key.Escape)]
    [InlineData("race", Key.Space)]
    [InlineData("photo", Key.Space)]
    [InlineData("photo", Key.Escape)]
    [InlineData("badges", Key.Enter)]
    [InlineData("visitors", Key.Enter)]
    [InlineData("wheel", Key.Enter)]
    public void Nothing_is_lost_by_a_key(string moment, Key key) => Assert.Equal("", Lost(moment, key));

    /// <summary>There is nothing that he could miss.</summary>
    [Fact]
    public void Whoever_taps_on_while_the_visitors_are_counted_opens_the_gates_if_no_film_is_offered()
    {
        Enter();
        UIController.Instance.zoo!.StartCruise();
        for (int press = 0; HudState() != HudStates.ZooCruiseOptions; press++)
        {
            Assert.True(press < 200);
            Tap(new Vector2(360, 124));
            Frames(Up);
        }
        for (int press = 0; press < 3; press++)
        {
            Tap(new Vector2(360, 124));
            Frames(Up);
        }
        Assert.NotEqual(HudStates.ZooCruiseOptions, HudState());
    }

    /// <summary>The rows are built anew after each purchase, and the next one moves up under the finger.</summary>
    [Fact]
    public void A_second_press_does_not_buy_what_has_moved_up()
    {
        List<int> sold = [1, 2, 3, 4];
        var list = Kit.Column("Rows", 0).At(Anchor.Centre, 0, 0, 300, 400);
        Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(list));
        Fill();
        Fill();
        Frames(60);
        for (int press = 0; press < 3; press++)
        {
            Input.Feed(0, new(360, 790), down: true);
            Frames(4);
            Input.Feed(0, new(360, 790), down: false);
            Frames(16);
        }
        Assert.Equal([2, 3, 4], sold);

        void Fill() => list.Refill(sold.ToArray().Select(row => Kit.Box("Row").Sized(0, 100).With(Kit.Button("Buy", Hue.Green, "5").Spends().Fill().OnClick(() =>
        {
            sold.Remove(row);
            Fill();
        }))));
    }

    /// <summary>A face that was bought moves up among the player's own, and a dearer one takes its place under the finger.</summary>
    [Fact]
    public void A_second_press_does_not_buy_the_next_face()
    {
        EnterAsOwner();
        PVPManager.Instance.ui.ShowChangeAvatarUI();
        Frames(60);
        var faces = Scene.First<PVPChangeAvatarUI>()!.Object;
        faces.GetInChildren<ScrollView>()!.ShowInMiddle(faces.FindDescendant("avatar0027")!);
        Frames(60);
        var at = MiddleOf(faces.FindDescendant("avatar0027")!);
        int badges = BadgeManager.Instance.Badges;
        for (int press = 0; press < 4; press++)
        {
            Tap(at);
            Frames(Up);
        }
        Assert.Equal((true, badges), (PVPManager.Instance.data.GetOwnedAvatarList().Contains("avatar0027"), BadgeManager.Instance.Badges));
    }

    /// <summary>A grid over the whole window, by fingers and by the mouse, and all keys that press something.</summary>
    [Theory(Explicit = true)]
    [InlineData("fall"), InlineData("fall in China"), InlineData("stored revive in China"), InlineData("results"), InlineData("results in China")]
    [InlineData("race"), InlineData("photo"), InlineData("photo in China"), InlineData("present"), InlineData("badges"), InlineData("price")]
    [InlineData("price in China")]
    public void Nothing_is_lost_anywhere(string moment)
    {
        const int across = 5, down = 10;
        var told = new StringBuilder();
        int tried = 0, lost = 0;
        for (int i = 0; i < across * down; i++)
        {
            var at = new Vector2((i % across + 0.5f) * 720 / across, (i / across + 0.5f) * 1280 / down);
            Tell($"{at.X:0},{at.Y:0}", Lost(moment, at: at));
        }
        foreach (var key in (Key[])[Key.Space, Key.Enter, Key.Escape]) Tell($"{key}", Lost(moment, key));
        Assert.True(lost == 0, $"{moment}: something is lost in {lost} of {tried} games\n{told}");

        void Tell(string where, string what)
        {
            tried++;
            if (what == "") return;
            lost++;
            told.AppendLine($"{where}: {what}");
        }
    }

    /// <summary>
    /// A player who presses quickly gets a meal with every press, and a pen's next level as soon as the celebration of the last one is over.
    /// </summary>
    [Theory]
    [InlineData("pen", "Upgrade", 5)]
    [InlineData("meals", "Buy", 48)]
    public void Whoever_buys_on_and_on_is_not_held_up(string page, string price, int times)
    {
        const int presses = 48;
        EnterAsOwner();
        EconomyManager.Instance.EarnMoney(5_000_000, "", "");
        EvolutionManager.Instance.Diamond = 500;
        Open(page);
        Frames(60);
        var at = RandomHand.Hand.Look().First(button => button.Key.Name == price).Value;
        int paid = 0;
        for (int press = 0; press < presses; press++)
        {
            var (coins, diamonds) = (EconomyManager.Instance.CurrentMoney, EvolutionManager.Instance.Diamond);
            Tap(at);
            Frames(Up);
            if (EconomyManager.Instance.CurrentMoney < coins || EvolutionManager.Instance.Diamond < diamonds) paid++;
        }
        Assert.Equal(times, paid);
    }

    /// <summary>The button that takes coins for riding on comes up under a hand that goes on riding, as slowly as before the fall.</summary>
    [Theory]
    [InlineData(0.6, null)]
    [InlineData(0.9, null)]
    [InlineData(0.6, Key.Space)]
    [InlineData(0.9, Key.Space)]
    public void A_slow_hand_does_not_pay_by_riding_on(double pause, Key? key)
    {
        var fall = FallWhilePressing(key);
        int coins = EconomyManager.Instance.CurrentMoney;
        float aside = 50;
        for (double end = Time.Real + fall.Seconds; Time.Real < end; aside = -aside)
        {
            Frames((int)(pause * 60) - Down);
            PressAgain(key, aside);
        }
        Assert.Equal(coins, EconomyManager.Instance.CurrentMoney);
    }

    [Theory, InlineData(null), InlineData(Key.Space)]
    public void Whoever_waits_for_the_offer_can_pay_at_once(Key? key)
    {
        FallWhilePressing(key);
        int coins = EconomyManager.Instance.CurrentMoney;
        Frames(120);
        PressAgain(key);
        // By keys, the first press shows what the second one will buy.
        if (key is not null)
        {
            Frames(40);
            PressAgain(key);
        }
        Frames(10);
        Assert.True(EconomyManager.Instance.CurrentMoney < coins);
    }

    /// <param name="aside">How far from the middle of the button: a thumb that steers does not aim.</param>
    static void PressAgain(Key? key, float aside = 0)
    {
        var at = rideOn + new Vector2(aside, 0);
        if (key is { } pressed) Input.Feed(pressed, true);
        else Input.Feed(0, at, down: true);
        Frames(Down);
        if (key is { } held) Input.Feed(held, false);
        else Input.Feed(0, at, down: false);
    }

    static Moment FallWhilePressing(Key? key)
    {
        Enter();
        SetOutUnharmed();
        Release();
        Frames(2);
        PressAgain(key);
        return Fall();
    }

    static void Open(string page)
    {
        if (page == "meals") EvolutionManager.Instance.ui.ShowFeedUI(EvolutionManager.Instance.CurrentAnimalId);
        else
        {
            var ship = ZooAirshipManager.Instance.GetAirship()!;
            var pen = ship.FirstEnclosure!;
            while (ZooManager.Instance is var zoo && zoo.GetGenusMaxUpgradeLevel(pen.genus) - zoo.GetGenusUpgradeLevel(pen.genus) < 5) pen = pen.nextEnclosure!;
            ship.SelectEnclosure(pen);
        }
    }

    static string Lost(string name, Key? key = null, Vector2 at = default, int up = Up)
    {
        var moment = Begin(name);
        var before = Belongings();
        // On the right half a mouse presses. Unlike a finger, it is there before the press.
        if (at.X > Screen.Width / 2f) Input.Feed(0, at, down: false);
        for (int frame = 0; frame < moment.Seconds * 60; frame++)
        {
            bool isDown = frame % (Down + up) < Down;
            if (key is { } pressed) Input.Feed(pressed, isDown);
            else Input.Feed(0, at, isDown);
            Loop.Frame();
        }
        string left = moment.IsStillThere() ? "" : $"it is over: {GM.Instance.gameState} {HudState()} ";
        return left + string.Join(' ', Belongings().Where(now => now.Value < before[now.Key]).Select(now => $"{now.Key} {now.Value - before[now.Key]}"));
    }
}
