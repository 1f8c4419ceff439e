namespace Trovano;

/// <summary>Sits on the veil behind a panel. A press beside the panel closes it, like the back key.</summary>
public sealed class ClosesBeside : Component, IPointerClick
{
    /// <summary>Whoever has tapped on since before the panel came up gets it closed after this time: that takes nothing from him.</summary>
    const double InsistSeconds = 5;

    double shownAt;

    public override void OnEnable() => shownAt = Time.Real;

    public void OnPointerClick(PointerEvent e)
    {
        if (!e.QuickPresses.HasRead(shownAt) && Time.Real - shownAt < InsistSeconds) return;
        var screen = Object.Parent!;
        // A panel with a text field stays open, so that a press doesn't throw away what the player has typed.
        if (screen.GetInChildren<TextField>() is null) screen.Get<UIBack>()?.Hide();
    }
}
