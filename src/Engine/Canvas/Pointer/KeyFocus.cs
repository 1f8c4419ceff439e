namespace Engine;

/// <summary>
/// Lets the player use the interface with keys. A frame shows the control that Enter and the space bar press, and the arrows move it. It
/// appears with the first key and goes when the mouse or a finger presses something. It never begins at a button that spends or gives
/// something up: the player has to move it there.
/// </summary>
static partial class KeyFocus
{
    /// <summary>Seconds for which a new screen ignores keys: a player who is still hammering on them has not read it yet.</summary>
    const double SettleSeconds = 0.35;

    const double FirstRepeat = 0.35, NextRepeat = 0.09, LookSeconds = 0.1, OpenSeconds = 0.8;

    /// <summary>How much more distance to the side counts than distance in the arrow's direction, when the next control is chosen.</summary>
    const float Aside = 3;

    const float Askew = 0.1f;

    sealed class State
    {
        public Selectable? Chosen;

        /// <summary>
        /// The control that the player has moved to or pressed. While there is none, the frame goes to a main button as soon as one comes up.
        /// </summary>
        public Selectable? Picked;

        public readonly KeyTrail Trail = new();
        public readonly QuickPresses Quick = new();

        /// <summary>The control that would get the frame only because there is no better one, and since when that has been so.</summary>
        public Selectable? Alone;
        public double AloneSince;

        /// <summary>
        /// The screen's first control before the last press. If another one comes up soon afterwards, the press has brought it, and the frame
        /// goes there.
        /// </summary>
        public Selectable? FirstBefore;
        public double PressedAt = double.MinValue;

        /// <summary>
        /// Whether the player has finished a line of text instead of pressing a button. Then what he searched for gets the frame, even before
        /// the main button.
        /// </summary>
        public bool HasWritten;

        /// <summary>The list that the arrows have scrolled. The control that was framed in it may be out of sight now.</summary>
        public ScrollView? Pushed;

        public GameObject? Frame;
        public double ReadyAt, RepeatAt, LookAt;

        /// <summary>
        /// The arrow key that moves the frame on while it is held. A key that was held before the screen came up does not: the player was
        /// steering with it.
        /// </summary>
        public Key? Running;

        /// <summary>On a screen without any button the key acts as a finger in its middle, until it is let go.</summary>
        public bool IsFinger;
    }

    static readonly PerGame<State> state = new(static () => new());

    static readonly (Key Key, Vector2 Way)[] arrows =
        [(Key.Left, -Vector2.UnitX), (Key.Right, Vector2.UnitX), (Key.Up, Vector2.UnitY), (Key.Down, -Vector2.UnitY)];

    /// <summary>Whether a key currently acts as a finger on the screen.</summary>
    public static bool IsFinger => state.Value.IsFinger;

    static readonly List<GameObject> under = [];

    static bool Held => Input.KeyHeld(Key.Enter) || Input.KeyHeld(Key.Space);

    /// <param name="takesTouches">False while the interface is switched off, a text is being written or a finger is down.</param>
    public static void Advance(PointerChain chain, bool takesTouches)
    {
        var now = state.Value;
        bool presses = Input.KeyDown(Key.Enter) || Input.KeyDown(Key.Space), isReady = takesTouches && Time.Real >= now.ReadyAt;
        if (presses && !UIEvents.On && !takesTouches) now.Quick.Steer();
        else if (presses && (now.IsFinger || !isReady)) now.Quick.Add();
        if (now.IsFinger)
        {
            if (!Held) Input.OfKeys.Report(Middle, now.IsFinger = false);
            return;
        }
        // The interface is off, so the player is riding. What comes up afterwards has nothing to do with the screens before the ride.
        if (!UIEvents.On) Forget();
        if (!takesTouches)
        {
            (now.ReadyAt, now.Running) = (Time.Real + SettleSeconds, null);
            if (UIEvents.Selected?.Get<TextField>() is not null) (now.FirstBefore, now.PressedAt, now.HasWritten) = (null, Time.Real, true);
            Frame(now, null);
            return;
        }
        var way = Way(now);
        if (way != Vector2.Zero) now.Quick.GoElsewhere();
        if (presses && isReady) Press(now, chain);
        else if (way != Vector2.Zero) Move(now, chain, way);
        else if (Input.ByKeys && (Time.Real >= now.LookAt || now.Chosen is not { Alive: true, Object.Shown: true }))
            Frame(now, Reached(now) is { } reached && MayBegin(now, reached) ? reached.Control : null);
        if (!Input.ByKeys) Frame(now, null);
    }

    /// <summary>Lets the keys begin anew, and not at what the player has pressed before.</summary>
    public static void Forget()
    {
        state.Value.Trail.Clear();
        state.Value.Picked = null;
    }

    static Vector2 Middle => (Scene.First<KeyPlace>()?.At ?? new(0.5f)) * new Vector2(Screen.Width, Screen.Height);

    static Vector2 Way(State now)
    {
        foreach (var (key, way) in arrows)
        {
            bool first = Input.KeyDown(key);
            if (!first && (now.Running != key || !Input.KeyHeld(key) || Time.Real < now.RepeatAt)) continue;
            (now.Running, now.RepeatAt) = (key, Time.Real + (first ? FirstRepeat : NextRepeat));
            return way;
        }
        return Vector2.Zero;
    }

    /// <summary>
    /// The control that a key would press: the one that the player has picked if that is still possible, else where the screen begins. A
    /// control that fills the window counts only until buttons come up on it.
    /// </summary>
    static Pressable? Reached(State now)
    {
        now.LookAt = Time.Real + LookSeconds;
        var all = Pressables.Find();
        var main = MainOf(all);
        if (Time.Real < now.PressedAt + OpenSeconds && (main is null || now.HasWritten) && BeginsOf(all) is { } brought && brought.Control != now.FirstBefore)
        {
            now.PressedAt = double.MinValue;
            if (now.Picked is not null) now.Trail.Leave();
            return Stand(now, brought, all);
        }
        if (now.Picked is not null)
            foreach (var one in all)
                if (one.Control == now.Picked && !one.FillsTheWindow) return Stand(now, one, all);
        if (now.Picked is not null && now.Trail.InItsPlace(all) is { } instead) return Stand(now, instead, all);
        if (now.Picked is not null && now.Trail.HasTurned(all)) now.Picked = null;
        if (now.Trail.Back(all, main) is { } back) return Stand(now, back, all);
        if (now.Picked is null) return First(now.Trail.OnThePage(all));
        if (now.Trail.IsStillOnItsPage(all, main))
        {
            // The arrows have scrolled a map, and its next island is not in sight yet.
            if (now is { Pushed.Alive: true, Picked: { Alive: true, Object.Shown: true } })
                return now.Trail.NearestIn(now.Pushed, all) is { } near ? Stand(now, near, all) : null;
            if (now.Trail.NextOfItsKind(all) is { } next) return Stand(now, next, all);
            // The player may have taken one gift after another. The next press must not start a ride, so the keys rest for a moment.
            now.ReadyAt = Time.Real + OpenSeconds;
        }
        now.Trail.Leave();
        now.Picked = null;
        return First(all);
    }

    static Pressable Stand(State now, in Pressable one, List<Pressable> all)
    {
        now.Picked = one.Control;
        if (one.Control.Object.GetInParents<ScrollView>() != now.Pushed) now.Pushed = null;
        now.Trail.Stand(one, all, MainOf(all));
        return one;
    }

    static void Press(State now, PointerChain chain)
    {
        var chosen = Reached(now);
        now.Quick.Add(default, chosen?.Control.Object);
        if (chosen is not { } one)
        {
            // The screen has no buttons, as when it says "touch to go on": the key touches it in the middle.
            if (Pressables.Find().Count == 0) Input.OfKeys.Report(Middle, now.IsFinger = true);
            return;
        }
        // A main button with its white rim, or a whole screen, needs no frame to show what will be pressed. Any other control is framed first.
        bool isSeen = one.Control == now.Chosen || one.FillsTheWindow || IsMain(one) && MeaningOf(one) != ByKeys.Spends;
        if (!isSeen)
        {
            Frame(now, one.Control);
            return;
        }
        if (one.Control is Slider) return;
        var all = Pressables.Find();
        // After writing a line the player goes on to the main button. After any other press the frame stays.
        if (one.Control == now.Chosen && (one.Control is not TextField || MainOf(all) is null)) Stand(now, one, all);
        else now.Picked = null;
        (now.FirstBefore, now.PressedAt, now.HasWritten) = (BeginsOf(all)?.Control, Time.Real, false);
        chain.Press(one.At, now.Quick);
        chain.Release(one.At, cancelled: false);
        // The key that has opened a text field must not also write in it or close it.
        Input.Take(Key.Enter);
        Input.Take(Key.Space);
        now.LookAt = 0;
    }

    static void Move(State now, PointerChain chain, Vector2 way)
    {
        bool wasShown = now.Frame.Alive;
        var from = Reached(now);
        int notch = way.Y > 0 || way.X < 0 ? 1 : -1;
        if (from is null && now.Pushed.Alive && now.Pushed.CanMove(way))
        {
            now.Pushed.OnWheel(notch);
            return;
        }
        if (from is not { } one || !wasShown)
        {
            // The first arrow only shows the frame. It may show a button that spends or leaves too, because the player is looking for it, but
            // rather not the "no".
            if (from is { } begin && MeaningOf(begin) == ByKeys.Freely) Frame(now, begin.Control);
            else if (First(now.Trail.OnThePage(Pressables.Find()), looksForAll: true) is { } found)
            {
                if (MeaningOf(found) is ByKeys.SaysNo or ByKeys.Turns) Frame(now, found.Control);
                else Pick(now, found);
            }
            return;
        }
        if (way.X != 0 && one.Control.StepsAside(right: way.X > 0))
        {
            // The change may have switched on the main button. The next arrow is still meant for this control.
            Stand(now, one, Pressables.Find());
            return;
        }
        // An arrow first goes through the whole list and only then to what stands beside it.
        var all = Pressables.Find();
        var list = one.Control.Object.GetInParents<ScrollView>() ?? OnlyToRead();
        if ((list is null ? null : Next(all, one, way, list)) is { } inList) Pick(now, inList);
        else if (list?.CanMove(way) == true) (now.Pushed = list).OnWheel(notch);
        else if (Next(all, one, way, null) is { } other) Pick(now, other);
        // An arrow to the side leads from a list to the main button.
        else if (way.X != 0 && list is not null && all.Find(static one => IsMain(one)) is { Control: { } to } main && to != one.Control) Pick(now, main);
        else if (Beside(way) is { } readable) readable.OnWheel(notch);
        else chain.Wheel(Middle, notch);
    }

    /// <summary>A list in the middle of the window in which nothing can be pressed. The arrows scroll it before they lead past it.</summary>
    static ScrollView? OnlyToRead()
    {
        var list = ListAt(Middle);
        return list is null || Pressables.Find().Exists(one => one.Control.Object.GetInParents<ScrollView>() == list) ? null : list;
    }

    /// <summary>A text to scroll on the left or right side of a wide window.</summary>
    static ScrollView? Beside(Vector2 way)
    {
        foreach (float side in (ReadOnlySpan<float>)[0.25f, 0.75f])
            if (ListAt(new(side * Screen.Width, Middle.Y)) is { } list && list.CanMove(way)) return list;
        return null;
    }

    static ScrollView? ListAt(Vector2 place)
    {
        under.Clear();
        HitTest.All(place, under);
        return under.Count > 0 ? under[0].GetInParents<ScrollView>() : null;
    }

    static void Pick(State now, in Pressable one)
    {
        Stand(now, one, Pressables.Find());
        Frame(now, one.Control);
    }

    /// <param name="within">If given, only controls in this list count.</param>
    internal static Pressable? Next(List<Pressable> all, in Pressable from, Vector2 way, ScrollView? within)
    {
        Pressable? best = null, straight = null;
        float least = float.MaxValue, leastStraight = float.MaxValue;
        foreach (var one in all)
        {
            if (one.Control == from.Control || one.FillsTheWindow || within is not null && one.Control.Object.GetInParents<ScrollView>() != within) continue;
            var by = one.Box.Centre - from.Box.Centre;
            float along = Vector2.Dot(by, way);
            if (along <= 1) continue;
            // Controls must be apart in the arrow's direction. Those that overlap in it lie above or below, not beside each other.
            var apart = Vector2.Abs(by) - (one.Box.Size + from.Box.Size) / 2;
            var (ahead, aside) = way.X != 0 ? (apart.X, MathF.Max(0, apart.Y)) : (apart.Y, MathF.Max(0, apart.X));
            if (aside > 0 && ahead < 0) continue;
            // Squares of a chessboard touch, so the distance of their edges would make the square after the next as near as a diagonal one.
            float distance = along + Aside * aside + Askew * (by - along * way).Length();
            if (distance < least) (best, least) = (one, distance);
            if (aside == 0 && distance < leastStraight) (straight, leastStraight) = (one, distance);
        }
        // Neighbours in a row, like the arrows beside a pen, lead to each other whatever lies above or below their gap.
        return straight is { } to && (way.Y != 0 ? LeadsPastTheEdges(from, to) : to.Control.Object.Parent == from.Control.Object.Parent) ? to : best;
    }

    /// <summary>
    /// What lies in the world is far from all buttons, so those at the window's edge would be nearer. They come neither before it nor before the
    /// way back to the main button.
    /// </summary>
    static bool LeadsPastTheEdges(in Pressable from, in Pressable to) =>
        to.Control is WorldButton || from.Control is WorldButton && IsMain(to);

    static void Frame(State now, Selectable? control)
    {
        if (control == now.Chosen && now.Frame.Alive == control is not null) return;
        now.Chosen = control;
        now.Frame.Live?.DestroyNow();
        now.Frame = null;
        if (control is null) return;
        control.Object.GetInParents<ScrollView>()?.Reveal(control.Object);
        var (left, top, right, bottom) = Around(control.Object);
        now.Frame = Kit.Panel("KeyFrame", Look.KeyFrame).Fill(-left, -top, -right, -bottom).Set<Panel>(static p => p.TakesTouches = false);
        now.Frame.Add<LayoutElement>(static e => e.Ignored = true);
        control.Object.Add(now.Frame);
        // The frame is drawn first, below the numbers and labels that hang over the button's edge.
        now.Frame.SiblingIndex = 0;
    }

    /// <summary>
    /// How far the frame reaches beyond the control on each side. In a list it would be cut off there, so a row as wide as its list has it
    /// inside.
    /// </summary>
    static (float Left, float Top, float Right, float Bottom) Around(GameObject o)
    {
        const float most = 9;
        if (o.GetInParents<ClipBox>() is not { } list) return (most, most, most, most);
        Span<Vector3> corners = stackalloc Vector3[4];
        list.Object.Rect.Corners(corners);
        Vector3 least = o.ToLocal(corners[0]), far = o.ToLocal(corners[2]);
        var box = o.Rect.Rect;
        return (Side(box.X - least.X), Side(far.Y - box.Y - box.Height), Side(far.X - box.X - box.Width), Side(box.Y - least.Y));

        static float Side(float room) => Math.Clamp(room, 0, most);
    }
}
