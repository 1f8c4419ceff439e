namespace Engine;

/// <summary>
/// A debounce: decides which presses the player can have meant. A button that costs something or ends its screen hears a press only if it has been in sight for
/// half a second, and was there already when the hand began to press. The hand begins anew after a rest, and when it goes elsewhere from what heard
/// it. But the button that was the last to hear a press hears the next one too, and one that costs nothing also hears whoever has pressed in vain for
/// five seconds.
/// </summary>
public sealed class QuickPresses
{
    const double ReadSeconds = 0.5, InsistSeconds = 5;

    /// <summary>In seconds. Somebody who presses twice a second does not rest between his presses.</summary>
    internal const double UsualRest = 0.55;

    /// <summary>How far away another button is, in canvas units. The thumb of somebody who taps quickly slips by less.</summary>
    const float Elsewhere = 150;

    /// <summary>When the hand began to press.</summary>
    double began;

    double last = double.MinValue;

    /// <summary>When a control last heard a press, and whether that is the one that was pressed last.</summary>
    double heardAt = double.MinValue;
    bool isHeard;

    Vector2 place;
    Selectable? latest, heard;

    /// <summary>Adds a press. All presses count, including those that steer a ride and those that hit nothing.</summary>
    /// <param name="meets">The control that was pressed, or null.</param>
    internal void Add(Vector2 at, GameObject? meets)
    {
        var control = meets?.Get<Selectable>()?.LooksLike;
        bool goesOn = isHeard && Vector2.Distance(place, at) > Elsewhere * CanvasLayout.Window.Y / 1280;
        if (goesOn || Time.Real - last >= ((control as Button)?.RestSeconds ?? UsualRest)) began = Time.Real;
        // The last press has closed what it met, and what lay below was not in sight.
        else if (isHeard && control != latest) began = double.MinValue;
        if (control != latest) isHeard = false;
        (last, place, latest) = (Time.Real, at, control);
    }

    /// <summary>Adds a press of a key that meets no control.</summary>
    public void Add() => Add(default, null);

    /// <summary>Adds a press that steers a ride.</summary>
    internal void Steer()
    {
        Add();
        (heard, isHeard) = (null, false);
    }

    /// <summary>Called for an arrow key and for a drag. Whoever still steers a ride with them has not been heard, and goes nowhere.</summary>
    internal void GoElsewhere()
    {
        if (isHeard) last = double.MinValue;
    }

    /// <summary>Whether the player has had time to see what came up at this moment.</summary>
    public bool HasRead(double shownAt) =>
        shownAt <= began ? Time.Real - shownAt >= ReadSeconds : Time.Real - Math.Max(shownAt, heardAt) >= InsistSeconds;

    /// <summary>Gives the last press to the control that it meets. Returns false if the player cannot have meant that.</summary>
    internal bool Give(GameObject to)
    {
        bool isMeant = to.Get<Button>() is not { NeedsReading: true } button || latest == heard
            || HasRead(button.SeenSince) && (button.SeenSince <= began || !button.Costs);
        if (isMeant) (heard, heardAt, isHeard) = (latest, Time.Real, true);
        return isMeant;
    }
}
