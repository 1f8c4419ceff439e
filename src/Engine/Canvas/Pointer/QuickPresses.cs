namespace Engine;

/// <summary>
/// Presses that follow each other so quickly that the player cannot have read what came up between them. They are ignored by a button that costs
/// something or ends its screen for good, unless it was there before the first of them.
/// </summary>
public sealed class QuickPresses
{
    /// <summary>How long the player needs to see what has come up. A press after a longer pause begins a new series.</summary>
    const double ReadSeconds = 0.5;

    /// <summary>
    /// Some players press more slowly while they steer a ride, and go on doing so for a while after it has ended. At the same place, only a
    /// longer pause than this begins a new series for them.
    /// </summary>
    const double RideSeconds = 1.3;

    /// <summary>
    /// So long after the ride, or after something has come up, everybody has noticed it. Whoever still presses wants something, however evenly or
    /// quickly he does it.
    /// </summary>
    const double NoticesAfterSeconds = 10;

    /// <summary>A window that a press has closed takes this long to disappear, and only then does the player see what lies below it.</summary>
    const double LeaveSeconds = 0.25;

    /// <summary>A player who keeps pressing the same button for this long wants it, even if he came to it before he could read it.</summary>
    const double InsistSeconds = 1;

    /// <summary>How far apart two presses can be, in canvas units, to count as being at the same place.</summary>
    internal const float SamePlace = 48;

    /// <summary>The same for the presses of a ride, for which the thumb need not aim.</summary>
    const float ThumbRoams = 150;

    /// <summary>Since when he has pressed one and the same control, without a longer pause.</summary>
    double metLatest;

    double began, cameHere, steered, lastPause, last = double.MinValue;
    Vector2 place;
    Selectable? first, latest;

    /// <summary>Whether a control has reacted to the last press. As long as none has, the series goes on even if the player presses elsewhere.</summary>
    bool isHeard;

    /// <summary>Whether the first control has reacted to a press of this series. Then the player wants it, even if it was hidden in between.</summary>
    bool isWanted;

    /// <summary>Whether the series began with presses that steered a ride, and the player has let more time pass between them than he needs to read.</summary>
    bool ridesSlowly;

    bool GoesOnRiding => ridesSlowly && Time.Real - last < RideSeconds && Time.Real - steered < NoticesAfterSeconds;

    /// <summary>Adds a press. All presses count, including those that steer a ride and those that hit nothing.</summary>
    /// <param name="meets">The control that was pressed, or null.</param>
    internal void Add(Vector2 at, GameObject? meets)
    {
        var control = meets?.Get<Selectable>()?.LooksLike;
        bool isHere = Vector2.Distance(place, at) < (ridesSlowly ? ThumbRoams : SamePlace) * CanvasLayout.Window.Y / 1280;
        // The last press has closed something above this control. One that was not there before has been opened by it.
        bool uncovers = isHere && isHeard && control != first && !(control?.SeenSince > last);
        // He presses the same control once more, and much faster than just before: he wants it. Whoever hammers since the ride does not change his pace.
        double pause = Time.Real - last;
        bool insists = isHere && ridesSlowly && control is not null && control == latest && pause < ReadSeconds && pause <= lastPause / 2;
        bool isQuick = !insists && (isHere && GoesOnRiding || Time.Real - last < ReadSeconds + (uncovers ? LeaveSeconds : 0));
        isHere &= isQuick;
        ridesSlowly &= isHere;
        // What he has just paid for is for sale again, as a pen's next level is, and he has pressed nothing else meanwhile.
        bool buysOn = isHeard && control == latest && control is Button { ByKeys: ByKeys.Spends };
        if (!isHere) (first, isWanted, cameHere) = (control, buysOn, Time.Real);
        if (control != latest || Time.Real - last >= RideSeconds) metLatest = Time.Real;
        if (!isHere && (!isQuick || isHeard)) began = Time.Real;
        (last, lastPause, place, latest, isHeard) = (Time.Real, pause, at, control, false);
    }

    /// <summary>Called when a control reacts to the last press.</summary>
    internal void Hear()
    {
        isHeard = true;
        isWanted |= latest == first;
    }

    /// <summary>Ends the series, because the player has deliberately chosen something else, for example with an arrow key.</summary>
    internal void End()
    {
        // Arrows steer a ride, too.
        if (!GoesOnRiding) last = double.MinValue;
    }

    /// <summary>Adds a press that steers a ride.</summary>
    internal void Steer(Vector2 at = default)
    {
        bool isSlow = Time.Real - last >= ReadSeconds;
        Add(at, null);
        (ridesSlowly, steered) = (isSlow, Time.Real);
    }

    /// <summary>Adds a press of a key that has no place on the screen.</summary>
    public void Add() => Add(default, null);

    /// <summary>Whether the player has had time to see what came up at this moment.</summary>
    public bool HasRead(double shownAt) => shownAt + (shownAt <= began ? ReadSeconds : NoticesAfterSeconds) <= Time.Real;

    /// <summary>Whether the last press is meant for this control.</summary>
    internal bool IsMeantFor(GameObject control) =>
        control.Get<Button>() is not { NeedsReading: true } button || Time.Real - metLatest >= NoticesAfterSeconds
        || first == button.LooksLike && (isWanted || HasRead(button.SeenSince) || Time.Real - cameHere >= InsistSeconds);
}
