namespace Engine;

/// <summary>
/// Decides which presses the player can have meant. A button that costs something or ends its screen hears a press only if it has been in sight for
/// half a second, and was there already when the hand began to press. The hand begins anew after half a second of rest, and when it goes elsewhere
/// from what heard it. But the button that heard the last press hears the next one too, and one that costs nothing also hears whoever has pressed it
/// for five seconds.
/// </summary>
public sealed class QuickPresses
{
    internal const double ReadSeconds = 0.5;
    const double InsistSeconds = 5;

    /// <summary>How far away another button is, in canvas units. The thumb of somebody who taps quickly slips by less.</summary>
    const float Elsewhere = 150;

    /// <summary>When the hand began to press.</summary>
    double began;

    /// <summary>Since when it has pressed the same control, and whether that has heard it.</summary>
    double came;
    bool isHeard;

    double last = double.MinValue;
    Vector2 place;
    Selectable? latest, heard;

    /// <summary>Adds a press. All presses count, including those that steer a ride and those that hit nothing.</summary>
    /// <param name="meets">The control that was pressed, or null.</param>
    internal void Add(Vector2 at, GameObject? meets)
    {
        var control = meets?.Get<Selectable>()?.LooksLike;
        bool goesOn = isHeard && Vector2.Distance(place, at) > Elsewhere * CanvasLayout.Window.Y / 1280;
        if (goesOn || Time.Real - last >= ((control as Button)?.RestSeconds ?? ReadSeconds)) began = Time.Real;
        // It has closed what it pressed, and what lay below was not in sight.
        else if (isHeard && control != latest) began = double.MinValue;
        if (control != latest) (came, isHeard) = (Time.Real, false);
        (last, place, latest) = (Time.Real, at, control);
    }

    /// <summary>Adds a press of a key that meets no control.</summary>
    public void Add() => Add(default, null);

    /// <summary>Adds a press that steers a ride.</summary>
    internal void Steer()
    {
        Add();
        heard = null;
    }

    /// <summary>Called when an arrow key or a drag shows that the player looks for something. That is as good as a rest.</summary>
    internal void Rest() => last = double.MinValue;

    /// <summary>Whether the player has had time to see what came up at this moment.</summary>
    public bool HasRead(double shownAt) =>
        shownAt <= began ? Time.Real - shownAt >= ReadSeconds : Time.Real - Math.Max(shownAt, came) >= InsistSeconds;

    /// <summary>Gives the last press to the control that it meets. Returns false if the player cannot have meant that.</summary>
    internal bool Give(GameObject to)
    {
        bool isMeant = to.Get<Button>() is not { NeedsReading: true } button || latest == heard
            || HasRead(button.SeenSince) && (button.SeenSince <= began || !button.Costs);
        if (isMeant) (heard, isHeard) = (latest, true);
        return isMeant;
    }
}
