namespace Engine;

/// <summary>Passes touches on to the interface.</summary>
public static class UIEvents
{
    sealed class State
    {
        public bool On = true;
        public Func<bool> Hears = static () => true;
        public readonly HashSet<object> Asking = [];
        public GameObject? Selected;
        public readonly PointerChain Chain = new();
        public Vector2 Pointer;
    }

    static readonly PerGame<State> state = new(() => new());

    /// <summary>Whether the interface gets touches. While it is off, the game can still read them.</summary>
    public static bool On => state.Value.On;

    /// <summary>
    /// Sets the rule that decides <see cref="On"/>. It is asked once, at the beginning of each frame, so that nothing in the frame changes who
    /// gets its touches.
    /// </summary>
    public static void HearWhile(Func<bool> rule) => state.Value.Hears = rule;

    internal static void Decide() => state.Value.On = state.Value.Hears();

    /// <summary>
    /// Whether something lies over the game that the player has to answer, such as a dialog. The interface then gets touches even while it is
    /// off.
    /// </summary>
    public static bool Urgent => state.Value.Asking.Count > 0;

    /// <summary>Called by a dialog when it begins to wait for an answer, and when it no longer does.</summary>
    public static void Ask(object who, bool waits)
    {
        if (waits) state.Value.Asking.Add(who);
        else state.Value.Asking.Remove(who);
    }

    /// <summary>Called when the player comes to another place whose buttons look the same. The keys begin at its main button again.</summary>
    public static void Arrive() => KeyFocus.Forget();

    public static GameObject? Selected => state.Value.Selected.Live;

    public static void Select(GameObject? o)
    {
        var before = Selected;
        if (before == o) return;
        state.Value.Selected = o;
        before?.Get<IDeselect>()?.OnDeselect();
        o?.Get<ISelect>()?.OnSelect();
    }

    /// <summary>Everything that takes touches at a point of the window, the topmost first.</summary>
    public static void Under(Vector2 position, List<GameObject> into) => HitTest.All(position, into);

    /// <summary>Only the first finger, or a key that acts as one, reaches the interface. The second finger is for zooming.</summary>
    internal static void Advance()
    {
        var chain = state.Value.Chain;
        bool moved = state.Value.Pointer.X != Input.Pointer.X || state.Value.Pointer.Y != Input.Pointer.Y;
        state.Value.Pointer = Input.Pointer;
        // Only a mouse moves without pressing anything.
        if (moved && Input.TouchCount == 0 && (On || Urgent)) chain.Hover(Input.Pointer);
        if (On && Input.Wheel != 0) chain.Wheel(Input.Pointer, Input.Wheel);
        KeyFocus.Advance(chain, takesTouches: (On || Urgent) && Selected?.Get<TextField>() is null && !chain.IsDown);
        bool isTouched = false;
        for (int i = 0; i < Input.TouchCount; i++)
        {
            var touch = Input.Touch(i);
            if (touch.Id > 0) continue;
            isTouched = true;
            if (!On && !Urgent)
            {
                if (touch.Phase == TouchPhase.Began) chain.Miss();
                if (chain.IsDown) chain.Release(touch.Position, cancelled: true);
            }
            else if (touch.Phase == TouchPhase.Began) chain.Press(touch.Position);
            else if (!chain.IsDown) { }
            else if (touch.IsDown) chain.Hold(touch.Position);
            else chain.Release(touch.Position, touch.Phase == TouchPhase.Cancelled);
        }
        if (chain.IsDown && !isTouched) chain.Release(Input.Pointer, cancelled: true);
    }
}
