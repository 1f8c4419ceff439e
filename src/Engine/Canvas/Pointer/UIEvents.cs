namespace Engine;

/// <summary>The way from touches to the interface.</summary>
public static class UIEvents
{
    static readonly PerGame<State> state = new(() => new());

    sealed class State
    {
        public bool On = true;
        public GameObject? Selected;
    }

    /// <summary>Off all through a run: touches stay readable, the interface does not get them.</summary>
    public static bool On
    {
        get => state.Value.On;
        set => state.Value.On = value;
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
}
