using static Trovano.TutorialController.eTutorialStage;

namespace RandomHand;

/// <summary>
/// Somebody who wants to ride, with a finger or with keys alone. He presses the button that leads on, tires of one that does nothing,
/// does what the lesson says, and knows no more than he sees.
/// </summary>
sealed class OrdinaryPlayer(Hand hand, bool byKeys)
{
    const float Tap = 0.08f, Hold = 1.5f, Look = 0.5f, Boredom = 0.6f, Forgetting = 0.03f;

    /// <summary>After so many moves towards a button he believes that the keys do not lead there.</summary>
    const int MostMoves = 10;

    static readonly Wishes wishes = Content.Read<Wishes>("Bot/wishes");
    static readonly Errand[] errands = Errand.All();

    /// <summary>Whatever leads to a ride: a race, for which he has to wait, the chosen world, or another ship while this one rests.</summary>
    static readonly Wish[] toTheSaddle =
        [new("PVPMatchingUI/Close", 0), new("PVPMainUI/StartButton", 20), new("PlayWorld", 20), new("GoRegular", 20), new("Ships", 13)];

    readonly Dictionary<string, float> appetite = [];
    readonly Dice dice = new(5);
    readonly List<string> did = [];
    GameObject? goal;
    int moves, rides, waited;

    public string LastDid => string.Join(", ", did.TakeLast(14));

    static bool IsInTheSaddle => Player.Existing is { IsUnderWay: true, steed.Alive: true };
    static bool IsOver => !IsInTheSaddle && (GM.Existing?.gameState == GameState.Zoo || UIController.Existing?.uiAnim?.State().Name == "UI_gameOver");

    /// <summary>Rides once. Returns the seconds until that ride had ended, or null if it took too long.</summary>
    public double? Ride(double atMost)
    {
        // A ride that ends within a second may be bad luck. The time of riding does not count as waiting.
        const double aRealOne = 1, longestOne = 180;
        double from = Time.Real, ridden = 0;
        while (Time.Real < from + atMost + Math.Min(ridden, longestOne) && !Loop.HasQuit)
        {
            if (ridden > aRealOne && IsOver) return Time.Real - from;
            if (Bot.IsRiding)
            {
                double mounted = Time.Real;
                bool sits = IsInTheSaddle;
                HoldOnAndLetGo();
                if (sits) ridden += Time.Real - mounted;
            }
            else
            {
                if (byKeys) PressKeys();
                else Touch();
                hand.Frames(hand.FramesIn(Look));
            }
        }
        return null;
    }

    /// <summary>Holding on and letting go at random moments soon ends a ride.</summary>
    void HoldOnAndLetGo()
    {
        const float pixels = 4, flick = 60;
        bool turns = rides++ % 3 == 1;
        if (!TutorialController.Instance.IsComplete)
        {
            if (byKeys) DoWhatTheLessonSays();
            else hand.Ride(hand.FramesIn(Hold));
            return;
        }
        if (byKeys)
        {
            Input.Feed(Key.Space, true);
            Input.Feed(Key.Right, turns);
            hand.Frames(hand.FramesIn(Hold));
            Input.Feed(Key.Right, false);
            Input.Feed(Key.Space, false);
        }
        else
        {
            var at = new Vector2(Screen.Width / 2, Screen.Height * 0.3f);
            hand.Hold(0, at, new(turns ? pixels : 0, 0), hand.FramesIn(Hold));
            // In case he has chosen to jump by flicks.
            hand.Hold(0, at, new(0, flick), 4);
        }
        hand.Frames(hand.FramesIn(0.3));
    }

    /// <summary>"Hold on!", "Let go!", "Steer!" To let go he has to hold on first.</summary>
    void DoWhatTheLessonSays()
    {
        int frames = hand.FramesIn(Hold);
        for (int frame = 0; frame < frames && Bot.IsRiding; frame++)
        {
            var rider = Player.Instance;
            var stage = TutorialController.Instance.TutorialStage;
            bool letsGo = rider.state == PlayerState.riding
                ? stage is STEP_PERSON_JUMP or STEP_JUMP_HORSE
                : rider.state == PlayerState.flying && rider.landingRange?.targetedAnimal is null;
            Input.Feed(Key.Space, !letsGo || frame == 0 && rider.state == PlayerState.riding);
            Input.Feed(Key.Right, !letsGo && stage is STEP_STEER_HORSE or STEP_DRAG_CONTROLS);
            hand.Frames(1);
        }
        Input.Feed(Key.Right, false);
        if (!Bot.IsRiding) Input.Feed(Key.Space, false);
    }

    /// <summary>The button that he would like to press most.</summary>
    GameObject? Choose(Dictionary<GameObject, Vector2> buttons)
    {
        const float whenNothingElse = 0.001f;
        var errand = errands.First(static errand => errand is Ride || Keeper.IsOnDuty && errand.IsLed && errand.IsDue);
        foreach (string name in appetite.Keys.ToArray()) appetite[name] = MathF.Min(1, appetite[name] + Forgetting);
        return buttons.Keys
            .MaxBy(button => MathF.Max(Liking(button, errand), whenNothingElse) * appetite.GetValueOrDefault(button.Name, 1) * dice.Range(0.85f, 1.15f));
    }

    static float Liking(GameObject button, Errand errand) =>
        errand.IsLed ? wishes.For(button, errand) : Array.Find(toTheSaddle, wish => wish.Fits(button))?.Liking ?? wishes.For(button, errand);

    void Tire(GameObject button)
    {
        did.Add(Hand.NameOf(button));
        appetite[button.Name] = appetite.GetValueOrDefault(button.Name, 1) * Boredom;
    }

    /// <summary>While the game looks for rivals, the only button would break that off.</summary>
    bool Waits(Dictionary<GameObject, Vector2> buttons)
    {
        const int most = 40;
        if (buttons.Count == 0 || waited > most || !buttons.Keys.All(static button => Array.Exists(toTheSaddle, wish => wish.Liking == 0 && wish.Fits(button))))
            return false;
        waited++;
        did.Add("waits");
        return true;
    }

    void Touch()
    {
        var buttons = Hand.Look();
        if (Waits(buttons)) return;
        if (Choose(buttons) is { } best)
        {
            Tire(best);
            hand.Hold(0, buttons[best], default, hand.FramesIn(Tap));
            WriteName();
            return;
        }
        did.Add("anywhere");
        var pointedAt = Scene.First<KeyPlace>()?.At ?? new(dice.Range(0.15f, 0.85f), dice.Range(0.3f, 0.75f));
        hand.Hold(0, pointedAt * new Vector2(Screen.Width, Screen.Height), default, hand.FramesIn(Look));
    }

    /// <summary>Moves the frame to the button that he wants by arrow keys, and presses Enter.</summary>
    void PressKeys()
    {
        if (PublisherLink.Publisher.Windows.Top is Publisher.AgeWindow) foreach (char digit in "30") Input.Feed(digit);
        WriteName();
        // In a text field the arrows move the cursor.
        if (UIEvents.Selected?.Get<TextField>() is not null)
        {
            Press(Key.Enter, Tap);
            return;
        }
        var buttons = Hand.Look();
        if (Waits(buttons)) return;
        if (goal is not { Alive: true } || !buttons.ContainsKey(goal) || moves >= MostMoves)
        {
            if (goal is not null && moves >= MostMoves) Tire(goal);
            (goal, moves) = (Choose(buttons), 0);
        }
        if (goal is null)
        {
            Press(Key.Enter, Look);
            return;
        }
        var framed = buttons.Keys.FirstOrDefault(static button => button.Find("KeyFrame") is { Shown: true });
        if (framed == goal)
        {
            Tire(goal);
            goal = null;
            Press(Key.Enter, Tap);
        }
        else if (goal.Name is "Close" or "Back")
        {
            Tire(goal);
            goal = null;
            Press(Key.Escape, Tap);
        }
        else
        {
            moves++;
            var way = framed is null ? new(0, -1) : buttons[goal] - buttons[framed];
            // Sometimes he goes the other way first, to get around lists and sliders.
            bool across = MathF.Abs(way.X) > MathF.Abs(way.Y) != (dice.Range(0, 4) == 0);
            Press(across ? way.X > 0 ? Key.Right : Key.Left : way.Y > 0 ? Key.Up : Key.Down, Tap);
        }
    }

    void Press(Key key, float seconds)
    {
        did.Add($"{key}");
        hand.Press(key, hand.FramesIn(seconds));
    }

    static void WriteName()
    {
        if (UIEvents.Selected?.Get<TextField>() is { Value.Length: < 4 }) foreach (char letter in "Tin Riders") Input.Feed(letter);
    }
}
