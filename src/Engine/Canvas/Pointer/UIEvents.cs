namespace Engine;

/// <summary>The way from touches to the interface.</summary>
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

    /// <summary>While it is off, touches stay readable, but the interface does not get them.</summary>
    public static bool On => state.Value.On;

    /// <summary>The game's rule for that. It is asked once, before the frame begins: what happens in it changes nothing for the touches that came with it.</summary>
    public static void HearWhile(Func<bool> rule) => state.Value.Hears = rule;

    internal static void Decide() => state.Value.On = state.Value.Hears();

    /// <summary>Something lies over the game that has to be answered: the interface gets touches even while they are off.</summary>
    public static bool Urgent => state.Value.Asking.Count > 0;

    /// <summary>Somebody waits for an answer, or has got it.</summary>
    public static void Ask(object who, bool waits)
    {
        if (waits) state.Value.Asking.Add(who);
        else state.Value.Asking.Remove(who);
    }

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

    /// <summary>Only the first finger reaches the interface, or the key that stands for one: with two fingers one zooms.</summary>
    internal static void Advance()
    {
        var chain = state.Value.Chain;
        bool moved = state.Value.Pointer.X != Input.Pointer.X || state.Value.Pointer.Y != Input.Pointer.Y;
        state.Value.Pointer = Input.Pointer;
        // Only a mouse moves without pressing.
        if (moved && Input.TouchCount == 0 && (On || Urgent)) chain.Hover(Input.Pointer);
        if (On && Input.Wheel != 0) chain.Wheel(Input.Pointer, Input.Wheel);
        KeyFocus.Advance(chain, takesTouches: (On || Urgent) && Selected?.Get<TextField>() is null && !chain.IsDown);
        bool isTouched = false;
        for (int i = 0; i < Input.TouchCount; i++)
        {
            var touch = Input.Touch(i);
            if (touch.Id > 0) continue;
            isTouched = true;
            if (!On && !Urgent) { if (chain.IsDown) chain.Release(touch.Position, cancelled: true); }
            else if (touch.Phase == TouchPhase.Began) chain.Press(touch.Position);
            else if (!chain.IsDown) { }
            else if (touch.IsDown) chain.Hold(touch.Position);
            else chain.Release(touch.Position, touch.Phase == TouchPhase.Cancelled);
        }
        if (chain.IsDown && !isTouched) chain.Release(Input.Pointer, cancelled: true);
    }
}
