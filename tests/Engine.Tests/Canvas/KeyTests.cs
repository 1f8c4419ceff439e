namespace Engine.Tests.Canvas;

/// <summary>How the interface is used with keys.</summary>
public class KeyTests : Fresh
{
    string pressed = "";

    GameObject Button(string name, float x, float y) => Kit.Button(name, Hue.Green, name).At(Anchor.Centre, x, y, 200, 80).OnClick(() => pressed += name);

    static void Press(Key key)
    {
        Input.Feed(key, true);
        Frames(2);
        Input.Feed(key, false);
        // Longer than a screen needs until everything on it is in place.
        Frames(30);
    }

    static string? Framed => Scene.Root.FindDescendant("KeyFrame")?.Parent!.Name;

    void Show(params GameObject[] buttons)
    {
        var canvas = Kit.Box("canvas").And<Engine.Canvas>().With(buttons);
        Scene.Add(canvas);
        Frames(30);
    }

    [Fact]
    public void Arrows_move_one_frame_and_Enter_and_space_press_what_is_in_it()
    {
        Show(Button("a", 0, 300), Button("b", 0, 0), Button("c", 250, 0), Button("d", 0, -300));
        Press(Key.Enter);
        Assert.Equal(("", "d"), (pressed, Framed));
        Press(Key.Enter);
        foreach (var key in (Key[])[Key.Up, Key.Right, Key.Space, Key.Left, Key.Up, Key.Enter]) Press(key);
        Assert.Equal(("dca", "a"), (pressed, Framed));
        Input.Feed(0, new(5, 5), true);
        Frames(2);
        Assert.Null(Framed);
    }

    /// <summary>In the pause menu the right arrow used to lead from "To the zoo" up to "Ride on", and not to "Photo" beside it.</summary>
    [Fact]
    public void A_wide_button_above_a_small_one_is_not_beside_it()
    {
        Show(Button("wide", 0, 110).Sized(560, 80), Button("left", -170, 0), Button("right", 220, 0).Sized(100, 80));
        Press(Key.Enter);
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Right]) Press(key);
        Assert.Equal("right", Framed);
    }

    /// <summary>From the arrow to the next pen the left key used to lead down to a tab, and not to the arrow to the pen before.</summary>
    [Fact]
    public void Neighbours_in_a_row_lead_to_each_other()
    {
        Show(Button("before", -300, 0).Sized(84, 84), Button("next", 300, 0).Sized(84, 84).Main(), Kit.Box("tabs").At(Anchor.Centre, 0, -120, 600, 80).With(Button("tab", 100, 0).Sized(80, 74)));
        foreach (var key in (Key[])[Key.Up, Key.Left]) Press(key);
        Assert.Equal("before", Framed);
        Press(Key.Right);
        Assert.Equal("next", Framed);
    }

    /// <summary>In the zoo the arrows used to lead to the ships at the window's edge: upwards from a wide note, and downwards from a large pen.</summary>
    [Fact]
    public void Nothing_at_the_edge_comes_between_the_buttons_and_the_world()
    {
        var pen = Kit.Box("pen").At(Anchor.Centre, 0, 100, 260, 100).And<WorldButton>();
        var note = Button("note", -40, -420).Sized(390, 84);
        Show(Kit.TouchArea("world").Everywhere().With(pen), Button("play", 0, -550).Main(), note, Button("edge", -294, -180).Sized(108, 112));
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Up]) Press(key);
        Assert.Equal("pen", Framed);
        note.On = false;
        Press(Key.Down);
        Assert.Equal("play", Framed);
    }

    [Fact]
    public void On_a_board_the_arrows_go_straight()
    {
        Show(Button("before", -200, 80), Button("above", 0, 80), Button("left", -200, 0), Button("corner", 0, 0));
        foreach (var key in (Key[])[Key.Enter, Key.Right, Key.Up]) Press(key);
        Assert.Equal("above", Framed);
    }

    [Fact]
    public void The_frame_goes_on_to_what_a_press_has_brought_up_and_comes_back_from_there()
    {
        var go = Button("go", 0, 150).ComesFirst().Hidden();
        Show(Button("square", 0, 0).OnClick(() => go.On = true), Button("other", 0, -300), go);
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Enter]) Press(key);
        Assert.Equal("go", Framed);
        go.On = false;
        Frames(30);
        Assert.Equal("square", Framed);
    }

    [Fact]
    public void Nobody_spends_by_habit()
    {
        Show(Button("pay", 0, -300).Spends().Main(), Button("no", 0, 300));
        for (int i = 0; i < 3; i++) Press(Key.Enter);
        Assert.DoesNotContain("pay", pressed);
        Press(Key.Down);
        Press(Key.Enter);
        Assert.EndsWith("pay", pressed);
    }

    /// <summary>A second press of Enter used to cancel the search for rivals, and in an offer's window to open the privacy policy.</summary>
    [Fact]
    public void The_frame_never_begins_at_a_no_or_at_the_end_of_something()
    {
        var pay = Button("pay", 0, -300).Spends();
        Show(pay, Button("link", 0, -200).Leaves(), Button("close", 0, 300).SaysNo());
        // This key steers a ride. It also tells the game that the player uses keys.
        Press(Key.D);
        Assert.Null(Framed);
        Press(Key.Enter);
        Assert.Equal(("", "close"), (pressed, Framed));
        pay.Parent!.DestroyNow();

        // After a fall the player is asked for coins. An arrow has to lead to that button, and not to "No, thank you".
        Show(Button("revive", 0, 0).Spends(), Button("thanks", 0, -300).SaysNo());
        Press(Key.Up);
        Assert.Equal("revive", Framed);
        Scene.Root.FindDescendant("revive")!.Parent!.DestroyNow();

        Show(Button("give up", 0, 300).Leaves());
        for (int i = 0; i < 3; i++) Press(Key.Enter);
        Assert.Equal("", pressed);
        foreach (var key in (Key[])[Key.Down, Key.Enter]) Press(key);
        Assert.Equal("give up", pressed);
    }

    [Fact]
    public void The_frame_goes_back_to_what_opened_a_window()
    {
        GameObject window = Kit.Screen("window").Hidden();
        window.With(Button("buy", 0, 100).Main(), Kit.CloseButton().OnClick(() => window.On = false));
        Show(Button("play", 0, -300).Main(), Button("shop", 0, 0).OnClick(() => window.On = true), Button("map", 0, 200), window);
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Enter]) Press(key);
        Assert.Equal("buy", Framed);
        foreach (var key in (Key[])[Key.Up, Key.Enter]) Press(key);
        Assert.Equal("shop", Framed);
    }

    /// <summary>After "Saddle up" the frame used to jump to the arrow that had led to this animal, and not to "Play".</summary>
    [Fact]
    public void The_frame_stays_where_another_button_takes_the_place_of_the_one_that_was_pressed()
    {
        GameObject play = Button("play", 0, -300).Main(), ride = Button("ride", 0, -300).Main().Hidden(), next = Button("next", 250, 0);
        next.OnClick(() => (play.On, ride.On, next.On) = (false, true, false));
        ride.OnClick(() => (play.On, ride.On) = (true, false));
        Show(play, ride, next);
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Enter]) Press(key);
        next.On = true;
        Frames(30);
        Assert.Equal("ride", Framed);
        Press(Key.Enter);
        Assert.Equal("play", Framed);
    }

    /// <summary>After a window that opened by itself or by Escape, the frame used to return to a button that had been pressed minutes ago.</summary>
    [Fact]
    public void Whatever_comes_up_in_between_the_frame_keeps_its_place()
    {
        GameObject window = Kit.Screen("window").Hidden().With(Button("stay", 0, 0).Main());
        Show(Button("play", 0, -300).Main(), Button("tip", 0, 0), Button("shop", 0, 200), window);
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Enter, Key.Up]) Press(key);
        window.On = true;
        Frames(30);
        Assert.Equal("stay", Framed);
        window.On = false;
        Frames(30);
        Assert.Equal("shop", Framed);
    }

    /// <summary>One press of Enter used to take a gift, and the next one to begin a ride.</summary>
    [Fact]
    public void From_a_gift_that_is_taken_the_frame_goes_to_the_next_one()
    {
        GameObject Gift(float y) => Kit.Button("gift", Hue.Green, "").At(Anchor.Centre, 250, y, 100, 80);
        GameObject first = Gift(100), second = Gift(-50);
        foreach (var gift in (GameObject[])[first, second]) gift.OnClick(() => gift.On = false);
        Show(Button("ride", 0, -300).Main(), Button("rules", 250, -200), first, second);
        foreach (var key in (Key[])[Key.Up, Key.Right, Key.Up, Key.Up, Key.Up, Key.Enter, Key.Enter, Key.Enter]) Press(key);
        Assert.Equal((false, false, "ride", ""), (first.On, second.On, Framed, pressed));
    }

    /// <summary>A player who fell while he steered to the left used to find the frame at the left end of the results.</summary>
    [Fact]
    public void An_arrow_that_is_still_held_from_a_ride_moves_nothing()
    {
        bool rides = true;
        UIEvents.HearWhile(() => !rides);
        Show(Button("again", 0, -300).Main(), Button("share", -300, 0));
        Input.Feed(Key.Left, true);
        Frames(30);
        rides = false;
        Frames(60);
        Assert.Equal("again", Framed);
    }

    [Fact]
    public void A_line_is_written_by_keys_alone()
    {
        GameObject text = Kit.Text("Text", "", Theme.Number),
            line = Kit.Panel("line", Look.Glass).At(Anchor.Centre, 0, 0, 300, 80).And<TextField>(f => f.Label = text.Get<Text>()!).With(text);
        Show(Button("ok", 0, -200).Main(), line);
        foreach (var (key, typed) in ((Key, string)[])[(Key.Up, ""), (Key.Up, ""), (Key.Space, " "), (Key.D, "Di"), (Key.Enter, "")])
        {
            foreach (char letter in typed) Input.Feed(letter);
            Press(key);
        }
        Assert.Equal(("Di", "ok", ""), (line.Get<TextField>()!.Value, Framed, pressed));
    }

    [Fact]
    public void A_name_is_written_anew_over_the_old_one()
    {
        var line = Kit.Field("name", value: "Hanna").At(Anchor.Centre, 0, 0, 300, 80);
        Show(line);
        foreach (var key in (Key[])[Key.Up, Key.Enter]) Press(key);
        Input.Feed(Key.Control, true);
        foreach (var key in (Key[])[Key.A, Key.C]) Press(key);
        Input.Feed(Key.Control, false);
        Input.Feed('J');
        Frames(2);
        Assert.Equal(("J", "Hanna"), (line.Get<TextField>()!.Value, Application.Clipboard));
    }

    /// <summary>A page may close while a name is written on it. Then no key did anything any more until the mouse was used.</summary>
    [Fact]
    public void A_field_that_is_hidden_gives_back_the_keys()
    {
        var line = Kit.Field("name").At(Anchor.Centre, 0, 0, 300, 80);
        Show(Button("ok", 0, -200).Main(), line);
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Enter]) Press(key);
        Assert.Equal(line, UIEvents.Selected);
        line.On = false;
        foreach (var key in (Key[])[Key.Up, Key.Enter]) Press(key);
        Assert.Equal("ok", pressed);
    }

    /// <summary>The field keeps 40 letters of a whole book, and an emoji whole or not at all.</summary>
    [Theory, InlineData(400_000, 40), InlineData(39, 39), InlineData(38, 40)]
    public void Whatever_is_pasted_fits(int letters, int kept)
    {
        var line = Kit.Field("name").At(Anchor.Centre, 0, 0, 300, 80);
        Show(line);
        foreach (var key in (Key[])[Key.Up, Key.Enter]) Press(key);
        Application.Clipboard = new string('a', letters) + "🦓";
        Input.Feed(Key.Control, true);
        Press(Key.V);
        Input.Feed(Key.Control, false);
        Assert.Equal(Application.Clipboard[..kept], line.Get<TextField>()!.Value);
        line.Get<TextField>()!.Value = Application.Clipboard;
        Assert.Equal(Application.Clipboard[..kept], line.Get<TextField>()!.Value);
    }

    /// <summary>A player who had found a clan by its name used to found another one with the next press of Enter.</summary>
    [Fact]
    public void Whoever_is_looked_for_by_name_is_framed_when_he_is_found()
    {
        GameObject text = Kit.Text("Text", "", Theme.Number), found = Button("found", 0, -100).ComesFirst().Hidden();
        var line = Kit.Panel("line", Look.Glass).At(Anchor.Centre, 0, 0, 300, 80).And<TextField>(f => f.Label = text.Get<Text>()!).With(text);
        line.Get<TextField>()!.Finished.Add(found, static (row, _) => row.On = true);
        Show(Button("ok", 0, -200).Main(), line, found);
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Enter, Key.Enter]) Press(key);
        Assert.Equal("found", Framed);
    }

    /// <summary>In the menu the frame used to begin at the gift code, and in a clan at its last member.</summary>
    [Fact]
    public void A_list_without_a_main_button_begins_at_its_first()
    {
        Show(
            Kit.Grid("tiles", 1, 100, 20).At(Anchor.Centre, 0, 0, 300, 400).With(Button("one", 0, 200), Button("two", 0, 0), Button("three", 0, -200)),
            Button("other", 0, 400));
        Press(Key.Up);
        Assert.Equal("one", Framed);
    }

    /// <summary>From the clan's second tab an arrow used to lead to the third one, and from there to the button to leave the clan.</summary>
    [Fact]
    public void From_a_tab_the_frame_goes_on_to_what_its_page_holds()
    {
        GameObject race = Button("race", 300, 0).Hidden(), tab = Kit.Tab("goals", "").At(Anchor.Centre, 0, 200, 100, 60);
        var unselected = tab.Find("Unselected")!;
        unselected.OnClick(() => (race.On, unselected.On) = (true, false));
        Show(Button("leave", 0, -300), tab, Kit.Tab("rank", "").At(Anchor.Centre, 120, 200, 100, 60), race);
        foreach (var key in (Key[])[Key.Up, Key.Up, Key.Enter]) Press(key);
        Assert.Equal("race", Framed);
    }

    /// <summary>On a page with goods each press of Enter used to turn to another page.</summary>
    [Fact]
    public void Where_all_costs_something_an_arrow_leads_to_the_first_of_it()
    {
        Show(
            Kit.Tab("hats", "").At(Anchor.Centre, 0, 300, 100, 60),
            Kit.Column("goods").At(Anchor.Centre, 0, 0, 300, 400).With(Button("first", 0, 0).Spends(), Button("second", 0, 0).Spends()),
            Button("close", 300, 300).SaysNo());
        // Tells the game that the player uses keys.
        Press(Key.D);
        Frames(60);
        Assert.Null(Framed);
        Press(Key.Down);
        Assert.Equal("first", Framed);
    }

    /// <summary>Only the upper edge of a clan's last members used to be in view, with the frame round it.</summary>
    [Fact]
    public void A_list_moves_so_that_what_is_framed_is_whole()
    {
        var list = Kit.List("rows").At(Anchor.Centre, 0, 0, 400, 400);
        for (int i = 0; i < 9; i++) list.Rows.With(Kit.Button($"{i}", Hue.Green, "").Sized(0, 150));
        Show(list);
        Press(Key.Down);
        Span<Vector3> corners = stackalloc Vector3[4];
        for (int i = 1; i < 9; i++)
        {
            Press(Key.Down);
            Frames(60);
            Assert.Equal($"{i}", Framed);
            var row = Scene.Root.FindDescendant($"{i}")!;
            row.Rect.Corners(corners);
            var seen = list.Get<ScrollView>()!.Viewport;
            Assert.InRange(seen.Object.ToLocal(corners[0]).Y, seen.Rect.Y - 4, seen.Rect.Y + 251);
        }
    }

    [Fact]
    public void A_list_can_be_moved_by_keys_while_it_swings_past_its_end()
    {
        var list = Kit.List("rows").At(Anchor.Centre, 0, 0, 400, 400);
        for (int i = 0; i < 4; i++) list.Rows.With(Kit.Button($"{i}", Hue.Green, "").Sized(0, 150));
        Show(list);
        var view = list.Get<ScrollView>()!;
        foreach (var (past, row, rests) in ((float, string, float)[])[(-0.1f, "3", 0), (1.1f, "0", 1)])
        {
            view.VerticalPosition = past;
            view.Reveal(Scene.Root.FindDescendant(row)!);
            Frames(60);
            Assert.Equal(rests, view.VerticalPosition, 0.01f);
        }
    }

    /// <summary>
    /// The up arrow used to lead from "OK" to the button that closes the window, so the player never saw more than the first lines of the rules.
    /// </summary>
    [Fact]
    public void A_list_that_is_only_read_moves_before_the_frame_leaves()
    {
        var list = Kit.List("rules").At(Anchor.Centre, 0, 0, 400, 400);
        list.Rows.With(Kit.Panel("text", Look.Card).Sized(0, 900));
        Show(Button("ok", 0, -300).Main(), list, Button("close", 250, 400).SaysNo());
        var view = list.Get<ScrollView>()!;
        view.VerticalPosition = 0;
        foreach (var key in (Key[])[Key.Up, Key.Up]) Press(key);
        Assert.True(view.VerticalPosition > 0.05f);
        Assert.Equal("ok", Framed);
        view.VerticalPosition = 1;
        Press(Key.Up);
        Assert.Equal("close", Framed);
    }

    /// <summary>Results appear one after another, with "Ride again" last. Enter used to lead home, because that button had been there first.</summary>
    [Theory]
    [InlineData(false, "main"), InlineData(true, "home")]
    public void A_main_button_that_comes_later_is_chosen_unless_the_player_has_picked_another(bool picks, string expected)
    {
        var main = Button("main", 0, 100).Main().Hidden();
        Show(Button("home", 0, -300), Button("share", 0, 300), main);
        Press(Key.Enter);
        Assert.Equal("home", Framed);
        if (picks)
        {
            Press(Key.Up);
            Press(Key.Down);
        }
        main.On = true;
        Frames(30);
        Press(Key.Enter);
        Assert.Equal(expected, pressed);
    }

    /// <summary>
    /// After the slider's first step "Go on" can be pressed. The second step used to move the frame there, and Enter then confirmed an age of one
    /// year.
    /// </summary>
    [Fact]
    public void Arrows_go_on_moving_a_slider_whatever_wakes_beside_it()
    {
        var slider = Kit.Slider("age", 0, 0, 99).At(Anchor.Centre, 0, 0, 400, 64).Set<Slider>(static s => s.WholeNumbers = true);
        var go = Button("go", 0, -300).Main();
        go.Get<Button>()!.Interactable = false;
        slider.Get<Slider>()!.Changed.Add(_ => go.Get<Button>()!.Interactable = true);
        Show(slider, go, Button("later", 0, -400).SaysNo());
        foreach (var key in (Key[])[Key.Right, Key.Right, Key.Right, Key.Right, Key.Enter]) Press(key);
        Assert.Equal(("age", 3, ""), (Framed, slider.Get<Slider>()!.Value, pressed));
        foreach (var key in (Key[])[Key.Down, Key.Enter]) Press(key);
        Assert.Equal("go", pressed);
    }

    [Fact]
    public void What_is_covered_is_out_of_reach()
    {
        Show(Button("below", 0, 0), Kit.Screen("veil").With(Button("above", 0, 300).Main()));
        foreach (var key in (Key[])[Key.Enter, Key.Down, Key.Enter]) Press(key);
        Assert.Equal("aboveabove", pressed);
    }

    [Fact]
    public void A_frame_that_stays_costs_no_memory()
    {
        Show(Button("a", 0, 0), Button("b", 0, 200));
        Press(Key.Up);
        Frames(60);
        Assert.Equal(0, Garbage(static () => Frames(60)));
    }
}
