namespace RandomHand;

/// <summary>Presses anything in any order, as a small child would. The seed and the screen decide what comes next.</summary>
sealed class Whims(int seed, Hand hand)
{
    static readonly string[]
        services = ["good", "good", "slow", "very slow", "gone", "no films"],
        // These end the game, or send a child home.
        leaving = ["Refuse", "Exit"],
        leadingOn = ["/Play", "/Retry", "/RideOn", "/StartGame", "/Years"];

    readonly Random dice = new(seed);
    Key? held;

    /// <summary>How many deeds still follow at once after a press that leads on. Faults hide where two things happen in the same moment.</summary>
    int between;

    public Deed Next()
    {
        if (between > 0)
        {
            between--;
            return GetInBetween();
        }
        int luck = dice.Next(100);
        if (held is { } key && dice.Next(6) == 0)
        {
            held = null;
            return new(DeedKind.LetKeyGo, $"{key}");
        }
        if (luck < 4 && Bot.IsRiding) return new(DeedKind.Ride, Frames: For(1, 40));
        if (luck < 10 && ShortCuts.Places is { Length: > 0 } places) return new(DeedKind.Go, Any(places));
        return luck switch
        {
            < 52 => TapSomething(),
            < 62 => new(DeedKind.Touch, Frames: For(0.03, 1.2), At: Anywhere, By: new(dice.Next(-12, 13), dice.Next(-12, 13))),
            < 72 => new(DeedKind.Key, $"{AnyKey}", For(0.02, 0.13)),
            < 75 => new(DeedKind.HoldKey, $"{held = AnyKey}", For(0.02, 0.2)),
            < 77 => new(DeedKind.LookAway, Seconds: dice.Next(3) == 0 ? dice.Next(60, 20_000) : 1f / 60),
            < 78 => new(DeedKind.SecondFinger, Frames: 3, At: Anywhere),
            < 79 => new(DeedKind.Wheel, At: new(0, dice.Next(-3, 4))),
            < 80 => new(DeedKind.Hitch, Seconds: dice.Next(4) switch
            {
                0 => dice.Next(60, 9000),
                1 => MathF.Max(1, UntilMidnight - dice.Next(1, 9)),
                _ => dice.Next(1, 20) / 5f
            }),
            < 81 => new(DeedKind.Serve, Any(services)),
            _ => new(DeedKind.Wait, Frames: For(0.02, dice.Next(6) == 0 ? 5 : 0.5)),
        };
    }

    Deed TapSomething()
    {
        string[] buttons = [.. Hand.Look().Keys.Select(Hand.NameOf).Where(name => !leaving.Any(name.Contains)).Order(StringComparer.Ordinal)];
        if (buttons.Length == 0) return new(DeedKind.Touch, Frames: For(0.03, 1), At: Anywhere, By: new(dice.Next(-6, 7), 0));
        string button = Any(buttons);
        // Otherwise the search for rivals would always be broken off.
        if (button.Contains("Matching") && dice.Next(4) > 0) return new(DeedKind.Wait, Frames: hand.FramesIn(1));
        // Most buttons lead nowhere new, so those that do are pressed more often.
        if (dice.Next(3) == 0 && Array.Find(buttons, static name => leadingOn.Any(name.EndsWith)) is { } on) (button, between) = (on, dice.Next(4));
        return new(DeedKind.Tap, button, For(0.02, 0.12));
    }

    Deed GetInBetween() => dice.Next(7) switch
    {
        < 2 => new(DeedKind.Key, $"{Key.Escape}", For(0.02, 0.1)),
        2 => new(DeedKind.Key, $"{Key.Enter}", For(0.02, 0.1)),
        3 => new(DeedKind.LookAway, Seconds: 1f / 60),
        4 => new(DeedKind.Hitch, Seconds: dice.Next(1, 8) / 5f),
        _ => new(DeedKind.Wait, Frames: For(0.02, 0.6)),
    };

    /// <summary>One such wait brings midnight into the middle of whatever is going on.</summary>
    static float UntilMidnight => (float)(TimeSpan.FromDays(1) - Time.Calendar.TimeOfDay).TotalSeconds;

    Vector2 Anywhere => new(dice.Next(Screen.Width), dice.Next(Screen.Height));
    Key AnyKey => dice.Next(3) == 0 ? Key.Escape : Any(Enum.GetValues<Key>());

    T Any<T>(T[] all) => all[dice.Next(all.Length)];
    int For(double least, double most) => hand.FramesIn(least + dice.NextDouble() * (most - least));
}
