namespace Engine.Tests.Canvas;

/// <summary>A button that costs something appears under a finger or a key that the player presses again and again.</summary>
public class QuickPressesTests : Fresh
{
    static readonly Vector2 place = new(360, 640), elsewhere = new(360, 300);

    int bought, taken;

    GameObject Priced(Anchor side = Anchor.Centre, float y = 0) =>
        Kit.Button("Buy", Hue.Green, "5").Spends().At(side, 0, y, 200, 100).OnClick(() => bought++);

    static GameObject Show(params ReadOnlySpan<GameObject?> parts) => Scene.Add(Kit.Box("canvas").And<Engine.Canvas>().With(parts));

    static void Press(Vector2 at, double every, int times = 1)
    {
        for (int i = 0; i < times; i++)
        {
            Input.Feed(0, at, down: true);
            Frames(4);
            Input.Feed(0, at, down: false);
            Frames((int)(every * 60) - 4);
        }
    }

    /// <summary>A slow rider's presses go on after the ride. He buys nothing by them, but can if he waits.</summary>
    /// <param name="pause">In seconds, before the last press.</param>
    [Theory, InlineData(0.8, 0), InlineData(1.1, 1)]
    public void After_a_ride_it_waits_for_a_longer_rest(double pause, int heard)
    {
        var offer = Priced().AfterRide().Hidden();
        Show(offer);
        bool isRiding = true;
        UIEvents.HearWhile(() => !isRiding);
        Press(place, every: 0.8, times: 3);
        isRiding = false;
        offer.On = true;
        Press(place, every: 0.8);
        Press(place, every: pause);
        Press(place, every: 0.25);
        Assert.Equal(heard, bought);
    }

    /// <param name="isRiding">Whether the first presses steered a ride.</param>
    /// <param name="sees">For how many seconds the player looks at the button before he presses again.</param>
    [Theory]
    [InlineData(false, 0, 8, 0)]
    [InlineData(true, 0, 8, 0)]
    [InlineData(true, 0.2, 8, 0)]
    [InlineData(true, 0.5, 1, 1)]
    [InlineData(false, 0.5, 3, 3)]
    public void It_hears_whoever_has_had_time_to_see_it(bool isRiding, double sees, int presses, int heard)
    {
        var offer = Priced().Hidden();
        Show(offer);
        UIEvents.HearWhile(() => !isRiding);
        Press(place, every: 0.25, times: 3);
        isRiding = false;
        offer.On = true;
        Frames((int)(sees * 60));
        Press(place, every: 0.25, presses);
        Assert.Equal(heard, bought);
    }

    /// <summary>
    /// Only his first press still steered the ride, and he presses on just as quickly. But nobody does that for long without wanting to get on.
    /// </summary>
    [Theory, InlineData(true, 12, false), InlineData(false, 4, false), InlineData(false, 6, true)]
    public void Whoever_hammers_on_after_a_ride_gets_on_after_a_while_but_pays_nothing(bool costs, int seconds, bool heard)
    {
        var offer = Priced().OnlyOnceSeen().Hidden();
        if (!costs) offer.Get<Button>()!.ByKeys = ByKeys.Freely;
        Show(offer);
        bool isRiding = true;
        UIEvents.HearWhile(() => !isRiding);
        Press(place, every: 0.25);
        isRiding = false;
        offer.On = true;
        Press(place, every: 0.25, times: seconds * 4);
        Assert.Equal(heard, bought > 0);
    }

    /// <summary>A pen's next level is for sale again after the celebration of the last one.</summary>
    [Fact]
    public void What_he_has_just_bought_he_can_buy_again_as_soon_as_it_is_back()
    {
        var next = Priced();
        Show(next);
        Frames(60);
        for (int level = 0; level < 3; level++)
        {
            Press(place, every: 0.2);
            next.On = false;
            Frames(120);
            next.On = true;
            Frames(12);
        }
        Assert.Equal(3, bought);
    }

    /// <summary>Whoever steers with the arrows does not look for a button by them.</summary>
    [Fact]
    public void Arrows_between_the_presses_of_a_ride_are_no_choice()
    {
        var offer = Priced().Hidden();
        Show(offer);
        bool isRiding = true;
        UIEvents.HearWhile(() => !isRiding);
        for (int press = 0; press < 16; press++)
        {
            if (press == 4) (isRiding, offer.On) = (false, true);
            Hit(Key.Space);
            Hit(press % 2 == 0 ? Key.Left : Key.Right);
        }
        Assert.Equal(0, bought);

        static void Hit(Key key)
        {
            Input.Feed(key, down: true);
            Frames(4);
            Input.Feed(key, down: false);
            Frames(4);
        }
    }

    /// <summary>His thumb slips off the button now and then.</summary>
    [Fact]
    public void Whoever_hammers_on_gets_on_even_if_he_does_not_always_hit()
    {
        var goesOn = Priced().OnlyOnceSeen().Hidden();
        goesOn.Get<Button>()!.ByKeys = ByKeys.Freely;
        Show(goesOn);
        Press(place, every: 0.25, times: 3);
        goesOn.On = true;
        for (int press = 0; press < 24; press++) Press(place + new Vector2(0, press % 5 == 0 ? 56 : 0), every: 0.25);
        Assert.True(bought > 0);
    }

    /// <summary>Pressing at another place does not mean that the player has read what is there.</summary>
    [Fact]
    public void A_finger_that_the_ride_got_may_wander()
    {
        var offer = Priced().Hidden();
        Show(offer);
        Press(elsewhere, every: 0.25, times: 2);
        offer.On = true;
        Press(elsewhere, every: 0.25, times: 2);
        Press(place, every: 0.25, times: 2);
        Assert.Equal(0, bought);
    }

    /// <summary>He has pressed since before it came up, and his thumb slips a little, onto the button or on it.</summary>
    [Theory, InlineData(0), InlineData(2)]
    public void A_thumb_that_slips_has_not_come_from_elsewhere(int pressesBefore)
    {
        var offer = Priced().Hidden();
        Show(offer);
        Press(place, every: 0.25, times: 3);
        offer.On = true;
        Press(place, every: 0.25, pressesBefore);
        Press(place + new Vector2(60, 0), every: 0.25, times: 8);
        Assert.Equal(0, bought);
    }

    /// <summary>He has opened the page himself and comes to its button too early, and presses on because nothing happens.</summary>
    [Fact]
    public void Whoever_comes_from_another_button_need_not_rest()
    {
        var offer = Priced().Hidden();
        Show(offer, Kit.Button("Open", Hue.Green, "").At(Anchor.Bottom, 0, 250, 200, 100).OnClick(() => offer.On = true));
        Press(elsewhere, every: 0.3);
        Press(place, every: 0.2, times: 2);
        Assert.Equal(0, bought);
        Press(place, every: 0.2);
        Assert.Equal(1, bought);
    }

    [Fact]
    public void Whoever_buys_the_same_thing_again_and_again_is_not_held_up()
    {
        Show(Priced(), Kit.Button("Other", Hue.Green, "9").Spends().At(Anchor.Bottom, 0, 250, 200, 100).OnClick(() => taken++));
        Frames(30);
        Press(place, every: 0.1, times: 10);
        Press(elsewhere, every: 0.1);
        Assert.Equal((10, 1), (bought, taken));
    }

    /// <summary>The price was on the screen first, and then the present covered it.</summary>
    [Theory, InlineData(false, 0.35), InlineData(false, 0.5), InlineData(true, 0.35)]
    public void A_second_press_on_a_present_buys_nothing_below_it(bool byKey, double every)
    {
        var present = Kit.TouchArea("present").Everywhere();
        present.With(Kit.Button("Take", Hue.Green, "Take").Main().At(Anchor.Centre, 0, 0, 200, 100).OnClick(() =>
        {
            taken++;
            present.On = false;
        }));
        Show(Priced(), Priced(Anchor.Bottom, 250), present);
        Frames(60);
        for (int press = 0; press < 6; press++)
        {
            if (!byKey) Press(place, every);
            else
            {
                Input.Feed(Key.Enter, down: true);
                Frames(4);
                Input.Feed(Key.Enter, down: false);
                Frames(17);
            }
        }
        Assert.Equal((1, 0), (taken, bought));
        if (byKey) return;
        Frames(30);
        Press(elsewhere, every: 0.35);
        Assert.Equal(1, bought);
    }
}
